/*
 * Runs a matching step in which faces in one layer and silhouettes in another are paired by node
 * id. Playing starts the silhouettes' idle animations and then waits on a promise, while taps hide
 * a face with its silhouette and show the real figure in their place. The reveal that brings the
 * count to three resolves that promise, and the layer of faces is hidden.
 */
import { Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import { Core, Util } from "../../core";
import { shade } from "../prefabs/stage/shade";
import type { AuctionPlotPage } from "./auction-plot-page";

const IDLE: Record<number, string> = { 1: "idle1", 2: "idle1", 3: "idle2" };
const [POP, POP_SECONDS] = [0.05, 0.1];

/** Three silhouettes, which the player identifies by tapping faces. */
export class RoleIcons {
  needClickRoleItemNum = 3;
  currClickRoleItemNum = 0;
  #onComplete = () => {};

  constructor(private readonly page: AuctionPlotPage) {}

  listen(): void {
    for (const icon of this.#icons)
      Util.addTouchEvent(icon, {
        onTouchStart: () => faceOf(icon).active && Core.audio.playSound("btn"),
        onTouchEnd: () => this.#reveal(icon),
      });
  }

  /** Resolves when all of them have been identified. */
  async play(): Promise<void> {
    for (const shadow of this.page.rc.get("roleSpLayer").children) {
      const skel = shadow.getComponent(Skeleton)!;
      skel.play(IDLE[Util.getNodeId(shadow)], true);
      shade(skel);
    }
    Util.popAct(this.#icons);
    this.#pointAtNext();
    await new Promise<void>((done) => {
      this.#onComplete = done;
    });
    this.page.rc.get("roleIconLayer").active = false;
  }

  async #reveal(icon: Node): Promise<void> {
    const id = Util.getNodeId(icon);
    const shadow = Util.getChildById(this.page.rc.get("roleSpLayer"), id);
    // The face is hidden before the pause below, so a second tap on it stops here and isn't
    // counted twice.
    if (!faceOf(icon).active || !shadow?.active) return;
    faceOf(icon).active = shadow.active = false;
    this.#pointAtNext();
    const figure = this.page.getRoleUI(id).node;
    figure.active = true;
    figure.setScale(1 - POP);
    tween(figure).to(POP_SECONDS, scaled(1), { easing: ease.backOut }).start();
    await this.page.pause(POP_SECONDS);
    // Counting after the pause lets the last figure grow from 0.95 to full size before play
    // continues.
    if (++this.currClickRoleItemNum === this.needClickRoleItemNum) this.#onComplete();
  }

  #pointAtNext(): void {
    this.page.point(this.#icons.find((icon) => faceOf(icon).active) ?? null);
  }

  get #icons(): readonly Node[] {
    return this.page.rc.get("roleIconLayer").children;
  }
}

const faceOf = (icon: Node) => icon.getChildByPath("frame/iconSp")!;
