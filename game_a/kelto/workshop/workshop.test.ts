import { afterEach, beforeEach, expect, onTestFinished, test } from "vitest";
import { clock, loop, seededRandom, setRandomSource, tween } from "#engine/time";
import { component } from "#engine/ui";
import { show } from "../../../engine/ui/test-ground";
import { SHOP_TABLES } from "../../assets/kelto/tables";
import { CustomerConfig } from "../tables";
import { OfferRule } from "./focus/offer-rule";
import { PriceWatch } from "./focus/price-watch";
import { BENCH_GLIDE_SECONDS, duringGlide } from "./glide";
import { Throttle } from "./throttle";

beforeEach(() => {
  CustomerConfig.dataList = Object.values(SHOP_TABLES["config/CustomerConfig"]);
});

afterEach(() => setRandomSource(seededRandom(1)));

test.each([
  [29, null],
  [30, { direction: "up", count: 3, gap: 0.1 }],
  [-69, { direction: "down", count: 6, gap: 0.1 }],
  [70, { direction: "up", count: 7, gap: 0.5 / 6 }],
  [5000, { direction: "up", count: 8, gap: 0.5 / 7 }],
])("a change of %d gold makes the wave %o", (change, wave) => {
  expect(new PriceWatch(1000, 0).waveFor(1000 + change)).toEqual(wave);
});

test("small or frequent changes are accumulated, and a crack gets a separate mark", async () => {
  const watch = new PriceWatch(0, 5);
  expect(watch.waveFor(20)).toBeNull();
  expect(watch.waveFor(40)?.count).toBe(4);
  await loop.step(0.15);
  expect(watch.waveFor(100)).toBeNull();
  expect([5, 6, 6].map((area) => watch.meetsCrack(area))).toEqual([false, true, false]);
  await loop.step(0.1);
  expect(watch.waveFor(105)?.count).toBe(6);
});

async function secondsOfOffers(fillRate: number, luck: number): Promise<number[]> {
  setRandomSource(() => luck);
  const rule = new OfferRule();
  const seconds: number[] = [];
  for (let second = 0; second < 40; second++) {
    if (rule.draw(900, fillRate)) seconds.push(second);
    await clock.wind(1000, () => Promise.resolve());
  }
  return seconds;
}

test.each([
  { fillRate: 0.5, luck: 0.3, seconds: [0, 10, 20] },
  { fillRate: 0.5, luck: 0.31, seconds: [] },
  { fillRate: 0.3, luck: 0, seconds: [] },
  { fillRate: 0.9, luck: 0, seconds: [] },
])("at $fillRate open and a draw of $luck, buyers come after $seconds s", async ({ fillRate, luck, seconds }) => {
  expect(await secondsOfOffers(fillRate, luck)).toEqual(seconds);
});

test("a buyer who was refused after a long time doesn't return at once", async () => {
  setRandomSource(() => 0);
  const rule = new OfferRule();
  const wait = (seconds: number) => clock.wind(seconds * 1000, () => Promise.resolve());
  expect(rule.draw(900, 0.5)).not.toBeNull();
  await wait(30);
  rule.pause();
  await wait(3);
  expect(rule.draw(900, 0.5)).toBeNull();
  await wait(4);
  expect(rule.draw(900, 0.5)).not.toBeNull();
});

test.each([60, 3])("what follows a glide ends where it ends, at %i frames per second", async (frameRate) => {
  const { page } = show(component("page", {}));
  const slot = { y: 0 };
  let followed = 0;
  duringGlide(page, () => {
    followed = slot.y;
  });
  // Started later, so it moves after the follower in each tick.
  tween(slot).to(BENCH_GLIDE_SECONDS, { y: 92 }).start();
  onTestFinished(() => {
    loop.frameRate = 60;
  });
  loop.frameRate = frameRate;
  await loop.step(1);
  expect(followed).toBe(92);
});

test("a throttle runs immediately, and once more for all later requests", async () => {
  const start = clock.now;
  const runs: number[] = [];
  const throttle = new Throttle(100, () => runs.push(Math.round(clock.now - start)));
  for (let request = 0; request < 3; request++) {
    throttle.request();
    await clock.wind(30, () => Promise.resolve());
  }
  await loop.step(0.5);
  expect(runs).toEqual([0, 100]);
});
