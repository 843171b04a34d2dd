import type { Node } from "#engine/node";
import { clock, stopTweens, tween } from "#engine/time";

interface EndlessOptions {
  /** Stops after this many seconds, if it is above 0. */
  duration?: number;
  completeCb?: () => unknown;
}

type Place = Partial<Record<"x" | "y" | "scaleX" | "scaleY", number>>;

/** The state of nodes before an effect, and their state after its last step. */
const moved = new WeakMap<Node, { before: Place; after: Place }>();

/**
 * Stops other effects on the node. Pages restart effects at each refresh, so the node is first put back to where it was
 * before the effect; otherwise it would drift away. Use `onUpdate` in every step of the tween.
 */
function begin(node: Node): { place: Required<Place>; onUpdate: () => void } {
  stopTweens(node);
  const last = moved.get(node);
  const isAsLeft = last && Object.entries(last.after).every(([key, value]) => node[key as keyof Place] === value);
  if (isAsLeft) Object.assign(node, last.before);
  const place = placeOf(node);
  const trace = { before: place, after: place };
  moved.set(node, trace);
  const onUpdate = () => {
    trace.after = placeOf(node);
  };
  return { place, onUpdate };
}

const placeOf = ({ x, y, scaleX, scaleY }: Node) => ({ x, y, scaleX, scaleY });

/** After the duration it stops whatever effect the node has then. */
function endAfter(node: Node, { duration = -1, completeCb }: EndlessOptions, rest: Partial<Node>): void {
  if (duration <= 0) return;
  clock.after(duration * 1000, () => {
    if (node.isValid) {
      stopTweens(node);
      Object.assign(node, rest);
    }
    completeCb?.();
  });
}

export function floatAct(node: Node, { time = 0.5, offsetY = 20 } = {}): void {
  const { onUpdate } = begin(node);
  node.active = true;
  tween(node).by(time, { y: offsetY }, { onUpdate }).by(time, { y: -offsetY }, { onUpdate }).forever().start();
}

interface PulseOptions extends EndlessOptions {
  delta?: number;
  time?: number;
  bAutoShow?: boolean;
}

/** Pulses, to draw attention to a button. */
export function scaleAct(node: Node, { delta = 0.1, time = 0.5, bAutoShow = true, ...end }: PulseOptions = {}): void {
  const { place, onUpdate } = begin(node);
  const { scaleX, scaleY } = place;
  if (bAutoShow) node.active = true;
  tween(node)
    .to(time, { scaleX: scaleX * (1 + delta), scaleY: scaleY * (1 + delta) }, { onUpdate })
    .to(time, { scaleX, scaleY }, { onUpdate })
    .forever()
    .start();
  endAfter(node, end, { scaleX, scaleY });
}

interface WiggleOptions extends EndlessOptions {
  time?: number;
  delay?: number;
  angleDelta?: number;
}

/** Wiggles three times, then pauses. */
export function shakeAct(node: Node, options: WiggleOptions = {}): void {
  const { time = 0.04, delay = 1, angleDelta = 10, ...end } = options;
  stopTweens(node);
  node.active = true;
  node.angle = 0;
  tween(node)
    .by(time, { angle: -angleDelta })
    .by(time, { angle: angleDelta })
    .by(time, { angle: angleDelta })
    .by(time, { angle: -angleDelta })
    .repeat(3)
    .delay(delay)
    .forever()
    .start();
  endAfter(node, end, { angle: 0 });
}

const JOLTS = [
  [5, 7],
  [-6, 7],
  [-13, 3],
  [3, -6],
  [-5, 5],
  [2, -8],
  [-8, -10],
  [3, 10],
  [0, 0],
];

/** A strong shake, as after an explosion. */
export function shakeEffectAct(
  node: Node,
  { shakeEffctCoef = 1, ...end }: EndlessOptions & { shakeEffctCoef?: number } = {},
): void {
  const { place, onUpdate } = begin(node);
  const { x, y } = place;
  node.active = true;
  const jolts = tween(node);
  for (const [aside, up] of JOLTS)
    jolts.to(0.02, { x: x + shakeEffctCoef * aside, y: y + shakeEffctCoef * up }, { onUpdate });
  jolts.forever().start();
  endAfter(node, end, { x, y });
}

/** Imitates a pressing finger. */
export function fingerAct(node: Node, end: EndlessOptions = {}): void {
  stopTweens(node);
  node.active = true;
  node.setScale(1);
  tween(node).to(0.5, { scaleX: 0.8, scaleY: 0.8 }).to(0.2, { scaleX: 1, scaleY: 1 }).forever().start();
  endAfter(node, end, { scaleX: 1, scaleY: 1 });
}

/** Rotates the rays of light behind a prize. */
export function lightTurnAct(node: Node, { time = 4, angle = -360 } = {}): void {
  stopTweens(node);
  tween(node).by(time, { angle }).forever().start();
}
