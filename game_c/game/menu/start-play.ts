import { openDialog, type StageNode, stage, timer } from "#engine/stage";
import { Fw } from "../../framework";
import { Views } from "../addresses";
import { adService } from "../ads/ad-service";
import { CoinManager } from "../coins/coin-manager";
import { FREE_COINS } from "../dialogs/coin-dialog";
import { GoodsControl } from "../goods-control";
import { MineLevelGenerator } from "../mine-level-generator";
import { GameEvent, superCooldown } from "../names";
import { openScreen } from "../open-screen";
import { endPlay, keepWorth } from "../unfinished-play";

const ABOVE_DIALOG = 270;

/** True from the payment until the play screen has opened, or failed to open. */
let isStarting = false;

export const isPlayStarting = () => isStarting;

/** Pays for a set of stones, and opens the play screen for a carving. The price rises from the node that was tapped. */
export function buyBatch(goodsId: number, tapped: StageNode): void {
  if (isStarting) return;
  const price = MineLevelGenerator.I.getLevelData2Price(Fw.state.level, Fw.state.isSuper);
  if (price > Fw.state.coin) {
    Fw.sound.playSound("refusal");
    Fw.platform.msg("金币不足", { y: ABOVE_DIALOG });
    openDialog(Views.coinDialog);
    return;
  }
  isStarting = true;
  Fw.state.coin -= price;
  keepWorth({ coins: price });
  Fw.state.selectGoodsId = goodsId;
  Fw.sound.playSound("coin");
  payVisibly();
  Fw.emit(GameEvent.TipsCoinAni, [-price, tapped.x, tapped.y - tapped.height / 2 + tapped.parent!.y]);
  adService.exportBeforePlay(async () => {
    if (await openPlayScreen()) {
      timer.afterFrames(2, null, () => Fw.emit(GameEvent.GuideGameView));
      return;
    }
    giveBack(price);
  });
}

/** Coins fly from the counter to the middle of the shelf, which appears meanwhile. */
function payVisibly(): void {
  const { x, y } = CoinManager.I.counterPlace;
  CoinManager.I.playAni({ x, y, toX: stage.width / 2, toY: stage.height / 2, count: 6 });
}

/** Paid by a video, and without a guide. */
export async function enterSuperMine(): Promise<void> {
  isStarting = true;
  keepWorth({ coins: FREE_COINS });
  Fw.state.btnSuperNext = timer.now + superCooldown;
  Fw.state.isSuper = true;
  Fw.state.selectGoodsId = GoodsControl.I.maxId;
  Fw.sound.playSound("superMine");
  if (await openPlayScreen()) return;
  Fw.state.btnSuperNext = 0;
  Fw.state.isSuper = false;
  giveBack(FREE_COINS);
}

function giveBack(coins: number): void {
  Fw.state.coin += coins;
  endPlay();
}

async function openPlayScreen(): Promise<boolean> {
  const isOpen = await openScreen(Views.game);
  isStarting = false;
  return isOpen;
}
