import { expect, it } from "vitest";
import { RATE, record } from "#art/sound";
import { voicesOf } from "../sound/voices";
import { secondUncle } from "./second-uncle";

/** From the line's start until the next scene is set up, without the two animations in between. */
const WAITS = 0.3 + 2.5;

it("lets 二舅 finish his last words before the next scene begins", () => {
  const { reng, chong2 } = secondUncle.animations;
  const [voice] = record(voicesOf("auctionPlot")["audio/plot/c4_24"]).channels;
  expect(voice.length / RATE).toBeLessThan(WAITS + reng.length + chong2.length);
});
