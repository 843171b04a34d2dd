/*
 * Plays a story in two scenes as one chain of awaited steps, from the icons at the start to the
 * end of the page. Within a scene, `#tapOn` holds the chain until the player taps the right
 * character, then `#say` plays the next lines. `plotId` and `plotOrder` tell which line is current
 * and must be set before it is spoken. The animations in `#manners` change as the story goes on,
 * so the steps can't be reordered freely.
 */
import { Label } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { Core, GAME_ID, Util } from "../../core";
import { type Actor, CutScenePage } from "../prefabs/stage/cut-scene-page";
import { turnBubble } from "../prefabs/stage/speech";
import { RoleIcons } from "./role-icons";

/**
 * The values are the ids in the node names of the layout: 4 belongs to "roleSkel_4".
 */
enum AuctionPlotRole {
  wmy = 1,
  hero,
  wyx,
  swq,
}
const { wmy, hero, wyx, swq } = AuctionPlotRole;

/** By the id of the speaker. */
const ROLES: Record<number, AuctionPlotRole> = { 3201: wmy, 1001: hero, 3101: wyx, 2004: swq };

const SOUND = "auctionPlot/audio";

/** In the second scene 二舅 lies in front of the hero. Both are part of one skeleton, so they share its animations. */
const LYING = {
  /** Covers both of them, but not the doctor behind them. The finger is placed relative to its middle. */
  scope: { x: -175, y: -105, width: 1000, height: 440 },
  hero: { at: [100, 65], bubble: { share: 0.53, tail: 34, hangs: false }, finger: [25, 95] },
  cook: { at: [350, -230], bubble: { share: 1.05, tail: 50, hangs: true }, finger: [163, -75] },
} as const;

/** A story scene in which three uncles reveal what they know about a certain night. */
export class AuctionPlotPage extends CutScenePage {
  /**
   * The second entry is his place in the second scene.
   */
  readonly wyxPosArr = [
    [240, -24],
    [0, -100],
  ] as const;
  readonly heroPosArr = [
    [-112, -160],
    [45, -160],
  ] as const;
  protected override readonly voices = `${SOUND}/plot`;

