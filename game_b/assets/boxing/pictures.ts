import type { Pictures } from "#art/recipe";
import { draw, form, line } from "../art/kit";
import { thing } from "../art/ui/drawing";

const SKIN = "#ffcfa5";

/** The back of the player's left fist, as the player sees it. The sleeve leaves the screen below. */
function fist(): string {
  const sleeve = form("M-60,430C-60,130 -50,60 -41,26H45C57,70 69,130 72,430Z", "#4d8aa0", {
    inside: line("M-57,52Q0,66 61,52", "#2f5f7a", 5),
  });
  const cuff = form("M-51,17H55V50Q0,62 -51,50Z", "#356b86");
  const thumb = form("M34,20C70,14 82,-20 64,-34C48,-44 36,-24 30,-6Z", SKIN);
  const knuckles = [
    "M-20,-70C-16,-56 -18,-46 -22,-38M12,-70C14,-56 12,-46 8,-38M42,-62C40,-50 38,-44 34,-36",
    "M-46,-30Q-36,-40 -28,-30M-14,-32Q-4,-42 4,-32M18,-30Q26,-38 34,-28",
  ];
  const hand = form(
    "M-46,30C-68,-4 -66,-50 -52,-66C-44,-80 -26,-80 -20,-70C-12,-84 8,-84 12,-70C20,-82 40,-78 42,-62C58,-54 58,10 46,32Z",
    SKIN,
    { inside: line(knuckles.join(""), "#c97a5c", 5) },
  );
  return draw(sleeve, cuff, thumb, hand);
}

export default { "fight/fist": thing(160, 860, fist) } satisfies Pictures;
