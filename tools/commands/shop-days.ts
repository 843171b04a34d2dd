// Simulates the shop of game A without a page: `npm run shop-days -- --days 100 --seed 7 --player sensible`. With
// `--runs 40` it prints totals over 40 seeds for each player, to balance the prices.
import { parseArgs } from "node:util";
import { type DayReport, playDays } from "../../game_a/kelto/lab/days/play-days";
import { PLAYERS } from "../../game_a/kelto/lab/days/players";

const text = { type: "string" } as const;
const { values } = parseArgs({ options: { days: text, seed: text, runs: text, player: text } });
const runs = Number(values.runs ?? 1);
const days = Number(values.days ?? (runs > 1 ? 10 : 100));
const seed = Number(values.seed ?? 7);
const players = Object.entries(PLAYERS).filter(([name]) => name === (values.player ?? name));
if (players.length === 0) throw new Error(`The players are: ${Object.keys(PLAYERS).join(", ")}`);

const print = console.log;
// The rules log every payment.
console.log = console.warn = () => {};

const COLUMNS: [title: string, width: number, cell: (day: DayReport) => unknown][] = [
  ["day", 3, ({ day }) => day],
  ["customers", 9, ({ customers }) => customers],
  ["takings", 7, ({ takings }) => takings],
  ["stones on offer", 22, ({ offer }) => offer.join(" ")],
  ["bought", 6, ({ bought }) => bought],
  ["loans", 5, ({ loans }) => loans],
  ["buyers' offers", 28, ({ buyers }) => buyers.join(" ")],
  ["taken", 5, ({ stonesSold }) => stonesSold],
  ["carvings", 29, ({ carved }) => carved.join(" ")],
  ["rent+loans", 10, ({ due }) => due],
  ["gold", 8, ({ gold }) => gold],
  ["", 4, ({ lost }) => (lost ? "LOST" : "")],
];

const firstLoss = (reports: DayReport[]) => reports.find(({ lost }) => lost)?.day;
const middleOf = (numbers: number[]) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

function printDays(name: string, reports: DayReport[]): void {
  print(`\nThe ${name} player, seed ${seed}`);
  print(COLUMNS.map(([title, width]) => title.padStart(width)).join("  "));
  for (const day of reports) print(COLUMNS.map(([, width, cell]) => String(cell(day)).padStart(width)).join("  "));
  const loss = firstLoss(reports);
  print(loss ? `First meets the loss window on day ${loss}.` : "Never meets the loss window.");
}

function printSum(name: string, all: DayReport[][]): void {
  const losses = all.flatMap((reports) => firstLoss(reports) ?? []);
  const middles = {
    "first loss on day": middleOf(losses) ?? "-",
    "gold at the end": middleOf(all.map((reports) => reports[days - 1].gold)),
    carving: middleOf(all.flat().flatMap(({ carved }) => carved)) ?? "-",
    "buyer's offer": middleOf(all.flat().flatMap(({ buyers }) => buyers)),
  };
  const returns = all.flat().flatMap((day) => day.returns);
  const share = (counts: (times: number) => boolean) =>
    `${((100 * returns.filter(counts).length) / returns.length).toFixed(1)} %`;
  const told = Object.entries(middles).map((pair) => pair.join(" "));
  print(`${name}: ${runs - losses.length} of ${runs} stay solvent for ${days} days. Medians: ${told.join(", ")}`);
  if (returns.length === 0) return;
  const middle = middleOf(returns).toFixed(1);
  print(
    `  Of ${returns.length} carved stones ${share((times) => times < 1)} lose money, the middle one pays ${middle} times its price, ${share((times) => times >= 10)} ten times or more.`,
  );
}

for (const [name, player] of players) {
  const all = Array.from({ length: runs }, (_, run) => playDays(player, days, seed + run));
  if (runs > 1) printSum(name, all);
  else printDays(name, all[0]);
}
