import { expect, type Game, shows } from "#tests/play";
import { begindata, beginmdata, type GameData, type MissionData } from "../../game_d/global/records";

/** The driver's date. */
export const TODAY = { day: 2, month: 0, year: 2026 };
export const A_DAY = 24 * 3600;

/** The save of a player who has already played today. */
export function saved(data: Partial<GameData> = {}, missions: Partial<MissionData> = {}): Record<string, string> {
  return {
    GameData: JSON.stringify({ ...begindata, ...data }),
    MissionData: JSON.stringify({ ...beginmdata, ...missions }),
    Data_Day: "20260102",
  };
}

export const owning = (...skins: number[]): number[][] =>
  begindata.skindata.map((flags, row) => flags.map((_, column) => Number(skins.includes(9 * row + column))));

export const record = async (game: Game): Promise<GameData> => JSON.parse((await game.storage()).GameData);
export const missions = async (game: Game): Promise<MissionData> => JSON.parse((await game.storage()).MissionData);
export const gold = async (game: Game): Promise<number> => (await record(game)).mygoldnum;

/** From the loading screen to the menu, with the first tool head in place. */
export async function start(game: Game): Promise<void> {
  await game.until("_menu/store");
  await game.step(0.75);
}

/** Taps an element, and waits until something has opened or closed. */
export async function use(game: Game, path: string): Promise<void> {
  await game.tap(path);
  await game.step(0.6);
}

/** Touches the play area to close the menu, and declines a trial skin. */
export async function leaveMenu(game: Game): Promise<void> {
  const { width, height } = game.page.viewportSize()!;
  await game.tap({ x: width / 2, y: height / 2 });
  await game.step(0.6);
  if (await shows(game, "_shiyong/close")) await use(game, "_shiyong/close");
  expect(await shows(game, "_menu")).toBe(false);
}
