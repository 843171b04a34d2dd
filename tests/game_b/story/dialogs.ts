import type { ItemData } from "../../../game_b/scripts/core/save/records";
import type { Errand } from "./errands";
import { driver, game, wantsVideo } from "./game";
import type { Hands } from "./hands";
import { gold, goodsForSale } from "./money";
import { dataOf } from "./screen";
import { centreOf, tap, tapAt, tapEntry, wait } from "./touch";
import { leave } from "./ways";

const confirm = (page: string) => async () => (await tap(`${page}/sureBtn`)) || wait(0.3);
const fight = (page: string) => async () => (await tap(`${page}/attackBtn`)) || wait(0.4);
const watch = () => wait(1);

/** Whether the item of the bag is what the player wants to use on the page below. */
function isFor(errand: Errand | undefined, itemData: ItemData): boolean {
  if (errand?.page === "StallPage") return goodsForSale().includes(itemData);
  if (errand?.page !== "JadeSculpturePage") return true;
  const models = game.core.config.getJadeSculptureConfig(itemData.itemId);
  return models.some(({ AccId }) => AccId === errand.itemId);
}

/** Dialogs that must be answered first, whatever the player intended to do. */
export const DIALOGS: Hands = {
  async GetItemPage() {
    if (wantsVideo() && (await tap("GetItemPage/getDoubleAwardBtn"))) return;
    return (await tap("GetItemPage/getAwardBtn")) || wait(0.3);
  },
  ChatMemoryPage: confirm("ChatMemoryPage"),
  JadeSlicingResultPage: confirm("JadeSlicingResultPage"),
  JadeSculptureResultPage: confirm("JadeSculptureResultPage"),
  GamePlanPage: () => leave("GamePlanPage"),
  DownstairsPage: watch,
  JadePlotPage: watch,
  SlapPage: fight("SlapPage"),
  BoxingPage: fight("BoxingPage"),

  async GuidePage() {
    const place = driver.find("GuidePage/fingerClickNd")?.visible && centreOf("GuidePage/guideMaskNd");
    if (place) await tapAt(place);
    else await wait(0.3);
  },

  async ContractPage() {
    const { goldNum } = this.node.getComponent("ContractPage") as unknown as { goldNum: number };
    if (gold() < goldNum) return leave("ContractPage");
    return (await tap("ContractPage/sureBtn")) || wait(0.3);
  },

  async BagPage2(errand) {
    const cells = dataOf<{ itemData: ItemData }>(this.node, "BagItem");
    const index = cells.findIndex(({ itemData }) => isFor(errand, itemData));
    if (index >= 0) return tapEntry(`BagPage2/BagItem[${index}]`);
    await wait(0.5);
    return leave("BagPage2");
  },
  BagDetailPage: confirm("BagDetailPage"),
};
