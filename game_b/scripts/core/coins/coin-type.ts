/** Currencies: the field of the save record, and the initial balance if the tables don't define one. */
export const COIN_TYPE = {
  gold: { k: "goldNum", v: 1000 },
} as const;

export type CoinType = (typeof COIN_TYPE)[keyof typeof COIN_TYPE];
