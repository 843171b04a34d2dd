import type { Label } from "#engine/draw";
import type { Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { type BlowRow, Core, Util } from "../../core";

const PANTS = "blow/audio/pantGirl";
/** Her looks by progress: the farther she is pushed back, the more exhausted. */
const LOOKS = [
  [0.66, "play3"],
  [0.33, "play2"],
  [0, "play1"],
] as const;
/** From this progress on she can be heard panting. */
const OUT_OF_BREATH = 0.5;

/** The opponent. Her looks and texts depend on the progress. */
export class Girl {
  #looks = "";
  #pants = false;
  /** The progress range of her last line, which is kept between matches. */
  #said?: number;

  constructor(
    private readonly skel: Skeleton,
    private readonly bubble: Node,
    private readonly label: Label,
  ) {}

  rest(): void {
    this.bubble.active = false;
    this.#pants = false;
    this.#play("idle");
  }

  begin(): void {
    this.bubble.active = true;
  }

  follow(progress: number, talk: BlowRow["Talk"], isPlayerPanting: boolean): void {
    if (this.#looks !== "blow") this.#play(LOOKS.find(([from]) => progress >= from)?.[1] ?? "play1");
    this.#speak(progress, talk);
    const pants = progress >= OUT_OF_BREATH;
    if (isPlayerPanting || pants === this.#pants) return;
    this.#pants = pants;
    if (pants) Core.audio2.playSound(PANTS, true);
    else Core.audio2.stopEffect(PANTS);
  }

  blow(): void {
    const looks = this.#looks;
    this.#play("blow", false, () => {
      if (this.#looks === "blow") this.#play(looks);
    });
  }

  hush(): void {
    this.#pants = false;
    Core.audio2.stopEffect(PANTS);
  }

  end(isBeaten: boolean): void {
    this.#play(isBeaten ? "play4" : "idle2");
    this.bubble.active = !isBeaten;
    if (isBeaten) return;
    const taunt = Core.config.getLanguage(Core.config.getConstantConfig("EndGirlTalk"));
    this.label.text = taunt;
    this.skel.say(taunt, 1);
  }

  #speak(progress: number, talk: BlowRow["Talk"]): void {
    const line = talk.find(([percent]) => Math.floor(100 * progress) <= percent);
    if (!line || line[0] === this.#said) return;
    const [percent, ids] = line;
    this.#said = percent;
    this.label.text = Core.config.getLanguage(ids[Util.randomInt(0, ids.length - 1)]);
    Util.popAct([this.bubble]);
  }

  #play(name: string, loop = true, done?: () => unknown): void {
    if (name === this.#looks) return;
    this.#looks = name;
    Util.playSkel(this.skel, 0, name, loop, done);
  }
}
