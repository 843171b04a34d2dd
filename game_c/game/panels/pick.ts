import { middle, picture, text } from "#engine/layout";
import { Fw } from "../../framework";
import { SUPER_MINE } from "../mine-level-generator";
import { glints, TITLE } from "../pieces";
import { BannerPanel, panel } from "./step-panel";

/** The step in which a stone is chosen. Shows the name of the mine. */
export class Panel1 extends BannerPanel {
  override onEnable(): void {
    const isSuper = Fw.state.lvd?.name === SUPER_MINE;
    this.owner.at("title0").visible = !isSuper;
    this.owner.at("title1").visible = isSuper;
    super.onEnable();
  }
}

/** Placed high enough not to be covered by the price that rises from a card in the second row. */
const sign = (name: string, words: string, isSuper: boolean) =>
  picture(name, "ui/panel.png", middle(375, 212, 402, 132), [
    text("words", words, { ...TITLE, size: 76 }, middle(201, 66)),
    isSuper && [picture("crown", "ui/crown.png", middle(201, -18, 84, 84)), glints(201, 50, 400, 150, 4)],
  ]);

export const pickPanel = () =>
  panel("Panel1", Panel1, [sign("title0", "普通矿区", false), sign("title1", SUPER_MINE, true)]);