  /** The current animations of each character, for talking and listening. */
  readonly #manners: Record<AuctionPlotRole, [talks: string, listens: string]> = {
    [wmy]: ["speak1", "idle1"],
    [hero]: ["talk1", "idle1"],
    [wyx]: ["speak", "idle2"],
    [swq]: ["speak", "idle1"],
  };
  readonly #icons = new RoleIcons(this);
  /** The character whom the player must tap to continue. */
  #awaited: { role: AuctionPlotRole; goOn: () => void } | null = null;

  override initNode(): void {
    this.rc.get("wyxFlyLb").active = false;
    // The gun follows the hand in all later animations.
    this.getRoleUI(wmy).skel.attach(this.rc.get("gunNd"), "handR");
  }

  override initTouchEvent(): void {
    this.#icons.listen();
    // Touches count only in the tap area, not on the whole figure. The sound also plays for
    // characters who aren't awaited.
    for (const { node } of this.actors)
      Util.addTouchEvent(scopeOf(node), {
        onTouchStart: () => Core.audio.playSound("btn"),
        onTouchEnd: () => this.#tap(Util.getNodeId(node)),
      });
    // A tap on this layer cuts short the text that is being printed.
    Util.addTouchEvent(this.rc.get("clickLayer"), { onTouchEnd: () => Core.printer.stop() });
  }

  override initView(): void {
    // Not awaited: the story goes on long after this method has returned.
    this.#play();
  }

  protected override get actors(): Actor[] {
    return [wmy, hero, wyx, swq].map((role) => this.getRoleUI(role));
  }

  getRoleUI(role: AuctionPlotRole): Actor {
    return this.actorAt(Util.getChildById(this.rc.get("roleSkelLayer"), role)!);
  }

  async #play(): Promise<void> {
    this.plot1();
    await this.#icons.play();
    await this.#underTheStage();
    await this.#flyOff();
    this.plot2();
    // The flight picture covers the stage while `plot2` rearranges it. The fade isn't awaited, so
    // the second scene starts behind it.
    Util.fadeOutAct(this.rc.get("wyxFlyNd"), { time: 1 });
    await this.#lastWords();
    await this.finish(GAME_ID.auctionPlot);
  }

  // The first scene

  plot1(): void {
    Core.audio2.playMusic(`${SOUND}/bgm`);
    // `#speakerOf` and `#tapOn` distinguish the scenes by this number.
    this.plotId = 4;
    this.#hideActors();
    for (const role of [wmy, hero, wyx]) this.repeat(this.getRoleUI(role), this.#manners[role][1]);
  }

  async #underTheStage(): Promise<void> {
    const [actor, nephew, cook] = [this.getRoleUI(wmy), this.getRoleUI(hero), this.getRoleUI(wyx)];
    await this.#tapOn(wyx, 1);
    await this.#say(1, 2);
    await this.#tapOn(hero, 3);
    await this.#say(3);
    await this.#tapOn(wmy, 4);
    await this.#say(4);
    await this.#tapOn(wyx, 5);
    await this.#say(5, 6, 7, 8);
    await this.#tapOn(hero, 9);
    await this.#say(9, 10);
    nephew.node.setPosition(...this.heroPosArr[1]);

    await this.#tapOn(wyx, 11);
    await this.#say(11, 12);
    await this.#drawTheGun(actor);
    // He turns round. His text is mirrored a second time, as -1 times -1 is 1, so it stays
    // readable.
    nephew.node.scaleX = nephew.dialogLb.node.scaleX = -1;
    await this.#say(13);

    await this.#tapOn(hero, 14);
    await this.#say(14, 15, 16, 17, 18, 19, 20);
    await this.#tapOn(wmy, 21);
    await this.#say(21);
    // Not awaited, so that both characters move while the gun is being turned.
    this.act(cook, "chong1", "idle2");
    this.repeat(nephew, "startled");
    await this.pause(0.3);
    // The gun now points in the right direction.
    this.rc.get("gunNd").scaleY = -1;
    await this.act(actor, "play2");
    await this.#say(22, 23);
  }

  async #drawTheGun(actor: Actor): Promise<void> {
    Core.audio2.playSound(`${SOUND}/showGun`);
    // Scheduled before the animation is awaited, so the gun appears 0.4 seconds after its start
    // and not after its end.
    this.scheduleOnce(() => Util.logoScaleAct(this.rc.get("gunNd"), { startScale: 0.3 }), 0.4);
    await this.act(actor, "play1");
    // All his later lines use the animations with the gun.
    this.#manners[wmy] = ["speak2", "idle2"];
    this.repeat(actor, "idle2");
  }

  /** He flies away during his last words. */
  async #flyOff(): Promise<void> {
    const cook = this.getRoleUI(wyx);
    // `#say` would wait for the end of the line. Here it is started without waiting, so that the
    // shot can interrupt it.
    this.plotOrder = 24;
    this.repeat(cook, "speak");
    this.speak(cook);
    await this.pause(0.3);
    await this.act(cook, "reng");
    cook.dialogNd.active = false;
    Core.audio2.playSound(`${SOUND}/shoot`);
    this.hit(cook, -40, 60);
    await this.act(cook, "chong2");

    // `#say` isn't there to switch off the click layer. The figures return with `#hideActors` in
    // `plot2`.
    this.rc.get("clickLayer").active = this.rc.get("roleSkelLayer").active = false;
    const [flight, words] = [this.rc.get("wyxFlyNd"), this.rc.get("wyxFlyLb", Label)];
    flight.active = true;
    Util.playSkel(this.rc.get("wyxFlySkel", Skeleton), 0, "play", true);
    await this.pause(1);
    // Continues when the printer reports that the words are complete.
    await new Promise<void>((completeCb) => Core.printer.init({ words: "二舅！！！", wordLb: words, completeCb }));
    await this.pause(1);
  }

  // The second scene

  plot2(): void {
    Core.audio2.playMusic(`${SOUND}/bgm2`);
    this.plotId = 5;
    // Must come before his node is activated below, as it hides all characters.
    this.#hideActors();
    this.lookAt(null);
    for (const key of ["hushNd", "monitorNd"]) this.rc.get(key).active = true;
    this.rc.get("gunNd").active = false;
    const { node, skel } = this.getRoleUI(wyx);
    node.active = true;
    // Removes the mirroring: a scale of (-s, s) becomes (s, s).
    skel.node.scaleX = skel.node.scaleY;
    node.setPosition(...this.wyxPosArr[1]);
    // One tap area now serves both lying characters.
    Object.assign(scopeOf(node), LYING.scope);
    this.#manners[wyx] = ["dao1", "dao2"];
    this.repeat(this.getRoleUI(wyx), "dao2");
  }

  async #lastWords(): Promise<void> {
    const doctor = this.getRoleUI(swq);
    await this.#tapOn(wyx, 1);
    await this.#say(1);
    await this.#tapOn(wyx, 2);
    await this.#say(2, 3);
    Core.audio2.playSound(`${SOUND}/ecg`);
    await this.#say(4);
    // Starts before the fade, so that the doctor is already moving when he appears. The fade is
    // awaited before he can be tapped.
    this.repeat(doctor, this.#manners[swq][1]);
    await new Promise<void>((completeCb) => Util.fadeInAct(doctor.node, { completeCb }));
    await this.#tapOn(swq, 5);
    await this.#say(5, 6, 7);
    Util.fadeOutAct(doctor.node);
    Core.audio2.playSound(`${SOUND}/ambulance`, true);
    await this.#say(8);
  }

  // Helpers for both scenes

  /** Plays these lines one after the other, each with its speaker. */
  async #say(...orders: number[]): Promise<void> {
    for (const order of orders) {
      // `speak` is given only the actor, so the line must be selected first.
      this.plotOrder = order;
      const { actor, talks, listens } = this.#speakerOf(order);
      this.repeat(actor, talks);
      await this.speak(actor);
      // Otherwise the layer would remain active while the next tap on a character is awaited.
      this.rc.get("clickLayer").active = false;
      this.repeat(actor, listens);
    }
  }

  #speakerOf(order: number): { actor: Actor; talks: string; listens: string } {
    const role = ROLES[this.rowOf(order).NpcId];
    // For example, a line of the hero (1001) in scene 5 is played by the figure of `wyx`, with
    // "dao3" for talking and "dao2" for listening.
    const isLying = this.plotId === 5 && role !== swq;
    const actor = this.getRoleUI(isLying ? wyx : role);
    const [talks, listens] = this.#manners[isLying ? wyx : role];
    if (!isLying) return { actor, talks, listens };
    const { at, bubble } = role === hero ? LYING.hero : LYING.cook;
    // Both lying speakers share one bubble, so its shape and place are set again for each line.
    turnBubble(actor.dialogNd, bubble);
    actor.dialogNd.setPosition(at[0], at[1]);
    return { actor, talks: role === hero ? "dao3" : talks, listens };
  }

  /** Points a finger at the next speaker, and waits until he is tapped. */
  async #tapOn(role: AuctionPlotRole, order: number): Promise<void> {
    const scope = scopeOf(this.getRoleUI(role).node);
    // The same figure is tapped for both, so the speaker of the coming line decides where the
    // finger points.
    if (this.plotId === 5 && role === wyx) {
      const isHeros = ROLES[this.rowOf(order).NpcId] === hero;
      this.point(scope, ...(isHeros ? LYING.hero : LYING.cook).finger);
    } else this.point(scope, 0, scope.height * 0.2);
    await new Promise<void>((goOn) => {
      this.#awaited = { role, goOn };
    });
    this.point(null);
  }

  #tap(role: AuctionPlotRole): void {
    // Also ignores taps while nobody is awaited.
    if (this.#awaited?.role !== role) return;
    const { goOn } = this.#awaited;
    // Cleared before continuing, so that a second tap has no effect and a new wait isn't
    // overwritten.
    this.#awaited = null;
    goOn();
  }

  /** Places the tip of the finger on the target. */
  point(target: Node | null, x = 0, y = 0): void {
    const finger = this.rc.get("fingerNd");
    finger.active = target !== null;
    if (!target) return;
    // From here on the position is relative to the target: a tap area 600 high gets the finger at
    // y 120.
    finger.parent = target;
    finger.setPosition(x, y);
    Util.fingerAct(finger);
  }

  #hideActors(): void {
    this.hideAllDialogNd();
    // The flight has switched off the whole layer, which would keep even active figures invisible.
    this.rc.get("roleSkelLayer").active = true;
    for (const { node } of this.actors) node.active = false;
  }
}

/**
 * Every figure in the layout must have this child.
 */
const scopeOf = (figure: Node) => figure.getChildByName("scopeNd")!;
