export interface FirstScreen {
  /** The driver's path of something that is visible once the game can be played, and not before. */
  element: string;
  /** Seconds that the game waits on purpose on its way there. */
  fixedWait: number;
  /** It starts the 3D renderer too, on a screen with antialiasing. */
  space: boolean;
  /** What it may need to download, as it travels; what is asked for after the first sound doesn't count. */
  megabytes: number;
  /** The bundles that it opens on its way there. The built page asks for their code and catalogs ahead. */
  bundles: string[];
  /** The sheets that it loads on its way there, "bundle/name", in their order. The page asks for them ahead, but for late ones. */
  sheets: RegExp[];
}

/** For the build and for `npm run bench start`. */
export const FIRST_SCREENS: Record<string, FirstScreen> = {
  game_a: {
    element: "m_buy/stoneSlot",
    fixedWait: 0.33,
    space: false,
    megabytes: 1.5,
    bundles: ["start", "logo", "resources", "kelto"],
    sheets: [/^logo\//, /^resources\/ui\//, /^kelto\/(places|shop)\//, /^kelto\/stone\//],
  },
  game_b: {
    element: "PlotPage/plot1Nd",
    fixedWait: 0.75,
    space: false,
    megabytes: 1.5,
    bundles: ["start", "subResFrame", "publicRes", "plot", "figures"],
    sheets: [/^start\//, /^plot\/rain\//, /^publicRes\/ui\/atlas/],
  },
  game_c: {
    element: "GoodsView/BtnStart",
    fixedWait: 0,
    space: true,
    megabytes: 1.1,
    bundles: ["main"],
    sheets: [
      /^main\/(load\/|cabinet\/(wall|shade)|ui\/atlas)|shouzhuo.5/,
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
