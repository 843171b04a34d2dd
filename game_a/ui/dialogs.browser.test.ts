import { beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { loop } from "#engine/time";
import { UiComponent } from "#engine/ui";
import { driver } from "#tools/driver";
import { openGround } from "#tools/tile";
import { gEvents, Vq } from "../framework";
import { bindPackage, closeAllWindowInsts, hideAllWindows, ViewBase, ViewManager, WindowBase } from ".";
import { Main } from "./bindings";
import { openUi } from "./tile-ground";

const BESIDE = { x: 5, y: 5 };

class Offer extends WindowBase<Main.UI_WindowRes, { taken?: boolean }> {
  static override cls = Main.UI_WindowRes;

  override anyClose = true;

  override onConstruct(): void {
    this.view.m_ad.onClick(() => {
      this.arg.taken = true;
      this.hide();
    });
  }
}

class Sheet extends Offer {
  override animMode = "bottom_up" as const;
}

const openWindows = () => Vq.gui.root.windows.map(({ name }) => name);

beforeAll(async () => {
  for (const level of ["log", "warn"] as const) vi.spyOn(console, level).mockImplementation(() => {});
  await openUi((await openGround({ owner: "game_a" })).canvas);
});

beforeEach(async () => {
  closeAllWindowInsts();
  Vq.gui.clearUI();
  await driver.step(0.1);
});

describe("a window", () => {
  test("resolves with the data that it was opened with, and is animated from scale 0 the second time", async () => {
    const arg = {};
    const answer = Offer.showWithArg(arg);
    await driver.step(0.4);
    await driver.tap("Offer/m_ad");
    await driver.step(0.4);
    expect(await answer).toBe(arg);
    expect([arg, openWindows()]).toEqual([{ taken: true }, []]);
    void Offer.show();
    await driver.step(0.1);
    expect(Vq.gui.root.topWindow?.scaleX).toBeCloseTo(0.6);
  });

  test("slides up from below the screen, and returns the mask to the window below it", async () => {
    void Offer.show();
    void Sheet.show();
    expect(driver.find("Sheet")?.y).toBeCloseTo(844);
    await driver.step(0.4);
    expect(driver.find("Sheet")?.y).toBeCloseTo(driver.find("Offer")!.y);
    for (const left of [["Offer"], []]) {
      await driver.tap(BESIDE);
      await driver.step(0.4);
      expect(openWindows()).toEqual(left);
    }
  });

  test("resolves earlier calls if it is shown again, whether it is open or closing", async () => {
    const answers = [Offer.show(), Offer.show()];
    await driver.step(0.4);
    Offer.hide();
    await driver.step(0.2);
    answers.push(Offer.show());
    await driver.step(0.5);
    expect([openWindows(), Vq.gui.root.topWindow?.scaleX, Vq.gui.root.modalLayer.alpha]).toEqual([["Offer"], 1, 1]);
    hideAllWindows();
    await Promise.all(answers);
  });

  test("resumes the game if it has paused it", async () => {
    void Offer.showWithArg({ pause: true });
    await driver.step(0.5);
    expect(loop.logicPaused).toBe(true);
    await driver.tap("closeButton");
    expect([loop.logicPaused, openWindows()]).toEqual([false, []]);
  });
});

test("a view that is shown while it closes ends up open, and the callbacks of both calls run", async () => {
  class Note extends ViewBase {
    static instance = ViewBase._getInstance(Note, {
      createInstance() {
        const ui = Main.UI_view_toast.createInstance();
        return Object.assign(ui, { m_close: ui.m_show, m_show: undefined });
      },
    });

    protected _preShowAnim(): void {}
  }
  const heard: string[] = [];
  const telling = (who: string) => ({
    onUIAdded: () => heard.push(`+${who}`),
    onUIRemoved: () => heard.push(`-${who}`),
  });
  Vq.message.once(gEvents.on_view_closed, () => heard.push("closed"));
  Note.instance.show(null, telling("a"));
  await driver.step(0.2);
  Note.instance.hide();
  Note.instance.show(null, telling("b"));
  await driver.step(3);
  expect(heard).toEqual(["+a", "closed", "-a", "+b"]);
  expect(Note.instance.ui.isOnStage).toBe(true);
  Note.instance.ui.m_close = undefined;
});

test("the screen lock and the loading view block touches of windows; five taps close the loading view", async () => {
  void Offer.show();
  await driver.step(0.4);
  Vq.gui.lockScreen();
  await driver.tap(BESIDE);
  Vq.gui.unlockScreen();
  await driver.step(0.4);
  Vq.gui.showLoading("等", false);
  for (let tap = 0; tap < 5; tap++) {
    expect(driver.find("Loading/m_text")?.text).toBe("等");
    await driver.tap(BESIDE);
  }
  await driver.step(0.4);
  expect([driver.find("Loading"), openWindows()]).toEqual([null, ["Offer"]]);
});

test("messages lie above a window and its mask, and whatever is added later lies below", async () => {
  void Offer.show();
  Vq.gui.toast("x");
  await driver.step(0.1);
  const { root } = Vq.gui;
  const coin = root.addChild(new UiComponent());
  const messages = root.children.find((layer) => layer.getChildByName("Toast"))!;
  const places = [coin, root.modalLayer, root.topWindow!, messages].map((object) => root.getChildIndex(object));
  expect(places).toEqual(places.toSorted((a, b) => a - b));
  coin.destroy();
});

test("a page gets its class from the binder, is the lowest, and is reused until it is disposed of", () => {
  @ViewManager
  class Page extends Main.UI_Toast {}
  bindPackage("Main");
  Page.show();
  const first = Page.inst;
  expect(first).toBeInstanceOf(Page);
  expect([Vq.gui.root.children[0] === first, first?.height]).toEqual([true, Vq.gui.root.height]);
  for (const dispose of [false, true]) {
    Page.hide(dispose);
    Page.show();
    expect(Page.inst === first).toBe(!dispose);
  }
});
