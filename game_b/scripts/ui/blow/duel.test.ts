import { beforeEach, expect, it } from "vitest";
import { Duel, type DuelRules } from "./duel";

const FRAME = 1 / 60;
/** Level 1, without any upgrades. */
const RULES: DuelRules = {
  seconds: 60,
  groove: 50,
  girl: [5, 8],
  tank: 80,
  penaltySeconds: 5,
  endlessSeconds: 8,
  blow: 4,
  inhale: { oxygen: 2, seconds: 2 },
};

let heard: string[];
const note =
  (name: string) =>
  (value?: unknown): void =>
    void heard.push(value === undefined ? name : `${name} ${value}`);
const begin = (changed: Partial<DuelRules> = {}) =>
  new Duel(
    { ...RULES, ...changed },
    {
      onGirlWindUp: () => {},
      onGirlBlow: note("girl"),
      onOxygen: note("oxygen"),
      onPenalty: note("penalty"),
      onEndless: note("endless"),
      onEnd: note("won"),
    },
  );

function pass(duel: Duel, seconds: number): void {
  for (let left = seconds; left > FRAME / 2; left -= FRAME) duel.step(FRAME);
}

beforeEach(() => {
  heard = [];
});

it("is won by a player who taps regularly, and lost by one who doesn't", () => {
  const duel = begin();
  while (duel.isOn) {
    duel.blow();
    pass(duel, 0.55);
  }
  expect(heard.at(-1)).toBe("won true");
  expect(duel.secondsLeft).toBeGreaterThan(45);
  const idle = begin();
  pass(idle, 61);
  expect([heard.at(-1), idle.x]).toEqual(["won false", 255]);
});

it("reports the end last, even if a penalty ends at the same time", () => {
  const duel = begin({ seconds: 5, tank: 2 });
  duel.blow();
  pass(duel, 6);
  expect(heard.at(-1)).toBe("won false");
});

it("uses up oxygen, and gives a penalty if there isn't enough", () => {
  const duel = begin({ groove: 10_000, inhale: { oxygen: 2, seconds: 100 } });
  for (let blow = 0; blow < 20; blow++) expect(duel.blow()).toBe("blown");
  expect([duel.oxygen, duel.penaltyLeft, duel.blow()]).toEqual([0, 0, "empty"]);
  duel.oxygen = 2;
  duel.blow();
  duel.oxygen = 2;
  expect(duel.blow()).toBe("panting");
  pass(duel, 4.9);
  expect(duel.blow()).toBe("panting");
  pass(duel, 0.2);
  expect(heard).toContain("penalty false");
  expect(duel.blow()).toBe("blown");
});

it("gives unlimited oxygen for some seconds, even during a penalty", () => {
  const duel = begin({ groove: 10_000 });
  duel.oxygen = 1;
  duel.blow();
  duel.breatheEndlessly();
  for (let blow = 0; blow < 40; blow++) expect(duel.blow()).toBe("blown");
  pass(duel, 7.9);
  expect([duel.endlessLeft, duel.oxygen]).toEqual([1, 80]);
  pass(duel, 0.2);
  expect(heard.filter((event) => !event.startsWith("endless")).slice(0, 4)).toEqual([
    "penalty true",
    "oxygen -4",
    "penalty false",
    "girl",
  ]);
  duel.blow();
  expect(duel.oxygen).toBe(76);
});

it("lets only the girl's first blow stop the player's movement", () => {
  const duel = begin({ groove: 100, girl: [10, 2] });
  pass(duel, 1.6);
  for (let blow = 0; blow < 10; blow++) duel.blow();
  pass(duel, 2);
  expect(duel.x).toBe(255);
  for (let blow = 0; blow < 10; blow++) duel.blow();
  pass(duel, 2.3);
  expect(duel.x).toBeLessThan(200);
});
