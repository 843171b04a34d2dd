/*
 * Describes the first loading screen, built from the LoadingView layout. The children of walkers
 * hop up 0.16rem every 0.4 seconds, starting after 2 seconds.
 */
import type { EarlyScreen } from "#tools/site";
import { PAGE } from "./assets/pieces";
import { loadingScreen } from "./assets/start/loading-screen";

export default {
  layout: loadingScreen("LoadingView"),
  size: PAGE,
  fit: "column",
  rider: { element: "walkers", from: 102, to: 648 },
  css: "@keyframes hop{50%{transform:translateY(-.16rem)}}.walkers>*{animation:hop .4s 2s ease-out infinite}",
} satisfies EarlyScreen;
