import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { games } from "../project";

// Texts that outlast minifying.
const UNWANTED = [
  { what: "the driver", mark: /\bframeCost\b/, pages: games() },
  { what: "3D code", mark: /THREE\./, pages: games().filter((game) => game === "game_a") },
  { what: "an address from the server's root", mark: /(src|href)="\/[^/]/, pages: games() },
];

/** What a shipped page must not be able to load. */
export function faultsOfShipped(build: string): string[] {
  return UNWANTED.flatMap(({ what, mark, pages }) =>
    pages
      .filter((game) => codeOf(join(build, game, "index.html")).some((code) => mark.test(code)))
      .map((game) => `The shipped ${game} holds ${what}`),
  );
}

/** The page, and every script that it reaches, early or late. */
function codeOf(page: string): string[] {
  const files = new Set([page]);
  const codes: string[] = [];
  for (const file of files) {
    const code = readFileSync(file, "utf8");
    codes.push(code);
    const named = [...code.matchAll(/["'`](\.[^"'`\s]+\.js)["'`]/g)].map(([, path]) => join(dirname(file), path));
    for (const script of named.filter(existsSync)) files.add(script);
  }
  return codes;
}
