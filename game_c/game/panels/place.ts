/*
 * Lets the player drag the carving's picture from its plate to the opened stone, and starts the
 * carving step once it fits. A press hides the hint and dims the picture on the plate; a release
 * without a fit restores the plate, after a flight back if there was a drag, and then brings the
 * hint again. The panel learns of a fit through the putRes state and keeps it in the button's
 * isOff flag, which is read both on release and on a press of the button.
 */
import { middle, picture } from "#engine/layout";
import { Vec2 } from "#engine/math";
import { bump, type StageEvent, type StageImage, type StageLabel, timer, tweenTo } from "#engine/stage";
import { ease, scaled, stopTweens } from "#engine/time";
import { Fw } from "../../framework";
import { workPicture } from "../addresses";
import { GoodsControl } from "../goods-control";
import { GameEvent } from "../names";
import { atFoot, atHead, Button, button, glow, Hint, headLine, hint, price, row, shakeHead } from "../pieces";
import { panel, StepPanel, sellButton, TAP } from "./step-panel";

const HINT_AGAIN_MS = 1200;
const [SHAKE_MS, RETURN_MS] = [250, 260];
/** Middle of the carving's picture on its plate, below the head line, and its size. */
const OFFERED = { x: 277, y: 130, size: 126 };
/** Size of the picture that is as large as the stencil, and the middle of the opened stone. */
const [STENCIL_SIZE, STONE] = [290, { x: 375, y: 667 }];

/**
 * Placing the stencil on the jade. The carving lies on a plate with its price. From there it is dragged to the stone,
 * and there it returns if it doesn't fit.
 */
export class Panel5 extends StepPanel {
  #pressedAt = new Vec2();

  get #carve(): Button {
    return this.owner.at("foot/BtnNext").getScript(Button)!;
  }

  override onEnable(): void {
    const { selectGoodsId: id, selectStoneLv: grade } = Fw.state;
    const works = GoodsControl.I;
    // The plate and the hint's ghost show the same picture, so the hint looks like the thing to
    // drag.
    for (const path of ["head/offer/icon", "guideDiaokeAni/finger/carried/ghost"])
      this.owner.at<StageImage>(path).skin = workPicture(works.getGoodsMeshInfo(id).mesh, grade);
    this.owner.at<StageLabel>("head/offer/price/txtPrice").text = `${works.getGoodsMeshInfo2Price(id, grade)}`;
    this.#carve.isOff = true;
    Fw.onState("putRes", this, this.#onPutRes);
    this.#showWay();
  }

  override onMouseDown({ stageX, stageY }: StageEvent): void {
    this.#pressedAt = new Vec2(stageX, stageY);
    this.owner.at("guideDiaokeAni").visible = false;
    this.#offered.alpha = 0.3;
    this.#returning.visible = false;
    stopTweens(this.#returning);
    // Stops the wait from an earlier release, which would otherwise bring the hint back in the
    // middle of this drag.
    timer.cancel(this);
  }

  /** After a stencil that doesn't fit was released, the instruction is shown again. */
  override onMouseUp({ stageX, stageY }: StageEvent): void {
    // With a stencil that fits, nothing goes back: the plate stays dimmed and the hint hidden
    // while the carve button waits.
    if (!this.#carve.isOff) return;
    const hasDragged = this.#pressedAt.distanceTo(new Vec2(stageX, stageY)) > TAP;
    if (hasDragged) this.#return(stageX, stageY);
    else this.#lieDown();
    // A drag is followed by 250 ms of shaking and 260 ms of flight, so after 1200 ms the picture
    // is already home. A tap has no flight and waits only 260 ms.
    timer.after(hasDragged ? HINT_AGAIN_MS : RETURN_MS, this, () => {
      this.#showWay();
      this.#hint.remind();
    });
  }

  /** The hint leads from the plate to the stone. */
  #showWay(): void {
    const guide = this.owner.at("guideDiaokeAni");
    guide.visible = true;
    guide.y = headLine() + OFFERED.y;
    // The ghost is 290 wide and starts at 126 / 290, about 0.43, to match the picture on the
    // plate. The way is relative to the guide, so its x is 375 - 277 = 98.
    this.#hint.startSize = OFFERED.size / STENCIL_SIZE;
    this.#hint.follow([[STONE.x - OFFERED.x, STONE.y - guide.y]]);
  }

  get #hint(): Hint {
    return this.owner.at("guideDiaokeAni").getScript(Hint)!;
  }

  get #offered(): StageImage {
    return this.owner.at<StageImage>("head/offer/icon");
  }

  get #returning(): StageImage {
    return this.owner.at<StageImage>("returning");
  }

  #return(x: number, y: number): void {
    const carving = this.#returning;
    Fw.sound.playSound("refusal");
    carving.skin = this.#offered.skin;
    carving.visible = true;
    carving.setPosition(x, y);
    carving.setScale(1);
    shakeHead(carving);
    // The same scale of about 0.43 lets the picture land exactly over the one on the plate, which
    // becomes opaque again only then.
    const home = { x: OFFERED.x, y: headLine() + OFFERED.y, ...scaled(OFFERED.size / STENCIL_SIZE) };
    tweenTo(carving, home, RETURN_MS, {
      delay: SHAKE_MS,
      easing: ease.quadIn,
      onComplete: () => {
        carving.visible = false;
        this.#lieDown();
      },
    });
  }

  #lieDown(): void {
    this.#offered.alpha = 1;
    bump(this.#offered);
  }

  protected override onButton(name: string): void {
    if (name === "BtnSell") this.sell();
    else if (name === "BtnNext") this.#beginCarving();
  }

  #onPutRes(fits: boolean): void {
    this.#carve.isOff = !fits;
    if (fits) bump(this.#carve.owner, 1.05);
  }

  #beginCarving(): void {
    // A press while the button is off is answered here, so that the player learns why carving
    // doesn't start.
    if (this.#carve.isOff) {
      shakeHead(this.#carve.owner);
      Fw.sound.playSound("refusal");
      Fw.platform.msg("请正确摆放切片");
      return;
    }
    this.#hint.learn();
    this.goTo(6);
    Fw.emit(`${GameEvent.Remove}GoodsMask`);
  }
}

export const placePanel = () =>
  panel("Panel5", Panel5, [
    atHead([
      picture("offer", "ui/panel.png", middle(375, 132, 392, 176), [
        glow("light", { ...middle(100, 88, 170, 150), alpha: 0.3 }),
        picture("icon", null, middle(98, 86, 126, 126)),
        row("price", { x: 266, y: 88 }, [price("", 42)]),
      ]),
    ]),
    hint(
      "guideDiaokeAni",
      { x: OFFERED.x },
      1.2,
      [],
      [picture("ghost", null, { ...middle(0, 0, STENCIL_SIZE, STENCIL_SIZE), alpha: 0.6, blend: "add" })],
    ),
    picture("returning", null, { ...middle(0, 0, STENCIL_SIZE, STENCIL_SIZE), alpha: 0.8, hidden: true }),
    atFoot([sellButton(159, -84, 270), button("BtnNext", "gold", "雕刻", middle(518, -84, 416, 108))]),
  ]);
