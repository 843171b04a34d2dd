import { firstScreen, RANK } from "#engine/assets";
import { clock, ease, tween } from "#engine/time";
import { Vq } from "../../framework";
import { ViewManager } from "../../ui";
import { Kelto } from "../../ui/bindings";
import { bindLoaderPrefab } from "../../util";
import { playVoice } from "../audio";
import { getGold } from "../record";
import { SideBarBtn } from "../sidebar-button";
import { Guide, GuideStep } from "./guide";
import { HomeView } from "./home-view";

const CHEST_GOLD = 3000;
const PASSING_MS = 500;
const JUMP_SECONDS = 0.35;

/** The title page. */
@ViewManager
export class IntroPage extends Kelto.UI_Intro {
  override onConstruct(): void {
    super.onConstruct();
    this.m_start.onClick(() => HomeView.inst?.changePage("buy"));
    // The first screen doesn't wait for the cat's pictures.
    firstScreen.after(() => this.#bringCat(), RANK.speech);
    void bindLoaderPrefab(this.m_light_slot, "kelto://prefab/deng");
    this.m_rank.visible = Vq.platform.isSupportRank;
    this.m_rank.onClick(() => Vq.platform.getRankList());
    SideBarBtn(this.m_chest, { count: CHEST_GOLD, grant: openChest });
    if (Guide.step === GuideStep.tapOffer) this.#hideButtonsBriefly();
    // All others stay on this page.
    else firstScreen.reached();
  }

  /** The cat jumps up with its stone when all its pictures are there. */
  async #bringCat(): Promise<void> {
    const cat = (await bindLoaderPrefab(this.m_slot, "kelto://prefab/brisvanoke"))?.getChildByName("cat");
    if (!cat) return;
    const { scaleY } = cat;
    cat.scaleY = 0;
    tween(cat).to(JUMP_SECONDS, { scaleY }, { easing: ease.backOut }).start();
  }

  /** For new players, who are taken straight to the counter: hides the buttons, which would only flash up. */
  #hideButtonsBriefly(): void {
    const showButtons = (alpha: number) => {
      for (const button of [this.m_start, this.m_chest, this.m_rank]) button.alpha = alpha;
    };
    showButtons(0);
    clock.after(PASSING_MS, () => showButtons(1));
  }
}

function openChest(): void {
  getGold(CHEST_GOLD);
  playVoice("reward");
}
