import { Label } from "#engine/draw";
import type { Touch } from "#engine/input";
import { box, middle, picture, text } from "#engine/layout";
import { Node } from "#engine/node";
import { storage } from "#engine/page";
import { clock, loop, random } from "#engine/time";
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
