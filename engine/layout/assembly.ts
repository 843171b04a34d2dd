import { assets } from "../assets";
import { guard } from "../events";
import { type Component, deepCopy, type Node } from "../node";
import type { Element } from "./element";
import { Reference } from "./reference";

/** Builds one instance of a layout: adds the components to the nodes, and resolves references when all nodes exist. */
export class Assembly {
  readonly #made: { component: Component; inward: [string, unknown][] }[] = [];
  /** The node from which the references of each node are resolved. */
  readonly #roots = new Map<Node, Node>();
  readonly #last: (() => unknown)[] = [];

  /**
   * Sets everything that is the same for nodes and boxes. Assets are set immediately, because a picture can determine
   * the size of its element.
   */
  dress(node: Node, { name, options, isRoot }: Element, parent: Node | null): void {
    this.#roots.set(node, (!isRoot && parent && this.#roots.get(parent)) || node);
    const { scale = 1, turn = 0, alpha = 1, z = 0, layer = parent?.layer ?? node.layer } = options;
    Object.assign(node, { name, angle: 0 - turn, opacity: alpha * 255, zIndex: z, layer });
    if (typeof scale === "number") node.setScale(scale);
    else node.setScale(...scale);
    for (const { Class, stored } of options.parts ?? []) {
      const given = Object.entries(stored).filter(([, value]) => value !== undefined);
      const outward = given.filter(([, value]) => !pointsInward(value));
      const component = node.addComponent(Class, resolved(outward, node));
      component.lifecycle.authoredKeys = given.map(([key]) => key);
      for (const [key, value] of outward) if (value instanceof Reference) addLater(component, key, value);
      this.#made.push({ component, inward: given.filter((entry) => !outward.includes(entry)) });
    }
  }

  /** The function is called at the end of `finish`. */
  whenBuilt(callback: () => unknown): void {
    this.#last.push(callback);
  }

  finish(): void {
    for (const { component, inward } of this.#made)
      Object.assign(component, resolved(inward, this.#roots.get(component.node)!));
    for (const { component } of this.#made) if (component.onBuilt) guard(component.onBuilt, component);
    for (const callback of this.#last) callback();
  }
}

/** An asset that couldn't be loaded is added when the connection is back. */
async function addLater(component: Component, key: string, { need }: Reference): Promise<void> {
  const isMissing = () => component.node.isValid && Reflect.get(component, key) === null;
  if (!need || !isMissing() || !assets.hasFailed(need.kind, need.address)) return;
  const asset = await assets.loadShown(need.kind, need.address, isMissing);
  if (asset !== null && isMissing()) Reflect.set(component, key, asset);
}

function pointsInward(value: unknown): boolean {
  let found = false;
  deepCopy(value, (leaf) => {
    found ||= leaf instanceof Reference && !leaf.need;
  });
  return found;
}

function resolved(entries: [string, unknown][], root: Node): object {
  return deepCopy(Object.fromEntries(entries), (leaf) =>
    leaf instanceof Reference ? leaf.resolve(root) : leaf,
  ) as object;
}
