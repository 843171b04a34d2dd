import { expect, playThrough, shows } from "#tests/play";
import { A_DAY, gold, missions, owning, record, saved, start, use } from "./screens";

playThrough("game_d", "a first start, the settings and gold for videos", async (game) => {
  await game.step(0.9);
  await game.shot("load");
  await start(game);
  await game.until("draghint");
  await game.shot("menu");

  await use(game, "_menu/set");
  await use(game, "setview/sound");
  await game.shot("settings");
  expect(await record(game)).toMatchObject({ sound: false, vibrate: true, level: 1, lastlevel: 1 });
  // The second half of a double tap doesn't close the menu.
  const { x, y, width, height } = (await game.find("setview/close"))!;
  for (const tap of [1, 2]) await game.tap({ x: x + (tap * width) / 3, y: y + height / 2 });
  await game.step(0.6);

  await use(game, "mygold/add");
  await game.shot("gold offer");
  await game.tap("tip/queren");
  await game.step(0.3);
  expect([await gold(game), (await game.find("mygold/bg/num"))?.text]).toEqual([300, "0"]);
  await game.shot("coins fly");

  await use(game, "_menu/online");
  await game.shot("online reward");
  await use(game, "_online/vedio");
  await game.step(0.2);
  expect((await game.find("mygold/bg/num"))?.text).toBe("1.3k");
  expect([await shows(game, "_gamebox/button"), await shows(game, "_menu/share")]).toEqual([false, false]);
});

playThrough(
  "game_d",
  "on OPPO, other games can be opened, and a shortcut can be added",
  { host: { global: "qg" } },
  async (game) => {
    await start(game);
    await game.shot("menu on OPPO");
    await game.tap("_gamebox/button");
    await use(game, "_gamebox/button");
    await game.shot("game box");
    await use(game, "_gamebox/item11");
    await use(game, "_gamebox/button");
    expect([await shows(game, "_gamebox/list"), await shows(game, "_menu")]).toEqual([false, true]);
    await use(game, "_menu/share");
    const calls = (await game.hostCalls()).map(([name]) => name);
    expect(calls).toEqual(expect.arrayContaining(["navigateToMiniGame", "installShortcut"]));
    expect(await shows(game, "_menu/share")).toBe(false);
  },
);

playThrough(
  "game_d",
  "a day's sign-in, wheel and missions, and the next day",
  { storage: saved({ signday: 2 }) },
  async (game) => {
    await start(game);
    await use(game, "_menu/sign");
    await use(game, "_sign/more");
    await game.shot("sign-in");
    await use(game, "_sign/moreget");
    await game.shot("reward");
    await use(game, "_onemore/vedio");
    expect(await gold(game)).toBe(4 * 500);
    expect([await shows(game, "_sign/got"), await shows(game, "_sign/get")]).toEqual([true, false]);
    await use(game, "_sign/close");
    expect(await shows(game, "_menu/red")).toBe(true);

    await use(game, "_menu/zhuanpan");
    await game.shot("wheel");
    await use(game, "_zhuanpan/free");
    await use(game, "_zhuanpan/close");
    await game.step(1.7);
    const { x, y, width } = (await game.find("_zhuanpan/pointer"))!;
    const underPointer = (await game.texts()).find(
      (text) =>
        text.y < y &&
        text.y > y - 2 * width &&
        Math.abs(text.x + text.width / 2 - x - width / 2) < width / 3 &&
        /^\d+$/.test(text.text),
    );
    await game.until("_onemore/skip");
    expect((await game.find("_onemore/num"))?.text).toBe(`X${underPointer?.text}`);
    await game.step(0.4);
    await use(game, "_onemore/skip");
    const afterSpin = await gold(game);
    expect(afterSpin).toBe(2000 + Number(underPointer?.text));

    await use(game, "_menu/mission");
    await game.shot("missions");
    await use(game, "_mission/item0/get");
    await game.shot("mission claimed once");
    await use(game, "_mission/item0/vedioget");
    expect(await gold(game)).toBe(afterSpin + 2000);
    expect(await missions(game)).toMatchObject({ sign: [1, 1, -1], vedio: [6, 3, 0], zhuanpan: [5, 1, 0] });
    expect((await game.find("_mission/item4/got"))?.text).toBe("已领取");
    await use(game, "_mission/close");
    expect(await shows(game, "_menu/red")).toBe(false);
    await use(game, "_menu/zhuanpan");
    expect([await shows(game, "_zhuanpan/free"), await shows(game, "_zhuanpan/vedio")]).toEqual([false, true]);

    await game.reload(A_DAY);
    await start(game);
    expect(await missions(game)).toMatchObject({ sign: [1, 0, 0], vedio: [6, 0, 0] });
    expect(await record(game)).toMatchObject({ freechoujinag: 1, signday: 3, mygoldnum: afterSpin + 2000 });
    await use(game, "_menu/sign");
    expect(await shows(game, "_sign/get")).toBe(true);
  },
);

