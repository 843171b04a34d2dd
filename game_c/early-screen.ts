import type { EarlyScreen } from "#tools/site";
import { loadScene } from "./game/load/layout";
import { STAGE } from "./game/pieces";

export default {
  layout: loadScene(),
  size: STAGE,
  fit: "middle",
  share: { element: "tips", form: "资源加载:0%" },
} satisfies EarlyScreen;
