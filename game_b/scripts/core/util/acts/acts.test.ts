/*
 * Runs node effects on the engine's loop, advanced by hand, and compares the nodes afterwards. The
 * first test covers end states and completion callbacks, the second restarted endless effects, the
 * third the touch area of a pressed node. Audio is replaced for all of them, since presses play a
 * sound.
 */
import { expect, it, vi } from "vitest";
import { TouchArea } from "#engine/input";
import { Node } from "#engine/node";
import { loop } from "#engine/time";
import { Core } from "../../core";
import * as acts from ".";

Core.audio = { playSound: vi.fn() } as never;

const thing = (place: Partial<Node> = {}) => Object.assign(new Node(), { x: 100, y: 50, active: false, ...place });

it("moves nodes to their positions, and calls back once", async () => {
  const completeCb = vi.fn();
  const end = { completeCb };
  // Endless effects call back only with a duration above 0. With 0.75 seconds they end within the
  // 1.2 seconds that the loop advances below.
  const endless = { ...end, duration: 0.75 };
  const cases: [act: (node: Node) => unknown, then: Partial<Node>][] = [
    [(node) => acts.scaleAct(node, endless), { scaleX: 2, active: true }],
    [(node) => acts.shakeAct(node, endless), { angle: 0, active: true }],
    [(node) => acts.shakeEffectAct(node, endless), { x: 100, y: 50, active: true }],
    [(node) => acts.fingerAct(node, endless), { scaleX: 1, active: true }],
    [(node) => acts.fadeInAct(node, end), { opacity: 255, active: true }],
    [(node) => acts.fadeOutAct(node, end), { opacity: 255, active: false }],
    [(node) => acts.fadeInOutAct(node, { ...end, delayTime: 0, endOpacity: 9 }), { opacity: 9, active: false }],
    [(node) => acts.logoDropAct(node, end), { y: 50, active: true }],
    [(node) => acts.logoDropAndBackAct(node, { ...end, backDelayTime: 0 }), { y: 550, active: false }],
    [(node) => acts.logoScaleAct(node, end), { scaleX: 1, active: true }],
    [(node) => acts.hammerAct(node, end), { angle: 90, active: true }],
    [(node) => acts.blackInterlude(node, { ...end, startTime: 0.5 }), { active: false }],
    [(node) => acts.blackInterlude(node, { ...end, bHideBlack: false }), { opacity: 255, active: true }],
    [(node) => acts.btnAct(node, end), { scaleX: 1 }],
  ];
  const nodes = cases.map(([act]) => {
    // Scale 2 tells a restored scale from a fixed one: `scaleAct` returns to 2, `fingerAct` ends
    // at 1.
    const node = thing({ scaleX: 2, scaleY: 2 });
    act(node);
    return node;
  });
  await loop.step(1.2);
  const ends = nodes.map((node, at) => {
    const values = Object.keys(cases[at][1]).map((key) => [key, node[key as keyof Node]]);
    return Object.fromEntries(
      values.map(([key, value]) => [key, typeof value === "number" ? Math.round(value) : value]),
    );
  });
  expect(ends).toEqual(cases.map(([, then]) => then));
  // The cases share one mock, so this is the total over all nodes.
  expect(completeCb).toHaveBeenCalledTimes(cases.length);
});

it("keeps the position if a pulse is started repeatedly", async () => {
  const node = thing();
  for (let i = 0; i < 10; i++) {
    acts.scaleAct(node, { delta: 0.1 });
    // Stops before the peak of 1.1 at 0.5 seconds. If the node weren't put back at each restart,
    // the scale would grow from round to round and pass 1.1.
    await loop.step(0.4);
    expect(node.scaleX).toBeLessThan(1.1);
    acts.floatAct(node);
    await loop.step(0.4);
  }
  expect(node.y).toBeLessThanOrEqual(70);
  node.destroy();
});

it("can be touched at its edge while it is pressed", async () => {
  const node = thing({ width: 100, height: 100 });
  // While pressed, x 54 counts as 54 * 0.9 = 48.6, which is inside. `btnUpAct` drops the factor at
  // once, so 54 is outside again without another step.
  const isHit = () => node.getComponent(TouchArea)!.contains!({ x: 54, y: 0 }, node);
  acts.btnDownAct(node);
  await loop.step(0.2);
  expect([node.scaleX, isHit()]).toEqual([0.9, true]);
  acts.btnUpAct(node);
  expect(isHit()).toBe(false);
});
