import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { at, box, middle, part, particles, picture } from "#engine/layout";
import { mainButton, page, ui } from "../../../assets/pieces";
import { blackCover, night, SCREEN } from "../prefabs/stage/set";
import { speech } from "../prefabs/stage/speech";
import { SlapPage } from "./slap-page";

const SIZE = 2.2;
const FLOOR = -450;

/** Sweat that flies off the cheek, away from the hand. */
const SWEAT: ParticleEffect = {
  burst: 14,
  life: [0.4, 0.7],
  speed: [380, 820],
  direction: 25,
  spread: 80,
  gravity: 1600,
  size: [22, 46],
  spin: [-200, 200],
  sizeOverLife: [0.7, 1, 0.5],
};

const progress = box("top", { w: 750, h: 160, follow: { y: 0 } }, [
  box("bar", { x: 95, y: 60, w: 560, h: 56 }, [
    ui("groove", { w: 560, h: 56 }),
    picture("$progressSp", "publicRes://ui/filling-sun", {
      x: 8,
      y: 8,
      w: 544,
      h: 40,
      fill: "horizontal",
      fillRange: 0,
    }),
    picture("$handNd", "slap://scene/hand", middle(4, 28)),
  ]),
]);

export const slapPage = page("SlapPage", { parts: [part(SlapPage)] }, [
  night,
  box("$stageNd", SCREEN, [
    // Larger than the screen, so that its edges stay hidden when it shakes.
    picture("", "slap://scene/ring", at(0, 0, 800, 1732)),
    skeleton("$whxSkel", "slap://skel/whx", { ...at(155, FLOOR), scale: [-SIZE, SIZE] }),
    skeleton("$shySkel", "slap://skel/shy", { ...at(-165, FLOOR - 20), scale: SIZE }),
    particles("$sweatNd", SWEAT, { ...at(185, 130), idle: true, pictures: ["slap://scene/drop"] }),
    picture("$hitNd", "slap://scene/bang", { ...at(55, 150), hidden: true }),
    speech("$dialog1Nd", "$dialog1Lb", { x: -165, y: 420, share: 0.4 }),
    speech("$dialog2Nd", "$dialog2Lb", { x: 155, y: -130, share: 0.55, hangs: true }),
  ]),
  progress,
  mainButton("$attackBtn", "扇他", { x: 195, y: 1150, w: 360, h: 130, size: 62, follow: { y: 1 } }),
  blackCover,
]);
