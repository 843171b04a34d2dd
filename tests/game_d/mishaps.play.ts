import { expect, type Game, playThrough, shows } from "#tests/play";
import { gold, leaveMenu, record, saved, start, use } from "./screens";

const taps =
  (...paths: string[]) =>
  async (game: Game) => {
    for (const path of paths.slice(0, -1)) await use(game, path);
    await game.tap(paths.at(-1)!);
  };

/** Actions that are interrupted by a reload, and what the record must contain afterwards. */
const MOMENTS: [name: string, play: (game: Game) => Promise<unknown>, kept: object][] = [
  ["sound off", taps("_menu/set", "setview/sound"), { sound: false }],
  ["coins in the air", taps("mygold/add", "tip/queren"), { mygoldnum: 5300 }],
  ["an offer open", taps("_menu/online"), { mygoldnum: 5300 }],
  ["a skin just bought", taps("_menu/store", "jiesuo"), { mygoldnum: 300 }],
  ["a skin just chosen", taps("_menu/store", "skin0"), { usingskin: 0 }],
  ["a reward not taken yet", taps("_menu/sign", "_sign/get"), { signday: 1, mygoldnum: 500 }],
  ["a mission claimed", taps("_menu/mission", "item0/get"), { mygoldnum: 1500 }],
  ["the wheel turning", taps("_menu/zhuanpan", "_zhuanpan/free"), { freechoujinag: 0, mygoldnum: 2300 }],
  ["the menu just left", leaveMenu, { level: 1 }],
];

playThrough(
  "game_d",
  "a reload in the menu loses nothing that was saved",
  { storage: saved({ mygoldnum: 5000 }) },
  async (game) => {
    await start(game);
    for (const [name, play, kept] of MOMENTS) {
      await play(game);
      const before = await game.storage();
      await game.reload();
      await start(game);
      expect(await game.storage(), name).toEqual(before);
      expect(await record(game), name).toMatchObject(kept);
    }
  },
);

async function earn300(game: Game): Promise<string | null | undefined> {
  await start(game);
  await use(game, "mygold/add");
  await use(game, "tip/queren");
  await game.step(0.2);
  return (await game.find("mygold/bg/num"))?.text;
}

playThrough(
  "game_d",
  "half a record and an unreadable one",
  {
    storage: { GameData: '{"level":8,"mygoldnum":50}', MissionData: '{"sign":[1,', Data_Day: "20260102" },
    expectedErrors: [/"GameData" has no sound/, /"MissionData" is damaged/],
  },
  async (game) => {
    expect([await earn300(game), await gold(game), game.errors.length]).toEqual(["350", 350, 2]);
  },
);

playThrough(
  "game_d",
  "a store that takes nothing",
  { store: "full", expectedErrors: [/Storage can't write/] },
  async (game) => {
    expect([await earn300(game), game.errors.length]).toEqual(["300", 1]);
  },
);

playThrough(
  "game_d",
  "a missing picture",
  { blocked: ["texturl-finish-late-atlas"], expectedErrors: [/Can't load/] },
  async (game) => {
    expect(await earn300(game)).toBe("300");
    await game.step(15);
    expect(game.errors.length).toBe(1);
  },
);

playThrough(
  "game_d",
  "a load that fails says so, and can be tried again",
  { blocked: ["texturl-main-atlas"], expectedErrors: [/Can't (load|get)/] },
  async (game) => {
    await game.until("load/retry");
    await game.shot("load failed");
    await game.page.unrouteAll();
    await game.tap("load/retry");
    expect(await earn300(game)).toBe("300");
  },
);

playThrough("game_d", "pages opened 200 times leave nothing behind", async (game) => {
  const PAGES = [
    ["_menu/store", "_store/back"],
    ["_menu/mission", "_mission/close"],
    ["_menu/sign", "_sign/close"],
    ["_menu/online", "_online/vedio"],
  ];
  const visit = async (rounds: number) => {
    for (let round = 0; round < rounds; round++)
      for (const path of PAGES.flat()) {
        await game.tap(path);
        await game.step(0.2);
      }
    await game.step(2);
    return game.counts();
  };
  await start(game);
  // Until then, all materials have been drawn in advance, and the gold counter has shown every digit.
  const before = await visit(10);
  expect(await visit(40)).toEqual(before);
  expect([await gold(game), await shows(game, "_menu/store")]).toEqual([50_000, true]);
});
