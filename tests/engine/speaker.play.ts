import { readFileSync } from "node:fs";
import { expect, playThrough } from "#tests/play";
import { FIRST_SCREENS } from "../../tools/first-screens";
import { filesIn } from "../../tools/project";
import { KNOWN_ERRORS } from "../game_a/known-errors";

/** Connects an analyser to the page's audio output. */
const EAR = `{
  const { connect } = AudioNode.prototype;
  let ear;
  AudioNode.prototype.connect = function (into, ...rest) {
    if (into instanceof AudioDestinationNode) connect.call(this, (ear ??= new AnalyserNode(this.context)));
    return connect.call(this, into, ...rest);
  };
  globalThis.loudness = () => {
    const samples = new Float32Array(2048);
    ear?.getFloatTimeDomainData(samples);
    return Math.max(...samples);
  };
}`;

/** Games whose music hasn't been written yet are silent. */
const hasMusic = (game: string) =>
  filesIn(`.made/${game}`).some(
    (file) => file.endsWith("catalog.json") && readFileSync(file, "utf8").includes('"loop"'),
  );

for (const [name, { element }] of Object.entries(FIRST_SCREENS).filter(([name]) => hasMusic(name)))
  playThrough(
    name,
    `the music of ${name} is heard from the first touch on`,
    { expectedErrors: KNOWN_ERRORS },
    async (game) => {
      await game.until(element);
      await game.step(3);
      await game.page.evaluate(EAR);
      await game.page.touchscreen.tap(195, 8);
      await expect.poll(() => game.page.evaluate<number>("loudness()"), { timeout: 60_000 }).toBeGreaterThan(0.02);
    },
  );
