import { expect, type Game, playThrough } from "#tests/play";
import type { Vq as Services } from "../../game_a/framework";
import { KNOWN_ERRORS } from "./known-errors";
import { saved } from "./shop-steps";

declare const Vq: typeof Services;

async function started(game: Game): Promise<void> {
  await game.until(() => game.page.evaluate(() => Vq.logic.updatable), 5);
  expect((await game.find("LoadingView"))?.visible).toBe(false);
}

for (const size of ["390x844", "375x667", "1024x768"])
  playThrough("game_a", `starts behind the boot screen at ${size}`, { size }, async (game) => {
    expect((await game.find("LoadingView/logo"))?.visible).toBe(true);
    expect((await game.find("LoadingView/percent"))?.text).toBe("100.0%");
    await game.shot(`boot ${size}`);
    await started(game);
    expect(await game.page.evaluate(() => Vq.logic.state?.stateName)).toBe("kelto");
  });

playThrough("game_a", "the cat greets whoever has played before", saved(), async (game) => {
  await started(game);
  await game.until("m_intro/trunk", 3);
  await game.step(0.5);
  await game.shot("title page");
});

const lost = { blocked: ["stone-shape-"], expectedErrors: [/Can't load/, ...KNOWN_ERRORS] };

playThrough("game_a", "doesn't open without the pictures of its stones", lost, async (game) => {
  await game.step(5);
  expect((await game.find("LoadingView"))?.visible).toBe(true);
  await game.page.unrouteAll();
  await started(game);
  await game.step(1);
  await game.shot("stones");
});

playThrough("game_a", "reports the steps of its start in order", { query: "username=%E0%A4%A" }, async (game) => {
  const steps: Promise<string | undefined>[] = [];
  game.page.on("console", (line) => {
    if (line.text().includes("game_event"))
      steps.push(
        line
          .args()
          .at(-1)!
          .evaluate(({ id }) => id),
      );
  });
  await game.reload();
  await started(game);
  expect(await Promise.all(steps)).toEqual([
    "初始化平台",
    "配置加载开始",
    "配置加载完成",
    "启动资源加载完成",
    "启动游戏",
  ]);
});

playThrough("game_a", "keeps the whole design area and its views in a window that changes", async (game) => {
  await started(game);
  await game.page.evaluate(() => Vq.gui.alert("窗口"));
  const sizes = { "1280x720": [2372, 1334], "1200x720": [2223, 1334], "360x780": [750, 1625] };
  for (const [size, design] of Object.entries(sizes)) {
    await game.resize(size);
    await game.step(0.3);
    const { width, height } = await game.page.evaluate(() => Vq.viewportSize);
    expect([width, height].map(Math.round)).toEqual(design);
    const alert = (await game.find("Alert/m_view"))!;
    expect(alert.x + alert.width / 2).toBeCloseTo(Number.parseInt(size, 10) / 2);
    await game.shot(`alert ${size}`);
  }
});

playThrough("game_a", "shows toasts together and alerts in turn", { expectedErrors: KNOWN_ERRORS }, async (game) => {
  await started(game);
  await game.page.evaluate(() => {
    for (const words of ["一", "二", "很长的一句话".repeat(5)]) Vq.gui.toast(words);
    for (const words of ["甲", "", "乙"]) Vq.gui.alert(words);
  });
  for (const words of ["甲", "乙"]) {
    await game.step(0.3);
    expect((await game.find("Alert/m_txt_content"))?.text).toBe(words);
    await game.tap("Alert/m_btn_ok");
  }
  expect(await game.find("Alert")).toBeNull();
  const last = (await game.find("Toast/view_toast[2]/m_content"))!;
  expect([last.visible, last.width < 390]).toEqual([true, true]);
  await game.shot("toasts");
  await game.step(2);
  expect(await game.find("view_toast")).toBeNull();
});

const DAMAGE = { expectedErrors: [...KNOWN_ERRORS, "存档已损坏", "Storage can't"] };

playThrough("game_a", "starts whatever stands in storage, and keeps what can be read", DAMAGE, async (game) => {
  await started(game);
  await game.page.evaluate(() => {
    Vq.settings.save();
    for (const record of Reflect.get(globalThis, "DATAHelper").datas) Object.assign(record, { mark: 7, save: true });
  });
  await game.step(0.2);
  const stored = await game.storage();
  const damage = async (pattern: RegExp, text: string) => {
    const damaged = Object.entries(stored).map(([key, good]) => [key, pattern.test(key) ? text : good]);
    await game.page.evaluate((entries) => {
      for (const [key, value] of entries) localStorage.setItem(key, value);
    }, damaged);
    await game.reload();
    await started(game);
    return game.page.evaluate(() =>
      Reflect.get(globalThis, "DATAHelper")
        .datas.slice(0, 2)
        .map(({ mark = 0 }) => mark),
    );
  };
  expect(await damage(/_common$|_main$|_gamedata_/, '{"gold":')).toEqual([7, 7]);
  expect(await damage(/openId$|_\d$/, "\u0000[")).toEqual([7, 7]);
  expect(await damage(/./, "null")).toEqual([0, 0]);
});

for (const store of ["full", "refused"] as const)
  playThrough("game_a", `starts with a store that is ${store}`, { ...DAMAGE, store }, started);
