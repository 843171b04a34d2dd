/**
 * A new player's first stone is one of these, and wins: a bracelet fits in its middle, and is worth more than any stone
 * costs. After a change of the prices, see that they still do (`lab/days/balance.test.ts`).
 */
export const FIRST_STONES = {
  quality: 0.45,
  seeds: [
    "first_h",
    "first_r",
    "first_10",
    "first_1q",
    "first_23",
    "first_2p",
    "first_3b",
    "first_4b",
    "first_5r",
    "first_6b",
  ],
};
