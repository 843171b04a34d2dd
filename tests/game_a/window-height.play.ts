// The window's height changes when a browser's address bar appears, or when a game is continued on another phone.
import { expect, type Game, playThrough } from "#tests/play";
import { answer, askAbout, goTo, openShop, rawStone, saved } from "./shop-steps";
import { middleOf } from "./workshop-steps";

const TALL = "390x844";
const SHORT = "390x690";
const WIDE = "844x390";

/** Offset from the cushion's middle to the price tag of the free stone, which is at the stone's lower edge. */
async function tagOnCushion(game: Game): Promise<{ x: number; y: number }> {
  await game.step(0.4);
  const tag = (await game.texts()).find(({ text }) => text === "免费")!;
  const cushion = await middleOf(game, "m_buy/m_ad_slot");
  return { x: Math.round(tag.x + tag.width / 2 - cushion.x), y: Math.round(tag.y - cushion.y) };
}

playThrough(
  "game_a",
  "the stones follow the height of the window",
  saved({ stock: [rawStone("a", { x: 300, y: 1100 })] }),
  async (game) => {
    await openShop(game);
    const place = await tagOnCushion(game);
    const near = { x: expect.closeTo(0, -0.5), y: expect.closeTo(place.y, -0.5) };
    expect(place).toEqual(near);
    const before = await game.texts();
    await game.resize(SHORT);
    expect(await tagOnCushion(game)).toEqual(near);
    await game.shot("counter, shorter");
    await askAbout(game, "免费");
    await game.resize(TALL);
    await game.step(0.4);
    await game.shot("question, taller");
    await answer(game, false);
    for (const { text, x, y } of before)
      expect((await game.texts()).some((now) => now.text === text && Math.hypot(now.x - x, now.y - y) < 2)).toBe(true);

    await game.resize(WIDE);
    expect(await tagOnCushion(game)).toEqual({ x: near.x, y: expect.any(Number) });
    await game.shot("counter, wide");

    await game.resize(SHORT);
    await game.step(2);
    await game.reload();
    await game.resize(TALL);
    await openShop(game);
    expect(await tagOnCushion(game)).toEqual(near);

    await goTo(game, "edit");
    await game.resize(SHORT);
    await game.step(0.4);
    const stone = (await middleOf(game, "m_edit/m_show_slot/stoneSlot")).y;
    expect(stone).toBeLessThan((await game.find("m_edit/m_end"))!.y);
    await game.shot("table, shorter");
  },
);
