import type { Node } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";

const SECONDS = 0.3;
/** Below the lowest screen. */
const DOWN = 1700;

const pause = () => new Promise<void>((done) => tween({}).delay(SECONDS).call(done).start());

/** The hand lifts the phone into sight; what lies behind fades in. */
export async function raisePhone(phone: Node, ground: Node): Promise<void> {
  for (const node of [phone, ground]) stopTweens(node);
  const { y } = phone;
  phone.y = y - DOWN;
  phone.angle = -7;
  ground.opacity = 0;
  tween(phone).to(SECONDS, { y, angle: 0 }, { easing: ease.backOut }).start();
  tween(ground)
    .to(SECONDS / 2, { opacity: 255 })
    .start();
  await pause();
}

export async function lowerPhone(phone: Node, ground: Node): Promise<void> {
  for (const node of [phone, ground]) stopTweens(node);
  tween(phone)
    .to(SECONDS, { y: phone.y - DOWN, angle: -5 }, { easing: ease.sineIn })
    .start();
  tween(ground)
    .delay(SECONDS / 2)
    .to(SECONDS / 2, { opacity: 0 })
    .start();
  await pause();
}

/** An app comes in from the right, or leaves that way. */
export async function slideApp(app: Node, isIn: boolean): Promise<void> {
  stopTweens(app);
  const { x, width } = app;
  if (isIn) app.x = x + width;
  tween(app)
    .to(SECONDS, { x: isIn ? x : x + width }, { easing: isIn ? ease.cubicOut : ease.cubicIn })
    .start();
  await pause();
}
