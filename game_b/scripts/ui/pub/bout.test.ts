/*
 * Measures the odds of the dice game over 4000 random throws per case. At 15 percent the standard
 * deviation is about 0.56 points, so a tolerance of 3 rarely fails by chance.
 */
import { expect, test } from "vitest";
import { Core, Dao } from "../../core";
import { createTaskData } from "../../core/rules/tasks/task-records";
import { startGame } from "../../core/rules/test-game";
import { throwAgainst } from "./bout";

const BOUTS = 4000;
const ANY_TASK = 10088;

/** Returns the percentage of games won, and checks that each throw matches its result. */
function wins(): number {
  let won = 0;
  for (let bout = 0; bout < BOUTS; bout++) {
    // Runs from 30 to 35. A host total of 36 would leave no higher total for a win.
    const host = 30 + (bout % 6);
    const { isWon, total } = throwAgainst(host, false);
    expect(total > host).toBe(isWon);
    expect(total).toBeGreaterThanOrEqual(6);
    expect(total).toBeLessThanOrEqual(36);
    if (isWon) won++;
  }
  return (100 * won) / BOUTS;
}

test("the player wins more often during the pub's task, and always the first item", async () => {
  await startGame();
  createTaskData(ANY_TASK);
  expect(Math.abs(wins() - 15)).toBeLessThan(3);
  await startGame();
  createTaskData(Dao.pubTaskId);
  expect(wins()).toBe(100);
  const [[itemId]] = Core.config.getTaskConfig(Dao.pubTaskId)!.Requirement!;
  // With this item in the bag the first-game odds no longer apply.
  Core.data.addItem(itemId);
  expect(Math.abs(wins() - 45)).toBeLessThan(4);
  expect(throwAgainst(35, true)).toEqual({ isWon: true, total: 36 });
});
