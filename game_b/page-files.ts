import { tables } from "./data";

/** Served beside the page, so that a table can change without a new build. */
export default Object.fromEntries(
  Object.entries(tables()).map(([name, rows]) => [`pebko_cs2/json/${name}.json`, JSON.stringify(rows)]),
);
