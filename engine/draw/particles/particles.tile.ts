import { box, particles, shape } from "#engine/layout";
import { tile } from "#tools/tile";
import type { ParticleEffect } from "./effect";
import { Particles } from "./particles";

const GRAINS: ParticleEffect = {
  rate: 110,
  area: [24, 24],
  life: [0.5, 0.9],
  speed: [80, 420],
  spread: 150,
  gravity: 1500,
  size: [6, 20],
  angle: [0, 360],
  spin: [-500, 500],
  colors: ["#b59a78", "#8a7156", "#dcc9a6"],
  alphaOverLife: [1, 1, 1, 0],
};

const SPARKS: ParticleEffect = {
  rate: 120,
  life: [0.4, 0.8],
  speed: [500, 900],
  direction: 50,
  spread: 30,
  gravity: 1300,
  drag: 1,
  size: [10, 18],
  stretch: 5,
  angle: "along",
  colorOverLife: ["#fff", "#ffd25a", "#ff5a10"],
  alphaOverLife: [1, 1, 0],
  blend: "add",
};

const GLINTS: ParticleEffect = {
  rate: 8,
  area: [120, 120],
  carried: true,
  life: [0.5, 0.8],
  size: [50, 110],
  spin: [-60, 60],
  sizeOverLife: [0, 1, 0.6, 0],
  colors: ["#fff", "#ffe9a0"],
  blend: "add",
};

const CONFETTI: ParticleEffect = {
  burst: 160,
  life: [2.4, 3.4],
  speed: [400, 2400],
  spread: 60,
  gravity: 620,
  drag: 2.6,
  size: [12, 18],
  stretch: 1.7,
  angle: [0, 360],
  spin: [-240, 240],
  tumble: [0.8, 2.2],
  colors: ["#f5433a", "#ffc52e", "#2fd695", "#5fb4ff", "#c77dff", "#fff"],
  alphaOverLife: [1, 1, 1, 1, 1, 0],
};

export const emitters = tile("Particles", async ({ add, button }) => {
  const scene = await add(
    box("emitters", {}, [
      particles("grains", GRAINS, { pictures: ["sparks://grain", "sparks://splinter"] }),
      particles("sparks", SPARKS, { x: 60, y: 720, pictures: ["sparks://glow"] }),
      shape("coin", { x: 520, y: 560, w: 160, h: 160, fill: "#c98a1e", radius: Infinity }),
      particles("glints", GLINTS, { x: 600, y: 640, pictures: ["sparks://star"] }),
      particles("confetti", CONFETTI, { x: 375, y: 1500 }),
    ]),
  );
  const [grains, , , confetti] = scene.getComponentsInChildren(Particles);
  let seconds = 0;
  grains.schedule((dt) => {
    seconds += dt;
    grains.node.setPosition(375 + 260 * Math.sin(seconds * 3), -160);
  });
  button("Confetti", () => confetti.restart());
});
