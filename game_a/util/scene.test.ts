/*
 * Checks the helpers that act on a running scene: moving nodes between parents, repeating,
 * shaking, flashing, playing effects and converting points. `beforeEach` gives every test a fresh
 * scene, a timer in it and a bundle "fx" with a small particle prefab. Time passes only as the
 * tests call `loop.step`, so they look at the state shortly before and after a moment when
 * something should end. Promises that need such steps to finish are therefore started without
 * being awaited.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { assets, DATA } from "#engine/assets";
import { Camera, Canvas, Particles, Sprite, screen } from "#engine/draw";
import { box, PREFAB, part } from "#engine/layout";
import { Color } from "#engine/math";
import { Node, Scene, scenes } from "#engine/node";
import { type Effect, holder, Instances, Scene3D, SpaceView, Particles as SpatialParticles } from "#engine/space";
import { loop } from "#engine/time";
import { buildItem, component, UiComponent, UiRoot } from "#engine/ui";
import { Animation } from "#engine/widgets";
import { TimeManager, Vq } from "../framework";
import { EffectFollowMode, interval, reparent, repeat, stopParticles } from ".";
import { Snippet } from "./globals";

const add = (name: string, parent: Node = scenes.current) => parent.addChild(new Node(name));
/**
 * The tree as text, with children in sibling order: "root(body(hat),other)".
 */
const outline = (node: Node): string => `${node.name}${node.children.length ? `(${node.children.map(outline)})` : ""}`;
const clip = (seconds: number, loops = false) => ({ name: "", seconds, loops, show: vi.fn() });
const sparks = box("sparks", {}, [
  box("emitter", { parts: [part(Particles, { effect: { burst: 3, life: [0.2, 0.5], size: 1 } })] }),
]);

beforeEach(() => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  assets.declare({ bundles: { fx: async () => ({ default: [PREFAB.at({ sparks })] }) }, made: null });
  scenes.run(new Scene());
  // The timer is a component of a node in the scene, so each new scene needs its own.
  Vq.timer = add("timer").addComponent(TimeManager);
});

// The tree starts as root(body(hat,arm(hand,cuff)),other). In the first two rows the hand takes
// the body's place, and the hat and cuff stay behind with it, since they aren't on the path from
// body to hand. The last two rows are refused and leave the tree as it was: a node can't rise out
// of itself, and "other" isn't inside the body.
test.each([
  ["other", "hand", "root(hand,hat,cuff,other(body(arm)))"],
  ["arm", "hand", "root(hand,hat,cuff,arm(body),other)"],
  ["other", "body", "root(body(hat,arm(hand,cuff)),other)"],
  ["hat", "other", "root(body(hat,arm(hand,cuff)),other)"],
])("the body goes under %s, and %s rises", (parent, rising, tree) => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const root = add("root");
  const find = (name: string) => Snippet.findNodeByName(root, name)!;
  // Each pair is a child and its parent, and parents must come first to be found. Every node but
  // the root is 1 to the right of its parent, so the hand is at 1 + 1 + 1 = 3 in the world and has
  // to stay there.
  for (const pair of ["body root", "hat body", "arm body", "hand arm", "cuff arm", "other root"])
    add(pair.split(" ")[0], find(pair.split(" ")[1])).x = 1;
  reparent(find("body"), find(parent), find(rising));
  expect([outline(root), find("hand").worldPosition.x]).toEqual([tree, 3]);
});

test("a repetition stops at a true answer, and awaits promises one by one or together", async () => {
  const heard: unknown[] = [];
  // `push` returns the new length, so the second call answers true and index 2 is never heard.
  void repeat(3, (index) => heard.push(index) === 2);
  // Logs "+" at once and "-" after an await, so the order shows whether the next call waited: "+0
  // -0 +1 -1" one by one, "+0 +1 -0 -1" together.
  const slow = async (index: number) => heard.push(`+${index}`) && heard.push(await `-${index}`);
  await repeat(2, slow, true);
  await repeat(2, slow);
  expect(heard.join(" ")).toBe("0 1 +0 -0 +1 -1 +0 +1 -0 -1");
});

