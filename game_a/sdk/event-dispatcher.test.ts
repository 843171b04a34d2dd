import { expect, test, vi } from "vitest";
import { EventDispatcher } from "./event-dispatcher";

vi.spyOn(console, "warn").mockImplementation(() => {});

type Hearer = () => void;
const run = (...steps: unknown[]) => steps;

test.each<[string, (bus: EventDispatcher, a: Hearer, b: Hearer) => unknown, string]>([
  ["on twice", (bus, a) => run(bus.on("e", a), bus.on("e", a)), "aa|aa"],
  ["once twice", (bus, a) => run(bus.once("e", a), bus.once("e", a)), "a|"],
  ["once after on is refused", (bus, a) => run(bus.on("e", a), bus.once("e", a)), "a|a"],
  ["off takes both", (bus, a) => run(bus.on("e", a), bus.on("e", a), bus.off("e", a)), "|"],
  ["off heeds the target", (bus, a, b) => run(bus.on("e", a, b), bus.on("e", a), bus.off("e", a)), "a|a"],
  [
    "removed before its turn",
    (bus, a) =>
      run(
        bus.on("e", () => bus.off("e", a)),
        bus.on("e", a),
      ),
    "|",
  ],
  [
    "added on the way",
    (bus, a, b) =>
      run(
        bus.once("e", () => bus.on("e", b)),
        bus.on("e", a),
      ),
    "ab|ab",
  ],
  [
    "cleared on the way",
    (bus, a) =>
      run(
        bus.on("e", () => bus.clear("e")),
        bus.on("e", a),
      ),
    "a|",
  ],
])("two dispatches: %s", (_, arrange, expected) => {
  const bus = new EventDispatcher();
  const heard: string[] = [];
  const [a, b] = ["a", "b"].map((name) => () => heard.push(name));
  arrange(bus, a, b);
  bus.dispatchEvent("e");
  heard.push("|");
  bus.dispatchEvent("e");
  expect(heard.join("")).toBe(expected);
});
