import { Camera, Canvas } from "#engine/draw";
import { Blocker } from "#engine/input";
import { box, FILL, middle, nodeAt, part, partAt } from "#engine/layout";
import { GUI } from "../../framework/boot/gui";
import { Main } from "../../framework/boot/main";
import { CustomSafeArea } from "../../ui";
import { PAGE } from "../pieces";
import globalConfig from "../resources/global";
import platformConfig from "../resources/platform";
import { bootScreen } from "./boot-screen";

const canvasParts = [part(GUI), part(Canvas, { camera: partAt("Canvas/Camera", Camera) })];

/** The game's scene. The game begins in the state of that name. */
export const mainSceneOf = (mainState: string) =>
  box("Main", {}, [
    box("main", { parts: [part(Main, { ui: nodeAt("Canvas"), platformConfig, globalConfig, mainState })] }),
    box("Canvas", { ...middle(0, 0, PAGE.w, PAGE.h), parts: canvasParts }, [
      box("Camera", { parts: [part(Camera)] }),
      box("safeArea", { ...PAGE, follow: FILL, parts: [part(CustomSafeArea)] }),
      bootScreen,
      box("lockScreen", { ...PAGE, parts: [part(Blocker, { enabled: false })] }),
    ]),
  ]);

export const mainScene = mainSceneOf("kelto");
