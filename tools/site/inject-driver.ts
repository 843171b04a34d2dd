import type { Plugin } from "vite";

const DRIVEN = /^\/(game_[a-z]\/index|tools\/gallery\/tile)\.html$/;

/** Adds the driver before all other scripts of a page. */
export function injectDriver(): Plugin {
  const tag = '<script type="module" src="/tools/driver/index.ts"></script>';
  return {
    name: "inject-driver",
    transformIndexHtml: {
      order: "pre",
      handler: (html, { path }) => (DRIVEN.test(path) ? html.replace("<script", `${tag}<script`) : html),
    },
  };
}
