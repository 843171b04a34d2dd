import { expect, playThrough } from "#tests/play";
import { StartGold } from "../../game_a/kelto/tuning";
import { type Habits, layAnywhere } from "./day-steps";
import { keepShop } from "./keep-shop";
import { openShop, saved } from "./shop-steps";

/** Buys everything, even with loans, and carves wherever a form first fits. */
const RECKLESS: Habits = { buys: () => true, leastOffer: Infinity, discs: 1, lays: layAnywhere };

playThrough(
  "game_a",
  "a reckless player meets the loss window within ten days",
  saved({}, { density: 1 }),
  async (game) => {
    await openShop(game);
    expect(await keepShop(game, RECKLESS, StartGold)).toMatchObject({ isLost: true });
    await game.shot("lost");
  },
);
