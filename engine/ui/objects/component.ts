import { Mask } from "../../draw";
import type { ComponentOptions } from "../authoring/options";
import { Controller } from "../motion/controller";
import { Transition } from "../motion/transition";
import { UiLoader } from "./loader";
import { UiObject } from "./object";

/** A container with controllers and transitions. Children, controllers and transitions are each numbered from 0. */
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

  /** Called once for an item of a package, when its children, controllers and transitions exist. */
  onConstruct(): void {}

  get childCount(): number {
    return this.children.length;
  }

  /** Throws where there is none. */
  getChildAt<Child extends UiObject = UiObject>(index: number): Child {
    const child = this.children[index];
    if (!child) throw new RangeError(`"${this.name}" has no child ${index}`);
    return child as Child;
  }

  /** -1 for one that isn't its child. */
  getChildIndex(child: UiObject): number {
    return this.children.indexOf(child);
  }

  /** From `start` up to, not including, `end`. They are destroyed by default. */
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

  /** Shows a picture of a bundle in its loader "icon", if it has one. */
  setIcon(url: string, bundle = "resources"): void {
    const icon = this.getChildByName("icon");
    if (icon instanceof UiLoader) Object.assign(icon, { bundle, url });
  }

  protected clip(): void {
    this.node.addComponent(Mask, { shape: "rect" });
    this.area.clips = true;
  }

  /** The nearest object of that name below it: a widget's parts may stand in boxes. */
  protected findPart(name: string): UiObject | null {
    for (let level = this.children; level.length > 0; level = level.flatMap(({ children }) => children)) {
      const part = level.find((object) => object.name === name);
      if (part) return part;
    }
    return null;
  }
}

/** The controller of that name on the object or the nearest above it; null, with a line in the log, without one. */
export function controllerAbove(object: UiObject, name: string): Controller | null {
  const { lineage } = object;
  for (const holder of lineage) {
    const controller = holder instanceof UiComponent && holder.getController(name);
    if (controller) return controller;
  }
  console.error(`"${lineage.at(-1)?.name}" has no controller "${name}"`);
  return null;
}
