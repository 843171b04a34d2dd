import { lerp, type Point } from "#engine/math";
import { StageImage, type StageNode, timer, tweenTo } from "#engine/stage";
import { seededRandom } from "#engine/time";

export const FLYING_COIN = "texturl/finish/gold.png";

const COINS = 10;
const [INTERVAL_MS, FLIGHT_MS] = [50, 200];

const scatter = seededRandom(1);

/** Creates a stream of coins that fly to a target, each along its own arc. */
export function flyCoins(over: StageNode, from: Point, to: Point, onArrival: (isLast: boolean) => unknown): void {
  for (let index = 1; index <= COINS; index++)
    timer.after(index * INTERVAL_MS, over, () => flyCoin(over, from, to, () => onArrival(index === COINS)));
}

function flyCoin(over: StageNode, from: Point, to: Point, onArrival: () => unknown): void {
  const coin = over.addChild(new StageImage("flying-coin"));
  coin.skin = FLYING_COIN;
  coin.zOrder = 5;
  coin.setPivot(0.5, 0.5, true);
  const bend = { x: (from.x + to.x) / 2 - 400 + 800 * scatter(), y: (from.y + to.y) / 2 - 400 + 800 * scatter() };
  const flight = { share: 0 };
  const place = () => {
    const { share } = flight;
    const along = (axis: "x" | "y") =>
      lerp(lerp(from[axis], bend[axis], share), lerp(bend[axis], to[axis], share), share);
    coin.setPosition(along("x"), along("y"));
    coin.setScale(lerp(1.7, 1.1, share));
  };
  const onComplete = () => {
    coin.destroy();
    onArrival();
  };
  place();
  tweenTo(flight, { share: 1 }, FLIGHT_MS, { onUpdate: place, onComplete });
}
