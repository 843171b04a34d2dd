import { afterEach, expect, test, vi } from "vitest";
import { picture, text } from "../../layout";
import { Node } from "../../node";
import { loop } from "../../time";
import {
  button,
  component,
  list,
  registerUiClass,
  timeline,
  UiComponent,
  type UiList,
  UiPackage,
  uiPackage,
  use,
} from "..";
import { openRoot } from "../test-ground";

const STYLE = { font: "SimHei", size: 30 };
const pulse = timeline({ "": [[1, { scale: 2 }]] }, { loops: true, plays: true });
const card = component("card", { w: 100, h: 100, controllers: { step: ["a", "b"] }, transitions: { pulse } }, [
  text("words", "{price=1}", STYLE),
  button("ok", { w: 50, h: 50, selects: { step: "b" } }, [
    picture("", "shop://wide", { looks: { face: { down: { picture: "shop://tall" } } } }),
  ]),
]);
const home = component("Home", { w: 750, h: 1334 }, [
  use("first", card, { x: 30, startOn: { step: "b" } }),
  list("rows", { w: 100, h: 200, item: card }),
]);
const plan = uiPackage("Shop", "abcd1234", { home0: home, card0: card, logo0: picture("logo", "shop://wide") });
const CARD = "ui://abcd1234card0";

afterEach(() => vi.restoreAllMocks());

async function load() {
  const root = openRoot(plan);
  await UiPackage.load("shop", "ui/Shop");
  return root;
}

test("a derived class replaces its base wherever its item is used; inner items are built first", async () => {
  const constructed: string[] = [];
  class Bound extends UiComponent {
    override onConstruct() {
      constructed.push(`bound ${this.childCount} ${this.controllers.length} ${this.transitions.length}`);
    }
  }
  class Page extends Bound {
    override onConstruct() {
      super.onConstruct();
      constructed.push("page");
    }
  }
  class Home extends UiComponent {
    override onConstruct() {
      constructed.push("home");
    }
  }
  registerUiClass(CARD, Page);
  registerUiClass(CARD, Bound);
  await load();
  UiPackage.remove("ui/Shop");
  await UiPackage.load("shop", "ui/Shop");

  const page = UiPackage.createFromUrl("ui://Shop/Home", Home)!;
  expect(constructed).toEqual(["bound 2 1 1", "page", "home"]);
  const first = page.getChildAt<Page>(0);
  expect([first.name, first.x, first.width, first.getControllerAt(0).selectedPage]).toEqual(["first", 30, 100, "b"]);
  const rows = page.getChildAt<UiList>(1);
  rows.count = 1;
  for (const made of [first, rows.getChildAt(0), UiPackage.create("Shop", "card")]) expect(made).toBeInstanceOf(Page);

  class Stranger extends UiComponent {}
  registerUiClass(CARD, Stranger);
  expect(UiPackage.createFromUrl(CARD)).toBeInstanceOf(Stranger);
});

test("items are found only while their package is loaded", async () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  await load();
  expect(UiPackage.findItem("ui://abcd1234logo0")).toMatchObject({
    name: "logo",
    kind: "image",
    package: { name: "Shop" },
  });
  expect([UiPackage.frameOf("ui://Shop/logo")?.name, UiPackage.frameOf(CARD)]).toEqual(["wide", null]);
  UiPackage.remove("ui/Other");
  UiPackage.remove("ui/Shop");
  expect(error).not.toHaveBeenCalled();
  expect(UiPackage.create("Shop", "card")).toBeNull();
  expect(await UiPackage.load("shop", "ui/Other")).toBeNull();
  expect(error).toHaveBeenCalledTimes(2);
});

test("200 openings leave no nodes and no callbacks", async () => {
  const root = await load();
  await loop.step(0.1);
  const before = [Node.count, root.node.listenerCount, loop.listenerCount];
  const ticked = vi.fn();
  for (let opening = 0; opening < 200; opening++) {
    const page = root.addChild(UiPackage.create<UiComponent>("Shop", "Home")!);
    page.getChildAt<UiList>(1).count = 3;
    void page.updater(ticked);
    loop.tick(1 / 60);
    page.destroy();
  }
  await loop.step(0.1);
  expect([Node.count, root.node.listenerCount, loop.listenerCount]).toEqual(before);
  expect(ticked).toHaveBeenCalledTimes(200);
});
