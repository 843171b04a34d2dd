/*
 * Checks that the player can pay whenever the displayed balance covers the displayed price, and
 * that gains and payments are made in whole pieces.
 */
import { beforeEach, expect, it } from "vitest";
import { Core } from "../core";
import { startGame } from "../rules/test-game";
import { formatNumUnit } from "../util/formats";
import { COIN_TYPE } from "./coin-type";

const { gold } = COIN_TYPE;

beforeEach(() => startGame());

// The fraction of a price is dropped: 20,000 - 1999 leaves 18,001. For 16,341.7 the payment
// exceeds the balance by 1, and the result is held at 0.
it.each([
  ["a price with a fraction", 1234, 1234.5, 0],
  ["a price with a rounding error", 65_400, 65_400.00000000001, 0],
  ["a balance with a rounding error", 8999.999999999998, 9000, 0],
  ["a price whose last digits aren't shown", 16_340, 16_341.7, 0],
  ["a price of millions", 123_450_000, 123_459_999, 0],
  ["a lower price", 20_000, 1999.5, 18_001],
])("%s can be paid by who has the amount that is shown", (_, balance, price, left) => {
  // Written straight into the record, so that `get` itself has to turn 8999.999999999998 into
  // 9000.
  Core.data.get({ k: "coinData", v: {} as Record<string, number> })[gold.k] = balance;
  expect(Core.coin.isEnough(gold, price)).toBe(true);
  Core.coin.modify(gold, -price);
  expect(Core.coin.get(gold)).toBe(left);
});

it.each([
  [8999, 9000],
  [16_299, 16_341.7],
])("%d isn't enough for %d, and looks smaller", (balance, price) => {
  Core.coin.set(gold, balance);
  expect(Core.coin.isEnough(gold, price)).toBe(false);
  expect(formatNumUnit(balance)).not.toBe(formatNumUnit(price));
});

// Each gain is cut separately: 1234.5 adds 1234 and 0.5 adds nothing, so the halves don't add up
// to another piece.
it("a gain is the amount that is shown", () => {
  Core.coin.modify(gold, 1234.5);
  Core.coin.modify(gold, 0.5);
  expect(Core.coin.get(gold)).toBe(1234);
});
