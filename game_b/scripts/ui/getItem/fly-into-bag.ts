import { clone, type Node } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import { Core, LAYER, Util } from "../../core";

const SECONDS = 0.45;
const INTERVAL = 0.04;
/** Position of the bag's button in districts: from the middle, and above the screen's lower edge. */
const BAG = { x: -144, y: 85 };

/** Lets the icons of the visible cells fly to the bag, `times` copies of each. The dialog may close in the meantime. */
export function flyIntoBag(cells: readonly Node[], view: Node, times: number): void {
  const layer = Core.ui.getLayer(LAYER.TOP_LAYER)!;
  const end = { x: BAG.x, y: layer.localRect.y + BAG.y };
  const seen = cells.filter((cell) => view.localRect.contains(Util.convertToNodeSpace(cell, view)));
  for (const [index, cell] of Array(times).fill(seen).flat().entries()) {
    const icon = cell.getChildByName("itemSp")!;
    const start = Util.convertToNodeSpace(icon, layer);
    const flying = layer.addChild(Object.assign(clone(icon), { active: true }));
    flying.setPosition(start.x, start.y);
    icon.active = false;
    const top = { x: (start.x + end.x) / 2, y: start.y + 160 };
    const flight = Util.bezierTo(flying, SECONDS, start, top, end, scaled(0.4), { easing: ease.sineIn });
    tween(flying)
      .delay(index * INTERVAL)
      .sequence(flight)
      .call(() => {
        flying.destroy();
        if (index === 0) Core.audio2.playSound("getItem/audio/bag");
      })
      .start();
  }
}
