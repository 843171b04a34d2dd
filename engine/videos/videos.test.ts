import { beforeEach, expect, it } from "vitest";
import { input } from "../input";
import { sound } from "../sound";
import { clock, loop } from "../time";
import { videos } from ".";

interface Host {
  begin(): void;
  refuse(): void;
}

let heard: string[] = [];
/** The host's ways to answer the latest request. */
let host: Host;
/** What the game is like now: whether it takes touches, and whether it and its sounds are paused. */
const state = () => [!input.isDeaf && "touches", loop.paused && sound.paused && "rests"].filter(Boolean).join();

function ask(name = "coins"): void {
  videos.request({
    play: () =>
      new Promise<void>((begin, refuse) => {
        host = { begin, refuse };
      }),
    onEnd: (result) => heard.push(`${name} ${result}`),
    payLate: () => heard.push(`${name} late`),
  });
}

function tap(): void {
  input.press({ x: 0, y: 0 });
  input.lift({ x: 0, y: 0 });
}

async function begin({ begin } = host): Promise<void> {
  begin();
  await loop.step(0);
}

beforeEach(() => {
  loop.frameRate = 1;
  heard = [];
  videos.tellMissed = (why) => heard.push(`told ${why}`);
});

it("takes no touches while a video loads, pauses the game only while it runs, and answers once", async () => {
  for (const result of ["watched", "closed", "failed"] as const) {
    ask();
    ask("second");
    const states = [state()];
    await loop.step(14);
    await begin();
    states.push(state());
    // Longer than a host may take to begin.
    await loop.step(60);
    videos.end(result);
    videos.end("watched");
    expect([...states, state()]).toEqual(["", "rests", "touches"]);
  }
  expect(heard).toEqual([
    ...["second failed", "coins watched"],
    ...["second failed", "told closed", "coins closed"],
    ...["second failed", "told failed", "coins failed"],
  ]);
});

it("pays for a video that the player watches although the host has reported an error", async () => {
  ask();
  await begin();
  videos.refuse();
  expect([state(), heard]).toEqual(["touches", ["told failed", "coins failed"]]);
  videos.end("watched");
  videos.end("watched");
  expect(heard.slice(2)).toEqual(["coins late"]);
});

it("lets the player go on after 15 s, and still pays for a late video, now or with the next request", async () => {
  for (const hasGoneOn of [false, true]) {
    heard = [];
    ask();
    await loop.step(16);
    expect([state(), heard]).toEqual(["touches", ["told failed", "coins failed"]]);
    if (hasGoneOn) tap();
    await begin();
    expect(state()).toBe("rests");
    videos.end("watched");
    expect([state(), heard.slice(2)]).toEqual(["touches", hasGoneOn ? [] : ["coins late"]]);
  }
  ask("free");
  ask("next");
  expect([heard.slice(2), videos.isBusy]).toEqual([["free watched"], true]);
  host.refuse();
  await loop.step(0);
});

it.each<[string, (late: Host, next: Host) => unknown, string]>([
  ["shows both", (late, next) => [late.begin(), next.begin()], "next watched"],
  ["then refuses the next", (late, next) => [late.begin(), next.refuse()], "next watched"],
  ["has refused the next", (late, next) => [next.refuse(), late.begin()], "next late"],
])("a late video pays for the next request, if the host %s", async (_, answer, paid) => {
  ask();
  const late = host;
  await loop.step(16);
  ask("next");
  answer(late, host);
  await loop.step(0);
  expect(state()).toBe("rests");
  videos.end("watched");
  expect([state(), heard.at(-1)]).toEqual(["touches", paid]);
});

it("goes on when the player is back on the page, and pays if the host then reports a watched video", async () => {
  ask();
  await begin();
  // Touches before the video covers the page, and one that it interrupts.
  for (let second = 0; second < 14; second++) {
    tap();
    await loop.step(1);
  }
  input.press({ x: 0, y: 0 });
  input.cancel();
  await loop.step(30);
  // One that the page gets round to only now.
  input.press({ x: 0, y: 0 }, 0, clock.now - 31_000);
  input.lift({ x: 0, y: 0 });
  await loop.step(2);
  expect(state()).toBe("rests");
  tap();
  await loop.step(2);
  expect([state(), heard]).toEqual(["touches", ["told failed", "coins failed"]]);
  videos.end("watched");
  expect(heard.at(-1)).toBe("coins late");
});

it("goes on if the host never reports the end of a video, or throws", async () => {
  ask();
  await begin();
  await loop.step(301);
  videos.request({
    play: () => {
      throw new Error("no such function");
    },
    onEnd: (result) => heard.push(result),
  });
  expect([state(), heard]).toEqual(["touches", ["told failed", "coins failed", "told failed", "failed"]]);
});
