import { expect, type Game, playThrough } from "#tests/play";
import { tints } from "./carving-steps";
import { KNOWN_ERRORS } from "./known-errors";
import { answer, rawStone, record, saved } from "./shop-steps";
import {
  openShare,
  openWindow,
  openWorkshop,
  pickStone,
  pricesOf,
  savedRecord,
  scrapeOpen,
  stateOf,
  storedWindows,
  strokesAcross,
  tableStone,
  waitForBuyer,
} from "./workshop-steps";

const STOCK = [rawStone("a", { x: 60, y: 200 }), rawStone("jade 1822", { quality: 0.8, x: 400, y: 600 })];

/** Rounded to two decimals, as in the store. */
async function belongings(game: Game) {
  const { gold, day, stock, sell } = await record(game);
  const rounded = (_: string, value: unknown) => (typeof value === "number" ? Math.round(value * 100) / 100 : value);
  return JSON.parse(JSON.stringify({ gold, day, stock, sell }, rounded));
}

async function tapAndWait(game: Game, path: string): Promise<void> {
  await game.tap(path);
  await game.step(0.5);
}

/** The open fraction and the value of the stone on the workbench. */
async function windowsOf(game: Game) {
  await game.step(0.4);
  return { share: await openShare(game), worth: (await pricesOf(game)).worth };
}

/** The picture is stored at half size, so its edges may differ a little. */
async function expectWindows(game: Game, { share, worth }: Awaited<ReturnType<typeof windowsOf>>): Promise<void> {
  await pickStone(game, 0);
  const found = await windowsOf(game);
  expect(found.share).toBeCloseTo(share, 2);
  expect(Math.abs(found.worth - worth)).toBeLessThanOrEqual(0.03 * worth);
  await tapAndWait(game, "m_work_done");
}

/** Simulates a phone that hides the page and then ends it: the page can store nothing more. */
async function endPage(game: Game): Promise<void> {
  await game.page.evaluate(() => {
    Object.defineProperty(document, "hidden", { value: true, configurable: true });
    document.dispatchEvent(new Event("visibilitychange"));
    Storage.prototype.setItem = Storage.prototype.removeItem = () => {};
  });
}

playThrough(
  "game_a",
  "finds everything again when the page ends at any moment",
  saved({ stock: STOCK }),
  async (game) => {
    const dragStone = async (lift: boolean) => {
      const from = await tableStone(game, 0);
      await game.drag([from, { x: from.x + 30, y: from.y + 40 }], 0.2, { lift });
    };
    const placeForm = async () => {
      await pickStone(game, 0);
      await tapAndWait(game, "m_jade_list/jade_item[3]");
    };
    const moments: Record<string, () => Promise<unknown>> = {
      "the table is laid out": async () => {},
      "a stone is in the hand": () => dragStone(false),
      "a stone is put down": () => dragStone(true),
      "the stone has left the bench": async () => {
        await openWindow(game, 0, 0.1);
        await game.tap("m_work_done");
      },
      "more is scraped after the autosave": async () => {
        await openWindow(game, 0, 0.22);
        await game.step(30);
        await scrapeOpen(game, (await openShare(game)) + 0.05);
      },
      "the finger is scraping": async () => {
        await pickStone(game, 0);
        await game.drag((await strokesAcross(game))[15], 0.3, { lift: false });
      },
      "a buyer waits": async () => {
        await openWindow(game, 0, 0.55);
        await waitForBuyer(game);
      },
      "the stone is sold": async () => {
        await openWindow(game, 0, 0.55);
        await waitForBuyer(game);
        await answer(game, true);
      },
      "the skin is falling": () => openWindow(game, 0, 0.92),
      "a form lies on the stone": placeForm,
      "the carving is sent": async () => {
        await pickStone(game, 0);
        await tapAndWait(game, "m_send_make");
      },
      "the day has ended": () => tapAndWait(game, "m_end"),
    };

    await openWorkshop(game);
    for (const [moment, reach] of Object.entries(moments)) {
      await reach();
      await game.step(0.05);
      await endPage(game);
      const [before, share, forms] = [await belongings(game), await openShare(game), await tints(game)];
      await game.reload();
      await openWorkshop(game);
      expect(await belongings(game), moment).toEqual(before);
      const { stock } = await record(game);
      expect(await storedWindows(game), moment).toEqual(stock.flatMap(({ mask }) => mask ?? []));
      if (share === 0) continue;
      await pickStone(game, 0);
      await game.step(0.4);
      expect(await openShare(game), moment).toBeCloseTo(share, 2);
      expect(await tints(game), moment).toEqual(forms);
      await tapAndWait(game, (await stateOf(game)) === "make" ? "m_work_done_2" : "m_work_done");
    }
    expect(await record(game)).toMatchObject({ day: 2, stock: [], sell: [{ stone: { seed: "jade 1822" } }] });
  },
);

/** Simulates a full store as in a browser: writes that would increase its size fail. */
function setStoreFull(game: Game, isFull: boolean): Promise<unknown> {
  return game.page.evaluate(`globalThis.setItem ??= Storage.prototype.setItem;
    Storage.prototype.setItem = function (key, text) {
      if (${isFull} && text.length > (this.getItem(key)?.length ?? 0)) throw new DOMException("", "QuotaExceededError");
      setItem.call(this, key, text);
    }; 0`);
}

const cramped = saved({ stock: [STOCK[1]] }, { expectedErrors: [...KNOWN_ERRORS, "QuotaExceededError"] });

playThrough("game_a", "loses nothing that a full store holds", cramped, async (game) => {
  const scrapeTo = async (share: number) => {
    await openWindow(game, 0, share);
    const windows = await windowsOf(game);
    await tapAndWait(game, "m_work_done");
    return windows;
  };
  await openWorkshop(game);
  const stored = await scrapeTo(0.1);
  const { mask } = (await savedRecord(game)).stock[0];

  await setStoreFull(game, true);
  await expectWindows(game, await scrapeTo(0.25));
  expect((await savedRecord(game)).stock[0].mask).toBe(mask);
  await game.reload();
  await openWorkshop(game);
  await expectWindows(game, stored);

  // When there is space again, the next visit stores what failed before, without another stroke.
  await setStoreFull(game, true);
  const refused = await scrapeTo(0.25);
  await setStoreFull(game, false);
  await expectWindows(game, refused);
  await game.reload();
  await openWorkshop(game);
  await expectWindows(game, refused);
  expect(await storedWindows(game)).not.toContain(mask);
});
