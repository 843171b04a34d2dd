import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import type { CoinType } from "../coins/coin-type";
import type { COMMAND_TYPE, MESSAGE_TYPE } from "../commands";
import type { BUILDING_HINT_TYPE, BUILDING_ID, GAME_ID } from "../enums";
import type { ComponentBase } from "../pages/component-base";
import type { ItemData } from "../save/records";
import type { ChatRow, ItemRow, OrnamentRow } from "../tables/rows";

/** An item that the player has selected in a bag. */
interface Picked {
  itemData: ItemData;
  itemConfig: ItemRow;
}

/** The data of each command. Commands that aren't listed have none. */
interface Carried {
  [COMMAND_TYPE.finishOpenWindowPage]: { buildingId?: BUILDING_ID; uiPath: string };
  [COMMAND_TYPE.coinFlyAct]: {
    coinType: CoinType;
    flyNum?: number;
    startNd?: Node;
    startWorldPos?: Point;
    flyTime?: number;
    completeCb?: () => void;
  };
  [COMMAND_TYPE.coinFlyToOther]: { coinType: CoinType; endNd?: Node };
  [COMMAND_TYPE.refreshCoin]: { coinType: CoinType; value: number };
  [COMMAND_TYPE.finishChatOption]: { chatConfig: ChatRow };
  [COMMAND_TYPE.releaseGameplay]: { gameId: GAME_ID };
  [COMMAND_TYPE.stallAddItem]: Picked & { stallPosId: number };
  [COMMAND_TYPE.stallSubItem]: { itemdata: ItemData; goldFlyFromNode: Node; succCb: () => void };
  [COMMAND_TYPE.refreshHouseProperty]: number;
  [COMMAND_TYPE.farmAddItem]: Picked & { farmPosId: number };
  [COMMAND_TYPE.closeMerchantItemBuildingHint]: ItemData | undefined;
  [COMMAND_TYPE.slicingAddItem]: Picked;
  [COMMAND_TYPE.sculptureAddItem]: Picked;
  [COMMAND_TYPE.selectedJadeSculptureModel]: OrnamentRow;
  [COMMAND_TYPE.auctionAddItem]: Picked & { autionStallId: number };
  [COMMAND_TYPE.refreshBuildingHint]: { buildingId?: BUILDING_ID; buildingHintType: BUILDING_HINT_TYPE };
  [COMMAND_TYPE.refreshBlowLevelItem]: number;
  [COMMAND_TYPE.finishContract]: BUILDING_ID;
  [COMMAND_TYPE.removeNeedlessTaskBtnUI]: ComponentBase;
  [COMMAND_TYPE.startDialogue]: BUILDING_ID;
}

export type DataOf<Command extends COMMAND_TYPE> = Command extends keyof Carried ? Carried[Command] : undefined;

/** A `switch` on `command` narrows the type of `data`. */
export type Message = {
  [Command in COMMAND_TYPE]: { type: MESSAGE_TYPE; command: Command; data: DataOf<Command> };
}[COMMAND_TYPE];
