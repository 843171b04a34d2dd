import { Component, clone, type Node } from "#engine/node";
import { group, scatter } from "#engine/space";
import { type Easing, ease, stopTweens, tween } from "#engine/time";
import { Sound } from "../global";
import type { Level } from "./level";
import { gleam } from "./look/blade";
import { HANDLE_HEIGHT, HILTS, partnerPoses } from "./look/hilts";
import { GLINTS } from "./look/shavings";
import { move } from "./motion";

/** The pose at the lower right, from which the tool swings or opens a lock. */
const READY = { eulerY: -90, eulerX: 20, eulerZ: 0, x: -0.2, y: -1, z: 0 };
const UPRIGHT = { eulerX: 0, eulerY: 0, eulerZ: 0, x: 0, y: 0, z: 0 };
/** Rotation about its length at which a tool in this pose shows its broad side. */
const SHOWING_FACE = 58;
const READY_LENGTH = 2.25;
/** Visible length during a swing: short enough to stay in the picture, long enough to pass through the target. */
const SLASH_LENGTH = 1.95;

/** Rotates its node by one degree in each frame. */
export class Turntable extends Component {
  override update(): void {
    this.node.eulerY -= 1;
  }
}

/** The finished tool with its blades and handle. It points along its y axis. */
export class Tool {
  readonly node: Node;
  /** The parent of the blades and handle, to rotate and shift them within the hand. */
  readonly parts: Node;

  private constructor(
    private readonly level: Level,
    readonly blades: readonly Node[],
    handle: Node,
  ) {
    this.parts = group("parts", [...blades, handle]);
    this.node = level.root.addChild(group("tool", [this.parts]));
  }

  /** Creates the other blades of the model, then attaches the handle from below. */
  static async createdaobing(level: Level, blade: Node): Promise<Tool> {
    const { root, model, modelIndex, content, host } = level;
    const partners = partnerPoses(model).map((pose) => {
      const partner = root.addChild(clone(blade));
      move(partner, pose, model.BladeCopies > 0 ? 0 : 500);
      return partner;
    });
    const handle = root.addChild(content.take("daobing", modelIndex));
    handle.setPosition(0, -5);
    gleam(0.55);
    await move(handle, { y: HANDLE_HEIGHT }, 500);
    host.soundManage(Sound.handle);
    const tool = new Tool(level, [blade, ...partners], handle);
    tool.#snap();
    return tool;
  }

  /** Distance of the tip from the origin. */
  get length(): number {
    const { BladePosY, WoodLength } = this.level.model;
    return BladePosY + WoodLength / 2;
  }

  /** Moves to the ready pose. A long tool is shifted down, so that its tip stays in the picture. */
  raise(milliseconds: number, easing?: Easing): Promise<void> {
    move(this.parts, { eulerY: SHOWING_FACE, y: Math.min(0, READY_LENGTH - this.length) }, milliseconds, easing);
    return move(this.node, READY, milliseconds, easing);
  }

  /**
   * Turns the sharpened edge in the direction of the swing, but not so far that the blade is only seen from its edge.
   */
  leadWithEdge(milliseconds: number): void {
    const { edge } = HILTS[this.level.modelIndex];
    move(
      this.parts,
      { eulerY: edge === "under" ? 130 : 50, y: SLASH_LENGTH - this.length },
      milliseconds,
      ease.cubicOut,
    );
  }

  /** Rotates the tool once about its length, with glints. */
  twirl(milliseconds: number): void {
    const { parts, length } = this;
    move(parts, { eulerY: parts.eulerY + 360 }, milliseconds, ease.cubicInOut);
    gleam(0.6);
    for (let y = HANDLE_HEIGHT; y < length; y += 0.2) scatter(parts, GLINTS, 3, [0, y, 0]);
  }

  /** Out of the scene, upright and facing the player. */
  takeAway(): Node {
    const { node, parts } = this;
    for (const part of [node, parts]) stopTweens(part);
    node.getComponent(Turntable)?.destroy();
    node.removeFromParent();
    for (const part of [node, parts]) Object.assign(part, UPRIGHT);
    return node;
  }

  /** Lets the whole tool jump a little when the handle hits the blade. */
  #snap(): void {
    const { x, top } = HILTS[this.level.modelIndex];
    scatter(this.level.root, GLINTS, 16, [x, top, -0.25]);
    this.level.content.jolt(0.04);
    tween(this.parts)
      .to(0.07, { y: 0.16 }, { easing: ease.cubicOut })
      .to(0.3, { y: 0 }, { easing: ease.backOut })
      .start();
  }
}
