import { Mask } from "#engine/draw";
import { TouchArea } from "#engine/input";
import { box, middle, part, picture } from "#engine/layout";
import { Script, type StageNode } from "#engine/stage";
import { pick } from "#engine/time";
import { GlobalData, VideoType } from "../global";
import { getview } from "./getview";
import { level } from "./level-ui";
import { mygold, VIDEO_GOLD } from "./mygold";
import { Pager } from "./pager";
import { backKey, board, button, coin, film, fullPage, onTap, ribbon, rises, row, shakeHead, words } from "./pieces";
import { skinCell, skinItem } from "./skin-item";
import { lockedOrdinarySkins, SKINS_ON_A_PAGE } from "./skins";

const PRICE = 5000;
const PAGES = [0, 1];

/** The skin store: the ordinary skins on one page, the special ones on the next. */
export class store extends Script {
  static instance: store;

  #pager!: Pager;
  #cells: skinItem[] = [];
  #jiesuo!: StageNode;

  override onBuilt(): void {
    store.instance = this;
    const bg = this.owner.at("bg");
    const strip = bg.at("board/window/pages/skips");
    this.#pager = strip.getScript(Pager)!;
    this.#cells = strip.node.getComponentsInChildren(skinItem);
    this.#jiesuo = bg.at("jiesuo");
    strip.on("turned", this, this.updataskins);
    for (const cell of this.#cells) cell.owner.on("chosen", this, this.updataskins);
    const isPaging = () => this.#pager.ismoving;
    onTap(this.#jiesuo, () => this.#buy(), isPaging);
    onTap(bg.at("off"), () => shakeHead(bg.at("off")), isPaging);
    onTap(bg.at("back"), () => level.ui.close("_store"), isPaging);
    onTap(bg.at("vedio"), () => GlobalData.watchVideo(VideoType.store));
  }

  override onEnable(): void {
    this.updataskins();
  }

  updataskins(): void {
    const { page } = this.#pager;
    const bg = this.owner.at("bg");
    for (const cell of this.#cells) cell.updataskin();
    bg.at("board/page/now").x = bg.at(`board/page/${page}`).x;
    this.#jiesuo.visible = page === 0 && lockedOrdinarySkins().length > 0;
    bg.at("off").visible = !this.#jiesuo.visible;
  }

  novideo(): void {
    this.owner.at("bg/vedio").visible = false;
    this.#jiesuo.x = this.owner.at("bg/off").x = 375;
  }

  vediocallback(): void {
    mygold.instance.addgold(VIDEO_GOLD);
  }

  #buy(): void {
    if (GlobalData.data.mygoldnum < PRICE) {
      shakeHead(this.#jiesuo);
      GlobalData.showToast("金币不足");
      return;
    }
    mygold.instance.castgold(PRICE);
    getview.instance.present(pick(lockedOrdinarySkins()));
    this.updataskins();
  }
}

const page = (number: number) =>
  box(
    `page${number}`,
    { x: 750 * number },
    Array.from({ length: SKINS_ON_A_PAGE }, (_, cell) => skinCell(SKINS_ON_A_PAGE * number + cell)),
  );

/** The row of pages is as wide as the stage, but clipped to the panel. */
const pages = () =>
  box("window", { x: 6, w: 682, h: 900, parts: [part(Mask, { shape: "rect" }), part(TouchArea, { clips: true })] }, [
    box("pages", { x: -34 }, [box("skips", { w: 750 * PAGES.length, h: 900, parts: [part(Pager)] }, PAGES.map(page))]),
  ]);

const pagePoints = () =>
  box("page", { x: 347, y: 914 }, [
    PAGES.map((number) => picture(String(number), "ui/page-other.png", middle((number - 0.5) * 40, 0))),
    picture("now", "ui/page-now.png", middle(0, 0)),
  ]);

const UNLOCK = { ...middle(212, 1370, 364, 126), parts: [rises(80)] };
const price = (look: "gold" | "off") => [
  words("words", "解锁", look, 48),
  coin(),
  words("num", String(PRICE), look, 48),
];

export const storePage = () =>
  fullPage("_store", part(store), [
    board(970, [pages(), pagePoints()]),
    ribbon("皮肤"),
    button("jiesuo", "gold", { ...UNLOCK, breath: 0.001 }, price("gold")),
    picture("off", "ui/button-off.png", UNLOCK, [row(190, 57, price("off"))]),
    button("vedio", "white", { ...middle(576, 1370, 284, 126), breath: 0.001, parts: [rises(120)] }, [
      film(54),
      words("num", `+${VIDEO_GOLD}`, "plain", 42),
      coin(44),
    ]),
    backKey("back"),
  ]);
