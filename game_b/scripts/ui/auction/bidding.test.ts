/*
 * Drives a Bidding with a clock that the tests advance by hand and a hall that only records its
 * calls. Each call becomes a string with the time and the event, such as "2.0 look", and the tests
 * check these strings. The clock, the record and the Bidding are shared and are set up again
 * before each test, because times are compared from zero.
 */
import { beforeEach, expect, it } from "vitest";
import { Core } from "../../core";
import { startGame } from "../../core/rules/test-game";
import { Bidding, type Hall } from "./bidding";
import { Lot } from "./lot";

const GUITAR = 150005;
const TICK = 0.1;

let now = 0;
let told: string[] = [];
let bidding: Bidding;

const tell = (what: string) => void told.push(`${now.toFixed(1)} ${what}`);

const hall: Hall = {
  show: () => tell("look"),
  interrupt: () => tell("event"),
  hearBid: (_, seatId) => tell(`bid ${seatId}`),
  call: (_, count) => tell(`call ${count}`),
  knockDown: () => {
    tell("sold");
    return 1;
  },
  settle: () => tell("settled"),
};

function pass(seconds: number): void {
  // Half a tick of tolerance absorbs rounding errors in the sum, so 0.3 seconds are three ticks
  // and not four.
  for (let end = now + seconds; now < end - TICK / 2; ) {
    now += TICK;
    bidding.tick(TICK);
  }
}

const up = (isNpcItem = true) => new Lot(1, isNpcItem, { itemId: GUITAR, itemNum: 1 }, Core.config.getItem(GUITAR)!);

/** The other bidders continue until the price is too high for them. */
function openFor(lot: Lot): void {
  bidding.start(lot);
  pass(2);
  bidding.lookedAt(lot);
  // Without an event, `lookedAt` resumes by itself. The event is random, so both cases must lead
  // to open bidding.
  if (!told.includes("2.0 event")) return;
  bidding.resume(lot);
}

beforeEach(async () => {
  await startGame();
  [now, told] = [0, []];
  bidding = new Bidding(hall);
  bidding.seatIds = [1, 2, 3, 4, 5, 7, 8];
  bidding.begin();
});

it("sells a lot after bids and three calls", () => {
  const lot = up();
  openFor(lot);
  pass(40);
  const bids = told.filter((line) => line.includes("bid")).map((line) => line.split(" "));
  expect(bids.length).toBeGreaterThan(2);
  for (const [at, [, , seat]] of bids.entries()) expect(seat).not.toBe(bids[at + 1]?.[2]);
  expect(lot.price / lot.basePrice).toBeGreaterThanOrEqual(0.75);
  const last = Number(bids.at(-1)![0]);
  const steps = told.slice(told.findLastIndex((line) => line.includes("bid")) + 1).map((line) => line.split(" "));
  const after = steps.map(([time, ...what]) => `${Math.round(Number(time) - last)} ${what.join(" ")}`);
  expect(after).toEqual(["3 call 1", "6 call 2", "9 call 3", "12 sold", "13 settled"]);
});

it("restarts the calls after a bid", () => {
  const lot = up(false);
  openFor(lot);
  // Six seconds of silence also show that the others have stopped bidding by themselves, as their
  // rounds come every two seconds.
  while (!told.at(-1)!.includes("call 2")) pass(TICK);
  lot.ownBids = 9999; // nobody answers
  bidding.bid();
  told = [];
  pass(2.9);
  expect(told).toEqual([]);
  // Now 3.2 seconds have passed since the bid, which is just over the limit of 3.
  pass(0.3);
  expect(told.join()).toContain("call 1");
});

it("cancels the planned actions of a skipped lot", () => {
  const [skipped, next] = [up(), up()];
  openFor(skipped);
  pass(5);
  bidding.bid();
  bidding.start(next);
  told = [];
  bidding.lookedAt(skipped);
  bidding.resume(skipped);
  pass(1);
  // Bids are left out because bidding stays open after a skip, so the others may bid on the next
  // item at once.
  expect(told.filter((line) => !line.includes("bid"))).toEqual([]);
  expect([skipped.isKnockedDown, next.isKnockedDown, next.ownBids]).toEqual([false, false, 0]);
});
