import { expect, it } from "vitest";
import { RATE, record } from "#art/sound";
import { voicesOf } from "../sound/voices";
import { secondUncle } from "./second-uncle";

/** Seconds from the beginning of the line until he throws. */
const PAUSE = 0.3;

it("keeps the speech bubble of 二舅 until his last line has ended", () => {
  const [voice] = record(voicesOf("auctionPlot")["audio/plot/c4_24"]).channels;
  expect(voice.length / RATE).toBeLessThan(PAUSE + secondUncle.animations.reng.length);
});
