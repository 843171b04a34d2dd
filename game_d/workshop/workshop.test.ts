/*
 * Plays levels of a workshop in simulated time: the tests press, drag, lift and swipe, advance the
 * loop by hand, and check the blank and what the host was told. The models are loaded once and
 * shared, while each start makes a new workshop with a recording host, whose scene is destroyed
 * after the test. Strokes are given as shaft positions relative to the wood and converted to
 * finger positions, and the helpers that clear one step or all of them build on that. Many waiting
 * times sit just before or after an event, so a changed animation length can break a check.
 */
import { afterEach, beforeAll, expect, onTestFinished, test, vi } from "vitest";
import { assets } from "#engine/assets";
import { type Point, Vec2 } from "#engine/math";
import { Node } from "#engine/node";
import { MODEL } from "#engine/space";
import { loop } from "#engine/time";
import { Sound } from "../global";
import { modelOfLevel, SHAFT_HEIGHT, UNITS_PER_PIXEL } from "../levels";
import { GuidedHand } from "../levels/guided-hand";
import type { WorkshopHost } from "./host";
import type { Lesson } from "./lesson";
import { SCENE_FILES, WORKSHOP_MODELS } from "./scene-files";
import { Workshop } from "./workshop";

const FRAME = 1 / 60;
const ORIGIN = { x: 0, y: 0 };

let workshop: Workshop;

beforeAll(async () => {
  assets.declare({ bundles: { main: async () => ({ default: [WORKSHOP_MODELS] }) }, made: null });
  const loading = Promise.all(Object.values(SCENE_FILES).map((path) => assets.load(MODEL, path)));
  await loop.step(0.1);
  await loading;
});

afterEach(() => workshop.scene.destroy());

/** Starts a level. Returns what the workshop reports to its host, which is updated while the level runs. */
async function start(level: number, havedideo = true) {
  // The host below writes into this record. Its swipe hint is the same object as `hint`, so
  // `visible` shows what the workshop has set. `mayHint` goes the other way: a test sets it and
  // the workshop asks for it.
  const told = {
    sounds: [] as number[],
    effects: [] as string[],
    kept: [] as number[],
    gold: [] as number[],
    scores: [] as number[],
    offers: 0,
    stops: 0,
    hint: { visible: false },
    mayHint: true,
    lesson: null as Lesson | null,
    toolParts: [] as string[],
  };
  const host: WorkshopHost = {
    saved: () => ({ level, lastlevel: modelOfLevel(level) }),
    hasVideos: () => havedideo,
    soundManage: (sound) => told.sounds.push(sound),
    playEffect: (name) => {
      told.effects.push(name);
      return null;
    },
    vibrate() {},
    skin: () => 0,
    endTrial() {},
    mayHint: () => told.mayHint,
    dragHint: { show: (lesson) => Object.assign(told, { lesson }), hide: () => Object.assign(told, { lesson: null }) },
    swipeHint: told.hint,
    swingLine: { show() {}, hide() {} },
    offerChest: () => told.offers++,
    keepWin: (score, gold) => told.kept.push(score, gold),
    takegold: (gold) => told.gold.push(gold),
    stopRecording: () => told.stops++,
    showTool: (tool) => {
      // The names are read before the node is destroyed, so that a test can still check which
      // parts the tool had.
      told.toolParts = [...tool.walk()].map(({ name }) => name);
      tool.destroy();
    },
    endLevel: (score) => told.scores.push(score),
  };
  workshop = new Workshop(host, 100);
  workshop.scene.running = true;
  workshop.startgame();
  await loop.step(0.55);
  return told;
}

