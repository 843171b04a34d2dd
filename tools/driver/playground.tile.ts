import { Label } from "#engine/draw";
import { type Touch, TouchArea } from "#engine/input";
import { box, middle, part, picture, text } from "#engine/layout";
import { Node } from "#engine/node";
import { host, page, storage } from "#engine/page";
import { clock, loop, random } from "#engine/time";
import { Button, button as buttonElement, editBox, scrollView } from "#engine/widgets";
import { tile } from "#tools/tile";

const WORDS = { font: "Noto Sans SC", size: 34, fill: "#ffffff" };
const LINES = ["date", "ticks", "luck", "taps", "finger"];

const pad = (name: string, y: number, words: string, hidden = false) =>
  picture(name, "harness://pad", { ...middle(375, y, 500, 200), tint: "#2f8a64", hidden }, [
    text("words", words, WORDS, middle(250, 100)),
  ]);

export const playground = tile("What the driver is tested on", async ({ add, root, button }) => {
  const shown = await add(
    box("Home", {}, [
      LINES.map((name, line) => text(name, "", WORDS, middle(375, 100 + line * 70))),
      box("row", {}, [pad("tap_btn", 600, "Hidden", true), pad("tap_btn", 600, "Tap"), pad("slate", 900, "Drag")]),
      pad("outside", -500, "Outside"),
    ]),
  );
  const write = (name: string, words: unknown) => shown.getChildByName(name)!.addComponent(Label, { text: `${words}` });
  const [, tapped, slate] = shown.getChildByName("row")!.children;
  let moves = 0;

  write("luck", random());
  write("taps", storage.get("taps") ?? 0);
  loop.on("update", () => {
    write("date", clock.date().toLocaleString("sv"));
    write("ticks", loop.frame);
  });
  tapped.on("touch-end", () => {
    const taps = Number(storage.get("taps")) + 1;
    write("taps", storage.set("taps", `${taps}`) ? taps : "not stored");
  });
  slate.on("touch-move", ({ location }: Touch) => write("finger", `${++moves} moves, to ${Math.round(location.x)}`));

  button("Leave a node behind", () => root.addChild(new Node()).on("touch-start", () => {}));
});

const row = (at: number) =>
  buttonElement(`$row${at}Btn`, { x: 0, y: at * 100, w: 600, h: 80, interactable: at !== 1 }, [
    text("words", `Row ${at}`, WORDS, middle(300, 40)),
  ]);

export const widgets = tile("Widgets that the driver reaches", async ({ add, root }) => {
  const rows = Array.from({ length: 30 }, (_, at) => row(at));
  const shown = await add(
    box("Widgets", {}, [
      text("said", "", WORDS, middle(375, 60)),
      scrollView("$list", { x: 75, y: 120, w: 600, h: 500 }, box("content", { h: 3000 }, rows)),
      editBox("$nameEdit", WORDS, { x: 75, y: 700, w: 600, h: 90, text: "Old", maxLength: 6 }),
      box("map", { x: 75, y: 850, w: 600, h: 400, parts: [part(TouchArea, { solid: true, multitouch: true })] }),
    ]),
  );
  const say = (words: string) => shown.getChildByName("said")!.addComponent(Label, { text: words });
  for (const { node } of root.getComponentsInChildren(Button)) node.on("click", () => say(node.name));
  shown.getChildByName("map")!.on("touch-move", ({ fingers }: Touch) => {
    if (fingers.length === 2) say(`${Math.round(Math.abs(fingers[0].location.x - fingers[1].location.x))} apart`);
  });
  page
    .global<{ login(callbacks: object): void }>("tt")
    ?.login({ success: ({ code }: { code: string }) => say(`${host.id} ${code}`) });
});
