export { RankList } from "./rank-list";
export { RankView } from "./rank-view";