/** Performs one drag that moves the shaft through these positions relative to the blank, one per frame. */
async function stroke(way: Point[], whileDown?: () => Promise<unknown>, secondsPerFrame = FRAME): Promise<void> {
  // Read before the press, because the drag positions below are measured from where the wood lay
  // at that moment.
  const { x: startX, y: startY } = workshop.grinding.workpiece.node;
  workshop.press(ORIGIN);
  for (const { x, y } of way) {
    // The wood moves against the finger, by 0.003 units per pixel. For x = 0.3 and wood lying at 0
    // the finger goes to 100, which puts the wood at -0.3 and so the shaft, which stays at 0, at
    // 0.3 relative to it. The wood's limits still apply: a position that needs it beyond 2 units
    // aside isn't reached.
    workshop.drag({ x: (x + startX) / 0.003, y: (y - SHAFT_HEIGHT + startY) / 0.003 });
    await loop.step(secondsPerFrame);
  }
  await whileDown?.();
  workshop.lift(ORIGIN);
}

function clearStep(whileDown?: () => Promise<unknown>): Promise<void> {
  const { workpiece, head, guide, plan } = workshop.grinding;
  // The way is planned from the blank as it is now, so this must be called anew for each step,
  // after the previous one has handed over.
  const way = new GuidedHand().stroke({ blank: workpiece.blank, head: head.shape, guide, blade: plan.blade });
  return stroke(way, whileDown);
}

async function grindAll(): Promise<void> {
  for (const _ of workshop.grinding.plan.guides) {
    await clearStep();
    await loop.step(0.65);
  }
}

/**
 * Walks the scene at each call, so a result kept from earlier doesn't contain nodes that were
 * added since.
 */
const named = (name: string) => [...workshop.scene.walk()].filter((node) => node.name === name);

test("the blank follows the finger, and movement beyond the limits is ignored per axis", async () => {
  await start(1);
  const { node } = workshop.grinding.workpiece;
  workshop.press(ORIGIN);
  workshop.drag({ x: 100, y: 100 });
  expect([node.x, node.y]).toEqual([-0.3, -0.3]);
  // From -0.3 the additional 600 pixels would lead to x = -2.1, beyond the limit of -2, so x
  // stays. The additional 100 pixels in y are accepted.
  workshop.drag({ x: 700, y: 200 });
  expect([node.x, node.y]).toEqual([-0.3, -0.6]);
});

// 660 pixels are 1.98 units, just inside the limit of 2 on both axes. A larger number would be
// ignored and leave the wood in the middle, where the test proves nothing.
test.each([-660, 660])("a short blank dragged %i aside and to the very bottom is still in the picture", async (x) => {
  await start(3);
  const { node } = workshop.grinding.workpiece;
  workshop.press(ORIGIN);
  workshop.drag({ x, y: 660 });
  await loop.step(0.6);
  // The upper corner of the end that is nearer to the middle of the picture: wood at x = -1.98
  // gives -1.48.
  const nearCorner = { x: node.x - 0.5 * Math.sign(node.x), y: node.y + 0.75, z: 0 };
  const seen = workshop.scene.camera!.project(nearCorner, { width: 750, height: 1624 });
  expect(Math.abs(seen.x - 375)).toBeLessThan(250);
  expect(seen.y).toBeLessThan(1500);
});

test("a step continues while there is wood to remove, and heads cut only during a drag", async () => {
  const told = await start(1);
  const { grinding } = workshop;
  await stroke(Array(40).fill({ x: 0, y: 0.63 }));
  expect(told.sounds).toEqual(Array(3).fill(Sound.grinding));
  const heights = [...grinding.workpiece.blank.heights];
  // Moves the wood under the head without a finger. The heights must stay as they were, since only
  // a drag may cut.
  grinding.workpiece.node.x = 0.5;
  await loop.step(1);
  expect([grinding.step, workshop.isReady, grinding.workpiece.blank.heights]).toEqual([0, true, heights]);
});

