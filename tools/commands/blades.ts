// Simulates grinding each model of game D by its guides, and prints the total errors.
import { MODELS } from "../../game_d/levels";
import { DESIGNS } from "../../game_d/levels/designs";
import { grindByGuide, type Manner } from "../../game_d/levels/guided-hand";

const LIMIT = 0.8;
const errorOf = (index: number, manner: Manner) => Number(grindByGuide(index, manner).error.toFixed(2));

const rows = MODELS.map((_, index) => ({
  blade: DESIGNS[index].name,
  "on the dashes": errorOf(index, {}),
  "6 px above them": errorOf(index, { distance: 6 }),
  "trembling by 10 px": errorOf(index, { tremble: 10 }),
}));
console.table(Object.fromEntries(rows.map((row, index) => [index + 1, row])));

const worst = Math.max(...rows.flatMap((row) => [row["on the dashes"], row["6 px above them"]]));
console.log(`The worst steady hand: ${worst}; the limit is ${LIMIT}.`);
if (worst >= LIMIT) process.exitCode = 1;
