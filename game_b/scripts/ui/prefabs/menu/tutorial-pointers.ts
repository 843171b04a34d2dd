import { AREA_TYPE, GameUtil, GUIDE_STAGE } from "../../../core";

export interface TutorialPointer {
  stage: GUIDE_STAGE;
  button: "goOutBtn" | "houseBtn" | "richAreaBtn" | "slumBtn";
  /** True: a spotlight; false: a finger. */
  isSpotlight: boolean;
}

const { stall, shop, mountain, finishMountainBackHouse, quarry, wish, hunt, fish, farm } = GUIDE_STAGE;
const { jade, toPub, jadeSlicing, jadeSculpture, getMoney1, getMoney2 } = GUIDE_STAGE;

const towards =
  (isSpotlight: boolean) =>
  (button: TutorialPointer["button"], ...stages: GUIDE_STAGE[]): TutorialPointer[] =>
    stages.map((stage) => ({ stage, button, isSpotlight }));
const spotlight = towards(true);
const finger = towards(false);

const toMoney = (button: TutorialPointer["button"]) =>
  lacksMoney() ? [...spotlight(button, getMoney1), ...finger(button, getMoney2)] : [];

/** The elements of a district's HUD at which stages of the tutorial start. */
export function tutorialPointers(area: AREA_TYPE): TutorialPointer[] {
  switch (area) {
    case AREA_TYPE.house:
      return [
        ...spotlight("goOutBtn", stall, shop, mountain),
        ...finger("goOutBtn", quarry, wish, hunt, fish, farm, jade, toPub, jadeSlicing, jadeSculpture),
        ...toMoney("goOutBtn"),
      ];
    case AREA_TYPE.slum:
      return [
        ...spotlight("houseBtn", finishMountainBackHouse),
        ...finger("richAreaBtn", jade, toPub, jadeSlicing, jadeSculpture),
      ];
    case AREA_TYPE.richArea:
      return toMoney("slumBtn");
    case AREA_TYPE.refuge:
      return [];
  }
}

function lacksMoney(): boolean {
  const { bMoney, bEnough } = GameUtil.isTaskEnoughMoney();
  return bMoney && !bEnough;
}
