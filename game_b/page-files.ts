import { tables } from "./data";

/** The folders where the game looks for its tables: in a browser, and on a mini-game host. */
const FOLDERS = ["pebko_cs2", "pebko_cs"];

/** Served beside the page, so that a table can change without a new build. */
export default Object.fromEntries(
  Object.entries(tables()).flatMap(([name, rows]) => {
    const text = JSON.stringify(rows);
    return FOLDERS.map((folder) => [`${folder}/json/${name}.json`, text]);
  }),
);
