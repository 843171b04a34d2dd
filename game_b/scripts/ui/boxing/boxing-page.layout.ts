import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { Blocker } from "#engine/input";
import { at, box, middle, part, particles, picture, shape } from "#engine/layout";
import { ABOVE, BELOW, bubble, mainButton, page, rays, sparks, ui } from "../../../assets/pieces";
import { BoxingPage } from "./boxing-page";

/** Larger than the screen, so that its edges stay hidden when the picture shakes. */
const SHAKEN = { w: 798, h: 1728 };
/** One for each punch. */
const NOTCHES = [1, 2, 3, 4, 5, 6, 7, 8, 9];
/** Position of the opponent's feet relative to the middle of the screen. */
const FEET = -510;

/** Where the passers-by stand. */
const STREET_SIDE = -130;

const CONFETTI: ParticleEffect = {
  burst: 70,
  area: [760, 300],
  life: [1.2, 1.8],
  speed: [40, 260],
  spread: 360,
  gravity: 900,
  drag: 1.2,
  size: [22, 38],
  spin: [-400, 400],
  tumble: [0.8, 2.4],
  colors: ["#ffd75e", "#ff7a6a", "#7fd0ff", "#9be37f", "#ffffff"],
};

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
    rays("$raysNd", { ...at(0, FEET + 330), hidden: true }),
    picture("$fans1Nd", "boxing://fans", { ...at(-250, STREET_SIDE), hidden: true }),
    picture("$fans2Nd", "boxing://fans", { ...at(250, STREET_SIDE), scale: [-1, 1], hidden: true }),
    skeleton("$roleSkel", "boxing://skel/uncle", { ...at(0, FEET), scale: 2.6 }),
    particles("$ragsNd", RAGS, { ...at(0, FEET + 440), idle: true, pictures: ["boxing://rag"] }),
    particles("$buttonsNd", BUTTONS, { ...at(0, FEET + 440), idle: true, pictures: ["boxing://button"] }),
    particles("$sweatNd", SWEAT, { ...at(0, 250), idle: true, pictures: ["publicRes://ui/spark"] }),
    picture("$knockoutNd", "boxing://hit", { ...at(0, 120), hidden: true }),
    picture("$hitNd", "boxing://hit", { ...at(0, 250), hidden: true }),
    sparks("$sparksNd", at(0, 250)),
    particles("$confettiNd", CONFETTI, { ...at(0, 620), idle: true, pictures: ["boxing://confetti"] }),
  ]),
  skeleton("$handSkel", "boxing://skel/fists", at(0, -730)),
  picture("$beHitHintNd", "boxing://flash", { ...at(0, 0, 780, 1780), hidden: true }),
  box("$progress", { x: 56, y: 60, w: 600, h: 70, ...ABOVE }, [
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
    NOTCHES.map((i) => shape("", { ...middle(9 + i * 58.2, 35, 4, 40), fill: "#fff6de66" })),
    picture("faceNd", "publicRes://img/profile/3002", middle(604, 35, 104, 104), [
      picture("frame", "publicRes://hud/frame", { w: 104, h: 104 }),
      picture("koNd", "boxing://hit", { ...middle(82, 22), scale: 0.4, hidden: true }),
    ]),
    picture("gloveNd", "boxing://glove", middle(9, 34)),
  ]),
  // When a punch lands, a spark flies from his chin to the glove on the progress bar.
  box("$flyLayer", at(0, 0), [picture("$worthNd", "publicRes://ui/spark", { ...at(0, 0, 84, 84), hidden: true })]),
  // Keeps the same distance from his head on all phones.
  box("above", { x: 0, y: 0, follow: { y: 0.5 } }, [
    bubble("$dialog1Nd", "", {
      x: 26,
      y: 158,
      w: 698,
      h: 96,
      size: 42,
      tail: "right",
      wordsName: "$dialog1Lb",
      typed: true,
      hidden: true,
    }),
  ]),
  box("below", { x: 0, y: 0, ...BELOW }, [
    bubble("$dialog2Nd", "", {
      x: 26,
      y: 930,
      w: 698,
      h: 96,
      size: 42,
      wordsName: "$dialog2Lb",
      typed: true,
      hidden: true,
    }),
  ]),
  shape("$lightNd", { ...at(0, 0, 4000, 4000), fill: "#ffe9b8", hidden: true, parts: [part(Blocker)] }),
  mainButton("$attackBtn", "出拳", { x: 195, y: 1150, w: 360, h: 124, size: 60, ...BELOW }),
]);
