import type { Samples } from "../../../trial/samples";
import { Core, DATA_NAME, UI_PATH } from "../../core";

export default {
  [UI_PATH.ChatDetailPage]: () => ({ chatData: Core.data.get(DATA_NAME.chatDataArr).at(-1) }),
  [UI_PATH.ChatMemoryPage]: () => ({ memoryId: 1 }),
} satisfies Samples;
