import { playThrough } from "#tests/play";

const GIVEN_UP = /doesn't answer/;

/** For each game: what its first screen shows, and files that it needs for that. */
const STARTS: [game: string, screen: string, files: string[]][] = [
  ["game_a", "Home/m_buy_btn", ["assets/index-", "kelto/catalog"]],
  ["game_a", "Home/m_buy_btn", ["letters/letters", "assets/bundle-"]],
  ["game_b", "PlotPage/plot1Nd", ["start/catalog", "start/logo-atlas"]],
  ["game_c", "GoodsView/BtnStart", ["main/catalog", "main/cabinet-atlas"]],
  ["game_d", "menu", ["main/catalog", "main/ui-atlas"]],
];

for (const [game, screen, unanswered] of STARTS)
  playThrough(
    game,
    `${game} starts although the first requests for ${unanswered.join(" and ")} are never answered`,
    { unanswered, expectedErrors: [GIVEN_UP] },
    async (page) => {
      await page.until(screen, 90);
      await page.shot("started");
    },
  );

const panel = { unanswered: ["main/ui-panel"], expectedErrors: [GIVEN_UP] };

playThrough(
  "game_c",
  "the play screen opens, and is complete later, although its buttons are lost",
  panel,
  async (game) => {
    await game.until("GoodsView/BtnStart", 40);
    await game.step(1);
    await game.tap("goodsItem1");
    await game.until("GameView/Panel1", 40);
    await game.step(5);
    await game.shot("stones");
  },
);
