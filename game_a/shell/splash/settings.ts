import { page, parseQuery } from "#engine/page";

/** In development, the address may set them too: "?scene=splash://Splash&VITE_ID_SERVICE=http://…". */
const asked: Record<string, string | undefined> = import.meta.env?.WITH_DRIVER ? parseQuery(page.address) : {};

/** Names and ID numbers never travel in the clear, whatever address the operator has entered. */
const overHttps = (address = "") => address.trim().replace(/^(https?:)?(\/\/)?(?=.)/i, "https://");

/**
 * What an operator sets in the environment of a build that begins with the splash scene. Both servers must allow requests
 * from the game's page (CORS).
 */
export const SETTINGS = {
  /** Checks names against ID numbers; a relay of the operator's own keeps the access code out of the app. */
  idService: asked.VITE_ID_SERVICE ?? overHttps(import.meta.env?.VITE_ID_SERVICE),
  appcode: asked.VITE_ID_APPCODE ?? import.meta.env?.VITE_ID_APPCODE ?? "",
  /** A server that can be trusted with today's date, and lets the page read its "Date" header. */
  timeServer: asked.VITE_TIME_SERVER ?? overHttps(import.meta.env?.VITE_TIME_SERVER),
  splashAdId: asked.VITE_SPLASH_AD ?? import.meta.env?.VITE_SPLASH_AD ?? "",
};
