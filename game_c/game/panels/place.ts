import { middle, picture } from "#engine/layout";
import { bump, type StageImage, type StageLabel, timer } from "#engine/stage";
import { Fw } from "../../framework";
import { workPicture } from "../addresses";
import { GoodsControl } from "../goods-control";
import { GameEvent } from "../names";
import { atFoot, atHead, Button, button, glow, hint, price, row, shakeHead } from "../pieces";
import { panel, StepPanel, sellButton } from "./step-panel";

const HINT_AGAIN_MS = 1200;

/**
 * Placing the stencil on the jade: shows the carving's name and price, and the button to carve once the stencil fits.
 */
export class Panel5 extends StepPanel {
  get #carve(): Button {
    return this.owner.at("foot/BtnNext").getScript(Button)!;
  }

  override onEnable(): void {
    const { selectGoodsId: id, selectStoneLv: grade } = Fw.state;
    const works = GoodsControl.I;
    for (const path of ["head/offer/icon", "guideDiaokeAni/finger/ghost"])
      this.owner.at<StageImage>(path).skin = workPicture(works.getGoodsMeshInfo(id).mesh, grade);
    this.owner.at<StageLabel>("head/offer/price/txtPrice").text = `${works.getGoodsMeshInfo2Price(id, grade)}`;
    this.#carve.isOff = true;
    Fw.onState("putRes", this, this.#onPutRes);
  }

  override onMouseDown(): void {
    this.owner.at("guideDiaokeAni").visible = false;
    timer.cancel(this);
  }

  /** After a stencil that doesn't fit was released, the instruction is shown again. */
  override onMouseUp(): void {
    timer.after(HINT_AGAIN_MS, this, () => {
      this.owner.at("guideDiaokeAni").visible = this.#carve.isOff;
    });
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
    if (this.#carve.isOff) {
      shakeHead(this.#carve.owner);
      Fw.platform.msg("请正确摆放切片");
      return;
    }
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
      { x: 520, y: 960 },
      1.1,
      [[-145, -293]],
      [picture("ghost", null, { ...middle(0, 0, 290, 290), alpha: 0.6, blend: "add" })],
    ),
    atFoot([sellButton(159, -84, 270), button("BtnNext", "gold", "雕刻", middle(518, -84, 416, 108))]),
  ]);
