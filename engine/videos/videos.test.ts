import { beforeEach, expect, it } from "vitest";
import { input } from "../input";
import { sound } from "../sound";
import { loop } from "../time";
import { type VideoReports, videos } from ".";

let heard: string[] = [];
let host: VideoReports;
/** What the game is like now: whether it takes touches, and whether it and its sounds are paused. */
const state = () => [!input.isDeaf && "touches", loop.paused && sound.paused && "rests"].filter(Boolean).join();

function ask(name = "coins"): void {
  videos.request({
    play: (reports) => {
      host = reports;
    },
    onEnd: (result) => heard.push(`${name} ${result}`),
    payLate: () => heard.push(`${name} late`),
  });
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
    host.begin();
    states.push(state());
    // Longer than a host may take to begin.
    await loop.step(60);
    host.end(result);
    host.end("watched");
    expect([...states, state()]).toEqual(["", "rests", "touches"]);
  }
  expect(heard).toEqual([
    ...["second failed", "coins watched"],
    ...["second failed", "told closed", "coins closed"],
    ...["second failed", "told failed", "coins failed"],
  ]);
});

it("lets the player go on after 15 s, and still pays for a late video, now or with the next request", async () => {
  for (const hasGoneOn of [false, true]) {
    heard = [];
    ask();
    await loop.step(16);
    expect([state(), heard]).toEqual(["touches", ["told failed", "coins failed"]]);
    if (hasGoneOn) input.press({ x: 0, y: 0 });
    input.cancel();
    host.begin();
    expect(state()).toBe("rests");
    host.end("watched");
    expect([state(), heard.slice(2)]).toEqual(["touches", hasGoneOn ? [] : ["coins late"]]);
  }
  ask("free");
  ask("next");
  expect([heard.slice(2), videos.isBusy]).toEqual([["free watched"], true]);
  host.end("failed");
});

it.each([
  ["shows both", (late: VideoReports, next: VideoReports) => [late.begin(), next.begin()]],
  ["refuses the second", (late: VideoReports, next: VideoReports) => [late.begin(), next.end("failed")]],
])("a video that begins while the next one is requested pays for that one, if the host %s", async (_, answer) => {
  ask();
  const late = host;
  await loop.step(16);
  ask("next");
  answer(late, host);
  expect(state()).toBe("rests");
  host.end("watched");
  expect([state(), heard.slice(2)]).toEqual(["touches", ["next watched"]]);
});

it("goes on if the host never reports the end of a video, or throws", async () => {
  ask();
  host.begin();
  await loop.step(301);
  videos.request({
    play: () => {
      throw new Error("no such function");
    },
    onEnd: (result) => heard.push(result),
  });
  expect([state(), heard]).toEqual(["touches", ["told failed", "coins failed", "told failed", "failed"]]);
});
