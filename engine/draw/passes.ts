import type { WebGLRenderer } from "pixi.js";
import { Mat4 } from "../math";
import { loop } from "../time";
import { Cached } from "./cached";
import { ALL_LAYERS, Camera } from "./camera";
import { device } from "./device/device";
import { bindSurface } from "./device/surface";
import { drawScene } from "./draw-scene";
import type { Shot } from "./mirror/draw-tree";
import { screen } from "./screen";
import { imageRoom } from "./textures/image-room";
import { sheetRoom } from "./textures/sheet-room";

interface View {
  eye: Mat4;
  shot: Shot;
}

/** The view if there is no camera. */
let plainView: View | null = null;

screen.on("resized", () => {
  plainView = null;
});

loop.on("paint", () => {
  const cameras = Camera.running;
  if (cameras.length === 0) return;
  Cached.noticeChanges();
  for (const camera of cameras) if (camera.target) camera.render();
});

loop.on("show", () => {
  const { renderer } = device;
  if (!renderer || screen.isCovered) return;
  show(renderer);
  sheetRoom.tidy(renderer.gc.now);
  imageRoom.tidy(renderer.gc.now);
});

// The canvas is empty after both events, and the loop may be stopped. The microtask lets the game's listeners run
// first.
for (const event of ["window-resized", "restored"] as const)
  screen.on(event, () => queueMicrotask(() => device.renderer && show(device.renderer)));

function show(renderer: WebGLRenderer): void {
  Cached.noticeChanges();
  const cameras = Camera.running.filter((camera) => camera.facesScreen);
  if (cameras.length === 0) {
    plainView ??= viewOfScreen();
    drawScene(renderer, plainView.eye, plainView.shot, screen.background);
    return;
  }
  if (cameras[0].clear !== "all") bindSurface(renderer, "screen", screen.background);
  for (const camera of cameras) camera.render();
}

function viewOfScreen(): View {
  const { visibleSize: field, viewport: pixels } = screen;
  const eye = Mat4.translation(field.width / 2, field.height / 2);
  return { eye, shot: { surface: "screen", pixels, field, layers: ALL_LAYERS } };
}
