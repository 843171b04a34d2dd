import { assets } from "#engine/assets";
import { PICTURE, Sprite } from "#engine/draw";
import { box, middle, part, picture, text } from "#engine/layout";
import { UiPackage } from "#engine/ui";
import { tile } from "#tools/tile";
import { GOLDEN, sized, slate } from "../../assets/pieces";
import { SpriteUiUrl } from "./sprite-ui-url";
import { Timer } from "./timer";
import "./sprite-ext";

const CARVINGS = ["fo", "guanyin", "pingan", "hulu"].map((name) => `res/加工/${name}_ui`);
const STEP = 2;

const plate = (name: string, y: number) =>
  box(name, { ...middle(375, y, 600, 330) }, [
    slate({ w: 600, h: 330 }),
    box("shown", { ...middle(160, 165, 220, 220), parts: [part(Sprite, { sizing: "node" })] }),
    text("", name, sized(GOLDEN, 38), middle(420, 165)),
  ]);

const plates = box("plates", {}, [
  picture("", "kelto://places/counter"),
  picture("", "resources://gold", { hidden: true }),
  plate("SpriteUiUrl", 440),
  plate("sprite.url", 800),
  plate("Timer", 1160),
]);

export const displays = tile("Scene components: pictures by address, and a timer", async ({ add, button }) => {
  await UiPackage.load("draft", "ui/Draft");
  const scene = await add(plates);
  const [item, picture, clock] = scene.children.slice(2).map((node) => node.getChildByName("shown")!);

  const ui = item.addComponent(SpriteUiUrl, { url: "ui://Draft/gourd" });
  const sprite = picture.getComponent(Sprite)!;
  sprite.bundle = "kelto";
  sprite.url = CARVINGS[0];

  const dial = clock.getComponent(Sprite)!;
  Object.assign(dial, { frame: assets.get(PICTURE, "resources://gold"), fill: "radial", fillStart: 0.25 });
  const timer = new Timer(STEP);
  const next = () => {
    sprite.url = CARVINGS[(CARVINGS.indexOf(sprite.url) + 1) % CARVINGS.length];
  };
  timer.callback = next;
  dial.schedule((dt) => {
    timer.update(dt);
    dial.fillRange = timer.step > 0 ? -timer.progress : -1;
  });

  button("Another UI picture", () => {
    ui.urlStr = ui.url.endsWith("gourd") ? "ui://Draft/dragon" : "ui://Draft/gourd";
  });
  button("Another picture", next);
  button("Stop the timer", () => timer.stop());
  button("Start the timer", () => {
    timer.step = STEP;
  });
});
