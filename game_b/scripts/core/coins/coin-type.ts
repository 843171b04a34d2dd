/** Currencies: the field of the balance in the save record, and what a new game has when the tables don't tell. */
export const COIN_TYPE = {
  gold: { k: "goldNum", v: 1000 },
} as const;

export type CoinType = (typeof COIN_TYPE)[keyof typeof COIN_TYPE];
