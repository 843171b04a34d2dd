// Uses the real models and their scripts, but without a page: textures aren't loaded, so plain colours replace them.
import { readdirSync, readFileSync } from "node:fs";
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { assets } from "#engine/assets";
import { Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { Mesh, SCENE_3D, SHAPE } from "#engine/space";
import { StageEvent, StageNode, stage } from "#engine/stage";
import { loop } from "#engine/time";
import { MODELS } from "../../assets/main/models";
import { SCENE_PATH, STAND_IN, STONE_NUMBERS, shapePath, WORK_NAMES } from "../../assets/main/models/paths";
import { Fw } from "../../framework";
import type { StoneConf } from "../mine-level-generator";
import { CutFace, GameEvent, GameStep, NOT_CUT } from "../names";
import { GoodsTable } from "../tables/goods-table";
import { InitialState } from "../tables/initial-state";
import { PlatformConfTable } from "../tables/platform-conf-table";
import { Bench } from "./bench";
import { D3ResTable } from "./d3-res-table";
import { MASK_KEY } from "./models/goods-mask-script";
import { FACES } from "./models/stone-faces";
import { Steps } from "./steps";

const BAKED = new URL("../../assets/main/baked/", import.meta.url);
/**
 * Defaults that `open` overrides per stone. The half face on the right is what the small saw
 * uncovers in its test.
 */
const STONE: StoneConf = {
  mesh: "ST1",
  lv: 3,
  cutLeft: CutFace.no,
  cutCenter: CutFace.yes,
  cutRight: CutFace.half,
  lh: 0,
  scale: 1,
};

/**
 * Only the part of the file name before `@` is known here, so the file is searched by prefix. A
 * data URL lets the asset loader read it without a server.
 */
function bakedShape(name: string) {
  const file = readdirSync(BAKED).find((each) => each.startsWith(`d3.shapes.${name}@`))!;
  return { url: `data:;base64,${readFileSync(new URL(file, BAKED)).toString("base64")}` };
}

let steps: Steps;
let bench: Bench;

beforeAll(async () => {
  // Missing pictures and sounds are expected here. Any other logged error throws at the place that
  // logs it.
  vi.spyOn(console, "error").mockImplementation((line) => expect(`${line}`).toMatch(/^Can't load (picture|sound)/));
  const files = SHAPE.at(Object.fromEntries(WORK_NAMES.map((name) => [shapePath(name), bakedShape(name)])));
  assets.declare({ bundles: { main: async () => ({ default: [...MODELS, files] }) }, made: null });
  stage.setUp({ width: 750, height: 1334 });
  Fw.init(PlatformConfTable, InitialState, {}, D3ResTable);
  await new Promise((complete) => Fw.d3.loadAllMaterialCache(complete));
  await new Promise((complete) => Fw.d3.loadAllSprite3dCache(complete));
});

// `Fw.state` is shared by all tests, so its fields are set back before each one.
beforeEach(() => Object.assign(Fw.state, InitialState.state, { selectGoodsId: 1 }));
afterEach(() => steps?.close());

/** Opens the first step with these stones. The first is in the middle of the shelf's left half. */
async function open(...stones: Partial<StoneConf>[]): Promise<Node[]> {
  // `afterEach` has often closed the same steps already, so `close` must tolerate a second call.
  steps?.close();
  // Must be set before `Steps` is created, because its constructor enters the current step at
  // once.
  Fw.state.gameStep = GameStep.select;
  const holder = stage.show(new StageNode());
  holder.setSize(750, 1334);
  bench = new Bench((await assets.load(SCENE_3D, SCENE_PATH))!(), holder);
  steps = new Steps(
    bench,
    stones.map((changes) => ({ ...STONE, ...changes })),
  );
  // Longer than the 0.6 seconds of the camera move into this step, so later presses are cast from
  // a camera at rest.
  await loop.step(0.7);
  return bench.camera.parent!.children.filter(({ name }) => name.startsWith("ST"));
}

/** Offset from the middle of the stage in pixels. */
const at = (x: number, y: number) => new StageEvent("mousemove", stage, 375 + x, 667 + y);

/**
 * Sets the state as well as calling the tool, because the small saw ignores moves while
 * `mouseDownStatus` is false.
 */
function press(x = 0, y = 0): void {
  Fw.state.mouseDownStatus = true;
  steps.current?.press?.(at(x, y));
}

const move = (x: number, y: number) => steps.current?.move?.(at(x, y));

/**
 * A tap follows each lift, even after a drag. The picker has to tell a swipe from a tap by itself.
 */
function lift(): void {
  Fw.state.mouseDownStatus = false;
  steps.current?.lift?.();
  steps.current?.tap?.();
}

async function pickFirst(): Promise<void> {
  press(-231, 0);
  lift();
  // Gives the picker's timer time to hand over the small saw, which changes the step from
  // `selectCutWait` to `selectCut`.
  await loop.step(0.35);
}

/** Returns for how many frames the finger was down. */
async function cutOpen(): Promise<number> {
  Fw.state.gameStep = GameStep.cut;
  // Brings in the saw's node, which `press` needs for its sparks.
  Fw.emit(GameEvent.ShowJuDa);
  press();
  let frames = 0;
  // Calls `update` directly, so each pass is one push of the stone. It ends when the saw sets
  // `cutResShow`, a step without a tool.
  for (; steps.current; frames++) steps.current.update!(1 / 60);
  lift();
  await loop.step(0.7);
  return frames;
}

describe("the small saw", () => {
  test("emits sparks after 150 pixels, has cut the stone after 350 in several presses, and wears out", async () => {
    const [stone] = await open({});
    await pickFirst();
    const isSparking = () => bench.staging.sparks !== null;
    // The saw starts at -0.15 and rises by 1 unit per 2500 pixels. After 140 pixels it is at
    // -0.094, just below the stone at -0.09; after 160 it is at -0.086 and cuts.
    press(0, 400);
    move(0, 260);
    expect(isSparking()).toBe(false);
    move(0, 240);
    expect(isSparking()).toBe(true);
    lift();
    expect(isSparking()).toBe(false);
    // The second press continues at -0.086. Another 180 pixels lead to -0.014, still short of the
    // end at -0.01, and 200 lead to -0.006.
    press(0, 0);
    move(0, -180);
    expect(Fw.state.gameStep).toBe(GameStep.selectCut);
    move(0, -200);
    expect(Fw.state).toMatchObject({
      gameStep: GameStep.selectShow,
      juHp: 7,
      selectStoneCutRight: CutFace.half,
      selectStoneCutLeft: NOT_CUT,
    });
    expect(["ST_A", "ST_D", "SThalfC", "SThalfB"].map((name) => Fw.d3.findChild(stone, name)!.active)).toEqual([
      false,
      true,
      true,
      false,
    ]);
  });

  test("isn't moved by a mouse without a pressed button", async () => {
    await open({});
    await pickFirst();
    move(0, -600);
    expect(Fw.state).toMatchObject({ gameStep: GameStep.selectCut, juHp: 10 });
  });

  test("isn't given to the player if a button was pressed while it appeared", async () => {
    await open({});
    press(-231, 0);
    lift();
    // The saw's timer still fires during the wait, but finds a step other than `selectCutWait` and
    // leaves it alone.
    Fw.state.gameStep = GameStep.cut;
    await loop.step(0.5);
    expect(Fw.state.gameStep).toBe(GameStep.cut);
  });
});

test.each([
  ["a tap selects a stone", 20, GameStep.selectCutWait],
  ["a swipe along the shelf doesn't", 120, GameStep.select],
])("%s", async (_, way, step) => {
  await open({});
  press(-231, 0);
  move(way - 231, 0);
  // Returning to the start doesn't revive the press: the picker drops it as soon as the finger is
  // more than 30 pixels away.
  move(-231, 0);
  lift();
  expect(Fw.state.gameStep).toBe(step);
});

test("a tap selects nothing before the scene has appeared", async () => {
  await open({});
  bench.camera.parent!.freeze();
  // The press must find no stone while the scene is frozen, otherwise the step would have moved on
  // to `selectCut`.
  await pickFirst();
  bench.camera.parent!.thaw();
  expect(Fw.state.gameStep).toBe(GameStep.select);
});

test("a stone returns to its position, even if it is selected again on its way", async () => {
  const [stone] = await open({});
  const giveUp = () => {
    Fw.emit(GameEvent.StoneUnSelect + stone.serial);
    Fw.state.gameStep = GameStep.select;
  };
  await pickFirst();
  giveUp();
  await loop.step(0.25);
  // The stone is still on its way back here. If it took its momentary position for its place on
  // the shelf, the last check would fail.
  await pickFirst();
  expect(stone.z).toBeCloseTo(1);
  giveUp();
  await loop.step(0.4);
  expect(stone.position.distanceTo(new Vec3(-0.25, 0, 0))).toBeCloseTo(0);
});

test("stones of the same grade differ inside, and each looks the same at all its cuts", async () => {
  const jade = { cutLeft: CutFace.yes, cutRight: CutFace.yes };
  const stones = await open(jade, { ...jade, mesh: "ST2", scale: 1.1 });
  const [one, other] = stones.map((stone) =>
    Object.values(FACES).map((face) => {
      const { uniforms } = Fw.d3.findChild(stone, face)!.getComponent(Mesh)!.material!.data;
      return [uniforms!.grain, uniforms!.drift, uniforms!.hue];
    }),
  );
  expect([one[1], one[2]]).toEqual([one[0], one[0]]);
  // Compares value by value, since two whole lists would already count as different if only one of
  // the three values differed.
  for (const [at, value] of one[0].entries()) expect(value).not.toEqual(other[0][at]);
});

test("the big saw needs 27 frames, and only `force` removes the cut stone", async () => {
  const stones = await open({}, { mesh: "ST2" });
  await pickFirst();
  // From height 0, 26 updates of 0.005 raise the stone to 0.13, and the 27th finds it cut through.
  expect(await cutOpen()).toBe(27);
  Fw.emit(GameEvent.StoneRemove);
  expect(stones.map(({ isValid }) => isValid)).toEqual([true, false]);
  Fw.emit(GameEvent.StoneRemove, true);
  expect(stones[0].isValid).toBe(false);
});

test.each(STONE_NUMBERS)("every mask fits the smallest stone %i, with room for an unsteady finger", async (number) => {
  // Each size has another outline.
  await open({ mesh: `ST${number}`, scale: 1 + number / 1e4 });
  await pickFirst();
  await cutOpen();
  // The stencil writes its verdict to `putRes` during the move, so it can be read straight
  // afterwards.
  const fitsAt = (x: number, y: number) => {
    move(x, y);
    return Fw.state.putRes;
  };
  for (const { id, mesh } of Object.values(GoodsTable)) {
    // Leaves `put` first, so that entering it is a real change of step in each round. The goods
    // must be chosen before that, because entering the step looks up their model.
    Object.assign(Fw.state, { selectGoodsId: id, gameStep: GameStep.cutResShow });
    Fw.state.gameStep = GameStep.put;
    // The offsets are in pixels, so they only mean the same for each carving once the camera has
    // stopped.
    await loop.step(0.7);
    press();
    const near = [
      [0, 0],
      [24, 0],
      [-24, 0],
      [0, 24],
      [0, -24],
    ].map(([x, y]) => fitsAt(x, y));
    const far = [
      [0, 170],
      [-200, 0],
      [340, -400],
    ].map(([x, y]) => fitsAt(x, y));
    // Compares everything in one object, so that a failure also names the carving.
    expect({ mesh, near, far }).toEqual({ mesh, near: near.map(() => true), far: far.map(() => false) });
    Fw.emit(GameEvent.Remove + MASK_KEY);
  }
});

test.each([...Object.values(GoodsTable), { id: 1, mesh: STAND_IN }])(
  "a finger polishes $mesh to its end",
  async ({ id, mesh }) => {
    // Decides what `loadedWork` returns: true gives the carving's own model, false the
    // replacement. It is only needed while the step is entered, so it is restored right after.
    const isLoaded = vi.spyOn(Fw.d3, "isSprite3dLoaded").mockReturnValue(mesh !== STAND_IN);
    await open();
    Object.assign(Fw.state, { selectGoodsId: id, selectStoneLv: 2, gameStep: GameStep.polish });
    isLoaded.mockRestore();
    await loop.step(0.7);
    const work = bench.camera.parent!.getChildByName(mesh)!;
    const shape = work.getComponent(Mesh)!.shape!;
    const positions = shape.values("position");
    // Largest distance of a corner from the vertical axis; y is left out, so it holds however the
    // carving is turned around that axis. A corner at x 0.03 and z 0.04 counts as 0.05.
    const reach = Math.max(
      ...Array.from({ length: shape.cornerCount }, (_, at) => Math.hypot(positions[at * 3], positions[at * 3 + 2])),
    );
    expect(reach * work.scaleX, "how far it reaches towards the polisher's plane").toBeLessThan(0.098);

    let [progress, seconds] = [0, 0];
    // Registered under `steps`, so that `close` removes this listener too.
    Fw.on(GameEvent.PolishProgress, steps, (share: number) => (progress = share));
    press();
    // Gives up after 25 simulated seconds, so that a carving with an unreachable spot fails the
    // check below instead of looping forever.
    for (; progress < 1 && seconds < 25; seconds += 1 / 60) {
      // A fast swing sideways, about 0.7 seconds long, on a slow one up and down of about 3.7
      // seconds: a zigzag over the whole carving.
      move(170 * Math.sin(seconds * 9), 40 + 290 * Math.sin(seconds * 1.7));
      await loop.step(1 / 60);
    }
    expect(progress).toBe(1);
  },
);
