import { clamp, lerp, type Point } from "#engine/math";
import { ease, seededRandom, stopTweens, tween } from "#engine/time";
import { type UiComponent, UiLoader, type UiObject, UiRoot } from "#engine/ui";
import { SALE } from "./sale-burst";

const NAME = "flyingCoin";
const SIZE = 60;
const FLIGHT = 0.42;
const APART = 0.035;
const MOST = 26;

const scatter = seededRandom(1);
const around = (radius: number) => (scatter() * 2 - 1) * radius;

/**
 * Animates coins that fly up to the header's coin icon for income, or fall from it for a payment. They come from what has
 * just been sold, or from the middle of the page.
 */
export function flyCoins(home: UiComponent, change: number): void {
  const purse = home.getChildByName("_coin");
  const root = UiRoot.current;
  if (!root || !purse?.isOnStage) return;
  const mouth = home.toBox(purse, root);
  const count = clamp(Math.round(Math.sqrt(Math.abs(change)) / 4), 3, MOST);
  const source = root.children.findLast(({ name }) => name === SALE) ?? { x: root.width / 2, y: root.height * 0.4 };
  for (let at = 0; at < count; at++) {
    const from = { x: source.x + around(130), y: source.y + around(110) };
    if (change < 0) spill(addCoin(root), mouth, at).start();
    else
      gather(addCoin(root), from, mouth, at)
        .call(() => jolt(purse))
        .start();
  }
}

/** Moves what celebrates a sale above the dark overlay of the next question, whose card is added later. */
export function raiseCoins(root: UiRoot): void {
  for (const shown of root.children.filter(({ name }) => name === SALE || name === NAME)) root.addChild(shown);
}

function addCoin(root: UiRoot): UiLoader {
  const coin = Object.assign(new UiLoader(), { name: NAME, url: "resources://gold", alpha: 0 });
  coin.setSize(SIZE, SIZE);
  coin.setPivot(0.5, 0.5, true);
  coin.node.setLayerDeep(root.node.layer);
  return root.addChild(coin);
}

function gather(coin: UiLoader, from: Point, purse: Point, place: number) {
  return fly(coin, place, (share) => {
    coin.setPosition(lerp(from.x, purse.x, ease.sineIn(share)), lerp(from.y, purse.y, ease.backIn(share)));
    coin.alpha = Math.min(1, share * 6);
  });
}

function spill(coin: UiLoader, purse: Point, place: number) {
  const [across, down] = [130 + around(110), 260 + around(60)];
  return fly(coin, place, (share) => {
    coin.setPosition(purse.x + across * share, purse.y + down * ease.quadIn(share));
    coin.alpha = Math.min(1, (1 - share) * 3);
  });
}

/** Moves a spinning coin, and destroys it at the end. */
function fly(coin: UiLoader, place: number, move: (share: number) => void) {
  const flight = { share: 0 };
  const onUpdate = () => {
    move(flight.share);
    coin.scaleX = Math.max(0.25, Math.abs(Math.cos(place + flight.share * 6)));
  };
  coin.rotation = around(30);
  return tween(flight)
    .delay(place * APART)
    .to(FLIGHT, { share: 1 }, { onUpdate })
    .call(() => coin.destroy());
}

function jolt(purse: UiObject): void {
  stopTweens(purse);
  purse.setScale(1.2);
  tween(purse).to(0.16, { scaleX: 1, scaleY: 1 }, { easing: ease.quadOut }).start();
}
