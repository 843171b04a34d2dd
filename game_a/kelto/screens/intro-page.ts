import { Vq } from "../../framework";
import { ViewManager } from "../../ui";
import { Kelto } from "../../ui/bindings";
import { Snippet } from "../../util";
import { HomeView } from "./home-view";

/** The title page. */
@ViewManager
export class IntroPage extends Kelto.UI_Intro {
  override onConstruct(): void {
    super.onConstruct();
    this.m_start.onClick(() => HomeView.inst?.changePage("buy"));
    void Snippet.bindLoaderPrefab(this.m_slot, "kelto://prefab/brisvanoke");
    void Snippet.bindLoaderPrefab(this.m_light_slot, "kelto://prefab/deng");
    this.m_rank.onClick(() => Vq.platform.getRankList());
  }
}
