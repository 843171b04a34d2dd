import { type Point, toRadians } from "#engine/math";
import type { Node } from "#engine/node";
import { Mesh, scatter } from "#engine/space";
import { ease, random } from "#engine/time";
import { bareCut } from "../assets/main/models";
import { Sound } from "../global";
import { BambooHitScript, toss } from "./bamboo-hit";
import type { Level } from "./level";
import { flash } from "./look/flash";
import { GLINTS } from "./look/shavings";
import { move, pause, popUp } from "./motion";
import { type Cut, cutOf, getrotation } from "./swipe";
import { type Tool, Turntable } from "./tool";

const TARGET_PLACE = { x: 0, y: 1, z: 1.5 };
/** Position of the target in the picture while the tool is ready. */
const TARGET_SEEN = { x: 0, y: 1.35 };
/** Initial rotation of the target. It turns, and faces the player after two thirds of a second. */
const FACING = -140;
const RAISED_TOOL = { x: -0.62, y: 0.35 };

/** Offset of the rotation's centre, so that neither end of the tool leaves the picture during a swing. */
const HAND_ASIDE = 0.75;

/** The end of an ordinary level: the player swipes once, and the tool cuts the target. */
export class Swing {
  /** Set while it waits for the swipe. */
  #onSwipe: ((direction: number) => void) | null = null;
  #swipeStart: Point | null = null;

  constructor(
    private readonly level: Level,
    private readonly tool: Tool,
  ) {}

  /** Resolves when the final animation is over. */
  async play(): Promise<void> {
    const { root, content, host } = this.level;
    const bamboo = await this.#gowavedao();
    const direction = await new Promise<number>((swiped) => {
      this.#onSwipe = swiped;
    });
    host.endTrial();
    await this.#wavedaoani(bamboo, direction);
    await pause(root, 200);
    content.frame("cheers", 2000);
    content.light("prize", 2000, RAISED_TOOL);
    await this.tool.raise(2000, ease.circOut);
    root.addChild(content.take("win")).setPosition(RAISED_TOOL.x, RAISED_TOOL.y - 1.7);
    this.tool.twirl(1400);
    await pause(root, 2000);
    host.stopRecording();
  }

  press(at: Point): void {
    if (!this.#onSwipe) return;
    this.level.host.swipeHint.visible = false;
    this.#swipeStart = at;
  }

  drag(to: Point): void {
    if (this.#swipeStart) this.level.host.swingLine.show(this.#swipeStart, to);
  }

  lift(at: Point): void {
    if (!this.#swipeStart) return;
    this.level.host.swingLine.hide();
    this.#onSwipe?.(getrotation(this.#swipeStart, at));
    this.#onSwipe = this.#swipeStart = null;
  }

  async #gowavedao(): Promise<Node> {
    const { root, content, host } = this.level;
    content.frame("swing", 1000);
    content.light("spot", 1000, TARGET_SEEN);
    await this.tool.raise(1000);
    const bamboo = root.addChild(content.take("daoju", host.skin()));
    bamboo.position = TARGET_PLACE;
    bamboo.eulerY = FACING;
    bamboo.addComponent(Turntable);
    popUp(bamboo);
    host.swipeHint.visible = true;
    return bamboo;
  }

  async #wavedaoani(bamboo: Node, direction: number): Promise<void> {
    const { root, content, host } = this.level;
    const { node } = this.tool;
    content.frame("slash", 450);
    bamboo.getComponent(Turntable)?.destroy();
    // Removes full turns, so that it rotates back the short way.
    bamboo.eulerY %= 360;
    move(bamboo, { eulerY: -180 }, 400);
    this.tool.leadWithEdge(500);
    // Creates the halves now, which would take too long in the frame of the cut.
    for (const half of bamboo.children[cutOf(direction)]?.children ?? [])
      void half.getComponent(Mesh)?.shape?.cornerCount;
    const aside = HAND_ASIDE * Math.cos(toRadians(direction));
    await move(node, { x: -aside, y: 1, eulerX: direction - 90, eulerZ: -10 }, 500, ease.circOut);

    host.soundManage(Sound.swing);
    root.addChild(flash(TARGET_PLACE, direction));
    pause(root, 150).then(() => this.#cutthing(bamboo, cutOf(direction)));
    const hits = node.addComponent(BambooHitScript, { target: bamboo });
    await move(node, { x: aside, eulerZ: -140 }, 300, ease.circOut);
    hits.destroy();
  }

  async #cutthing(bamboo: Node, cut: Cut): Promise<void> {
    const { root, content, host } = this.level;
    content.jolt(0.11);
    content.light("prize", 120);
    host.playEffect("targetCut");
    host.vibrate();
    scatter(root, GLINTS, 22, [0, 1, 1.1]);
    for (const [index, pair] of bamboo.children.entries()) pair.active = index === cut;
    const [first, second] = bamboo.children[cut]?.children ?? [];
    if (!second) return;
    for (const half of [first, second]) bareCut(half);
    toss(first, { x: -random(), y: 1 + random() }, 800);
    await toss(second, { x: 0, y: random() }, 900);
    bamboo.destroy();
  }
}
