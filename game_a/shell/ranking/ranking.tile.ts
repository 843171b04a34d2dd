// The host's ranking is a stand-in: @unseen
import { Sprite } from "#engine/draw";
import { box, middle, part, partAt, picture } from "#engine/layout";
import { createCanvas, page } from "#engine/page";
import { CanvasView } from "#engine/widgets";
import { tile } from "#tools/tile";
import { openUi } from "../../ui/tile-ground";

const BOARD = { w: 480, h: 760 };
const FRIENDS = ["小玉", "阿翠", "老石", "金掌柜", "云娘"];

function drawFriends(): HTMLCanvasElement {
  const pen = createCanvas(BOARD.w, BOARD.h);
  for (const [row, name] of FRIENDS.entries()) {
    const y = 30 + row * 92;
    pen.fillStyle = row === 0 ? "#7c1a10" : "#ffffff14";
    pen.beginPath();
    pen.roundRect(12, y, BOARD.w - 24, 80, 14);
    pen.fill();
    pen.fillStyle = "#ffdf94";
    pen.font = "700 34px serif";
    pen.fillText(`${row + 1}`, 36, y + 52);
    pen.fillText(name, 96, y + 52);
    pen.fillText(`${128 - row * 17}`, 380, y + 52);
  }
  return pen.canvas;
}

/** A stand-in for the host's drawing, in the game's frame. */
export const ranking = tile("Friend ranking", async ({ canvas, add, button }) => {
  const answers = (ask: { success(): void }) => ask.success();
  const context = { canvas: drawFriends(), postMessage: (message: object) => console.log(message) };
  page.setGlobal("wx", { checkSession: answers, login: answers, getOpenDataContext: () => context });
  const { RankList, RankView } = await import(".");
  await add(picture("", "resources://places/planks"));
  await openUi(canvas);
  const place = await add(
    box("ranks", {
      ...middle(375, 812, BOARD.w, BOARD.h),
      parts: [part(Sprite), part(CanvasView), part(RankList, { sub: partAt("", CanvasView) })],
    }),
  );
  canvas.addChild(place).setPosition(0, -38);
  button("Open", () => RankView.instance.show());
});
