import { describe, expect, it } from "vitest";
import { clock, loop } from ".";
import { Pace } from "./pace";

describe("pace", () => {
  it.each([
    [60, 60],
    [75, 60],
    [120, 60],
    [144, 60],
    [120, 30],
    [40, 60],
  ])("a display of %i Hz aiming at %i ticks", (hertz, aim) => {
    const pace = new Pace();
    const frames = Array.from({ length: hertz * 10 }, (_, frame) => (frame * 1000) / hertz);
    const ticks = frames.filter((time) => pace.isDue(time, 1000 / aim)).length / 10;
    expect(Math.abs(ticks - Math.min(hertz, aim))).toBeLessThan(0.5);
  });
});

describe("stepped time", () => {
  it("runs timers in order, each followed by its promises, also in a loop pause", async () => {
    const heard: string[] = [];
    loop.paused = true;
    clock.after(5, () => heard.push("second"));
    clock.sleep(2).then(async () => heard.push(await "first"));
    clock.after(Infinity, () => heard.push("never"));
    clock.after(undefined, () => heard.push("never"));
    const repeating = clock.every(400, () => heard.push("again"));
    const { frame } = loop;
    await loop.step(1);
    clock.cancel(repeating);
    await loop.step(1);
    loop.paused = false;
    expect(heard).toEqual(["first", "second", "again", "again"]);
    expect(loop.frame).toBe(frame);
  });

  it("moves the calendar", async () => {
    clock.wallTime = new Date(2026, 0, 2, 23, 59, 59).getTime();
    await loop.step(2);
    expect(clock.date().getDate()).toBe(3);
  });

  it("is paused during a download", async () => {
    const asked = clock.now;
    let answered = 0;
    clock.waitFor(new Promise((done) => setTimeout(done, 30))).then(() => {
      answered = clock.now;
    });
    await loop.step(1);
    expect(answered).toBe(asked);
  });

  it("paints at every tick, shows once, and only draws in a logic pause", async () => {
    const counts = { update: 0, paint: 0, show: 0 };
    for (const phase of ["update", "paint", "show"] as const) loop.on(phase, () => counts[phase]++, counts);
    await loop.step(0.5);
    loop.logicPaused = true;
    await loop.step(0.5);
    loop.logicPaused = false;
    loop.offAll(counts);
    expect(counts).toEqual({ update: 30, paint: 60, show: 2 });
  });

  it.each([
    [-1, 0],
    [0.25, 0.25],
    [90, 1 / 60],
  ])("takes a frame of %f s as %f", (measured, dt) => {
    loop.tick(measured);
    expect(loop.rawDt).toBe(dt);
  });
});
