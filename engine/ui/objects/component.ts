import { Mask } from "../../draw";
import type { ComponentOptions } from "../authoring/options";
import { Controller } from "../motion/controller";
import { Transition } from "../motion/transition";
import { UiLoader } from "./loader";
import { UiObject } from "./object";

/** An object with controllers, transitions and child objects. All have indices from 0. */
export class UiComponent extends UiObject {
  readonly controllers: Controller[] = [];
  readonly transitions: Transition[] = [];

  override configure(options: ComponentOptions): void {
    super.configure(options);
    const { controllers = {}, transitions = {}, startOn = {}, clips } = options;
    this.controllers.unshift(...Object.entries(controllers).map(([name, plan]) => new Controller(name, plan)));
    for (const [name, timeline] of Object.entries(transitions))
      this.transitions.push(new Transition(name, this, timeline));
    for (const [name, page] of Object.entries(startOn)) controllerAbove(this, name)?.select(page);
    if (clips) this.clip();
  }

  /** Called once for items of a package, when all children, controllers and transitions exist. */
  onConstruct(): void {}

  get childCount(): number {
    return this.children.length;
  }

  /** Throws an error if there is none. */
  getChildAt<Child extends UiObject = UiObject>(index: number): Child {
    const child = this.children[index];
    if (!child) throw new RangeError(`"${this.name}" has no child ${index}`);
    return child as Child;
  }

  /** Returns -1 if it isn't a child. */
  getChildIndex(child: UiObject): number {
    return this.children.indexOf(child);
  }

  /** Removes the children from `start` to `end`, excluding `end`. They are destroyed, unless `keep` is true. */
  removeChildren(start = 0, end = Infinity, { keep = false } = {}): void {
    for (const child of this.children.slice(start, end)) {
      if (keep) child.removeFromParent();
      else child.destroy();
    }
  }

  getController(name: string): Controller | null {
    return this.controllers.find((controller) => controller.name === name) ?? null;
  }

  getControllerAt<Page extends string = string>(index: number): Controller<Page> {
    return this.controllers[index] as Controller<Page>;
  }

  getTransition(name: string): Transition | null {
    return this.transitions.find((transition) => transition.name === name) ?? null;
  }

  getTransitionAt(index: number): Transition {
    return this.transitions[index];
  }

  /** Sets the address of its loader "icon", if there is one. */
  setIcon(url: string, bundle = "resources"): void {
    const icon = this.getChildByName("icon");
    if (icon instanceof UiLoader) Object.assign(icon, { bundle, url });
  }

  protected clip(): void {
    this.node.addComponent(Mask, { shape: "rect" });
    this.area.clips = true;
  }

  /** Finds the nearest descendant with this name, since elements may be nested in boxes. */
  protected findPart(name: string): UiObject | null {
    for (let level = this.children; level.length > 0; level = level.flatMap(({ children }) => children)) {
      const part = level.find((object) => object.name === name);
      if (part) return part;
    }
    return null;
  }
}

/**
 * Finds a controller of the object or its nearest ancestor that has one with this name. Logs a message and returns null
 * if there is none.
 */
export function controllerAbove(object: UiObject, name: string): Controller | null {
  const { lineage } = object;
  for (const holder of lineage) {
    const controller = holder instanceof UiComponent && holder.getController(name);
    if (controller) return controller;
  }
  console.error(`"${lineage.at(-1)?.name}" has no controller "${name}"`);
  return null;
}