/** The positions in each frame while a finger moves the shaft along the whole blank at this speed. */
function wayAcross(pixelsPerFrame: number): Point[] {
  const high = workshop.grinding.workpiece.blank.model.WoodHeight + 0.15;
  const corners = [
    { x: 0, y: SHAFT_HEIGHT },
    { x: 1.3, y: SHAFT_HEIGHT },
    { x: 1.3, y: high },
    { x: -1.3, y: high + 0.1 },
  ];
  // `index` counts from the second corner on, so `corners[index]` is the one before `to`. The
  // first leg of 1.3 units is 433 pixels long: 3 frames at 150 pixels per frame, 145 at 3. Each
  // leg leaves out its start, where the shaft already is, and ends exactly on its corner.
  return corners.slice(1).flatMap((to, index) => {
    const from = Vec2.from(corners[index]);
    const frames = Math.ceil(from.distanceTo(to) / UNITS_PER_PIXEL / pixelsPerFrame);
    return Array.from({ length: frames }, (_, frame) => from.lerp(to, (frame + 1) / frames));
  });
}

test.each([4, 13, 23])("a quick stroke leaves the same edge as a slow one (level %i)", async (level) => {
  await start(level);
  const edgeAfter = async (pixelsPerFrame: number, secondsPerFrame = FRAME) => {
    workshop.startgame();
    await loop.step(1.6);
    await stroke(wayAcross(pixelsPerFrame), undefined, secondsPerFrame);
    return workshop.grinding.workpiece.blank.heights;
  };
  const slow = await edgeAfter(3);
  // The slow stroke must have lowered the whole surface. Otherwise strokes that cut nothing would
  // count as equal below.
  expect(Math.max(...slow)).toBeLessThan(workshop.grinding.workpiece.blank.model.WoodHeight);
  // The second quick stroke lets no time pass between its positions, so the edge may depend on the
  // way only and not on the duration of the frames.
  for (const quick of [await edgeAfter(150), await edgeAfter(150, 0)])
    expect(Math.max(...slow.map((height, k) => Math.abs(height - quick[k])))).toBeLessThan(0.01);
});

test.each([1, 2, 4])("a cut into the blade is reported at once, careful grinding isn't (level %i)", async (level) => {
  const told = await start(level);
  await loop.step(1.5);
  await clearStep();
  expect(told.effects).not.toContain("bladeHurt");
  await loop.step(1.5);
  const { workpiece } = workshop.grinding;
  // One frame just above the finished edge is enough, since a wound is looked for in each bite and
  // not at the end of the step.
  await stroke([{ x: 0, y: workpiece.blank.surface(50) + 0.1 }]);
  expect(told.effects).toContain("bladeHurt");
});

test("when the last wood is gone, a sound tells it once, while the finger is still down", async () => {
  const told = await start(1);
  const chimes = () => told.effects.filter((name) => name.startsWith("step"));
  await clearStep(async () => {
    await loop.step(0.2);
    // The sound has come, but the step still counts as the first while the finger is down. After
    // the lift the step advances, and the sound must not be repeated.
    expect([chimes(), workshop.grinding.step]).toEqual([["step0"], 0]);
  });
  await loop.step(0.65);
  expect([chimes(), workshop.grinding.step]).toEqual([["step0"], 1]);
});

test("a press just after the end of a step doesn't cut while the heads are exchanged", async () => {
  await start(1);
  await clearStep();
  const { grinding } = workshop;
  const heights = [...grinding.workpiece.blank.heights];
  // Long enough after the lift for the step to be over, but too short for the next one to begin.
  await loop.step(4 * FRAME);
  expect(grinding.step).toBe(0);
  workshop.press(ORIGIN);
  await loop.step(FRAME);
  // Would raise the wood by 0.33 units towards the heads if the press had taken hold.
  workshop.drag({ x: 0, y: -110 });
  await loop.step(1);
  expect([grinding.step, grinding.isclick, grinding.workpiece.blank.heights]).toEqual([1, false, heights]);
});

