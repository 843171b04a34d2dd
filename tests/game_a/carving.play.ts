import { Vec2 } from "#engine/math";
import { expect, type Game, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import { chooseJade, moveJade, onStone, partOf, scaleJade, sendCarvings, tints, turnJade } from "./carving-steps";
import { KNOWN_ERRORS } from "./known-errors";
import { goTo, rawStone, record, saved } from "./shop-steps";
import { endVideo, holdVideos } from "./videos";
import { isAsked, middleOf, openWorkshop, pickStone, pricesOf, savedRecord, slide, stateOf } from "./workshop-steps";

declare const driver: Driver;

/** A deep crack runs through its middle, between two patches of green. */
const cracked = (changes = {}) => rawStone("jade 8", { skinned: true, ...changes });
const GREEN = { x: 86, y: -69 };
const OTHER_GREEN = { x: -68, y: 64 };
/** Narrow at the top, with a long slanting edge. */
const lopsided = rawStone("jade 7", { skinned: true });

const worth = async (game: Game) => (await pricesOf(game)).worth;
const showsHandles = async (game: Game) => Boolean((await game.find(await partOf(game, "close")))?.visible);

async function toCarving(game: Game): Promise<void> {
  await openWorkshop(game);
  await pickStone(game);
}

playThrough("game_a", "a stone is carved, sent, and on sale next day", saved({ stock: [cracked()] }), async (game) => {
  await toCarving(game);
  await chooseJade(game, "pingan");
  expect([await tints(game), await worth(game)]).toEqual([["red"], 0]);
  await sendCarvings(game);
  expect(await stateOf(game)).toBe("make");
  await game.shot("on the crack");

  await moveJade(game, GREEN);
  await scaleJade(game, 0.5);
  const least = await worth(game);
  await scaleJade(game, 1.1);
  await game.step(0.5);
  const disc = await worth(game);
  expect(await tints(game)).toEqual(["green"]);
  expect(disc).toBeGreaterThan(least);

  await slide(game, "zoom", 0.9);
  await game.step(0.3);
  expect([await tints(game), await worth(game)]).toEqual([["green"], disc]);

  await chooseJade(game, "hulu");
  await game.shot("one fits, one doesn't");
  await moveJade(game, OTHER_GREEN);
  await turnJade(game, 50);
  expect(await tints(game)).toEqual(["green", "green"]);
  await game.step(0.6);
  const both = await worth(game);
  await game.shot("both fit");

  await sendCarvings(game);
  const { jades, sent } = (await record(game)).stock[0];
  expect([await stateOf(game), await tints(game), sent]).toEqual(["show", [], true]);
  expect(jades).toMatchObject([
    { type: "pingan", price: expect.closeTo(disc, -1) },
    { type: "hulu", price: expect.closeTo(both - disc, -1), jadeWorld: { rot: expect.closeTo(-50, -0.5) } },
  ]);

  await game.step(2);
  await game.reload();
  await openWorkshop(game);
  expect((await record(game)).stock[0].jades?.map(({ price }) => price)).toEqual(jades!.map(({ price }) => price));
  await pickStone(game);
  expect(await stateOf(game)).toBe("show");
  await game.shot("with the carver, after a reload");

  await game.tap("m_edit/m_end");
  await game.until(() => isAsked(game));
  await game.step(0.5);
  for (const _ of jades!) {
    await game.tap("customer_info/m_no");
    await game.step(0.8);
  }
  for (const { price } of jades!) expect(await game.says(String(price))).toBe(true);
  await game.shot("on sale");
});

playThrough("game_a", "a lopsided form is judged as it is seen", saved({ stock: [lopsided] }), async (game) => {
  await toCarving(game);
  await slide(game, "zoom", 1);
  await chooseJade(game, "fazan");
  await scaleJade(game, 0.8);
  await moveJade(game, { x: -42, y: -42 });
  await game.shot("along the edge");
  expect(await tints(game)).toEqual(["green"]);
  await turnJade(game, 90);
  await game.shot("over the edge");
  expect(await tints(game)).toEqual(["red"]);
});

playThrough(
  "game_a",
  "a drop lies in a bracelet's hole; handles come and go",
  saved({ stock: [lopsided] }),
  async (game) => {
    await toCarving(game);
    await chooseJade(game, "suidi");
    await scaleJade(game, 0.1);
    await game.shot("the least of all");
    const [middle, handle] = [
      await middleOf(game, await partOf(game, "preview")),
      await middleOf(game, await partOf(game, "scale")),
    ];
    const finger = Vec2.from(middle).lerp(handle, 1.25);
    await game.drag([handle, finger], 0.2);
    expect(await middleOf(game, await partOf(game, "scale"))).toEqual(near(finger));
    await chooseJade(game, "shouzhuo");
    expect(await tints(game)).toEqual(["green", "green"]);
    await game.shot("in the hole");

    await game.drag([await onStone(game, { x: 0, y: 0 }), await onStone(game, { x: 85, y: 0 })], 0.2);
    expect(await tints(game)).toEqual(["red", "red"]);
    await game.tap(await partOf(game, "close"));
    await game.step(0.3);
    expect([await tints(game), await showsHandles(game)]).toEqual([["green"], false]);

    await game.tap(await partOf(game, "preview"));
    await game.step(0.3);
    expect(await showsHandles(game)).toBe(true);
    await game.tap({ x: 30, y: 200 });
    expect(await showsHandles(game)).toBe(false);

    await game.tap(await partOf(game, "preview"));
    await game.tap("m_edit/m_jade_make");
    await game.step(0.6);
    expect(await middleOf(game, await partOf(game, "preview"))).toEqual(near(await onStone(game, { x: 0, y: 0 })));
    await game.shot("the tray is shut");
  },
);

playThrough(
  "game_a",
  "a double tap on a form doesn't hide one below the other",
  saved({ stock: [lopsided] }),
  async (game) => {
    await toCarving(game);
    for (let tap = 0; tap < 2; tap++) await chooseJade(game, "suidi");
    expect(await tints(game)).toEqual(["green", "green"]);
  },
);

playThrough(
  "game_a",
  "a small form is moved by a touch on it, not by its handles, and stays where it was put",
  saved({ stock: [lopsided] }),
  async (game) => {
    const place = async () => Vec2.from(await middleOf(game, await partOf(game, "preview")));
    await toCarving(game);
    await chooseJade(game, "suidi");
    await scaleJade(game, 0.1);
    for (const aside of [new Vec2(8, 8), new Vec2(10, -10), new Vec2(-14, -14)]) {
      const before = await place();
      const finger = before.plus(aside);
      await game.drag([finger, finger.plus({ x: 15, y: 10 })], 0.2);
      expect(await place()).toEqual(near(before.plus({ x: 15, y: 10 })));
    }
    // At the edge of the page the handles can still be reached.
    await moveJade(game, { x: 0, y: 0 });
    await game.drag([await place(), { x: 362, y: 300 }], 0.2);
    for (const handle of ["rotate", "scale", "close"] as const)
      expect(await game.find(await partOf(game, handle))).toMatchObject({ reachable: true });

    await turnJade(game, 40);
    const [left, price] = [await place(), await worth(game)];
    await game.tap("m_edit/m_work_done_2");
    await game.step(0.5);
    await pickStone(game);
    await game.step(0.5);
    expect([await place(), await worth(game)]).toEqual([near(left), price]);
    await game.tap(await partOf(game, "close"));
    await game.tap("m_edit/m_work_done_2");
    await game.step(0.5);
    await pickStone(game);
    await game.step(0.5);
    expect(await tints(game)).toEqual([]);
  },
);

const near = ({ x, y }: { x: number; y: number }) => ({ x: expect.closeTo(x, -0.5), y: expect.closeTo(y, -0.5) });

playThrough(
  "game_a",
  "a video unlocks a type once, also when it ends too late",
  saved({ stock: [lopsided] }, { query: "gm=0" }),
  async (game) => {
    await toCarving(game);
    await holdVideos(game);
    await chooseJade(game, "fo");
    await endVideo(game, false);
    expect([await tints(game), (await record(game)).unlockedJadeType]).toEqual([[], []]);

    await chooseJade(game, "fo");
    await game.page.evaluate("editview.enterShow()");
    await endVideo(game, true);
    await game.step(2);
    expect([await tints(game), (await savedRecord(game)).unlockedJadeType]).toEqual([[], [11]]);

    await pickStone(game);
    await chooseJade(game, "fo");
    expect(await tints(game)).toEqual(["green"]);
  },
);

const nowhere = { x: 0, y: 0, rot: 0, scale: 1 };
const stored = (type: string, loc?: typeof nowhere) => ({
  type,
  price: 1,
  stoneWorld: nowhere,
  jadeWorld: nowhere,
  loc,
});
const jades = [stored("suidi"), stored("pingan", { ...GREEN, rot: 0.5, scale: 0.22 })];

playThrough(
  "game_a",
  "stored carvings come back to their places, with a price",
  saved({ stock: [cracked({ jades })] }),
  async (game) => {
    await toCarving(game);
    await game.step(0.5);
    await game.shot("restored");
    expect(await tints(game)).toEqual(["green", "green"]);
    expect(await middleOf(game, await partOf(game, "preview"))).toEqual(near(await onStone(game, GREEN)));
    expect(await worth(game)).toBeGreaterThan(1000);
    await sendCarvings(game);
    const { jadeWorld, stoneWorld } = (await record(game)).stock[0].jades![1];
    expect(Math.sin(((jadeWorld.rot - stoneWorld.rot) * Math.PI) / 180)).toBeCloseTo(Math.sin(0.5));
    expect(jadeWorld.scale / stoneWorld.scale).toBeCloseTo(0.22);
  },
);

playThrough(
  "game_a",
  "on the first day the paw shows where a red form fits",
  saved({ stock: [cracked()] }),
  async (game) => {
    await toCarving(game);
    await chooseJade(game, "pingan");
    await game.until("fit_hint/twin");
    await game.step(1.3);
    await game.shot("where it fits");
    const twin = await middleOf(game, "fit_hint/twin");
    // The hint vanishes together with the handles.
    await game.tap({ x: 30, y: 200 });
    await game.step(0.5);
    expect(await game.find("fit_hint")).toBeNull();
    await game.drag([await middleOf(game, await partOf(game, "preview")), twin], 0.3);
    await game.step(1);
    expect(await worth(game)).toBeGreaterThan(0);
  },
);

playThrough(
  "game_a",
  "sent while the tray glides, a carving is stored as it lay",
  saved({ stock: [cracked()] }),
  async (game) => {
    await toCarving(game);
    await chooseJade(game, "pingan");
    await moveJade(game, GREEN);
    await scaleJade(game, 0.5);
    await game.step(0.5);
    const shown = await worth(game);
    await game.tap("m_edit/m_jade_make");
    await game.step(0.05);
    const button = await middleOf(game, "m_edit/m_send_make");
    await game.tap(button);
    // The second tap of a double tap doesn't change the page.
    await game.step(0.15);
    await game.tap(button);
    await game.step(0.5);
    expect((await game.find("m_edit/m_end"))?.visible).toBe(true);
    const { price, jadeWorld, stoneWorld } = (await record(game)).stock[0].jades![0];
    expect(price).toBeCloseTo(shown, -1);
    const place = Vec2.from(jadeWorld)
      .minus(stoneWorld)
      .rotated((-stoneWorld.rot * Math.PI) / 180);
    expect(place.times(1 / stoneWorld.scale).distanceTo(GREEN)).toBeLessThan(3);
  },
);

playThrough(
  "game_a",
  "a form whose picture is missing can't be sent",
  saved({ stock: [lopsided] }, { blocked: ["-yulan"], expectedErrors: [...KNOWN_ERRORS, /yulan/] }),
  async (game) => {
    await toCarving(game);
    await chooseJade(game, "suidi");
    await sendCarvings(game);
    expect([await tints(game), (await record(game)).stock[0].sent]).toEqual([["red"], false]);
  },
);

const isHeard = (game: Game, name: string) =>
  game.page.evaluate((name) => driver.sounds().playing.some((path) => path.endsWith(name)), name);

playThrough("game_a", "leaving in the middle of a drag leaves no sound", saved({ stock: [lopsided] }), async (game) => {
  await toCarving(game);
  await chooseJade(game, "wushi");
  const handle = await middleOf(game, await partOf(game, "scale"));
  await game.drag([handle, { x: handle.x + 10, y: handle.y }], 0.3, { lift: false });
  await game.until(() => isHeard(game, "TXsuofang"));
  await game.page.evaluate("editview.enterShow()");
  await game.step(0.3);
  expect(await isHeard(game, "TXsuofang")).toBe(false);
});

playThrough("game_a", "a carving slides only while it moves", saved({ stock: [lopsided] }), async (game) => {
  await toCarving(game);
  await chooseJade(game, "wushi");
  const { x, y } = await middleOf(game, await partOf(game, "preview"));
  const slidesBy = async (from: number, to: number) => {
    const way = [from, to].map((right) => ({ x: x + right, y }));
    await game.drag(way, 0.5, { press: from === 0, lift: false });
    return isHeard(game, "TXyidong");
  };
  expect(await slidesBy(0, 30)).toBe(true);
  // A finger that holds still trembles a little.
  expect(await slidesBy(30, 31)).toBe(false);
  expect(await slidesBy(31, 60)).toBe(true);
});

playThrough("game_a", "100 visits leave as many textures as one", saved({ stock: [lopsided] }), async (game) => {
  await openWorkshop(game);
  const visit = async () => {
    await game.tap("m_edit/m_show_slot/stoneSlot");
    await game.step(0.45);
    if ((await tints(game)).length === 0) await chooseJade(game, "shouzhuo");
    expect(await tints(game)).toEqual(["green"]);
    await game.tap("m_edit/m_work_done_2");
    await game.step(0.3);
  };
  const settled = async () => {
    await goTo(game, "buy");
    await goTo(game, "edit");
    return game.counts();
  };
  await visit();
  const before = await settled();
  for (let round = 0; round < 100; round++) await visit();
  expect(await settled()).toEqual(before);
});

const lost = saved({ stock: [cracked()] }, { expectedErrors: [/Can't (load|get).*kelto/] });

playThrough("game_a", "a carving without a picture gets it when the connection is back", lost, async (game) => {
  await openWorkshop(game);
  await game.page.route(/kelto\/res-/, (route) => route.abort());
  await pickStone(game);
  await chooseJade(game, "pingan");
  await game.step(1);
  await game.shot("no picture");
  await game.page.unrouteAll();
  await game.step(5);
  await moveJade(game, GREEN);
  await scaleJade(game, 0.5);
  await game.shot("it fits");
  expect(await tints(game)).toEqual(["green"]);
});
