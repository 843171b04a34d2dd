import { Skeleton } from "#engine/figures";
import { lerp } from "#engine/math";
import { stopTweens, tween } from "#engine/time";
import { Core, GameUtil, Util } from "../../core";
import { Scene } from "./scene";

const RAIN = "plot/audio/rain";
const voice = (line: number) => `plot/audio/${line}`;
const LINES = [1, 2, 3, 4, 5];
const CAR = "plot/audio/car";
const LAST = 4;
const PAN_SECONDS = 14;
/** Height of the van's wheels above the lower edge of the screen. */
const ROADSIDE = 290;

/** The father drives through the rain. The scene has several parts; skipping continues with the last one. */
export class RainScene extends Scene {
  /** The current part, from 1 to 4; 5 at the end. */
  plot1Id = 0;
  /** Progress of the camera's movement from the top of the valley to the bottom. */
  readonly #pan = { share: 0 };

  async play(): Promise<void> {
    GameUtil.reportAnalytics("plot", { title: 1 });
    this.plot1Id = this.#pan.share = 0;
    this.page.hideAllPlot();
    Core.audio2.playSound(RAIN, true);
    // Preloaded, since a line would start late otherwise.
    for (const path of [...LINES.map(voice), CAR]) Core.audio2.loadAudioClip(path).catch(() => {});
    await this.pause(0.75);
    this.node("plot1Nd").active = true;
    tween(this.#pan).to(PAN_SECONDS, { share: 1 }).start();
    this.refresh();
    this.node("speedNd").active = true;
    this.#talk();
    await this.pause(1);
    this.page.loadCast();
  }

  /** Called in each frame, since the screen's height may change. The van keeps its position on the screen. */
  refresh(): void {
    const valley = this.node("plot1Nd");
    if (!valley.active) return;
    const { height } = this.page.node;
    const way = (valley.height - height) / 2;
    valley.y = lerp(-way, way, this.#pan.share);
    this.node("plot1Skel").y = ROADSIDE - height / 2 - valley.y;
  }

  speed(): void {
    if (!this.node("plot1Nd").active) return;
    this.node("speedNd").active = false;
    this.node("skipNd").active = true;
    stopTweens(this.#pan);
    this.#pan.share = 1;
    for (const line of LINES.slice(0, -1)) Core.audio2.stopEffect(voice(line));
    this.#skid();
  }

  skip(): void {
    if (this.plot1Id !== LAST) return;
    Core.audio2.stopEffect(voice(5));
    this.#end();
  }

  async #talk(): Promise<void> {
    const isHeard = (await this.#part(1, 1, 2)) && (await this.#part(2, 3)) && (await this.#part(3, 4));
    if (isHeard) this.#skid();
  }

  async #skid(): Promise<void> {
    if (this.plot1Id < LAST) Core.audio2.playSound(CAR);
    if (!(await this.#part(LAST, 5))) return;
    this.#end();
    await this.pause(1);
    this.node("speedNd").active = false;
  }

  async #end(): Promise<void> {
    this.plot1Id = LAST + 1;
    await this.page.blackInterlude({ time: 1 });
    this.page.playPlot2();
  }

  /** Returns whether the part was played to its end. */
  async #part(id: number, ...lines: number[]): Promise<boolean> {
    if (id <= this.plot1Id) return false;
    this.plot1Id = id;
    const skel = this.node("plot1Skel").getComponent(Skeleton)!;
    Util.playSkel(skel, 0, `play${id}`, false, () => {
      if (this.plot1Id === id && id < LAST) Util.playSkel(skel, 0, `idle${id}`, true);
    });
    for (const line of lines) {
      await this.pause(await Core.audio2.playSound(voice(line)));
      if (this.plot1Id !== id) return false;
    }
    return true;
  }
}

export const stopRain = () => Core.audio2.stopEffect(RAIN);
