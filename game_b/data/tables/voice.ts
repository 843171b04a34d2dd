/*
 * Lists the voice messages with their speaker's title and the spoken text.
 */
import type { VoiceRow } from "../../scripts/core/tables/rows";

export const voice: VoiceRow[] = [
  { VoiceId: 1, Name: "二舅的语音", Text: "天大的事，先吃面！" },
  { VoiceId: 2, Name: "三舅的语音", Text: "好外甥——有良心——三舅都是为你好——" },
  { VoiceId: 3, Name: "老石的语音", Text: "走得慢，才走得远。" },
];
