export enum GameStep {
  select,
  /** The small saw is being moved into place, or a stone that was sawn before waits for a button. */
  selectCutWait,
  selectCut,
  selectShow,
  cut,
  cutResShow,
  put,
  polish,
  result,
}

/** What a sawn face shows: no jade, a trace of it, or jade. */
export enum CutFace {
  no,
  half,
  yes,
}

/** Used in place of a `CutFace` for an end that hasn't been sawn. */
export const NOT_CUT = -1;

export enum JadeLevel {
  null,
  lv1,
  lv2,
  lv3,
  lv4,
  lv5,
}

export enum Currency {
  coin = "coin",
  star = "star",
}

/** Events for a single object have its key appended: a stone's id, a carving's id, or "GoodsMask". */
export enum GameEvent {
  Position = "Position",
  Rotation = "Rotation",
  Scale = "Scale",
  Remove = "Remove",
  StarChange = "StarChange",
  GoodsEarn = "GoodsEarn",
  StoneSelect = "StoneSelect",
  StoneUnSelect = "StoneUnSelect",
  StoneHideLeft = "StoneHideLeft",
  StoneHideRight = "StoneHideRight",
  StoneHideMidRight = "StoneHideMidRight",
  StoneSelectCutRes = "StoneSelectCutRes",
  StoneRemove = "StoneRemove",
  TabPanel = "TabPanel",
  ShowJuXiao = "ShowJuXiao",
  HideJuXiao = "HideJuXiao",
  ShowJuDa = "ShowJuDa",
  HideJuDa = "HideJuDa",
  ShowPaoguang = "ShowPaoguang",
  HidePaoguang = "HidePaoguang",
  Polish = "Polish",
  PolishComplete = "PolishComplete",
  PolishProgress = "PolishProgress",
  MoreCoinAni = "MoreCoinAni",
  TipsCoinAni = "TipsCoinAni",
  DiaokeAni = "DiaokeAni",
  CompleteAni = "CompleteAni",
  OpenExportView = "OpenExportView",
  GuideGoodsView = "GuideGoodsView",
  GuideGameView = "GuideGameView",
}

/** In milliseconds. */
export const superCooldown = 300_000;
export const startCoin = 1000;

export const d3Dir = "d3/models/";
export const d3TexDir = "d3/models/Assets/Art/Tex/B/";
export const texDir = "B/";
