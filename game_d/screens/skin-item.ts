import { box, middle, part, picture } from "#engine/layout";
import { bump, Script, type StageImage } from "#engine/stage";
import { GlobalData, Sound } from "../global";
import { Press, shakeHead, sign } from "./pieces";
import { isOwned, SKINS_ON_A_PAGE, skinPicture } from "./skins";

/** A cell of the store. Its node emits "chosen" when the player selects its skin. */
export class skinItem extends Script {
  myid = 0;

  updataskin(): void {
    const isUsed = this.myid === GlobalData.data.usingskin;
    const isLocked = !isOwned(this.myid);
    const icon = this.owner.at<StageImage>("icon");
    this.owner.at<StageImage>("bg").skin = `texturl/store/${isLocked ? "lock" : "unlock"}.png`;
    this.owner.at("using").visible = this.owner.at("tick").visible = isUsed;
    icon.skin = isLocked ? "texturl/store/mm.png" : skinPicture(this.myid);
    const size = isLocked ? 100 : isUsed ? 204 : 226;
    icon.setSize(size, size);
  }

  override onClick(): void {
    if (!isOwned(this.myid)) {
      shakeHead(this.owner.at("icon"));
      return;
    }
    GlobalData.soundManage(Sound.button);
    GlobalData.data.usingskin = this.myid;
    GlobalData.savedata();
    this.owner.event("chosen");
    bump(this.owner.at("tick"), 1.5);
  }
}

const [WIDTH, HEIGHT] = [196, 250];

/** Creates the cell at its position on the page. */
export function skinCell(id: number) {
  const cell = id % SKINS_ON_A_PAGE;
  const place = middle(375 + ((cell % 3) - 1) * 216, 210 + Math.floor(cell / 3) * 274, WIDTH, HEIGHT);
  const ground = picture("bg", "texturl/store/lock.png", { w: WIDTH, h: HEIGHT });
  if (id >= GlobalData.Maxskinnum) return box("empty", { ...place, alpha: 0.3 }, [ground]);
  return box(`skin${id}`, { ...place, parts: [part(skinItem, { myid: id }), part(Press)] }, [
    ground,
    picture("using", "ui/cell-mint.png", { w: WIDTH, h: HEIGHT }, [
      picture("card", "ui/card.png", middle(98, 119, 172, 212)),
    ]),
    picture("icon", null, middle(98, 119, 226, 226)),
    picture("tick", "ui/badge-mint.png", middle(174, 23, 60, 60), [sign("tick", 30, 29, 32, "#ffffff")]),
  ]);
}
