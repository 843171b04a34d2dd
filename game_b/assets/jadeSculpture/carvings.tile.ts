/*
 * Shows the finished carvings on sheets of 3 by 5; the first sheet appears at once, and buttons
 * replace it with later ones.
 */
import { assets } from "#engine/assets";
import { PICTURE } from "#engine/draw";
import { box, middle, picture } from "#engine/layout";
import { tile } from "#tools/tile";

const [COLUMNS, ROWS] = [3, 5];

/** All carvings, in the size in which they are shown when they are finished. */
export const carvings = tile("Carvings", { background: "#4a3a5c" }, async ({ root, add, button }) => {
  const paths = (await assets.loadBundle("jadeSculpture"))!.paths(PICTURE, "img/_itemIcon2");
  const show = (page: number) => {
    // Copies the list first, because destroying a sheet can change `root.children` during the
    // loop.
    for (const sheet of [...root.children]) sheet.destroy();
    const shown = paths.slice(page * COLUMNS * ROWS, (page + 1) * COLUMNS * ROWS);
    const works = shown.map((path, i) =>
      picture(
        path,
        `jadeSculpture://${path}`,
        middle(130 + (i % COLUMNS) * 245, 175 + Math.floor(i / COLUMNS) * 310, 246, 303),
      ),
    );
    return add(box("sheet", {}, works));
  };
  await show(0);
  // Stops before an empty sheet: 30 paths give one button, since page 2 would start at 30.
  for (let page = 1; page * COLUMNS * ROWS < paths.length; page++) button(`Sheet ${page + 1}`, () => show(page));
});
