export interface LevelRow {
  /** Milliseconds between two payments. */
  cd: number;
  earn: number;
  /** Coins earned for finishing the carving in this grade. */
  price: number;
}

export interface GoodsRow {
  id: number;
  /** Key of its motto. */
  mean: string;
  motto: string;
  meshName: string;
  mesh: string;
  /** Fraction of the texture that must be polished to finish it. */
  texRate: number;
  unlockStar: number;
  cd: number;
  lvConf: Record<number, LevelRow>;
}

const PAY = [
  { earn: 5, price: 100 },
  { earn: 10, price: 200 },
  { earn: 20, price: 400 },
  { earn: 30, price: 600 },
  { earn: 60, price: 1000 },
];
/** Short for the first carving, so that new players soon see that carvings earn coins. */
const FIRST_CD = 3000;

const WORKS = [
  { mean: "fgjx", motto: "富贵吉祥", meshName: "手镯", mesh: "shouzhuo", texRate: 0.9, unlockStar: 0 },
  { mean: "wsry", motto: "万事如意", meshName: "戒指", mesh: "jiezhi", texRate: 0.5, unlockStar: 2 },
  { mean: "grxz", motto: "贵人相助", meshName: "如意", mesh: "ruyi", texRate: 0.6, unlockStar: 4 },
  { mean: "cyht", motto: "财运亨通", meshName: "七彩葫芦", mesh: "hulu", texRate: 0.9, unlockStar: 8 },
  { mean: "dzht", motto: "大展宏图", meshName: "白菜", mesh: "baicai", texRate: 0.9, unlockStar: 12 },
  { mean: "xljr", motto: "祥龙吉瑞", meshName: "张飞", mesh: "zhangfei", texRate: 0.85, unlockStar: 18 },
  { mean: "yffs", motto: "一帆风顺", meshName: "关羽", mesh: "guanyu", texRate: 0.9, unlockStar: 23 },
  { mean: "hjhl", motto: "合家欢乐", meshName: "刘备", mesh: "liubei", texRate: 0.9, unlockStar: 27 },
  { mean: "xwfg", motto: "兴旺富贵", meshName: "香炉", mesh: "xianglu", texRate: 0.45, unlockStar: 30 },
];

export const GoodsTable: Record<number, GoodsRow> = Object.fromEntries(
  WORKS.map((work, index) => {
    const [id, cd] = [index + 1, 10_000 + index];
    const levels = PAY.map((pay, below) => [below + 1, { ...pay, cd: id === 1 && below === 0 ? FIRST_CD : cd }]);
    return [id, { ...work, id, cd, lvConf: Object.fromEntries(levels) }];
  }),
);
