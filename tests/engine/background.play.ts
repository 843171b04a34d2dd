import { expect, playThrough } from "#tests/play";

/** Makes the page's audio output global. */
const EAR = `AudioContext = class extends AudioContext {
  constructor() {
    super();
    globalThis.output = this;
  }
}`;

playThrough(
  "game_b",
  "a host puts the game into the background: story and sounds wait until the player touches it",
  { host: { global: "tt" } },
  async (game) => {
    const { mouse } = game.page;
    const output = () => game.page.evaluate<string>("output.state");
    const isSkippable = () => game.says("跳过");
    await game.until("PlotPage");
    await game.page.evaluate(EAR);
    await mouse.move(5, 300);
    await mouse.down();
    await expect.poll(output).toBe("running");

    await game.hostTells("", "Hide");
    await expect.poll(output).toBe("suspended");
    await mouse.up();
    await game.step(30);
    expect([await isSkippable(), await output()]).toEqual([false, "suspended"]);

    await mouse.down();
    await mouse.up();
    await expect.poll(output).toBe("running");
    await game.step(30);
    expect(await isSkippable()).toBe(true);
  },
);
