/*
 * Builds the shop's configuration tables from short lists in code. Most rows get their id from
 * their position plus one, and `SHOP_TABLES` indexes each list by id under its "config/" key.
 * Inserting or reordering entries therefore changes the ids of those that follow.
 */
import { type AudioRow, rowsById } from "../../framework";
import { SE_ROWS } from "../../kelto/stone";
import type { CustomerRow, RentRow, StoneRow } from "../../kelto/tables";

const [MUSIC, EFFECT, LOOP] = [0, 1, 2];

/**
 * The order sets the ids: BGM is 1, DHqipao 2 and mairu 13. A new sound belongs at the end, or
 * later ids shift.
 */
const SOUNDS = {
  BGM: MUSIC,
  DHqipao: EFFECT,
  kaichuang: LOOP,
  TXguan: EFFECT,
  TXkai: EFFECT,
  TXsuofang: LOOP,
  TXyichu: EFFECT,
  TXyidong: LOOP,
  shiqu: EFFECT,
  fangxia: EFFECT,
  maichu: EFFECT,
  UI: EFFECT,
  mairu: EFFECT,
};

export type SoundName = keyof typeof SOUNDS;

const sounds = Object.entries(SOUNDS).map(([path, type], at): AudioRow => ({ id: at + 1, path, type }));

// The seventh customer's range is empty, so this customer never comes to the workshop.
const customers = [
  [1, 0.45, 0.55, 0.5, 0.8],
  [1.1, 0.5, 0.65, 0.6, 0.9],
  [1.15, 0.4, 0.5, 0.62, 0.92],
  [0.95, 0.5, 0.6, 0.45, 0.75],
  [0.9, 0.6, 0.7, 0.48, 0.78],
  [0.8, 0.7, 0.85, 0.45, 0.75],
  [1, 0.8, 0.5, 0.5, 0.8],
  [1.1, 0.55, 0.65, 0.6, 0.9],
  [1.2, 0.65, 0.75, 0.57, 0.87],
].map(
  ([pricing, fillMin, fillMax, edit_pricing, edit_pricing_ad], at): CustomerRow => ({
    id: at + 1,
    hand: `shou_${at + 1}`,
    pricing,
    ad: 0,
    fillMin,
    fillMax,
    edit_pricing,
    edit_pricing_ad,
  }),
);

const FIRST_RENTS = [0, 0, 300, 600, 900, 2000, 6000, 9000, 12000, 16000];
/**
 * Day 10 costs 16000, and days 11 to 97 fall back to 18000. The fallback must be `??`, since `||`
 * would also replace the zero rent of the first two days.
 */
const rents = Array.from(
  { length: 97 },
  (_, at): RentRow => ({ id: at + 1, day: at + 1, rent: FIRST_RENTS[at] ?? 18000 }),
);

const sampleStone: StoneRow = {
  id: 1,
  tag: "案例",
  price_min: 1000,
  price_max: 2000,
  weight: 1,
  seed_count: [1, 2],
  se_count: [1, 2],
  shallow_crack_count: [2, 4],
  deep_crack_count: [0, 1],
  seed_scale: [0.5, 0.8],
  se_scale: [0.5, 0.8],
  crack_scale: [0.5, 0.8],
  color: [1, 2, 3, 4],
};

/**
 * Has weight 0 and empty ranges, and each call creates its own arrays, so rows share none.
 */
const emptyStone = (id: number): StoneRow => ({
  id,
  tag: "",
  price_min: 0,
  price_max: 0,
  weight: 0,
  seed_count: [],
  se_count: [],
  shallow_crack_count: [],
  deep_crack_count: [],
  seed_scale: [],
  se_scale: [],
  crack_scale: [],
  color: [],
});

/**
 * The empty stones start at id 2, after the sample, so the stone table has ids 1 to 10.
 */
export const SHOP_TABLES = {
  "config/AudioConfig": rowsById(sounds),
  "config/CustomerConfig": rowsById(customers),
  "config/RentConfig": rowsById(rents),
  "config/SeConfig": rowsById(SE_ROWS),
  "config/StoneConfig": rowsById([sampleStone, ...Array.from({ length: 9 }, (_, at) => emptyStone(at + 2))]),
};
