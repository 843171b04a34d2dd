import { page, parseQuery } from "#engine/page";

/** In development, the address may set them too: "?scene=splash://Splash&VITE_ID_SERVICE=http://…". */
const given: Record<string, string | undefined> = {
  ...import.meta.env,
  ...(import.meta.env?.WITH_DRIVER ? parseQuery(page.address) : {}),
};

/**
 * What an operator sets in the environment of a build that begins with the splash scene. Both servers must allow requests
 * from the game's page (CORS).
 */
export const SETTINGS = {
  /** Checks names against ID numbers; a relay of the operator's own keeps the access code out of the app. */
  idService: given.VITE_ID_SERVICE ?? "",
  appcode: given.VITE_ID_APPCODE ?? "",
  /** A server that can be trusted with today's date, and lets the page read its "Date" header. */
  timeServer: given.VITE_TIME_SERVER ?? "",
  splashAdId: given.VITE_SPLASH_AD ?? "",
};
