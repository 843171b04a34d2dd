export { D3ResTable } from "./d3-res-table";
export { GameView } from "./game-view";
