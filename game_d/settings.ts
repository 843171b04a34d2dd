import { page } from "#engine/page";

const OTHER_GAMES = [
  ["深海小鱼", "fish"],
  ["极速小车", "racer"],
  ["点球高手", "penalty"],
  ["寿司小店", "sushi"],
  ["火箭升空", "rocket"],
  ["甜甜圈工坊", "doughnut"],
  ["恐龙快跑", "dinosaur"],
  ["保龄球馆", "bowling"],
  ["积木城堡", "castle"],
  ["西瓜乐园", "melon"],
];
/** The game box has twelve places for ten games, so the first two are shown twice. */
const BOXED_GAMES = [...OTHER_GAMES, ...OTHER_GAMES.slice(0, 2)];

const askedVideos = import.meta.env.WITH_DRIVER ? page.query.videotimes : undefined;

/** Settings to fill in for a release. */
export const SETTINGS = {
  /** Number of rewarded videos available per session. */
  videotimes: Number(askedVideos ?? 999),
  /** True in host builds that are split into packages, where the level scene is loaded separately. */
  hasSubPackages: false,

  videoAdId: "0".repeat(32),
  bannerAdId: "0".repeat(32),
  insertAdId: "0".repeat(32),
  nativeAdIds: ["000000", "000001", "000002"],
  douyinVideoAdId: "",
  douyinAppIds: OTHER_GAMES.slice(0, 9).map(([, name]) => `example-${name}`),

  gameNames: BOXED_GAMES.map(([title]) => title),
  miniGameAppId: BOXED_GAMES.map(([, name]) => `com.example.${name}`),
};
