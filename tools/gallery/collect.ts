/*
 * Gathers the exhibits from three sources: tile files, the contents that bundles declare in code,
 * and the pictures and sounds in the bundles' catalogs. `collect` starts the reads together and
 * returns their promises, which the caller can use in the order they finish. A failed read
 * resolves to a single broken exhibit instead of rejecting.
 */
import { bundleFolders, bundles, tileFiles } from "virtual:library";
import { type BundleCode, type Catalog, type Contents, download, LateEntry } from "#engine/assets";
import type { PackagePlan } from "#engine/ui";
import { madeAddress, ownerOfFile, tilesOf } from "#tools/tile";
import type { Exhibit } from "./exhibit";

/**
 * Its tiles need an address in their query to show something, so they aren't listed themselves but
 * opened through the exhibits from `writtenIn`.
 */
const VIEWERS = "tools/gallery/viewers.tile.ts";

/** One promise per file, so that slow or broken files don't delay the others. */
export function collect(): Promise<Exhibit[]>[] {
  const tiles = Object.keys(tileFiles)
    .filter((file) => file !== VIEWERS)
    .map((file) => tilesIn(file).catch(broken(ownerOfFile(file), file)));
  const written = Object.entries(bundles).flatMap(([owner, shelf]) =>
    Object.entries(shelf).map(([bundle, code]) =>
      writtenIn(owner, bundle, code).catch(broken(owner, `${bundle}/bundle.ts`)),
    ),
  );
  const made = Object.entries(bundleFolders).flatMap(([owner, names]) =>
    names.map((bundle) => madeFor(owner, bundle).catch(broken(owner, `${bundle}/catalog.json`))),
  );
  return [...tiles, ...written, ...made];
}

function broken(owner: string, address: string): (error: Error) => Exhibit[] {
  return ({ message }) => [{ kind: "broken", owner, shelf: "", name: message, address }];
}

async function tilesIn(file: string): Promise<Exhibit[]> {
  // The shelf is the second folder of the path: `tools/gallery/a.tile.ts` goes to `gallery`, and a
  // file directly in its top folder gets an empty shelf.
  return tilesOf(await tileFiles[file]()).map(([tile, { title }]) => ({
    kind: "tile",
    owner: ownerOfFile(file),
    shelf: file.split("/").slice(1, -1)[0] ?? "",
    name: title,
    address: `${file}#${tile}`,
    query: { file, tile },
  }));
}

async function madeFor(owner: string, bundle: string): Promise<Exhibit[]> {
  const folder = `${madeAddress(owner)}${bundle}/`;
  const catalog: Catalog = await (await download(`${folder}catalog.json`)).json();
  const pictures = Object.entries(catalog.picture ?? {}).map(([path, picture]): Exhibit => {
    // Pictures refer to their sheet by key. If it is absent, this function throws and the whole
    // catalog becomes one broken exhibit.
    const sheet = catalog.sheet![picture.sheet];
    return { kind: "picture", ...named(owner, bundle, path), url: folder + sheet.file, picture, sheet };
  });
  const sounds = Object.entries(catalog.sound ?? {}).map(
    ([path, sound]): Exhibit => ({ kind: "sound", ...named(owner, bundle, path), url: folder + sound.file, sound }),
  );
  return [...pictures, ...sounds];
}

async function writtenIn(owner: string, bundle: string, code: BundleCode): Promise<Exhibit[]> {
  const exhibitsOf = ({ kind, entries }: Contents) =>
    Object.entries(entries).map(async ([path, entry]): Promise<Exhibit[]> => {
      const names = named(owner, bundle, path);
      // The kind doubles as the name of the tile in the viewers' file, so the two have to agree.
      const query = { file: VIEWERS, tile: kind, owner, address: names.address };
      if (kind === "scene" || kind === "view" || kind === "prefab" || kind === "skeleton")
        return [{ kind, ...names, query }];
      // Other kinds have no viewer and add nothing.
      if (kind !== "uiPackage") return [];
      // A late package has to be loaded now, because its items are listed one by one. Their shelf
      // is the package's own name, not the bundle's.
      const { name: shelf, items } = (entry instanceof LateEntry ? await entry.load() : entry) as PackagePlan;
      return items.map(({ name }) => ({
        kind: "component",
        ...{ owner, shelf, name, address: `ui://${shelf}/${name}` },
        query: { ...query, tile: "component", item: name },
      }));
    });
  // One entry that fails to load rejects the whole bundle, which then appears as broken, while
  // other bundles aren't affected.
  return (await Promise.all((await code()).default.flatMap(exhibitsOf))).flat();
}

function named(owner: string, bundle: string, path: string) {
  const steps = path.split("/");
  return { owner, name: steps.pop()!, shelf: [bundle, ...steps].join(" / "), address: `${bundle}://${path}` };
}
