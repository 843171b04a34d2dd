import type { Node } from "#engine/node";
import { driver, wantsVideo } from "./game";
import type { Hands } from "./hands";
import { nodeCalled } from "./screen";
import { drag, sees, tap, wait } from "./touch";

const BOARDS = [1, 2, 3, 4];
const FIELD = { x: 195, y: 600 };
const QUARTER = 90;
/** Seconds for which the rope is charged, to reach each of the roads. */
const CHARGE = [0.03, 0.11, 0.2];

const search = (page: string) => async () => {
  if (wantsVideo() && (await tap(`${page}/openFiveBtn`))) return;
  return (await tap(`${page}/openOneBtn`)) || wait(0.5);
};

/** What to do on pages where items can be found for free. */
export const GATHERING: Hands = {
  QuarryPage: search("QuarryPage"),
  WishPage: search("WishPage"),
  FisheryPage: search("FisheryPage"),

  async MountainPage() {
    for (const board of BOARDS) if (await tap(`MountainPage/board_${board}`)) return;
    await wait(0.5);
  },

  /** Taps three times, each when the pointer is in the middle of a target. */
  async FishingPage() {
    const { turnSpeed } = this.node.getComponent("FishingPage") as unknown as { turnSpeed: number };
    if (!turnSpeed || !sees("FishingPage/sureBtn")) return wait(0.5);
    const angle = nodeCalled(this.node, "$boatAnchorNd").angle % QUARTER;
    await wait((QUARTER - angle) / turnSpeed);
    await tap("FishingPage/sureBtn");
  },

  async HuntPage() {
    if (await tap("HuntPage/openOneBtn")) return;
    if (sees("HuntPage/throwProgressNd")) {
      const road = [0, 1, 2].find((road) => !hasPeople(nodeCalled(this.node, `huntLayer_${road + 1}`)));
      return drag([FIELD], CHARGE[road ?? 0]);
    }
    if (!sees("HuntPage/dragProgressNd")) return wait(0.3);
    for (let pulls = 0; pulls < 10; pulls++) await driver.tap(FIELD);
    await wait(0.1);
  },

  async PubPage() {
    for (const button of ["sureBtn", "play2Btn", "playBtn"]) if (await tap(`PubPage/${button}`)) return;
    await wait(0.5);
  },
};

/** People yield no items. */
const hasPeople = (road: Node): boolean =>
  road.children.some((runner) => {
    const { data } = runner.getComponent("HuntItem") as unknown as { data?: { bPeople: boolean } };
    return data?.bPeople;
  });
