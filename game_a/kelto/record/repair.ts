// Repairs a loaded record, which may contain anything. Unusable values are corrected or dropped, the rest is kept.
import { clamp } from "#engine/math";
import type { StockStoneData } from "../store";
import type { KeltoData } from "./kelto-data";

/** No real game gets this far; beyond it the rent would overflow. */
const LAST_DAY = 1e6;

const isNumber = (value: unknown): value is number => Number.isFinite(value);
const isPose = (pose?: { x: number; y: number; rot: number; scale: number }) =>
  [pose?.x, pose?.y, pose?.rot, pose?.scale].every(isNumber);
const isStone = (stone?: StockStoneData) =>
  typeof stone?.seed === "string" && stone.seed !== "" && isNumber(stone.quality);

/**
 * Logs one line if it changed anything. An empty `jadeTypes` means that the table failed to load: all types are kept.
 */
export function repairRecord(record: KeltoData, jadeTypes: readonly string[]): void {
  const before = JSON.stringify(record);
  const isOfType = (jade?: { type: string }) =>
    Boolean(jade && (jadeTypes.length === 0 || jadeTypes.includes(jade.type)));
  const isCarving = (jade?: { type: string; price: number }) => isOfType(jade) && isNumber(jade?.price);

  const seeds = new Set<string>();
  const isFirst = ({ seed }: StockStoneData) => !seeds.has(seed) && Boolean(seeds.add(seed));
  record.stock = record.stock.filter(isStone).filter(isFirst);
  record.buy = record.buy.filter(isStone).filter(isFirst);
  for (const stone of [...record.stock, ...record.buy]) repairStone(stone, isOfType);

  record.sell = record.sell.filter((jade) => isCarving(jade) && isStone(jade.stone));
  for (const jade of record.sell) if (!isPose(jade.loc)) jade.sellPlaced = false;
  record.sellCustomerQueue = record.sellCustomerQueue.filter((entry) => isCarving(entry?.jade) && isNumber(entry.bid));
  record.loan = record.loan.filter((loan) => isNumber(loan?.count));
  record.day = clamp(Math.floor(record.day), 1, LAST_DAY);
  record.guide = Math.max(0, Math.floor(record.guide));

  if (JSON.stringify(record) === before) return;
  console.error("[KeltoData] 存档有误，已修复");
  record.save = true;
}

function repairStone(stone: StockStoneData, isOfType: (jade: { type: string }) => boolean): void {
  if (!isNumber(stone.price)) stone.price = 0;
  if (!isNumber(stone.scale)) stone.scale = 0;
  if (typeof stone.mask !== "string") stone.mask = undefined;
  if (!isNumber(stone.x) || !isNumber(stone.y)) stone.x = stone.y = undefined;
  if (stone.jades === undefined) return;
  const carvings = Array.isArray(stone.jades) ? stone.jades.filter(isOfType) : [];
  for (const carving of carvings) if (!isNumber(carving.price)) carving.price = 0;
  // A sent stone whose carvings were all dropped comes back, or it would be lost at the end of the day.
  if (carvings.length === 0 && stone.jades?.length !== 0) stone.sent = false;
  stone.jades = carvings;
}
