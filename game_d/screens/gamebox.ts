/*
 * Builds the drawer of other games and the script that runs it. When built, the script fills the
 * list from GlobalData, gives each cell a jump to its game, and wires the side button and the dark
 * sheet to the same toggle. The toggle depends on two flags: one holds the settled state, the
 * other drops clicks until the slide has ended. The outer box follows the left side of the window,
 * while the panel slides inside it, so a resize doesn't disturb a slide.
 */
import { box, middle, part, picture } from "#engine/layout";
import {
  list,
  Script,
  type StageImage,
  type StageLabel,
  type StageList,
  stage,
  TAKES_INPUT,
  tweenTo,
} from "#engine/stage";
import { ease } from "#engine/time";
import { GlobalData } from "../global";
import { oppo } from "../hosts/oppo";
import { gameIcon } from "./moregame";
import { DEEP, onlyOn, Press, STAGE, sheet, sign, tile, words } from "./pieces";

const [WIDTH, HEIGHT] = [630, 1040];
const SLIDE_MS = 300;

/** A drawer with other games at the left edge of the window. */
export class gamebox extends Script {
  /**
   * Changes only at the end of a slide, so during one it still holds the old state.
   */
  isopen = false;
  /** True while it slides. */
  isclick = false;

  override onBuilt(): void {
    const { owner } = this;
    const games = owner.at<StageList<string>>("edge/bg/drawer/list");
    games.array = GlobalData.gameNames;
    games.render = (cell, name, index) => {
      cell.at<StageImage>("tile/icon").skin = gameIcon(index);
      cell.at<StageLabel>("name").text = name;
      // The remainder keeps the index within 0 to 9: cell 11 uses app id 1.
      cell.on("click", this, () => GlobalData.navigateToMiniGame(GlobalData.miniGameAppId[index % 10]));
    };
    games.refresh();
    for (const path of ["edge/bg/button", "mm"]) owner.at(path).on("click", this, this.#slide);
    // In a squat window the panel moves up from 380 to 200.
    if (stage.tallness <= 1.4) owner.at("edge/bg").y -= 180;
    stage.on("resize", this, this.#alignToEdge);
    this.#alignToEdge();
  }

  #alignToEdge(): void {
    this.owner.at("edge").x = stage.window.x;
  }

  #slide(): void {
    if (this.isclick) return;
    this.isclick = true;
    const [bg, mask] = [this.owner.at("edge/bg"), this.owner.at("mm")];
    const opens = !this.isopen;
    const show = (isShown: boolean) => {
      mask.visible = bg.at("drawer").visible = isShown;
    };
    const onComplete = () => {
      show(opens);
      bg.at("button/sanjiao").scaleX = opens ? -1 : 1;
      this.isopen = opens;
      this.isclick = false;
    };
    // Both must be visible before either slide. When closing, they are hidden only on completion.
    show(true);
    tweenTo(mask, { alpha: opens ? 1 : 0 }, SLIDE_MS);
    // Closed means x = -630. The button's right edge is at 694 within the panel, so it still
    // reaches 64 units into the window.
    tweenTo(bg, { x: opens ? 0 : -bg.width }, SLIDE_MS, { easing: ease.cubicOut, onComplete });
  }
}

const entry = () =>
  box("game", { w: 176, h: 206, pivot: [0.5, 0.5], parts: [part(Press)] }, [
    picture("tile", "ui/key-white.png", middle(88, 76, 144, 150), [picture("icon", null, middle(72, 70, 104, 104))]),
    words("name", "一共五个字", "plain", 30, { x: 88, y: 182 }),
  ]);

export const gameBox = () =>
  box("_gamebox", { ...STAGE, parts: [part(gamebox)] }, [
    sheet(DEEP, "mm", { hidden: true, alpha: 0 }),
    box("edge", { parts: [onlyOn(oppo)] }, [
      box("bg", { x: -WIDTH, y: 380, w: WIDTH, h: HEIGHT }, [
        tile("button", "key", "white", { x: WIDTH + 64, y: 520, w: 104, h: 124, pivot: [1, 0.5] }, [
          { ...sign("next", 71, 58, 36), name: "sanjiao" },
        ]),
        picture("drawer", "ui/panel.png", { x: -80, w: WIDTH + 80, h: HEIGHT, hidden: true, parts: [TAKES_INPUT] }, [
          words("title", "更多游戏", "plain", 50, { x: 80 + WIDTH / 2, y: 70 }),
          list("list", { x: 111, y: 130, w: 568, h: 880, cell: entry(), cells: 12, columns: 3, gap: [20, 14] }),
        ]),
      ]),
    ]),
  ]);
