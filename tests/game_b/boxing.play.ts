import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const PUNCH = "BoxingPage/attackBtn";

playThrough("game_b", "the oldest uncle is beaten in the street, and the story goes on", async (game) => {
  await openPage(game, "richArea/page/RichAreaPage", { save: "scene-10134" });
  await game.until("DialoguePage2");
  while (await game.find("DialoguePage2")) await game.tap("DialoguePage2");
  await game.until("BoxingPage");
  await game.step(0.9);
  await game.shot("bursts");
  await game.until(PUNCH);
  await game.step(0.4);
  await game.shot("ready");
  for (const shot of ["first punch", "second punch", "combo"]) {
    await game.tap(PUNCH);
    await game.step(0.42);
    if (shot !== "second punch") await game.shot(shot);
    await game.step(0.7);
  }
  await game.until("BoxingPage/dialog2Nd");
  await game.step(2);
  await game.shot("player speaks");
  await game.until("BoxingPage/dialog1Nd");
  await game.step(1.6);
  await game.shot("he speaks");
  let taps = 0;
  while ((await game.find("BoxingPage/progressSp")) && taps++ < 30) {
    if ((await game.find(PUNCH))?.reachable) await game.tap(PUNCH);
    await game.step(0.45);
    if (taps === 10) await game.shot("black eye");
  }
  expect(taps).toBeLessThan(30);
  await game.until("RichAreaPage/MenuItem");
  // Late punches don't reach the street's buttons.
  const isTouchable = async () => (await game.find("RichAreaPage/MenuItem/bagBtn"))?.reachable;
  expect(await isTouchable()).toBe(false);
  await game.until(isTouchable);
});
