import { expect, playThrough, shows } from "#tests/play";
import { CutFace } from "../../game_c/game/names";
import { coins, saved, start, textOf, use as useMenu } from "./menu";
import { batch, dragMask, dragSaw, fromMiddle, holdBigSaw, pick, polish, rub, stateOf, use } from "./workshop";

const GRADES = ["豆种", "糯种", "冰种", "高冰种", "帝王绿"];
const UNGUIDED = { ...saved(), IsFirstGameView: "1" };

playThrough("game_c", "a super stone is taken through every step, and home", { storage: UNGUIDED }, async (game) => {
  await start(game);
  await useMenu(game, "BtnSuper");
  await game.shot("super dialog");
  await game.tap("BtnGet");
  const stones = await batch(game);
  await game.shot("super mine");
  expect([await shows(game, "guide"), (await game.storage()).IsFirstGameView]).toEqual([false, "0"]);
  const { lv } = stones[1];

  await pick(game, 1);
  await game.step(0.5);
  await game.shot("peek");
  await dragSaw(game);
  await game.step(0.8);
  await game.shot("peeked");
  expect(await textOf(game, "txtProgress")).toBe("7/10");
  await use(game, "Panel2/BtnYes");
  await game.step(0.3);
  await game.shot("cut");

  await holdBigSaw(game);
  await game.step(1);
  await game.shot("first star");
  expect([await shows(game, "Panel4/star2"), await shows(game, "Panel4/BtnNext")]).toEqual([false, false]);
  await game.step(3);
  await game.shot("opened");
  expect([await shows(game, `Panel4/star${lv}`), await textOf(game, "Panel4/txt")]).toEqual([true, GRADES[lv - 1]]);

  await use(game, "Panel4/BtnNext");
  await use(game, "Panel5/BtnNext");
  await game.shot("not placed");
  expect(await game.says("请正确摆放切片")).toBe(true);
  await dragMask(game);
  await game.step(0.3);
  await game.shot("placed");
  await use(game, "Panel5/BtnNext");
  await game.shot("carving");
  await game.until("Panel7");
  await game.step(0.8);
  await game.shot("to be polished");
  await rub(game, 1);
  await polish(game);
  await game.step(1.2);
  await game.shot("reward");

  const [before, price] = [await coins(game), Number(await textOf(game, "Panel8/txtPrice"))];
  await game.tap("Panel8/BtnGet");
  await game.until("GoodsView");
  await game.step(0.2);
  await game.shot("home");
  await game.step(2);
  await game.shot("on the shelf");
  expect([price, await coins(game)]).toEqual([[400, 600, 1000][lv - 3], before + price]);
  expect([await textOf(game, "StarShow/Txt"), await shows(game, "goodsItem2/add")]).toEqual([`${lv}`, true]);

  await useMenu(game, "BtnSuper");
  await game.shot("cooling down");
  expect([await textOf(game, "BtnSuperCd"), await game.says("CD未冷却完")]).toEqual([
    expect.stringMatching(/^4:/),
    true,
  ]);

  await game.until(async () => (await coins(game)) > before + price, 10);
  const left = await coins(game);
  expect(left - before - price).toBe([20, 30, 60][lv - 3]);
  await game.reload();
  await start(game);
  expect(await stateOf(game)).toMatchObject({ coin: left, level: 2 });
  expect([await textOf(game, "StarShow/Txt"), await shows(game, "BtnSuperCd")]).toEqual([`${lv}`, false]);
});

const OLD_HAND = saved({ coin: 2000, level: 8 });

playThrough("game_c", "a blade is worn out, and a barren stone is sold", { storage: OLD_HAND }, async (game) => {
  await start(game);
  await game.tap("BtnStart");
  const stones = await batch(game);
  const barren = stones.findIndex(({ lv }) => lv === 0);
  const shy = stones.findIndex(({ lv, cutLeft, cutRight }) => lv > 0 && Math.max(cutLeft, cutRight) < CutFace.yes);
  await pick(game, shy);
  await dragSaw(game);
  await game.step(0.6);
  await game.shot("three ways on");
  await use(game, "Panel2/BtnNext");
  await dragSaw(game);
  await game.step(0.8);
  await use(game, "Panel2/BtnNo");

  await pick(game, barren);
  await dragSaw(game);
  await use(game, "Panel2/BtnNext");
  await game.tap(fromMiddle(game, -120, 320));
  await game.step(0.5);
  await game.shot("blade dialog");
  expect(await textOf(game, "txtProgress")).toBe("1/10");
  await useMenu(game, "JuDialog/BtnGet");
  expect(await textOf(game, "txtProgress")).toBe("10/10");

  await use(game, "Panel2/BtnYes");
  await holdBigSaw(game);
  await game.step(1.5);
  await game.shot("barren");
  await game.resize("1400x700");
  await game.step(0.1);
  await game.shot("wide");
  expect([await shows(game, "Panel1"), await shows(game, "Panel3")]).toEqual([false, false]);
  await game.tap("Panel4/BtnSell");
  await start(game);
  expect(await stateOf(game)).toMatchObject({ coin: 10, level: 8 });
});
