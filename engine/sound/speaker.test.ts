import { beforeEach, expect, it, vi } from "vitest";
import { page } from "../page";
import { speaker } from "./speaker";

/** An output that needs some time to start, and may be stuck: it claims to run, but its clock stands still. */
class Output {
  static last: Output;
  static startSeconds = 0;
  state = "running";
  isStuck = false;
  suspensions = 0;
  #startsAt = performance.now() / 1000 + Output.startSeconds;
  #played = 0;
  constructor() {
    Output.last = this;
  }
  get isHeard() {
    return this.state === "running" && !this.isStuck && performance.now() / 1000 > this.#startsAt;
  }
  get currentTime() {
    return this.#played + (this.isHeard ? performance.now() / 1000 - this.#startsAt : 0);
  }
  async suspend() {
    this.#played = this.currentTime;
    this.suspensions++;
    if (this.state === "running") this.isStuck = false;
    this.state = "suspended";
  }
  async resume() {
    const { state } = this;
    // Even the clock of a slow output moves a little at once.
    this.#played += 0.01;
    this.state = state === "interrupted" ? "suspended" : "running";
    this.#startsAt = performance.now() / 1000 + Output.startSeconds;
    if (state === "interrupted") throw new Error("InvalidStateError");
  }
}

const listeners: Record<string, () => void> = {};
const touch = () => listeners.pointerdown();
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

vi.useFakeTimers({ toFake: ["setTimeout", "performance"] });
vi.stubGlobal("AudioContext", Output);
vi.stubGlobal("navigator", {});
vi.stubGlobal("window", { addEventListener: (type: string, listener: () => void) => (listeners[type] = listener) });
speaker.waitForTouch();

beforeEach(() => {
  speaker.context = null;
  Output.startSeconds = 0;
});

it.each(["running", "interrupted", "suspended"])("is heard after an interruption that leaves it %s", async (state) => {
  touch();
  await pass(2);
  page.report(true);
  await pass(5);
  Object.assign(Output.last, { state, isStuck: true });
  page.report(false);
  for (let second = 0; second < 6; second++) {
    touch();
    await pass(1);
  }
  expect(Output.last.isHeard).toBe(true);
});

it("restarts very slow headphones only once", async () => {
  Output.startSeconds = 9;
  touch();
  await pass(30);
  expect([Output.last.isHeard, Output.last.suspensions]).toEqual([true, 1]);
});

it("lets slow headphones start, also if the player leaves again at once", async () => {
  Output.startSeconds = 2.5;
  touch();
  await pass(3);
  page.report(true);
  page.report(false);
  await pass(2);
  page.report(true);
  page.report(false);
  await pass(3);
  expect([Output.last.isHeard, Output.last.suspensions]).toEqual([true, 2]);
});
