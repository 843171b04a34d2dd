import { existsSync } from "node:fs";
import { join } from "node:path";
import { runnerImport } from "vite";
import type { Font } from "#art/recipe";
import type { Element } from "#engine/layout";
import { ROOT } from "../../project.ts";
import { lettersOf } from "./letters.ts";
import { Markup } from "./markup.ts";

/** The default export of a game's "early-screen.ts". */
export interface EarlyScreen {
  /** The layout of the loading screen. The element "bar" is the filling of its progress bar. */
  layout: Element;
  /** The size in design pixels that is always visible. */
  size: { w: number; h: number };
  /** How the layout follows a larger window: it becomes larger, only higher, or stays in the middle. */
  fit: "grows" | "column" | "middle";
  /** The text that shows the progress, like "0.0%". */
  share?: { element: string; form: string };
  /** An element that moves with the end of the progress bar, between these positions. */
  rider?: { element: string; from: number; to: number };
  /**
   * More CSS. The layout's elements have their names as classes. Animations should begin after 2 s, when only a slow
   * line still needs this screen, because they would delay the start on a good one.
   */
  css?: string;
}

/** More of the filling becomes visible with the progress. Its end is always round. */
const FILLING = ".bar>i{clip-path:inset(0 calc(100% - max(.4rem,var(--share)*100%)) 0 0 round 9rem)}";

const PLACES = {
  grows: () => "inset:0",
  column: ({ w }: { w: number }) => `inset:0;width:${w / 100}rem;margin:auto`,
  middle: ({ w, h }: { w: number; h: number }) =>
    `left:50%;top:50%;width:${w / 100}rem;height:${h / 100}rem;margin:${-h / 200}rem ${-w / 200}rem`,
};

/** Returns the HTML of a game's loading screen, or null if the game has none. */
export async function earlyScreenOf(game: string): Promise<string | null> {
  if (!existsSync(join(ROOT, game, "early-screen.ts"))) return null;
  const screen = await load<EarlyScreen>(`${game}/early-screen.ts`);
  const fonts = await load<Font[]>(`${game}/assets/letters.ts`);
  const { size, fit, css = "" } = screen;
  const markup = new Markup(game, screen);
  const pivot = fit === "column" ? ([0.5, 0.5] as const) : ([0, 0] as const);
  const body = await markup.of(screen.layout, { ...size, pivot });
  const style = `html{font-size:min(${round(10000 / size.w)}vw,${round(10000 / size.h)}vh)}
#early-screen{position:fixed;inset:0;z-index:1;overflow:hidden;pointer-events:none;}
#early-screen *{position:absolute}#early-screen svg{width:1rem;height:1rem;overflow:visible}
#early-screen text{position:static}.moving{--share:0}${FILLING}${css}`;
  return `<style>${await lettersOf(markup.writings, fonts)}${style}</style>
<div id="early-screen"><div style="${PLACES[fit](size)}">${body}</div></div>`;
}

/** The build tool's own import understands modules of the page. */
async function load<Value>(file: string): Promise<Value> {
  const options = { root: ROOT, configFile: false, logLevel: "error" } as const;
  const define = { "import.meta.env.WITH_DRIVER": false };
  const { module } = await runnerImport<{ default: Value }>(join(ROOT, file), { ...options, define });
  return module.default;
}

const round = (value: number) => +value.toFixed(4);