test("an interval continues while the game is paused", async () => {
  // The current call is already counted, so the second one answers true and ends the interval,
  // although 0.5 s has room for more.
  const step = vi.fn(() => step.mock.calls.length === 2);
  loop.logicPaused = true;
  void interval(step, 0.1);
  await loop.step(0.5);
  // Reset before the check, because the loop is shared with the other tests.
  loop.logicPaused = false;
  expect(step.mock.calls).toEqual([[expect.closeTo(0.1)], [expect.closeTo(0.1)]]);
});

test("a shake makes six steps in 0.2 s, and restores the position even after two at the same time", async () => {
  const node = Object.assign(add("stone"), { x: 50 });
  const places = new Set<number>();
  Snippet.shakeNode(node);
  for (let frame = 0; frame < 12; frame++) {
    places.add(node.x);
    await loop.step(1 / 60);
  }
  expect([places.size, node.x]).toEqual([6, 50]);
  Snippet.shakeNode(node);
  // The two shakes overlap. When the shorter time is over, the node must be back at 50, not at a
  // place it was shaken to.
  Snippet.shakeNode(node, 0.1);
  await loop.step(0.1);
  expect(node.x).toBe(50);
});

test("a red flash fades out, and doesn't affect tinted sprites", async () => {
  const plain = add("plain").addComponent(Sprite);
  // A child of the flashing node, so it is within reach of the flash and is left out only for its
  // colour.
  const tinted = add("tinted", plain.node).addComponent(Sprite, { color: Color.BLACK });
  Snippet.blinkRed(plain.node);
  expect([plain.color.hex, tinted.color.hex]).toEqual(["#ff0000", "#000000"]);
  await loop.step(0.3);
  expect([plain.color.hex, tinted.color.hex]).toEqual(["#ffffff", "#000000"]);
});

test("a white flash uses the game's material after it was loaded, and then restores each sprite's own", async () => {
  const white = DATA.at({ "shader/glow": { blend: "add" } });
  assets.declare({ bundles: { resources: async () => ({ default: [white] }) }, made: null });
  const grey = add("grey").addComponent(Sprite, { grey: true });
  const look = () => [grey.white, grey.grey, grey.blend];
  const own = look();
  void Snippet.blinkWhite(grey.node, 0.1);
  // Starts while the first flash is running and must not prolong it: the sprite looks normal again
  // after 0.15 s, not after 9 s.
  void Snippet.blinkWhite(grey.node, 9);
  // The material is still loading here, so the sprite's own `white` flag stands in and the blend
  // mode is unchanged.
  expect(look()).toEqual([true, true, own[2]]);
  await loop.step(0.15);
  expect(look()).toEqual(own);
  // With `undefined` the default path applies, and it must lead to the same material.
  for (const path of ["shader/glow", undefined]) {
    void Snippet.blinkWhite(grey.node, 0.1, path);
    await loop.step(0.05);
    expect(look()).toEqual([false, true, "add"]);
    await loop.step(0.15);
    expect(look()).toEqual(own);
  }
});

test("an effect follows its target, and ends with its last particle or with the target", async () => {
  const target = Object.assign(add("target"), { angle: 40 });
  const brief = (await Snippet.playPrefEffect("sparks@fx", target, scenes.current, EffectFollowMode.angle))!;
  // An empty node has no particles that could end it, so it lasts until its target is destroyed.
  const lasting = await Snippet.playNodeEffect(new Node(), target, undefined, EffectFollowMode.transform);
  target.x = 7;
  await loop.step(0.45);
  // Both modes follow the position, but only `transform` takes over the target's angle of 40. The
  // sparks live for up to 0.5 s, so the effect still exists at 0.45 s and is gone at 0.55 s.
  expect([brief.isValid, brief.x, brief.angle, lasting?.angle]).toEqual([true, 7, 0, expect.closeTo(40)]);
  await loop.step(0.1);
  expect([brief.isValid, lasting?.isValid]).toEqual([false, true]);
  target.destroy();
  await loop.step(0.05);
  expect(lasting?.isValid).toBe(false);
});

