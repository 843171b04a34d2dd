export { SettingView } from "./setting-view";
export { SubEndData, SubEndView } from "./sub-end-view";
export { SubGamesView } from "./sub-games-view";
export { SubLevelsView } from "./sub-levels-view";
export { SubgameBtn } from "./subgame-btn";
export { TipsSubGameView } from "./tips-sub-game-view";
