import type { Box } from "../node";
import { Assembly } from "./assembly";
import type { Element } from "./element";

interface Maker<Kin> {
  /** Makes the box of an element below the root. It may come with a size and children of its own. */
  make(element: Element): Kin;
  /** Sets what only this face knows, such as `hidden`. The box has its place, components and children. */
  settle(box: Kin, element: Element): void;
}

/** Builds a layout into `root` as boxes of the second face, whose `x` and `y` name their pivots. */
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
