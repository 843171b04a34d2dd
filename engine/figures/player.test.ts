import { expect, test } from "vitest";
import type { Motion } from "./motion";
import { Player } from "./player";
import { Track } from "./track";

const rest = { nod: 3 };
const blink: Motion = {
  length: 1,
  curves: { nod: [0, 0, 50, 10, 100, 0] },
  events: [
    [0, "a"],
    [50, "b"],
    [100, "c"],
  ],
};

function heard(loops: boolean, steps: number[], motion = blink): string {
  const player = new Player({ rest, words: {} });
  player.play(motion, loops, 0);
  const happened = steps.flatMap((step) => player.advance(step));
  return happened.map(({ kind, name }) => (kind === "complete" ? "!" : name)).join("");
}

test.each([
  ["once, in small steps", false, Array(30).fill(0.05), "abc!"],
  ["once, in one giant step", false, [5], "abc!"],
  ["frozen", false, [0.2, 0, 0, 0], "a"],
  ["in rounds, each of which completes", true, Array(24).fill(0.1), "abc!abc!a"],
  ["in a step over two rounds", true, [2.2], "abc!abc!a"],
])("events %s", (_, loops, steps, expected) => {
  expect(heard(loops, steps)).toBe(expected);
});

test("an animation of length 0 completes once, even if it loops", () => {
  const nothing: Motion = { length: 0, curves: {} };
  expect(heard(false, [0.1, 0.1], nothing)).toBe("!");
  expect(heard(true, [0.1, 0.1], nothing)).toBe("!");
});

test("a pose fades in, reaches its keys and keeps the last one", () => {
  const player = new Player({ rest, words: {}, combine: (_, still, value) => still + value });
  player.play({ length: 1, curves: { nod: [0, 20, 100, 40] } }, false, 0.2);
  player.advance(0.001);
  expect(player.pose.nod).toBeLessThan(4);
  player.advance(9);
  expect(player.pose.nod).toBe(43);
});

test("the caller decides whether an animation loops, independent of its data", () => {
  const [once, looped] = [new Player({ rest, words: {} }), new Player({ rest, words: {} })];
  const swing: Motion = { length: 1, loop: true, curves: { nod: [0, 0, 50, 10, 100, 0] } };
  once.play(swing, false, 0);
  once.advance(1.5);
  expect(once.pose.nod).toBe(0);
  looped.play(blink, true, 0);
  looped.advance(1.5);
  looped.advance(1);
  expect(looped.pose.nod).toBeCloseTo(10);
});

test("curves stay between their keys, and loops have no seam", () => {
  const track = new Track([10, 5, 40, -5, 70, 8], true);
  for (let time = 0; time < 100; time++) {
    expect(track.at(time)).toBeGreaterThanOrEqual(-5);
    expect(track.at(time)).toBeLessThanOrEqual(8);
  }
  expect(Math.abs(track.at(99.99) - track.at(100.01))).toBeLessThan(0.01);
});

test("an easing or a hold leads from one key to the next", () => {
  const track = new Track([0, 0, "linear", 50, 10, "hold", 80, 4]);
  expect([0, 10, 50, 79.9, 80, 100].map((time) => track.at(time))).toEqual([0, 2, 10, 10, 4, 4]);
});
