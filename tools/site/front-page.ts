import type { Plugin } from "vite";
import { games } from "../project.ts";

const TITLES: Record<string, string> = { game_a: "Marvoly", game_b: "Ferrimo", game_c: "Jade", game_d: "Brandle" };

const STYLE = `
  body { display: grid; place-content: center; gap: 32px; min-height: 100vh; margin: 0; background: #14161a;
    color: #e9e6df; font: 18px system-ui, sans-serif; text-align: center }
  nav { display: flex; flex-wrap: wrap; gap: 28px; justify-content: center }
  a { color: inherit; text-decoration: none }
  a:hover, body > a { color: #5fd0a0 }
  span { display: block; width: 230px; aspect-ratio: 390 / 844; margin-bottom: 14px; border-radius: 20px;
    background: #252932 center / cover; box-shadow: 0 0 0 4px #050506, 0 0 0 5px #343a46 }`;

/** The start page of the development server, with links to the games and the gallery. */
export function frontPage(): Plugin {
  const link = (game: string) =>
    `<a href="${game}/"><span style="background-image: url(docs/${game}.webp)"></span>${TITLES[game] ?? game}</a>`;
  const page = () => `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
    <link rel="icon" href="data:,"><title>Four games</title><style>${STYLE}</style>
    <nav>${games().map(link).join("")}</nav><a href="tools/gallery/">Gallery</a>`;
  return {
    name: "front-page",
    configureServer({ middlewares }) {
      middlewares.use((request, response, next) =>
        request.url === "/" ? response.writeHead(200, { "content-type": "text/html" }).end(page()) : next(),
      );
    },
  };
}