/** The left and right end of the wood, in a picture that is 750 wide. */
function endsSeen(): number[] {
  const { workpiece } = workshop.grinding;
  const { node, blank } = workpiece;
  const [tip, end] = [blank.hasWood.indexOf(true), blank.hasWood.lastIndexOf(true)];
  return [tip, end].map((k) => {
    const corner = { x: node.x + blank.x(k), y: node.y, z: 0 };
    return workshop.scene.camera!.project(corner, { width: 750, height: 1624 }).x;
  });
}

// The numbers are frames: 3 is 0.05 seconds after the step, 24 is 0.4, 39 is 0.65 and 72 is 1.2.
test.each([
  { name: "stays down while the heads are exchanged", pressed: 3, lifted: 72 },
  { name: "is lifted meanwhile", pressed: 3, lifted: 24 },
  { name: "starts the next stroke just after", pressed: 39, lifted: 72 },
])("all wood is in the picture after a step, if a moving finger $name", async ({ pressed, lifted }) => {
  await start(2);
  await clearStep();
  // The finger's position also advances before the press, so that it touches down at a different
  // place in each case.
  for (let frame = 0; frame <= lifted; frame++) {
    const finger = { x: 14 * frame, y: 0 };
    if (frame === pressed) workshop.press(finger);
    if (frame > pressed) workshop.drag(finger);
    if (frame === lifted) workshop.lift(finger);
    await loop.step(FRAME);
  }
  // Wood that was let go partly outside the picture waits 1.2 seconds and needs 0.6 for its way
  // back, which is exactly this time.
  await loop.step(1.8);
  expect(workshop.grinding.step).toBe(1);
  const [left, right] = endsSeen();
  expect([left > 0, right < 750], `from ${left} to ${right}`).toEqual([true, true]);
});

test("a hesitating player sees an example drag, when no menu is open and until the next touch", async () => {
  const told = await start(1);
  told.mayHint = false;
  await loop.step(3);
  expect(told.lesson).toBeNull();
  told.mayHint = true;
  await loop.step(1);
  const { start: from, way } = told.lesson!;
  // Follows the example exactly as shown. It must disappear at the touch, and also be a drag that
  // really completes the step.
  workshop.press(from);
  for (const place of way) {
    workshop.drag(place);
    await loop.step(FRAME);
  }
  expect(told.lesson).toBeNull();
  workshop.lift(from);
  await loop.step(0.2);
  expect(workshop.grinding.step).toBe(1);
});

test("the blank can't be dragged until the additional copies have merged with it; no ring points at it before", async () => {
  await start(4);
  // The two checks are 1.45 and 1.55 seconds after the start. A second copy rises for 1.25 seconds
  // and merges in 0.25, so it is done at 1.5, between them.
  await loop.step(0.9);
  expect([workshop.isReady, named("ring").some(({ active }) => active)]).toEqual([false, false]);
  await loop.step(0.1);
  expect(workshop.isReady).toBe(true);
});

test("a blank that is cut through skips the remaining steps; the lost level leaves nothing behind", async () => {
  const told = await start(7);
  const lose = async () => {
    await stroke([{ x: -0.3, y: 0.3 }]);
    expect(named("broken")).toHaveLength(1);
    await loop.step(3.3);
    return Node.count;
  };
  const nodes = await lose();
  expect(told).toMatchObject({
    sounds: [Sound.grinding, Sound.handle],
    stops: 1,
    scores: [expect.any(Number)],
    kept: [],
  });
  expect(told.scores[0]).toBeLessThan(0.6);
  expect(told.toolParts.filter((name) => /broken|handle/.test(name))).toEqual(["broken", "handle"]);
  workshop.startgame();
  await loop.step(0.55);
  // Equal counts after two lost rounds mean that the first left no nodes behind. A single round
  // couldn't show that.
  expect(await lose()).toBe(nodes);
});

