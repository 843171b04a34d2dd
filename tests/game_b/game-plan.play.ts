import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const PAGE = "gamePlan/page/GamePlanPage";

playThrough("game_b", "the roadmap opens at the current stage, and tells about any", async (game) => {
  await openPage(game, PAGE, { save: "end" });
  await game.shot("end");

  await openPage(game, PAGE, { save: "10012" });
  await game.shot("begin");
  expect((await game.find("GamePlanItem[2]/currMark"))?.visible).toBe(true);
  await game.tap("GamePlanItem[6]/sureBtn");
  await game.until("GamePlanDetailPage");
  await game.step(0.5);
  await game.shot("stage");
  expect((await game.find("GamePlanDetailPage/idLb"))?.text).toBe("7");
  await game.tap("GamePlanDetailPage/closeBtn");
  await game.step(0.5);
  await game.tap("GamePlanPage/closeBtn");
  await game.until(async () => !(await game.find("GamePlanPage")));
});
