import type { ControllerPlan, Page } from "../authoring/options";
import { Listeners } from "../touch/listeners";

/** Selects one of several named pages. Emits "changed" after the elements have been updated. */
export class Controller<Name extends string = string> extends Listeners<{ changed: [controller: Controller] }> {
  readonly pages: readonly Name[];

  #index: number;
  readonly #driven: (() => void)[] = [];

  constructor(
    readonly name: string,
    plan: ControllerPlan,
  ) {
    super();
    this.pages = pagesOf(plan) as Name[];
    this.#index = typeof plan === "boolean" ? Number(plan) : "start" in plan ? this.indexOf(plan.start) : 0;
  }

  get selectedIndex(): number {
    return this.#index;
  }

  set selectedIndex(index: number) {
    this.select(index);
  }

  get selectedPage(): Name {
    return this.pages[this.#index];
  }

  set selectedPage(name: Name) {
    this.select(name);
  }

  get selectedBool(): boolean {
    return this.#index === 1;
  }

  set selectedBool(on: boolean) {
    this.select(on);
  }

  select(page: Page): void {
    const index = this.indexOf(page);
    if (index < 0 || index === this.#index) return;
    this.#index = index;
    for (const follow of this.#driven) follow();
    this.emit("changed", this);
  }

  /** Logs a message and returns -1 if there is no such page. */
  indexOf(page: Page): number {
    const index = typeof page === "string" ? this.pages.indexOf(page as Name) : Number(page);
    if (index in this.pages) return index;
    console.error(`Controller "${this.name}" has no page "${page}"`);
    return -1;
  }

  /** Adds a function that updates an element. It is called before the listeners, and isn't removed by `off`. */
  drive(follow: () => void): void {
    this.#driven.push(follow);
  }
}

export function pagesOf(plan: ControllerPlan): readonly string[] {
  if (typeof plan === "boolean") return ["off", "on"];
  return "pages" in plan ? plan.pages : plan;
}