test("only one swipe counts: it splits the target, and ends the level five seconds later", async () => {
  const told = await start(1);
  await grindAll();
  await loop.step(3.6);
  expect(told.hint.visible).toBe(true);
  // The first swipe points down, at 90 degrees, and makes an upright cut, which is index 1 in the
  // list of active children below. The second would be a level cut with index 0, and must be
  // ignored.
  for (const to of [
    { x: 0, y: 90 },
    { x: 90, y: 0 },
  ]) {
    workshop.press(ORIGIN);
    workshop.lift(to);
  }
  await loop.step(0.7);
  const [level] = named("level");
  expect(named("bamboo")[0].children.map(({ active }) => active)).toEqual([false, true, false, false]);
  expect(level.children.filter(({ name }) => /^\d$/.test(name)).length).toBeGreaterThan(0);
  // Together with the 0.7 seconds above this is 4.9 after the swipe, just before the end of the
  // level; the next step leads to 5.1.
  await loop.step(4.2);
  expect(told).toMatchObject({ hint: { visible: false }, scores: [] });
  await loop.step(0.2);
  expect(told).toMatchObject({ scores: [expect.closeTo(1, 2)], stops: 1 });
});

test("the key points at the lock, and rotates about its length", async () => {
  await start(3);
  await grindAll();
  // The last 1.02 seconds cover the key's move to the lock, which takes 1. Pushing it in and
  // turning it take 0.2 each, so the check 0.45 seconds later finds it turned but not yet
  // withdrawn.
  await loop.step(3.5 + 1.02);
  const [key] = named("tool");
  const axis = (x: number, y: number) => key.worldMatrix.transformDirection({ x, y, z: 0 });
  const side = axis(1, 0);
  expect(axis(0, 1).z).toBeCloseTo(1);
  await loop.step(0.45);
  expect(axis(0, 1).z).toBeCloseTo(1);
  // After a quarter turn the key's side is at right angles to its former direction, so their
  // product is 0.
  expect(axis(1, 0).dot(side)).toBeCloseTo(0);
});

test.each([
  { name: "moshi", level: 1 },
  { name: "daobing", level: 1 },
  { name: "daoju", level: 1 },
  { name: "camera", level: 1 },
  { name: "chest", level: 3 },
])("if the model $name is missing, one line is logged, and level $level can still be won", async ({ name, level }) => {
  const stores = Object.values(SCENE_FILES).map((path) => assets.get(MODEL, path)!);
  const lost = stores.flatMap((store) => store.getChildByName(name) ?? [])[0];
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  // A lookup by name no longer finds the model. The loaded models are shared by all tests, so the
  // name must be restored even if this one fails.
  lost.name = "lost";
  onTestFinished(() => {
    lost.name = name;
    log.mockRestore();
  });
  const told = await start(level, false);
  await loop.step(1);
  await grindAll();
  await loop.step(3.6);
  workshop.press(ORIGIN);
  workshop.lift({ x: 90, y: 0 });
  await loop.step(6);
  expect(told.scores).toEqual([expect.closeTo(1, 1)]);
  // Compares the whole list of calls, so a second line for the same model would fail too.
  expect(log.mock.calls).toEqual([[expect.stringContaining(name)]]);
});

test.each([
  { havedideo: false, answers: [], gold: [1000] },
  { havedideo: true, answers: [false], gold: [1000] },
  { havedideo: true, answers: [true, true], gold: [1000, 1500, 2000] },
])("chests pay $gold for the answers $answers", async ({ havedideo, answers, gold }) => {
  const told = await start(3, havedideo);
  await grindAll();
  // The win is kept as soon as the grinding is done, before the first chest has paid.
  expect(told.kept).toEqual([expect.any(Number), 1000]);
  await loop.step(9);
  for (const unlocks of answers) {
    expect(told.scores).toEqual([]);
    workshop.boxes!.answer(unlocks);
    // A repeated answer must have no effect: the first one clears the pending question, so the
    // second can't decide about the next chest.
    workshop.boxes!.answer(unlocks);
    await loop.step(5);
  }
  expect(told).toMatchObject({ gold, offers: answers.length, stops: 1, scores: [expect.any(Number)] });
});
