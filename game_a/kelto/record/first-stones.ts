/**
 * One of these seeds is a new player's first stone. Each makes a profit: a bracelet fits in its middle, and is worth
 * more than any stone costs, but not so much that the first rents stop mattering. After changing prices, check this
 * with `lab/days/balance.test.ts`.
 */
export const FIRST_STONES = {
  quality: 0.45,
  seeds: [
    "first_3",
    "first_k",
    "first_u",
    "first_3h",
    "first_5f",
    "first_5z",
    "first_6a",
    "first_7g",
    "first_83",
    "first_9j",
  ],
};
