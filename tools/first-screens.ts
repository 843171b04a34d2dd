export interface FirstScreen {
  /** Driver path of an element that becomes visible when the game can be played, and not before. */
  element: string;
  /** Seconds of intentional waiting before that. */
  fixedWait: number;
  /** Whether the first screen uses the 3D renderer, which needs antialiasing. */
  space: boolean;
  /** Limit for the compressed size of all downloads before the first sound is requested. */
  megabytes: number;
  /** The bundles that the first screen opens. The built page preloads their code and catalogs. */
  bundles: string[];
  /**
   * The atlases that the first screen loads, as "bundle/name", in order. The built page preloads them, except for late
   * ones.
   */
  sheets: RegExp[];
}

/** Used by the build and by `npm run bench start`. */
export const FIRST_SCREENS: Record<string, FirstScreen> = {
  game_a: {
    element: "m_buy/stoneSlot",
    fixedWait: 0.33,
    space: false,
    megabytes: 1.5,
    bundles: ["start", "logo", "resources", "kelto"],
    sheets: [
      /^logo\//,
      /^resources\/ui\//,
      /^kelto\/(places|shop)\//,
      /^kelto\/stone\//,
      /^kelto\/(shadows|res\/加工\/atlas)/,
    ],
  },
  game_b: {
    element: "PlotPage/plot1Nd",
    fixedWait: 0.75,
    space: false,
    megabytes: 1.5,
    bundles: ["start", "subResFrame", "publicRes", "plot", "figures"],
    sheets: [/^start\//, /^plot\/rain\//, /^publicRes\/ui\/atlas/, /^figures\/father/],
  },
  game_c: {
    element: "GoodsView/BtnStart",
    fixedWait: 0,
    space: true,
    megabytes: 1.1,
    bundles: ["main"],
    sheets: [
      /^main\/ui\/atlas/,
      /^main\/(load\/|cabinet\/(wall|shade))|shouzhuo.5/,
      /^main\/cabinet\/atlas|Tex\/(rock|crust|water)/,
    ],
  },
  game_d: {
    element: "_menu/store",
    fixedWait: 1.4,
    space: true,
    megabytes: 0.8,
    bundles: ["main"],
    sheets: [/^main\/(load|ui)\//, /^main\/texturl\//],
  },
};
