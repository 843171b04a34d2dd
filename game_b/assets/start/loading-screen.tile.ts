import { tile } from "#tools/tile";
import { LoadingView } from "../../FrameWork/loading-view";
import { loadingScreen } from "./loading-screen";

export const loading = tile("Loading screen", async ({ canvas, add, button }) => {
  const screen = await add(loadingScreen("LoadingView"));
  canvas.addChild(screen);
  const view = screen.getComponent(LoadingView)!;
  view.setProcess_vabri(0.2);
  button("Further on", () => view.setProcess_vabri(0.7));
  button("Failure", () => void view.askToRetry());
});
