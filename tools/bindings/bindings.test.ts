import { expect, test } from "vitest";
import { box, text } from "#engine/layout";
import { button, component, timeline, uiPackage, use } from "#engine/ui";
import { owners } from "../project.ts";
import { findChanges } from "./bindings";
import { membersOf } from "./members";
import { bindingSources } from "./source";

test.each(owners())("the bindings of %s are those of its layouts (else: npm run bindings)", async (owner) => {
  expect((await findChanges(owner)).map(({ path }) => path)).toEqual([]);
});

test("each kind of member has separate numbers, and decorations count too", () => {
  const layout = button("key", { controllers: { theme: ["gold", "red"] }, transitions: { shake: timeline({}) } }, [
    box("mark", { z: 1 }),
    box(""),
    text("title", "", { font: "SimHei", size: 30 }),
    box("_glow"),
    box("count"),
  ]);
  const members = membersOf(layout).map(({ name, index }) => `${name} ${index}`);
  expect(members).toEqual(["theme 0", "count 3", "mark 4", "shake 0"]);
  expect(() => membersOf(component("page", { controllers: { top: true } }, [box("top")]))).toThrow(/"top" twice/);
});

test("an item of another package is typed by that package's class, an unbound one by the runtime's", () => {
  const [key, mark] = [button("key", {}), component("mark", { bound: false })];
  const page = component("page", {}, [use("ok", key), use("up", mark)]);
  const sources = bindingSources([
    uiPackage("Main", "aaaaaaaa", { key00: key }),
    uiPackage("SubGame", "bbbbbbbb", { page0: page, mark0: mark }),
  ]);
  expect(sources["sub-game.ts"]).toMatch(/m_ok!: Main\.UI_key;\s+m_up!: UiComponent;/);
  expect(sources["sub-game.ts"]).not.toContain("UI_mark");
});
