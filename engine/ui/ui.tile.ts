import { tile } from "#tools/tile";
import { WARES } from "../../tools/gallery/assets/ui-demo/wares";
import { Demo } from "../../tools/gallery/ui/bindings";
import { ease, tween } from "../time";
import { registerUiClass, UiPackage, UiRoot, UiWindow } from ".";

class Question extends UiWindow {
  constructor(price: number) {
    super();
    const card = Demo.UI_question.createInstance();
    card.m_info.setVariables({ price });
    card.m_more.onClick(() => new Question(price + 500).show());
    card.m_ok.onClick(this.hide, this);
    Object.assign(this, { name: `offer${price}`, modal: true, content: card, placement: "center" });
    this.setPivot(0.5, 0.5);
  }

  protected override doShowAnimation(): void {
    // Each window is shifted, so that the one below stays visible.
    this.y += 110 * (UiRoot.current!.windows.length - 1);
    this.setScale(0);
    tween<UiWindow>(this).to(0.2, { scaleX: 1, scaleY: 1 }, { easing: ease.backOut }).start();
  }

  protected override doHideAnimation(): void {
    tween<UiWindow>(this)
      .to(0.12, { scaleX: 0, scaleY: 0 })
      .call(() => this.destroy())
      .start();
  }
}

class Home extends Demo.UI_Home {
  override onConstruct(): void {
    super.onConstruct();
    const { m_open, m_ask, m_tell, m_volume, m_progress, m_sign } = this.m_controls;
    m_open.on("changed", () => Object.assign(m_ask, { enabled: m_open.selectedBool }));
    m_volume.on("changed", () => Object.assign(m_progress, { value: m_volume.value }));
    m_ask.onClick(() => new Question(3800).show());
    m_tell.onClick(() => this.#toast(`${m_sign.text || "本店"}开张啦`));
    this.m_motion.m_throw.onClick(() => this.m_motion.m_toss.play());
    this.m_wares.renderItem = (index, row: Demo.UI_row) => {
      const [picture, title] = WARES[index % WARES.length];
      Object.assign(row, { title, icon: `ui-demo://wares/${picture}` });
      row.m_price.setVariables({ price: 120 * (index + 1) });
    };
    this.m_wares.count = 30;
    this.m_wares.on("item-click", (row) => this.#toast(`选了${row.title}`));
  }

  #toast(words: string): void {
    const toast = this.m_toasts.addChild(Demo.UI_toast.createInstance());
    toast.m_content.text = words;
    toast.m_show.play(() => toast.destroy());
  }
}

export const uiPackage = tile("A UI package", async ({ canvas }) => {
  registerUiClass(Home.URL, Home);
  await UiPackage.load("ui-demo", "ui/Demo");
  Demo.DemoBinder.bindAll();
  const root = UiRoot.create(canvas);
  const home = root.addChild(Demo.UI_Home.createInstance());
  home.setSize(root.width, root.height);
  home.follow = { w: 1, h: 1 };
  root.modalLayer.onClick(() => root.topWindow?.hide());
});
