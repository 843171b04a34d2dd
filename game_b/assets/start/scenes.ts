import { Camera, Canvas } from "#engine/draw";
import { at, box, type Child, nodeAt, type Part, part, partAt, use } from "#engine/layout";
import { FMMainScene } from "../../FrameWork/fm-main-scene";
import { Main } from "../../FrameWork/main";
import { PAGE } from "../pieces";
import { loadingScreen } from "./loading-screen";

const scene = (name: string, script: Part, children: readonly Child[]) =>
  box(name, {}, [
    box(
      "Canvas",
      { ...at(0, 0, PAGE.w, PAGE.h), parts: [part(Canvas, { camera: partAt("Canvas/Camera", Camera) }), script] },
      [box("Camera", { parts: [part(Camera)] }), children],
    ),
  ]);

export const loadScene = scene("LoadScene", part(Main, { loadingPrefab: nodeAt("Canvas/LoadingView") }), [
  use(loadingScreen("LoadingView")),
]);

export const mainScene = scene("FMMainScene", part(FMMainScene, { bgNd: nodeAt("Canvas/bgNd") }), [
  use(loadingScreen("bgNd")),
]);
