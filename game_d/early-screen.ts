import type { EarlyScreen } from "#tools/site";
import { loadScene } from "./screens/load";
import { STAGE } from "./screens/pieces";

export default {
  layout: loadScene(),
  size: STAGE,
  fit: "middle",
  rider: { element: "loading", from: -46, to: 473 },
  css: `@keyframes turn{to{transform:rotate(1turn)}}.loading{animation:turn .86s 2s linear infinite}
@media(min-aspect-ratio:1/2){.view{margin-top:-1rem}}@media(min-aspect-ratio:5/7){.view{margin-top:-3rem}}`,
} satisfies EarlyScreen;
