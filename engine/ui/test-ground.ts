import { vi } from "vitest";
import { assets } from "../assets";
import { Canvas, Frame, PICTURE, screen, Texture } from "../draw";
import { input } from "../input";
import type { Element } from "../layout";
import type { Point } from "../math";
import { Node, Scene, scenes } from "../node";
import { buildItem, type PackagePlan, UI_PACKAGE, type UiComponent, type UiObject, UiRoot } from ".";

/**
 * Creates a root of 750 x 1334 in a new scene. The bundle "shop" contains the package "ui/Shop" and the pictures "wide"
 * and "tall".
 */
export function openRoot(plan?: PackagePlan): UiRoot {
  input.cancel();
  screen.setDesignSize(750, 1334);
  scenes.run(new Scene());
  const canvas = scenes.current.addChild(new Node("Canvas"));
  canvas.addComponent(Canvas);
  const entry = (width: number, height: number) => ({ sheet: "", rect: [0, 0, width, height], density: 1 });
  vi.spyOn(PICTURE.maker, "needs").mockReturnValue([]);
  vi.spyOn(PICTURE.maker, "make").mockImplementation(
    ({ rect: [, , width, height] }, { path }) =>
      new Frame(Texture.fromBytes(new Uint8Array(width * height * 4), width, height), { name: path }),
  );
  const pictures = { kind: PICTURE.name, entries: { wide: entry(100, 50), tall: entry(20, 80) } };
  const contents = plan ? [pictures, UI_PACKAGE.at({ "ui/Shop": plan })] : [pictures];
  assets.declare({ bundles: { shop: async () => ({ default: contents }) }, made: null });
  return UiRoot.create(canvas);
}

/** Builds a layout on a new root. `at` returns the object at a path. */
export function show<Made extends UiComponent = UiComponent>(layout: Element) {
  const root = openRoot();
  const page = root.addChild(buildItem(layout)) as Made;
  return { root, page, at: <Found extends UiObject = UiComponent>(path: string) => page.getChildByPath(path) as Found };
}

/** Simulates touches at points in coordinates of the root. */
export const finger = {
  press: (point: Point) => input.press(UiRoot.current!.toWorld(point)),
  move: (point: Point) => input.move(UiRoot.current!.toWorld(point)),
  lift: (point: Point) => input.lift(UiRoot.current!.toWorld(point)),
  tap(point: Point): void {
    finger.press(point);
    finger.lift(point);
  },
};
