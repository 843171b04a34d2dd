import { tileFiles } from "virtual:library";
import { type OpenTile, ownerOfFile, tilesOf } from "#tools/tile";

const query = new URLSearchParams(location.search);

async function open(): Promise<OpenTile> {
  const file = query.get("file") ?? "";
  if (!tileFiles[file]) throw new Error(`There is no tile file "${file}"`);
  const tiles = tilesOf(await tileFiles[file]());
  const [name, tile] = tiles.find(([name]) => name === (query.get("tile") || name)) ?? [];
  if (!name || !tile) throw new Error(`${file} has only the tiles ${tiles.map(([name]) => name).join(", ")}`);
  document.title = tile.title;
  const { labels, press } = await tile.open(query.get("owner") ?? ownerOfFile(file));
  if (!query.has("plain")) document.querySelector("nav")!.append(...labels.map((label) => buttonFor(label, press)));
  return { name, others: tiles.map(([other]) => other).filter((other) => other !== name), labels, press };
}

function buttonFor(label: string, press: OpenTile["press"]): HTMLElement {
  return Object.assign(document.createElement("button"), { textContent: label, onclick: () => press(label) });
}

Object.assign(globalThis, { tile: open() });
