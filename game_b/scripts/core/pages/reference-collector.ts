import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { ownNodes } from "#engine/layout";
import { Component, type ComponentKind, Node } from "#engine/node";
import { AutoLayout, Button, EditBox, PageView, ScrollView, Slider, Toggle } from "#engine/widgets";
import { splitByUppercase } from "../util/texts";

const TAG = "$";

/** The component that is returned for a key, by the key's last word. */
const KINDS = new Map<string, ComponentKind<Component>>([
  ["Sp", Sprite],
  ["Lb", Label],
  ["Rt", Label],
  ["Btn", Button],
  ["Skel", Skeleton],
  ["Layout", AutoLayout],
  ["Toggle", Toggle],
  ["Ps", Particles],
  ["Sv", ScrollView],
  ["Pv", PageView],
  ["Sl", Slider],
  ["Eb", EditBox],
]);

/** Finds nodes of a layout whose names start with "$", by the rest of the name. */
export class ReferenceCollector extends Component {
  static override executionOrder = -100;

  #nodes?: Map<string, Node>;

  override onLoad(): void {
    this.#nodes ??= this.#collect();
  }

  /** The types assume that the node exists. If the layout lacks it, this is logged and null is returned. */
  get(key: string, type?: typeof Node): Node;
  get<Kind extends Component>(key: string, type: ComponentKind<Kind>): Kind;
  get(key: string, type: typeof Node | ComponentKind<Component> = Node): Node | Component | null {
    const node = this.getNode(key);
    const found = type === Node ? node : node?.getComponent(type as ComponentKind<Component>);
    if (!found) console.error(`[findReference error] ${key} -> ${typeof type === "string" ? type : type.name}`);
    return found ?? null;
  }

  /** For example, "closeBtn" gives `Button`. A key that doesn't end with a known type gives `Node`. */
  getComponetName(key: string): typeof Node | ComponentKind<Component> {
    return KINDS.get(splitByUppercase(key).at(-1)!) ?? Node;
  }

  getNode(key: string): Node | null {
    this.#nodes ??= this.#collect();
    return this.#nodes.get(key) ?? null;
  }

  #collect(): Map<string, Node> {
    const nodes = new Map<string, Node>();
    for (const node of ownNodes(this.node)) {
      if (node === this.node || !node.name.startsWith(TAG)) continue;
      const key = node.name.slice(TAG.length).trim();
      if (nodes.has(key)) console.error("[MLogger Error]", this.node.name, `引用的节点名字重复 Key=${key}`);
      else nodes.set(key, node);
    }
    return nodes;
  }
}