test.each([
  ["in a 2D node", () => scenes.current],
  ["in the scene itself", (scene: Node) => scene],
])(
  "an effect of 3D particles %s plays, is scaled by its emitters, and goes with the last of them",
  async (_, parentIn) => {
    const effect: Effect = { look: "point", life: [0.2, 0.4], size: 1, burst: 3, delay: 0.1 };
    const emitter = holder("emitter", SpatialParticles, { effect });
    const scene = new Scene3D({}, emitter);
    const view = add("view");
    view.addComponent(SpaceView, { scene });
    const parent = parentIn(scene);
    const root = parent === scene ? emitter : view;
    const played = await Snippet.playNodeEffect(root, undefined, parent, undefined, { x: 0, y: 0, z: 0 }, 2);
    // The factor 2 goes to the emitter, even where the played root is the 2D node that shows the
    // scene.
    expect([played, emitter.scaleX, view.scaleX]).toEqual([root, 2, 1]);
    // Sums the particles drawn at the moment over all instance groups in the scene's `air`.
    const flying = () => scene.air.getComponentsInChildren(Instances).reduce((sum, { count }) => sum + count, 0);
    await loop.step(0.2);
    expect(flying()).toBe(3);
    // Clearing the particles doesn't end the effect early. The root remains at 0.4 s and is gone
    // at 0.6 s, after the delay of 0.1 s and the longest life of 0.4 s.
    stopParticles(root);
    await loop.step(0.2);
    expect([flying(), root.isValid]).toEqual([0, true]);
    await loop.step(0.2);
    expect(root.isValid).toBe(false);
  },
);

test("an effect from the pool has its initial state", async () => {
  const [effect, done] = [(await Snippet.dynamicLoadInst("fx/sparks"))!, vi.fn()];
  Snippet.playNodeEffectPooled(effect, undefined, undefined, undefined, done);
  await loop.step(0.45);
  expect(done).not.toHaveBeenCalled();
  await loop.step(0.2);
  // The callback comes once, and the node still has its emitter, so it can be played again.
  expect([done.mock.calls.length, outline(effect)]).toEqual([1, "sparks(emitter)"]);
});

// The order matters: a looping clip after a finite one gives -1, but before it the result is the
// finite one's 2 s.
test.each([
  [[clip(2), clip(1)], 2],
  [[clip(2), clip(1, true)], -1],
  [[clip(1, true), clip(2)], 2],
])("the life of the clips %j", (clips, life) => {
  const root = add("effect");
  for (const one of clips) add("", root).addComponent(Animation, { clips: [one] });
  expect(Snippet.setupComponentsAndCalculateLife(root)).toBe(life);
});

test("paused clips don't continue until they are resumed", async () => {
  const animation = add("cat").addComponent(Animation, { clips: [clip(0.1)], playsOnEnable: true });
  Snippet.pauseAnimations(scenes.current);
  // Five times the clip's length, so it would have ended if it weren't paused.
  await loop.step(0.5);
  expect(animation.playing).not.toBeNull();
  Snippet.resumeAnimations();
  await loop.step(0.15);
  expect(animation.playing).toBeNull();
});

test("a prefab isn't added if its component was destroyed while it was loading", async () => {
  const holder = new UiComponent();
  const adding = Snippet.addPrefabToCom(holder, "fx", "sparks");
  // The call above has only run up to its first await, so this comes before the prefab is there.
  holder.destroy();
  expect([await adding, outline(scenes.current)]).toEqual([null, "(timer)"]);
});

test("points go between the world and the UI through a camera, and objects keep their place in a new parent", () => {
  screen.setWindowSize(375, 667);
  screen.setDesignSize(750, 1334);
  const root = UiRoot.create(add("Canvas").addComponent(Canvas).node);
  add("eye").addComponent(Camera, { halfHeight: 66.7 }).node.setPosition(1000, 0);
  // The camera shows a height of 133.4 on 1334 UI units, so one world unit is 10. The point is 10
  // right of the camera and 20 above it: x = 375 + 100 and y = 667 - 200, as y points down in the
  // UI.
  expect(Snippet.getWorldUIPos({ x: 1010, y: 20 })).toEqual({ x: expect.closeTo(475), y: expect.closeTo(467) });
  expect(Snippet.getUINodePos({ x: 475, y: 467 })).toMatchObject({ x: expect.closeTo(1010), y: expect.closeTo(20) });

  const pin = box("pin", { x: 5, y: 6, w: 20, h: 20, pivot: [0.5, 0.5] });
  // The pin is inside a tray at (100, 200), so its local position has to change for it to stay in
  // place under the root.
  const [object] = root.addChild(buildItem(component("tray", { x: 100, y: 200 }, [pin]))).children;
  const before = object.node.worldPosition;
  Snippet.reparentUI(root, object);
  expect([object.parent === root, object.node.worldPosition]).toEqual([true, before]);
});
