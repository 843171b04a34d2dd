import { box, type Child, type Element, middle, type Part, part, picture } from "#engine/layout";
import { Press } from "./press";
import { row } from "./row";

/** A checkbox that can also be tapped on its text. `tick` is the name of the tick's node, in "row/box". */
export function tickBox(name: string, tick: string, y: number, face: Child[], arrival: Part): Element {
  return box(name, { ...middle(375, y, 420, 96), parts: [part(Press), arrival] }, [
    row(210, 48, [
      picture("box", "ui/key-white.png", middle(0, 2, 64, 68), [
        picture(tick, "ui/sign-tick.png", { ...middle(33, 29, 48, 48), tint: "#0fa873", hidden: true }),
      ]),
      face,
    ]),
  ]);
}
