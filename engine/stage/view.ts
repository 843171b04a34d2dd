import { AssetKind } from "../assets";
import { buildBoxes, type Element, needsOf } from "../layout";
import { StageImage } from "./image";
import { StageLabel } from "./label";
import { StageList } from "./list";
import { StageNode } from "./stage-node";

const CLASSES: Record<string, new () => StageNode> = {
  picture: StageImage,
  text: StageLabel,
  list: StageList,
};

const maker = {
  make: ({ kind }: Element) => new (CLASSES[kind] ?? StageNode)(),
  settle(node: StageNode, { options }: Element) {
    node.visible = !options.hidden;
  },
};

/** Builds a layout whose assets are loaded. When it returns, `onBuilt` of all scripts was called. */
export function build<Root extends StageNode = StageNode>(layout: Element): Root {
  return buildBoxes<StageNode, Root>(layout, maker.make(layout) as Root, maker);
}

/** The layout of a scene, dialog or prefab, whose assets are loaded. */
export class View {
  constructor(readonly layout: Element) {}

  create(): StageNode {
    return build(this.layout);
  }
}

export const VIEW = new AssetKind<View, Element>("view", { needs: needsOf, make: (layout) => new View(layout) });
