// npm run art [game… or game/bundle…]: creates pictures, sounds and fonts that have changed, in .made/.
import { removeAllBut } from "./build/disk";
import { type BundleFolder, bundlesOf, findBundles, findGames, type Game } from "./build/games";
import { locked } from "./build/lock";
import { makeBundle } from "./build/make-bundle";
import { progress } from "./build/progress";
import { Stamp } from "./build/stamp";
import { workers } from "./build/workers";
import { LETTERS, makeLetters } from "./letters/make-letters";

/** Each part of a game has its own lock, so that several commands can run at the same time. */
async function makePart(title: string, make: () => Promise<void>): Promise<void> {
  await locked(title.replace("/", "-"), make).catch((error) => progress.fail(title, error));
}

const draw = (bundle: BundleFolder) => makePart(bundle.title, () => makeBundle(bundle));

async function makeGame(game: Game): Promise<void> {
  const stamp = new Stamp(game);
  if (stamp.holds) return;
  const bundles = bundlesOf(game);
  await Promise.all([makePart(`${game.name}/${LETTERS}`, () => makeLetters(game)), ...bundles.map(draw)]);
  removeAllBut(game.made, [LETTERS, ...bundles.map(({ name }) => name)]);
  if (!progress.failedIn(game.name)) stamp.renew();
}

const names = process.argv.slice(2);
const bundles = names.filter((name) => name.includes("/"));
const games = names.filter((name) => !name.includes("/"));
const isOnlyBundles = names.length > 0 && games.length === 0;
await Promise.all([...findBundles(bundles).map(draw), ...(isOnlyBundles ? [] : findGames(games).map(makeGame))]);
workers.dismiss();
progress.end("art");
