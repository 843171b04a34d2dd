import { Graphics, Shape, type TextStyle } from "#engine/draw";
import { box, middle, part, picture, shape, text } from "#engine/layout";
import { Color } from "#engine/math";
import { build, bump, type StageImage, type StageLabel, stage, withHole } from "#engine/stage";
import { scaled, stopTweens, tween } from "#engine/time";
import { areaOf, type FullStep } from "./guide-step";

const DARK_HALO = { color: "#000", blur: 6 };
const TIP: TextStyle = { font: "SimHei", size: 35, shadows: [DARK_HALO, DARK_HALO, { color: "#000", y: 2, blur: 10 }] };
const HAND_SIZE = 106;
/** Wide rings around the area that darken everything outside. Each starts a little further out, for a soft edge. */
const SHADE = { rings: 4, gap: 9, width: 3000, color: "#00000028" };

const LAYOUT = box("guide", { z: 2000, hidden: true }, [
  box("mask", { parts: [part(Graphics)] }),
  box("hitGuide", { parts: [part(Graphics)] }),
  shape("tipsBg", { ...middle(0, 0), fill: "#00000000", radius: 12 }),
  text("tipsTxt", "", TIP, middle(0, 0)),
  picture("tipsImg", null, middle(0, 0)),
  picture("hand", null, { w: HAND_SIZE, h: HAND_SIZE, hidden: true }),
]);

/** The graphics of a guide, and the nodes that block touches around its area. */
export class GuideSheet {
  readonly root = stage.addChild(build(LAYOUT));
  readonly #outline = this.root.at("hitGuide").getScript(Graphics)!;

  constructor(handSkin: string) {
    this.root.at<StageImage>("hand").skin = handSkin;
  }

  show(step: FullStep): void {
    this.root.setSize(stage.width, stage.height);
    this.#outline.clear();
    withHole(this.root, step.hitArea ? areaOf(step) : { x: 0, y: 0, radius: Infinity });
    this.#drawMask(step);
    this.#showTip(step);
    this.#showPicture(step);
    if (step.hand) this.#showHand(step);
  }

  /** Outlines the step's area at `times` its size. The larger, the fainter. */
  drawOutline(step: FullStep, times: number): void {
    const area = areaOf(step);
    const [outline, holder] = [this.#outline.clear(), this.root.at("hitGuide")];
    holder.setPosition(area.x, area.y);
    holder.alpha = Math.min(1, 0.1 + (3 - times) * 0.6);
    if ("radius" in area) outline.circle(0, 0, area.radius * times);
    else outline.rect((-area.width * times) / 2, (-area.height * times) / 2, area.width * times, area.height * times);
    outline.stroke(step.hitGuideLineColor, step.hitGuideLineWidth);
  }

  /** Points out the tip after a tap outside the area. */
  remind(): void {
    for (const name of ["tipsBg", "tipsTxt"]) bump(this.root.at(name));
  }

  hide(): void {
    this.root.visible = false;
    stopTweens(this.root.at("hand"));
  }

  #drawMask(step: FullStep): void {
    const [area, mask] = [areaOf(step), this.root.at("mask")];
    const shade = mask.getScript(Graphics)!.clear();
    mask.setPosition(area.x, area.y);
    for (let ring = 0; step.mask && ring < SHADE.rings; ring++) {
      const out = SHADE.width / 2 + ring * SHADE.gap;
      if ("radius" in area) shade.circle(0, 0, area.radius + out);
      else shade.rect(-area.width / 2 - out, -area.height / 2 - out, area.width + 2 * out, area.height + 2 * out);
      shade.stroke(SHADE.color, SHADE.width);
    }
  }

  #showTip({ tipsTxt, tipsTxtX, tipsTxtY, tipsTxtBgColor, tipsTxtPadding }: FullStep): void {
    const [tip, ground] = [this.root.at<StageLabel>("tipsTxt"), this.root.at("tipsBg")];
    tip.visible = tipsTxt !== "";
    tip.text = tipsTxt;
    tip.label.layOut();
    tip.setPosition(tipsTxtX, tipsTxtY);
    ground.visible = tip.visible && tipsTxtBgColor !== "";
    if (!ground.visible) return;
    const [top = 0, right = 0, bottom = 0, left = 0] = tipsTxtPadding.split(",").map(Number);
    ground.getScript(Shape)!.color = Color.from(tipsTxtBgColor);
    ground.setSize(tip.width + left + right, tip.height + top + bottom);
    ground.setPosition(tipsTxtX, tipsTxtY);
  }

  #showPicture({ tipsImg, tipsImgX, tipsImgY }: FullStep): void {
    const image = this.root.at<StageImage>("tipsImg");
    image.visible = tipsImg !== "";
    image.skin = tipsImg;
    image.setPosition(tipsImgX, tipsImgY);
  }

  #showHand({ hand: gesture, handX: x, handY: y, handToX, handToY }: FullStep): void {
    const hand = this.root.at("hand");
    const motion = {
      click: tween(hand).to(0.3, scaled(0.8)).to(0.3, scaled(1)),
      drag: tween(hand).set({ x, y }).to(0.1, scaled(0.8)).to(1, { x: handToX, y: handToY }).to(0.1, scaled(1)),
      press: tween(hand).to(0.2, scaled(0.8)).delay(2).to(0.2, scaled(1)),
    }[gesture];
    stopTweens(hand);
    hand.visible = motion !== undefined;
    hand.setPosition(x, y);
    hand.setScale(1);
    motion?.forever().start();
  }
}
