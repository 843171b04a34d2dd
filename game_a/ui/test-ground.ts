import { assets, type Contents } from "#engine/assets";
import { Canvas, screen } from "#engine/draw";
import { input } from "#engine/input";
import type { Point } from "#engine/math";
import { Node, Scene, scenes } from "#engine/node";
import { UiRoot } from "#engine/ui";

/** For tests without a page: creates a new scene of 750 x 1500 and loads one bundle. Returns the canvas. */
export function openScene(bundle: string, contents: Contents[]): Node {
  assets.declare({ bundles: { [bundle]: async () => ({ default: contents }) }, made: null });
  screen.setWindowSize(375, 750);
  screen.setDesignSize(750, 1500);
  scenes.run(new Scene());
  return scenes.current.addChild(new Node("Canvas")).addComponent(Canvas).node;
}

/** The point is in the space of the UI root. */
export function tap(point: Point): void {
  const inWorld = UiRoot.current!.toWorld(point);
  input.press(inWorld);
  input.lift(inWorld);
}
