// npm run art [game…]: draws what has changed into .made/.
import { removeAllBut } from "./build/disk";
import { bundlesOf, findGames, type Game } from "./build/games";
import { locked } from "./build/lock";
import { makeBundle } from "./build/make-bundle";
import { progress } from "./build/progress";
import { Stamp } from "./build/stamp";
import { workers } from "./build/workers";
import { LETTERS, makeLetters } from "./letters/make-letters";

async function makeGame(game: Game): Promise<void> {
  const stamp = new Stamp(game);
  if (stamp.holds) return;
  const bundles = bundlesOf(game);
  const letters = makeLetters(game).catch((error) => progress.fail(`${game.name}/${LETTERS}`, error));
  const made = bundles.map((bundle) => makeBundle(bundle).catch((error) => progress.fail(bundle.title, error)));
  await Promise.all([letters, ...made]);
  removeAllBut(game.made, [LETTERS, ...bundles.map(({ name }) => name)]);
  if (!progress.failedIn(game.name)) stamp.renew();
}

await Promise.all(findGames(process.argv.slice(2)).map((game) => locked(game.name, () => makeGame(game))));
workers.dismiss();
progress.end("art");
