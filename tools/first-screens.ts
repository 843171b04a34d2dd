export interface FirstScreen {
  /** The driver's path of something that is visible once the game can be played, and not before. */
  element: string;
  /** Seconds that the game waits on purpose on its way there. */
  fixedWait: number;
  /** It starts the 3D renderer too. */
  space: boolean;
}

/** For `npm run bench start`. */
export const FIRST_SCREENS: Record<string, FirstScreen> = {
  game_a: { element: "m_buy/stoneSlot", fixedWait: 0.33, space: false },
  game_c: { element: "GoodsView/BtnStart", fixedWait: 0.4, space: true },
  game_d: { element: "_menu/store", fixedWait: 1.4, space: true },
};
