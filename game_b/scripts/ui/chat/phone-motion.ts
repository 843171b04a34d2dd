import type { Node } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";
import type { ComponentBase } from "../../core";

const SECONDS = 0.3;
/** Position below the lowest screen. */
const DOWN = 1700;

const pause = () => new Promise<void>((done) => tween({}).delay(SECONDS).call(done).start());

type Page = ComponentBase["rc"];

const partsOf = (page: Page) => ({ phone: page.get("phoneNd"), around: [page.get("groundNd"), page.get("topNd")] });

/** Moves the phone into the screen, and fades in the background. */
export async function raisePhone(page: Page): Promise<void> {
  const { phone, around } = partsOf(page);
  stopTweens(phone);
  const { y } = phone;
  phone.y = y - DOWN;
  tween(phone).to(SECONDS, { y }, { easing: ease.backOut }).start();
  for (const node of around) {
    stopTweens(node);
    node.opacity = 0;
    tween(node)
      .to(SECONDS / 2, { opacity: 255 })
      .start();
  }
  await pause();
}

export async function lowerPhone(page: Page): Promise<void> {
  const { phone, around } = partsOf(page);
  stopTweens(phone);
  tween(phone)
    .to(SECONDS, { y: phone.y - DOWN }, { easing: ease.sineIn })
    .start();
  for (const node of around) {
    stopTweens(node);
    tween(node)
      .delay(SECONDS / 2)
      .to(SECONDS / 2, { opacity: 0 })
      .start();
  }
  await pause();
}

/** Slides an app in from the right, or out to the right. */
export async function slideApp(app: Node, isIn: boolean): Promise<void> {
  stopTweens(app);
  const { x, width } = app;
  if (isIn) app.x = x + width;
  tween(app)
    .to(SECONDS, { x: isIn ? x : x + width }, { easing: isIn ? ease.cubicOut : ease.cubicIn })
    .start();
  await pause();
}
