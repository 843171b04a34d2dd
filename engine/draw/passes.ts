import { Mat4 } from "../math";
import { loop } from "../time";
import { Cached } from "./cached";
import { ALL_LAYERS, Camera } from "./camera";
import { device } from "./device/device";
import { bindSurface } from "./device/surface";
import { drawScene } from "./draw-scene";
import { screen } from "./screen";
import { sheetRoom } from "./textures/sheet-room";

loop.on("paint", () => {
  if (!device.renderer) return;
  Cached.noticeChanges();
  for (const camera of Camera.running) if (camera.target) camera.render();
});

loop.on("show", () => {
  show();
  if (device.renderer) sheetRoom.tidy(device.renderer.gc.now);
});

// Both leave the canvas blank, and the loop may be standing. The game's own listeners go first.
screen.on("window-resized", () => queueMicrotask(show));
screen.on("restored", () => queueMicrotask(show));

function show(): void {
  const { renderer } = device;
  if (!renderer) return;
  Cached.noticeChanges();
  const cameras = Camera.running.filter((camera) => camera.facesScreen);
  if (cameras.length > 0 && cameras[0].clear !== "all") bindSurface(renderer, "screen", screen.background);
  for (const camera of cameras) camera.render();
  if (cameras.length > 0) return;

  const { visibleSize: field, viewport: pixels } = screen;
  const middle = Mat4.translation(field.width / 2, field.height / 2);
  drawScene(renderer, middle, { surface: "screen", pixels, field, layers: ALL_LAYERS }, screen.background);
}
