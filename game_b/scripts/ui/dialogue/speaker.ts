import { Label, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { clamp } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { type ComponentBase, Core, Dao, MOODS, type NpcRow, Util } from "../../core";
import { Portrait } from "./portrait";

const FIGURES = "publicRes/skel/roleSkel";
const PORTRAITS = "publicRes/img/portrait";
/** In the rich district, the character 钱多宝 speaks slowly. */
const SLOW_NPC = 7003;
const SLOW = 0.7;
const NAMEPLATE = { room: 70, least: 180, most: 320 };
/**
 * Seconds in which the background is covered for the first line. Slow, since the player has just seen a scene there.
 */
export const STEP_BACK_SECONDS = 2;
/** Position of the player's texts, next to the portrait. */
const MINE = { x: 125, width: 450, plateX: -93 };
const THEIRS = { x: 0, width: 690, plateX: -331 };

/** The point at which the other figure looks while the player speaks. */
const PLAYER = { x: -160, y: 120 };

export interface Speech {
  npcId: number | null;
  /** The number of a mood. */
  emotion: number | null;
  /** A picture to show in the middle. */
  picture: number | string | null;
  /** Whether the picture replaces the figure. */
  isPictureAlone?: boolean;
}

/**
 * Shows who is speaking: other characters as a figure, the player as a portrait next to the text, with the last figure
 * darkened.
 */
export class Speaker {
  readonly #skel: Skeleton;
  readonly #portrait: Portrait;
  #shadeSeconds = STEP_BACK_SECONDS;
  /** File and skin of the current figure. */
  #figure = "";
  #isFigureSeen = false;
  #isLoaded: Promise<void> = Promise.resolve();
  #speech?: Speech;

  constructor(private readonly page: Pick<ComponentBase, "rc" | "scheduleOnce">) {
    this.#skel = page.rc.get("npcSkel", Skeleton);
    this.#skel.data = null;
    this.#portrait = new Portrait(page.rc.get("npcSp", Sprite));
    for (const key of ["npcMask", "itemSp", "npcNd"]) page.rc.get(key).active = false;
  }

  show(speech: Speech): void {
    this.hush();
    this.#speech = speech;
    const { npcId, emotion, picture, isPictureAlone = false } = speech;
    // Not for a narrator, since the box would be empty.
    if (npcId) this.#openBox();
    const npc = npcId ? Core.config.getNpcConfig(npcId) : undefined;
    const isPlayer = npcId === Dao.selfNpcId;
    this.#node("npcNd").active = isPlayer;
    this.#shade(isPlayer);
    this.#isFigureSeen = (isPlayer || !!npc?.File) && !(picture && isPictureAlone);
    this.#skel.node.active = this.#isFigureSeen;
    if (isPlayer) {
      this.#portrait.show(emotion || 1);
      this.#skel.look(PLAYER);
    } else if (npc && this.#isFigureSeen) this.showFigure(npc, emotion);
    this.#showPicture(picture);
    this.#showName(npc?.Name ?? "");
    const { x, width, plateX } = isPlayer ? MINE : THEIRS;
    Object.assign(this.#node("dialogLb"), { x, width });
    this.#node("nameNd").x = plateX;
  }

  /** If the same figure is already visible, only its mood changes. */
  showFigure({ NpcId, File, Skin, FileAction }: NpcRow, emotion?: number | null): void {
    const skel = this.#skel;
    skel.node.active = this.#isFigureSeen = true;
    skel.timeScale = NpcId === SLOW_NPC ? SLOW : 1;
    skel.look(null);
    const figure = [File, Skin].join();
    const mood = emotion && emotion > 1 ? MOODS[emotion - 1] : "";
    const feel = () => {
      const animation = skel.data?.animations.includes(mood) ? mood : FileAction;
      if (animation && animation !== skel.animation) skel.play(animation, true);
      skel.skin = skel.data?.skins.includes(mood) ? mood : (Skin ?? "default");
    };
    if (skel.data && figure === this.#figure) {
      feel();
      return;
    }
    this.#figure = figure;
    this.#isLoaded = Util.loadBundleSkel(skel, `${FIGURES}/${File}`);
    this.#isLoaded.then(() => {
      if (figure !== this.#figure || !skel.node.isValid) return;
      feel();
      // Loading makes the node active, but somebody else may be speaking by now.
      skel.node.active = this.#isFigureSeen;
      enter(skel.node);
    });
  }

  /** Animates the mouth. */
  async say(words: string, seconds: number): Promise<void> {
    const speech = this.#speech;
    if (speech?.npcId === Dao.selfNpcId) return this.#portrait.say(seconds);
    await this.#isLoaded;
    if (speech === this.#speech && this.#skel.isValid) this.#skel.say(words, seconds);
  }

  /** Stops the mouth animation, when a tap has completed the text. */
  hush(): void {
    this.#speech = undefined;
    this.#skel.say("", 0);
    this.#portrait.say(0);
  }

  #node(key: string): Node {
    return this.page.rc.get(key);
  }

  #openBox(): void {
    const box = this.#node("dialogNd");
    if (box.active) return;
    box.active = true;
    const sheet = box.getChildByName("sheet")!;
    sheet.y = -box.height;
    tween(sheet).to(0.25, { y: 0 }, { easing: ease.sineOut }).start();
  }

  #shade(isPlayer: boolean): void {
    const shade = this.#node("npcMask");
    if (!isPlayer) shade.active = false;
    else if (!shade.active) Util.fadeInAct(shade, { time: this.#shadeSeconds });
    this.#shadeSeconds = 0.2;
  }

  #showPicture(picture: Speech["picture"]): void {
    const sprite = this.page.rc.get("itemSp", Sprite);
    sprite.node.active = !!picture;
    if (picture) Util.loadBundleSpFr(sprite, `${PORTRAITS}/${picture}`);
  }

  /** The width of the name is only known in the next frame. */
  #showName(name: string): void {
    const plate = this.#node("nameNd");
    const label = this.page.rc.get("nameLb", Label);
    label.text = name;
    plate.active = name !== "";
    const { room, least, most } = NAMEPLATE;
    this.page.scheduleOnce(() => {
      plate.width = clamp(label.node.width + room, least, most);
    });
  }
}

function enter(figure: Node): void {
  stopTweens(figure);
  const { scaleX } = figure;
  figure.scaleY = scaleX * 0.95;
  tween(figure).to(0.3, scaled(scaleX), { easing: ease.backOut }).start();
}
