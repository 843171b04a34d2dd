/*
 * Shows item icons in pages of 30. The paths are loaded once, then `show` swaps the sheet for
 * another page.
 */
import { assets } from "#engine/assets";
import { PICTURE } from "#engine/draw";
import { box, middle, picture } from "#engine/layout";
import { tile } from "#tools/tile";

const [COLUMNS, ROWS, STEP, SIZE] = [5, 6, 138, 92];

/** All icons without their names, in their size in the game, to check whether each is recognisable. */
export const sheets = tile("Items: sheets of 30", { background: "#fff3dc" }, async ({ root, add, button }) => {
  const paths = (await assets.loadBundle("publicRes"))!.paths(PICTURE, "img/itemIcon");
  const show = (page: number) => {
    // The copy keeps the loop intact if destroying a sheet also takes it out of `root.children`.
    for (const sheet of [...root.children]) sheet.destroy();
    const shown = paths.slice(page * COLUMNS * ROWS, (page + 1) * COLUMNS * ROWS);
    const icons = shown.map((path, i) => {
      // Icon 7 is in column 2 of row 1, so x is 375 and y is 258.
      const [x, y] = [99 + (i % COLUMNS) * STEP, 120 + Math.floor(i / COLUMNS) * STEP];
      return picture(path, `publicRes://${path}`, middle(x, y, SIZE, SIZE));
    });
    return add(box("sheet", {}, icons));
  };
  await show(0);
  for (let page = 1; page * COLUMNS * ROWS < paths.length; page++) button(`Sheet ${page + 1}`, () => show(page));
});