playThrough(
  "game_d",
  "a sign-in after midnight also completes the mission of the new day",
  { query: "now=2026-01-02T23:59:50", storage: saved({ signday: 2 }, { sign: [1, 1, -1] }) },
  async (game) => {
    await start(game);
    await game.step(15);
    await use(game, "_menu/sign");
    await use(game, "_sign/get");
    await game.reload();
    await start(game);
    expect((await missions(game)).sign).toEqual([1, 1, 2]);
  },
);

playThrough(
  "game_d",
  "the sixth sign-in gives a skin, the seventh fills the week",
  { storage: saved({ signday: 5 }) },
  async (game) => {
    await start(game);
    await use(game, "_menu/sign");
    expect(await shows(game, "_sign/more")).toBe(false);
    await use(game, "_sign/get");
    const { usingskin, skindata, mygoldnum } = await record(game);
    expect(usingskin).toBeGreaterThan(0);
    expect([skindata, mygoldnum]).toEqual([owning(0, usingskin), 0]);
    await use(game, "_getview/click");

    await game.reload(A_DAY);
    await start(game);
    await use(game, "_menu/sign");
    await use(game, "_sign/get");
    await use(game, "_onemore/skip");
    await game.shot("a full week");
    expect([await gold(game), await shows(game, "day1/signed"), await shows(game, "day7/signed")]).toEqual([
      500,
      true,
      true,
    ]);
  },
);

playThrough(
  "game_d",
  "the skin store",
  { storage: saved({ mygoldnum: 4999, skindata: owning(0, 2, 3, 6, 10) }) },
  async (game) => {
    await start(game);
    await use(game, "_menu/store");
    await game.shot("store");
    await use(game, "skin1");
    await use(game, "jiesuo");
    await game.shot("too little gold");
    expect(await game.says("金币不足")).toBe(true);
    expect(await record(game)).toMatchObject({ usingskin: 0, mygoldnum: 4999 });

    await use(game, "_store/vedio");
    await use(game, "jiesuo");
    await game.step(0.4);
    await game.shot("new skin");
    const bought = await record(game);
    expect([1, 4, 5, 7, 8]).toContain(bought.usingskin);
    expect(bought).toMatchObject({ mygoldnum: 299, skindata: owning(0, 2, 3, 6, 10, bought.usingskin) });
    await use(game, "_getview/click");

    const cell = (await game.find("skin2"))!;
    const from = { x: cell.x + cell.width / 2, y: cell.y + cell.height / 2 };
    const dragLeft = async (stagePixels: number) => {
      await game.drag([from, { x: from.x - (stagePixels * cell.width) / 196, y: from.y }], 0.2);
      await game.step(0.3);
    };
    await dragLeft(95);
    expect([await shows(game, "skin10"), (await record(game)).usingskin]).toEqual([false, bought.usingskin]);
    await dragLeft(105);
    await use(game, "skin10");
    await game.shot("special skins");
    expect([await shows(game, "jiesuo"), (await record(game)).usingskin]).toEqual([false, 10]);
    await use(game, "_store/back");
    expect(await shows(game, "_store")).toBe(false);
  },
);
