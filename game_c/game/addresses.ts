/**
 * Collects the paths of scenes, prefabs and pictures, so that the code that loads them and the
 * code that uses them share one spelling.
 */
export const Views = {
  load: "view/LoadView.scene",
  goods: "view/GoodsView.scene",
  game: "view/GameView.scene",
  coinDialog: "dialog/CoinDialog.scene",
  juDialog: "dialog/JuDialog.scene",
  superDialog: "dialog/SuperDialog.scene",
  tipsEarn: "prefab/TipsEarnPrefab",
  tipsCoin: "prefab/TipsCoinPrefab",
} as const;

/**
 * The number goes into the path unchecked: panelView(2) gives view/page/Panel2.prefab.
 */
export const panelView = (index: number) => `view/page/Panel${index}.prefab`;
export const workPicture = (mesh: string, grade: number) => `resources/showimg/${mesh}_${grade}.png`;
/** Position of the carving's foot in its picture, as fractions. */
export const WORK_FOOT = [0.5, 210 / 220] as const;

export const COIN = "resources/basic/img_icon_coin.png";
export const HAND = "resources/basic/hand.png";
