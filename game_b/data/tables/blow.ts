import type { BlowRow } from "../../scripts/core/tables/rows";

export const blow: BlowRow[] = [
  {
    Id: 1,
    NpcId: 9001,
    Name: "关卡1",
    Groove: 50,
    Skill: [5, 8],
    Time: 60,
    Unlock: 0,
    Talk: [
      [30, [2, 3, 4, 5]],
      [60, [6, 7]],
      [85, [8, 9]],
      [100, [10]],
    ],
  },
  {
    Id: 2,
    NpcId: 9001,
    Name: "关卡2",
    Groove: 100,
    Skill: [8, 5],
    Time: 60,
    Unlock: 3,
    Talk: [
      [30, [2, 3, 4, 5]],
      [60, [6, 7]],
      [85, [8, 9]],
      [100, [10]],
    ],
  },
  {
    Id: 3,
    NpcId: 9001,
    Name: "关卡3",
    Groove: 150,
    Skill: [10, 5],
    Time: 60,
    Unlock: 3,
    Talk: [
      [30, [2, 3, 4, 5]],
      [60, [6, 7]],
      [85, [8, 9]],
      [100, [10]],
    ],
  },
  {
    Id: 4,
    NpcId: 9001,
    Name: "关卡4",
    Groove: 200,
    Skill: [20, 5],
    Time: 60,
    Unlock: 3,
    Talk: [
      [30, [2, 3, 4, 5]],
      [60, [6, 7]],
      [85, [8, 9]],
      [100, [10]],
    ],
  },
];
