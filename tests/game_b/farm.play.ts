import { playThrough } from "#tests/play";
import { openPage } from "./open-page";

const PAGE = "farm/page/FarmPage";

playThrough("game_b", "farm look", async (game) => {
  await openPage(game, PAGE, { save: "10056" });
  await game.step(0.5);
  await game.shot("fresh");
  await game.tap("FarmPage/getSeedBtn");
  await game.step(1);
  await game.shot("spinning");
  await game.step(1.88);
  await game.shot("stopped");
  await game.step(1);
  await game.tap("GetItemPage/getAwardBtn");
  await game.step(1.2);
  await game.shot("plant");
  await game.tap("FarmPage/FarmItem");
  await game.step(1);
  await game.shot("bag");
  await game.tap("BagPage2/BagItem");
  await game.step(1);
  await game.tap("BagDetailPage/sureBtn");
  await game.step(1.2);
  await game.shot("planted");
  for (const stage of [1, 2, 3, 4]) {
    await game.tap("CropItem/stageDialog");
    await game.step(0.34);
    await game.shot(`care ${stage}`);
    await game.step(1);
    await game.shot(`after ${stage}`);
  }
});
