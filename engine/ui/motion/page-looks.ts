import { assets } from "../../assets";
import { PICTURE } from "../../draw";
import { ease, loop, stopTweens, tween } from "../../time";
import type { PageLook, UiOptions } from "../authoring/options";
import { controllerAbove } from "../objects/component";
import type { UiObject } from "../objects/object";

/** The properties that each entry of `looks` changes. */
const PROPERTIES = {
  x: ["x"],
  y: ["y"],
  w: ["width"],
  h: ["height"],
  scale: ["scaleX", "scaleY"],
  turn: ["rotation"],
  alpha: ["alpha"],
  color: ["color"],
  picture: ["frame"],
  text: ["text"],
  style: ["style"],
} satisfies Record<keyof PageLook, string[]>;

/** The difference between two pages is added to these properties, so that changes by `follow` are kept. */
const RELATIVE = ["x", "y", "width", "height"];

type Values = Record<string, unknown>;
type Numbers = Record<string, number>;

/** Updates an object now, and whenever one of its controllers changes its page. */
export function tieLooks(object: UiObject, parent: UiObject, { looks = {}, glide = 0 }: UiOptions): void {
  const target = object as unknown as Values;
  const ties = Object.entries(looks).flatMap(([name, byPage]) => {
    const controller = controllerAbove(parent, name);
    if (!controller) return [];
    return {
      controller,
      values: new Map(Object.entries(byPage).map(([page, look]) => [controller.indexOf(page), valuesOf(look)])),
    };
  });
  const keys = ties.flatMap(({ values }) => [...values.values()].flatMap(Object.keys));
  const own = Object.fromEntries(keys.map((key) => [key, target[key]]));
  const numbers = numbersOf(own);
  const written = { ...numbers };
  const write = () => {
    for (const [key, value] of Object.entries(numbers))
      target[key] = RELATIVE.includes(key) ? (target[key] as number) - written[key] + value : value;
    Object.assign(written, numbers);
  };
  const follow = () => {
    const wanted: Values = Object.assign(
      {},
      own,
      ...ties.map(({ controller, values }) => values.get(controller.selectedIndex)),
    );
    for (const [key, value] of Object.entries(wanted)) if (!(key in numbers)) target[key] = value;
    stopTweens(numbers);
    if (glide > 0 && object.isOnStage && !loop.logicPaused) {
      tween(numbers).to(glide, numbersOf(wanted), { easing: ease.cubicOut, onUpdate: write }).start();
      return;
    }
    Object.assign(numbers, numbersOf(wanted));
    write();
  };
  for (const { controller } of ties) controller.drive(follow);
  follow();
}

function valuesOf(look: PageLook): Values {
  const entries = Object.entries(look).flatMap(([key, value]) =>
    PROPERTIES[key as keyof PageLook].map((property) => [
      property,
      key === "picture" ? assets.get(PICTURE, value) : value,
    ]),
  );
  return Object.fromEntries(entries);
}

function numbersOf(values: Values): Numbers {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => typeof value === "number")) as Numbers;
}
