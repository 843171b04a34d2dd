import type { ButtonOptions, Page, PageCondition } from "../authoring/options";
import { UiButton } from "../objects/button";
import { controllerAbove, UiComponent } from "../objects/component";
import type { UiObject } from "../objects/object";
import { tieLooks } from "./page-looks";

/** Connects an object to its controllers and to the button that contains it. The tree must be complete. */
export function tieToPages(object: UiObject, options: ButtonOptions): void {
  const { parent } = object;
  if (object instanceof UiComponent) tieTransitions(object, options);
  if (!parent) return;
  const { shownOn, looks } = options;
  if (shownOn)
    watch(parent, shownOn, (holds) => {
      object.onItsPage = holds;
    });
  if (looks) tieLooks(object, parent, options);
  if (object instanceof UiButton) link(object, parent, options);
  const button = parent.lineage.find((above) => above instanceof UiButton);
  if (button) tieToButton(object, button, options);
}

function tieTransitions(component: UiComponent, { transitions = {} }: ButtonOptions): void {
  for (const [name, { plays }] of Object.entries(transitions)) {
    const transition = component.getTransition(name);
    if (plays === true) transition?.play();
    else if (plays) watch(component, plays, (holds) => holds && transition?.play());
  }
}

function link(button: UiButton, parent: UiObject, { selects = {}, toggles }: ButtonOptions): void {
  const [name, page] = typeof toggles === "string" ? [toggles, true] : (Object.entries(selects)[0] ?? []);
  const controller = name && controllerAbove(parent, name);
  if (controller && page !== undefined) button.linkTo(controller, page);
}

function tieToButton(part: UiObject, button: UiButton, { sinks, shownOn, looks }: ButtonOptions): void {
  if (sinks) button.sinkWithPress(part, sinks);
  if (looks?.face?.off || [shownOn?.face].flat().includes("off")) button.keepColors();
}

/** Calls `tell` with the result of the condition now, and whenever it changes. */
function watch(from: UiObject, condition: PageCondition, tell: (holds: boolean) => unknown): void {
  const terms = Object.entries(condition).flatMap(([name, pages]) => {
    const controller = controllerAbove(from, name);
    return controller
      ? { controller, indices: ([pages].flat() as Page[]).map((page) => controller.indexOf(page)) }
      : [];
  });
  let held: boolean | undefined;
  const look = () => {
    const holds = terms.every(({ controller, indices }) => indices.includes(controller.selectedIndex));
    if (holds === held) return;
    held = holds;
    tell(holds);
  };
  for (const { controller } of terms) controller.drive(look);
  look();
}
