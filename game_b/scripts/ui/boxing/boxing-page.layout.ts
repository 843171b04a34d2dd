import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { at, box, middle, part, particles, picture } from "#engine/layout";
import { bubble, mainButton, page, sparks, ui } from "../../../assets/pieces";
import { BoxingPage } from "./boxing-page";

const [ABOVE, BELOW] = [{ follow: { y: 0 } }, { follow: { y: 1 } }];
/** Larger than the screen, or its edge shows when everything shakes. */
const SHAKEN = { w: 798, h: 1728 };
/** Of his feet, from the middle of the screen. */
const FEET = -510;

const RAGS: ParticleEffect = {
  burst: 26,
  area: [240, 320],
  life: [0.8, 1.4],
  speed: [500, 1300],
  spread: 320,
  gravity: 1500,
  drag: 1,
  size: [34, 96],
  spin: [-500, 500],
  tumble: [0.5, 2],
};
const BUTTONS: ParticleEffect = { ...RAGS, burst: 7, size: [26, 34], speed: [900, 1500] };

const SWEAT: ParticleEffect = {
  burst: 7,
  life: [0.4, 0.7],
  speed: [400, 900],
  spread: 200,
  gravity: 1800,
  size: [10, 22],
  stretch: 1.3,
  angle: "along",
  colors: ["#d8f6ff", "#9be3ff"],
  alphaOverLife: [1, 1, 0],
};

export const boxingPage = page("BoxingPage", { parts: [part(BoxingPage)] }, [
  box("$sceneNd", at(0, 0, 750, 1624), [
    picture("street", "boxing://street", at(0, 0, SHAKEN.w, SHAKEN.h)),
    skeleton("$roleSkel", "boxing://skel/uncle", { ...at(0, FEET), scale: 2.6 }),
    particles("$ragsNd", RAGS, { ...at(0, FEET + 440), idle: true, pictures: ["boxing://rag"] }),
    particles("$buttonsNd", BUTTONS, { ...at(0, FEET + 440), idle: true, pictures: ["boxing://button"] }),
    particles("$sweatNd", SWEAT, { ...at(0, 250), idle: true, pictures: ["publicRes://ui/spark"] }),
    picture("$hitNd", "boxing://hit", { ...at(0, 250), hidden: true }),
    sparks("$sparksNd", at(0, 250)),
  ]),
  skeleton("$handSkel", "boxing://skel/fists", at(0, -730)),
  picture("$beHitHintNd", "boxing://flash", { ...at(0, 0, 780, 1690), hidden: true }),
  box("$progress", { x: 75, y: 60, w: 600, h: 70, ...ABOVE }, [
    ui("groove", { w: 600, h: 70 }),
    picture("$progressSp", "publicRes://ui/filling-sun", {
      x: 9,
      y: 9,
      w: 582,
      h: 52,
      tint: "#ff8a6a",
      fill: "horizontal",
      fillRange: 0,
    }),
    picture("gloveNd", "boxing://glove", middle(4, 34)),
  ]),
  box("above", { x: 0, y: 0, ...ABOVE }, [
    bubble("$dialog1Nd", "", {
      x: 36,
      y: 168,
      w: 440,
      h: 124,
      size: 34,
      tail: "right",
      wordsName: "$dialog1Lb",
      typed: true,
      hidden: true,
    }),
  ]),
  box("below", { x: 0, y: 0, ...BELOW }, [
    bubble("$dialog2Nd", "", {
      x: 60,
      y: 960,
      w: 440,
      h: 124,
      size: 34,
      wordsName: "$dialog2Lb",
      typed: true,
      hidden: true,
    }),
  ]),
  mainButton("$attackBtn", "出拳", { x: 195, y: 1150, w: 360, h: 124, size: 60, ...BELOW }),
]);
