/*
 * Checks the store as a script would use it: the order of events, paths, observable records and
 * lists. The tests write to the shared store and compare what their listeners pushed to heard.
 */
import { afterEach, beforeEach, expect, it } from "vitest";
import type { VmList } from "./vm-list";
import { VmStore } from "./vm-store";

const vm = VmStore.I;
const caller = {};
let heard: unknown[] = [];

beforeEach(() => {
  heard = [];
  // The store is a singleton, so each test starts by replacing its modules. The entry root is
  // skipped, which leaves coin at 1, and so is the null one.
  vm.init({
    state: { coin: 1, level: 1, batch: null, list: [3, 1, 2], record: { a: 1, deep: { b: 1 } } },
    getter: { times: ({ coin }: { coin: number }, factor: number) => coin * factor, notOne: 3 },
    modules: { shop: { state: { "a.b": 5 } }, root: { state: { coin: 99 } }, none: null },
  });
});
// Listeners live in StageEvents and not in the modules, so init alone wouldn't remove them.
afterEach(() => vm.offAllCaller(caller));

it("stores a value before its listeners run, synchronously and nested", () => {
  vm.onState("coin", caller, (coin) => {
    heard.push(["coin", coin, vm.state.coin]);
    vm.state.level = coin;
    heard.push("after");
  });
  vm.on("root_level", caller, (level) => heard.push(["level", level]));
  vm.state.coin = 1;
  vm.state.coin = 0;
  expect(heard).toEqual([["coin", 0, 0], ["level", 0], "after"]);
});

it("finds states by path, and uses the root for unknown modules", () => {
  // There is no module foo, so coin is sought in the root. The path shop.a.b is split at its first
  // point only, into shop and a.b.
  expect(["coin", "foo.coin", "shop.a.b", "batch"].map((path) => vm.getState(path))).toEqual([1, 1, 5, null]);
  expect([vm.hasState("batch"), vm.hasState("shop")]).toEqual([true, false]);
  expect([vm.getter.times(7), vm.getter.notOne]).toEqual([7, undefined]);
});

it("emits changes of a record's initial keys, and of each new record", () => {
  const record = vm.state.record as { a: number; later?: number; deep: { b: number } };
  vm.onState("record", caller, (payload) => heard.push(payload.a));
  record.a = 1;
  // Neither write emits: later is no initial key, and deep is a plain nested object.
  record.deep.b = record.later = 2;
  record.a = 2;
  vm.state.record = { a: 2 };
  expect(heard).toEqual([2, 2]);
});

// Each row has a name, an action, its expected result and the joined contents at each event.
// Splice without a count and pop on an empty list emit although they remove nothing.
it.each<[string, (list: VmList<number>) => unknown, unknown, string[]]>([
  ["the same item", (list) => Reflect.set(list, 0, 3), true, []],
  ["a pushed place", (list) => Reflect.set(list, list.push(4) - 1, 5), true, ["3124", "3125"]],
  ["splice without a count", (list) => list.splice(1), [], ["312"]],
  ["pop when empty", (list) => Object.assign(list, { length: 0 }).pop(), undefined, ["", ""]],
  ["sort", (list) => list.sort(), [1, 2, 3], ["123"]],
  ["reading", (list) => [list[1], list.slice(2), `${list.toString()}`], [1, [2], "3,1,2"], []],
])("a list: %s", (_, act, result, events) => {
  vm.onState("list", caller, (list) => heard.push(list.join()));
  expect(act(vm.state.list as VmList<number>)).toEqual(result);
  expect(heard).toEqual(events);
});
