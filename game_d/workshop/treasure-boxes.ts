import type { Node } from "#engine/node";
import { scatter } from "#engine/space";
import { ease } from "#engine/time";
import { BoxGold } from "../levels";
import type { Level } from "./level";
import { GLINTS } from "./look/shavings";
import { move, moveAway, pause } from "./motion";
import type { Tool } from "./tool";

const AT_THE_LOCK = { eulerY: -90, eulerZ: -90, eulerX: 0, x: 0, y: 0, z: -1 };
/** Distance from the key's grip to the lock, whatever the key's length, so that only its front part goes in. */
const TIP = 1.3;
const CHEST_SEEN = { x: 0.26, y: 1.15 };

/** The end of a level with a key: opens one chest after the other. */
export class TreasureBoxes {
  #answer: ((unlocks: boolean) => void) | null = null;

  constructor(
    private readonly level: Level,
    private readonly tool: Tool,
  ) {}

  /** Resolves when the last chest has left. */
  async play(): Promise<void> {
    const { host, content, root } = this.level;
    content.frame("chest", 1000);
    for (const [boxid, gold] of BoxGold.entries()) {
      const box = await this.#preunlockbox(boxid);
      const isOpened = boxid === 0 || (await this.#offer(gold));
      if (isOpened) {
        await this.#unlock(box);
        host.takegold(gold);
        await pause(root, 700);
      }
      if (boxid === 0) host.stopRecording();
      const leaving = moveAway(box, { x: 5 }, 1000);
      if (!isOpened || !host.hasVideos() || boxid === BoxGold.length - 1) return leaving;
    }
  }

  /** The player's decision about the chest that is offered. */
  answer(unlocks: boolean): void {
    this.#answer?.(unlocks);
    this.#answer = null;
  }

  async #preunlockbox(boxid: number): Promise<Node> {
    const { root, content } = this.level;
    const box = root.addChild(content.take("chest", boxid));
    content.light("spot", 600, CHEST_SEEN);
    box.setPosition(-5, 0.35, 2);
    move(box, { x: 0 }, 800);
    await this.tool.raise(1000);
    return box;
  }

  #offer(gold: number): Promise<boolean> {
    return new Promise((answer) => {
      this.#answer = answer;
      this.level.host.offerChest(gold);
    });
  }

  async #unlock(box: Node): Promise<void> {
    const { root, content, host } = this.level;
    const { node: key, parts } = this.tool;
    move(parts, { eulerY: 180, y: TIP - this.tool.length }, 1000, ease.circOut);
    await move(key, AT_THE_LOCK, 1000, ease.circOut);
    await move(key, { z: 1 }, 200);
    host.playEffect("chestUnlocks");
    await move(key, { eulerX: 90 }, 200);
    scatter(root, GLINTS, 24, [0, 0.6, 1.4]);
    content.jolt(0.05);
    content.light("prize", 300);
    const lid = box.getChildByName("top");
    await move(lid ?? {}, { eulerX: -90 }, 400, ease.circOut);
    this.tool.raise(400);
    // The key first leaves the lock; if it moved back directly it would pass through the bench.
    move(key, { z: 0 }, 400, (share) => ease.circOut(share) + 1.1 * Math.sin(Math.PI * share));
    await move(box, { eulerX: -40 }, 400, ease.circOut);
    scatter(root, GLINTS, 30, [0, 0.8, 1.2]);
  }
}
