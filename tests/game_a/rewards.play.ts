import { expect, type Game, playThrough, shows } from "#tests/play";
import { saved, started } from "./shop-steps";
import { savedRecord } from "./workshop-steps";

const IPHONE = "Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148";
const PLAYER = saved({ gold: 1000 });

const gold = async (game: Game) => (await savedRecord(game)).gold;
const isClaimed = (game: Game, card: string) => shows(game, `Sidebar/${card}/m_btnStartG`);

async function press(game: Game, path: string): Promise<void> {
  await game.tap(path);
  await game.step(0.3);
}

async function openChest(game: Game): Promise<void> {
  await started(game);
  await game.tap("m_chest");
  await game.until("Sidebar");
  await game.step(0.3);
}

playThrough("game_a", "the chest pays for the shortcut once, and for the sidebar once a day", PLAYER, async (game) => {
  await openChest(game);
  await game.shot("rewards");
  await press(game, "Sidebar/m_shortcut");
  await game.shot("shortcut");
  await press(game, "m_cmpShortcut/m_btn_get");
  await game.step(0.45);
  await game.shot("windfall");
  await game.step(1.4);
  await game.shot("claimed");
  expect(await gold(game)).toBe(4000);

  // Returns from the sidebar immediately, after a minute, and on the next day.
  for (const [away, wasClaimed, goldAfter] of [
    [0, false, 7000],
    [60, true, 7000],
    [24 * 3600, false, 10000],
  ] as const) {
    await game.reload(away);
    await started(game);
    await game.page.evaluate('Vq.platform.enterScene = "021036"');
    await openChest(game);
    expect([await isClaimed(game, "m_side"), await isClaimed(game, "m_shortcut")]).toEqual([wasClaimed, true]);
    if (away === 0) await game.shot("after a reload");
    for (const card of ["m_side", "m_side", "m_shortcut"]) await game.tap(`Sidebar/${card}`);
    await game.step(0.1);
    expect(await gold(game)).toBe(goldAfter);
  }
});

playThrough("game_a", "a slow host can't make the chest pay twice", PLAYER, async (game) => {
  await started(game);
  await game.page.evaluate(`
    globalThis.waiting = [];
    Vq.platform.createShortcut = Vq.platform.hasShortcutInstalled = () => new Promise((answer) => waiting.push(answer));
  `);
  const answerLast = async () => {
    await game.page.evaluate("waiting.pop()(true)");
    await game.step(0.1);
  };
  await openChest(game);
  await press(game, "Sidebar/m_shortcut");
  await press(game, "m_cmpShortcut/m_btn_get");
  await press(game, "m_cmpShortcut/m_btn_get");
  expect(await game.page.evaluate("waiting.length")).toBe(2);
  await answerLast();
  await answerLast();
  await game.step(2);
  expect(await isClaimed(game, "m_shortcut")).toBe(true);
  await press(game, "Sidebar/m_shortcut");
  expect(await gold(game)).toBe(4000);
});

playThrough(
  "game_a",
  "on an iPhone the chest's buttons only lead away",
  { ...PLAYER, userAgent: IPHONE },
  async (game) => {
    await openChest(game);
    expect([await shows(game, "m_intro/m_rank"), await shows(game, "Sidebar/m_side")]).toEqual([false, false]);
    await game.shot("a browser has no sidebar");
    await press(game, "Sidebar/m_shortcut");
    await press(game, "m_cmpShortcut/m_btn_get");
    expect(await shows(game, "Sidebar")).toBe(false);
    expect(await gold(game)).toBe(1000);
  },
);

playThrough(
  "game_a",
  "a host with a sidebar and a ranking opens them",
  { ...PLAYER, host: { global: "tt" } },
  async (game) => {
    await started(game);
    await game.tap("m_intro/m_rank");
    await openChest(game);
    await press(game, "Sidebar/m_side");
    for (const step of [1, 2, 3]) {
      await game.shot(`step ${step}`);
      await press(game, "m_guide");
    }
    await press(game, "m_guide/m_btn_get");
    expect(await shows(game, "Sidebar")).toBe(false);
    const called = (await game.hostCalls()).map(([name]) => name);
    expect(called).toEqual(expect.arrayContaining(["getImRankList", "navigateToScene"]));
  },
);
