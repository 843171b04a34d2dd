import { clock } from "#engine/time";
import { Core } from "../core";
import { Dao } from "../dao";
import { showPlotDialogue } from "../rules/story/show-dialogue";
import type { ChapterRow } from "../tables/rows";

const DELAY_MS = 100;

export function speakHeroLines(languageIds: readonly number[], completeCb?: () => unknown): void {
  const lines = languageIds.map(lineOf);
  clock.after(DELAY_MS, () => showPlotDialogue(lines, completeCb));
}

/** Creates a line for the dialogue window, without a voice. */
function lineOf(languageId: number): ChapterRow {
  return {
    Id: 0,
    Type: 2,
    NpcId: Dao.selfNpcId,
    Emotion: 0,
    DialogNpc: 0,
    DarkNpc: 0,
    Complete: 0,
    NpcName: Core.config.getNpcConfig(Dao.selfNpcId)?.Name ?? "",
    Order: 1,
    Text: Core.config.getLanguage(languageId),
    Dub: "",
  };
}
