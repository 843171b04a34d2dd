export interface FirstScreen {
  /** The driver's path of something that is visible once the game can be played, and not before. */
  element: string;
  /** Seconds that the game waits on purpose on its way there. */
  fixedWait: number;
  /** It starts the 3D renderer too, on a screen with antialiasing. */
  space: boolean;
  /** The sheets that it loads on its way there, in their order. The built page asks for them ahead, but for late ones. */
  sheets: RegExp[];
}

/** For the build and for `npm run bench start`. */
export const FIRST_SCREENS: Record<string, FirstScreen> = {
  game_a: {
    element: "m_buy/stoneSlot",
    fixedWait: 0.33,
    space: false,
    sheets: [/^(front|window|\.\/)/, /^ui\//, /^(places|shop)\//, /^stone\//],
  },
  game_c: {
    element: "GoodsView/BtnStart",
    fixedWait: 0,
    space: true,
    sheets: [/^(load\/|cabinet\/(wall|shade)|ui\/atlas)|shouzhuo.5/, /^cabinet\/atlas|Tex\/(rock|crust|water)/],
  },
  game_d: { element: "_menu/store", fixedWait: 1.4, space: true, sheets: [/^(load|ui)\//, /^texturl\//] },
};
