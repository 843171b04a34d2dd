/*
 * Builds a strip of four game icons that keeps changing. The numbers are split between a shown
 * list and a waiting queue, and each change swaps one of them, so no game appears twice.
 */
import { box, middle, part, picture } from "#engine/layout";
import { bump, Script, type StageImage, timer } from "#engine/stage";
import { douyin } from "../hosts/douyin";
import { onlyOn, tile } from "./pieces";

export const gameIcon = (number: number) => `texturl/gamebox/gameIcon${number}.png`;

/** Shows four of ten other games. Every two seconds one of them is replaced. */
export class moregame extends Script {
  gameicons = [0, 1, 2, 3];
  unshowicon = [4, 5, 6, 7, 8, 9];
  changeid = 0;

  override onBuilt(): void {
    timer.every(2000, this, this.changeicon);
  }

  changeicon(): void {
    const { gameicons, unshowicon, changeid } = this;
    // The first change puts 0 at the end of the queue and takes 4 from its front, so the strip
    // shows 4, 1, 2, 3.
    unshowicon.push(gameicons[changeid]);
    gameicons[changeid] = unshowicon.shift()!;
    // Relies on the slots being the children, in the order of gameicons.
    const icon = this.owner.children[changeid].at<StageImage>("icon");
    icon.skin = gameIcon(gameicons[changeid]);
    bump(icon, 0.4);
    this.changeid = (changeid + 1) % gameicons.length;
  }
}

const slot = (index: number) =>
  tile(`slot${index}`, "key", "white", middle(52 + index * 136, 52, 104, 104), [
    picture("icon", gameIcon(index), middle(52, 48, 74, 74)),
  ]);

export const gameStrip = () =>
  box("moregame", { ...middle(375, 1510, 512, 104), parts: [part(moregame), onlyOn(douyin)] }, [0, 1, 2, 3].map(slot));
