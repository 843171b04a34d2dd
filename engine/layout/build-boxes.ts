import type { Box } from "../node";
import { Assembly } from "./assembly";
import type { Element } from "./element";

interface Maker<Kin> {
  /** Creates the box of an element, except that of the root. It may already have a size and children. */
  make(element: Element): Kin;
  /**
   * Sets options that only this class of boxes has, such as `hidden`. Position, components and children are already
   * set.
   */
  settle(box: Kin, element: Element): void;
}

/** Builds a layout as boxes inside `root`. Their `x` and `y` are the position of the pivot. */
export function buildBoxes<Kin extends Box<Kin>, Root extends Kin>(
  layout: Element,
  root: Root,
  maker: Maker<Kin>,
): Root {
  const assembly = new Assembly();
  const build = (element: Element, box: Kin, parent: Kin | null): Kin => {
    const { x = 0, y = 0, w = box.width, h = box.height, pivot, from, follow = null } = element.options;
    if (pivot) box.setPivot(pivot[0], pivot[1], true);
    box.setSize(w, h);
    const anchor = parent?.node.localRect ?? { x: 0, yMax: 0 };
    if (from === "anchor") box.setPosition(x - anchor.x, anchor.yMax - y);
    else box.setPosition(x, y);
    box.follow = follow;
    assembly.dress(box.node, element, parent?.node ?? null);
    for (const child of element.children) box.addChild(build(child, maker.make(child), box));
    maker.settle(box, element);
    return box;
  };
  build(layout, root, null);
  assembly.finish();
  return root;
}
