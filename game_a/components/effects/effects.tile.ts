/*
 * Sets up a small bench where a hammer strikes a stone, so that the effect components can be tried
 * together. A touch or a button plays the `strike` clip, and the "anim_hit" listener on the hammer
 * then lowers the health, shakes the stone and throws splinters. The remaining buttons drive the
 * heal, the blink, the camera shake and the fade on their own. The settings and the camera have to
 * be in place before the first camera shake, because `ScreenShaker` reads both.
 */
import { Camera, type ParticleEffect, screen } from "#engine/draw";
import { box, buildNodes, middle, particles, picture, shape } from "#engine/layout";
import { clamp, lerp } from "#engine/math";
import { Node } from "#engine/node";
import { ease } from "#engine/time";
import { Animation, type AnimationClip } from "#engine/widgets";
import { tile } from "#tools/tile";
import { CommonSaveData, Vq } from "../../framework";
import { AnimationEvent } from "./animation-event";
import { AutoKill } from "./auto-kill";
import BlinkWhite from "./blink-white";
import { BlinkWhiteMat } from "./blink-white-mat";
import { HPBar } from "./hp-bar";
import { Screenfade } from "./screen-fade";
import { ScreenShaker } from "./screen-shaker";
import { ScreenShaker2 } from "./screen-shaker2";

const BAR = { w: 420, h: 30 };
const REST = -25;
const STRUCK = 42;

/** An animation that swings back, strikes, and returns. */
const strike: AnimationClip = {
  name: "strike",
  seconds: 0.7,
  calls: [{ at: 0.3, method: "_aniAttackEvent" }],
  // The phases are 0 to 0.18 s back from -25 to -55 degrees, 0.18 to 0.3 s down to 42, and 0.36 to
  // 0.7 s home. At 0.3 s `back` and `blow` are both 1, so the method call falls exactly on the
  // lowest point of the blow.
  show(node, time) {
    const back = ease.quadOut(clamp(time / 0.18, 0, 1));
    const blow = ease.quadIn(clamp((time - 0.18) / 0.12, 0, 1));
    const home = ease.quadInOut(clamp((time - 0.36) / 0.34, 0, 1));
    node.angle = lerp(lerp(REST, REST - 30, back), STRUCK, blow) * (1 - home) + REST * home;
  },
};

/**
 * The names describe the scene, not this node: "fadeOut" takes the dark sheet from 0 to 255 and so
 * hides what is behind it. Halfway, at 0.25 s, its opacity is 127.5.
 */
const fade = (name: string, from: number, to: number): AnimationClip => ({
  name,
  seconds: 0.5,
  show(node, time) {
    node.opacity = lerp(from, to, time / 0.5);
  },
});

const SPLINTERS: ParticleEffect = {
  burst: 26,
  life: [0.5, 0.9],
  speed: [260, 800],
  direction: 90,
  spread: 190,
  gravity: 1900,
  size: [16, 44],
  angle: [0, 360],
  spin: [-500, 500],
  sizeOverLife: [1, 1, 0],
};

const splinters = particles("splinters", SPLINTERS, {
  pictures: [1, 2, 3, 4].map((chip) => `kelto://stone/chip_${chip}`),
  idle: true,
});

/**
 * The pivot lies in the corner, so that a change of `scaleX` moves just the far end of the bar.
 */
const bar = (name: string, fill: string) => shape(name, { x: 0, y: 0, ...BAR, pivot: [0, 0], fill, radius: 8 });

/**
 * The order inside "health" matters: it is the drawing order, and the tile takes the three bars
 * apart by position. The wares stand at x = 175, 375 and 575, centred under the stone.
 */
const bench = box("bench", {}, [
  picture("", "kelto://places/counter"),
  box("health", { x: 165, y: 500, ...BAR }, [bar("bg", "#2a1208"), bar("defer", "#ffe9bd"), bar("bar", "#2fd695")]),
  picture("", "kelto://shop/cushion", middle(375, 960, 560)),
  box("stone", middle(375, 830), [picture("", "kelto://shop/stone", middle(0, 0, 380))]),
  box("hammer", { x: 700, y: 760 }, [picture("", "kelto://shop/gavel", middle(-120, -80, 300))]),
  box("wares", {}, [
    ["gold", "diamond", "energy"].map((name, index) =>
      picture("", `resources://${name}`, { ...middle(175 + 200 * index, 1260, 130), tint: "#c05050" }),
    ),
  ]),
  splinters,
]);

export const effects = tile("Scene components: effects", async ({ canvas, root, add, button }) => {
  Vq.settings = new CommonSaveData();
  const camera = canvas.parent!.addChild(new Node("eye")).addComponent(Camera, { halfHeight: canvas.height / 2 });
  camera.node.position = canvas.worldPosition;
  ScreenShaker.instance.init(camera);
  const scene = await add(bench);
  const [health, stone, hammer, wares] = ["health", "stone", "hammer", "wares"].map(
    (name) => scene.getChildByName(name)!,
  );
  const [bg, defer_bar, green] = health.children;
  // `HPBar` turns these nodes on but doesn't turn them off, so they must start out inactive.
  for (const node of health.children) node.active = false;
  const hp = health.addComponent(HPBar, { bg, defer_bar, bar: green, defer_speed: 3 });
  // The value is still 0 here, so this also fills it to 100. That equals the maximum, and the bars
  // stay hidden until the first hit.
  hp.max = 100;

  stone.addComponent(BlinkWhiteMat);
  const shaker = stone.addComponent(ScreenShaker2);
  hammer.addComponent(AnimationEvent);
  const swing = hammer.addComponent(Animation, { clips: [strike] });
  hammer.angle = REST;
  hammer.on("anim_hit", () => {
    // Five hits empty the bar. The lower limit keeps a sixth from giving a negative scale, which
    // would mirror it.
    hp.value = Math.max(0, hp.value - 20);
    stone.emit("damaged");
    // Strength comes first here and seconds second, the reverse of `ScreenShaker.shake`.
    shaker.shake(24, 0.25);
    // Each hit builds its own splinters. They hang on the root, since children of the stone would
    // shake with it.
    const chips = root.addChild(buildNodes(splinters));
    chips.worldPosition = stone.worldPosition;
    chips.addComponent(AutoKill);
  });
  root.on("touch-start", () => swing.play());

  const night = root.addChild(buildNodes(shape("night", { w: 750, h: screen.visibleSize.height, fill: "#0c0604" })));
  night.opacity = 0;
  const curtain = night.addComponent(Screenfade);
  night.addComponent(Animation, { clips: [fade("fadeOut", 0, 255), fade("fadeIn", 255, 0)] });

  button("Strike", () => swing.play());
  button("Heal", () => {
    hp.value = 100;
  });
  button("Blink", () => wares.addComponent(BlinkWhite).startBlink());
  button("Shake the camera", () => ScreenShaker.instance.shake(0.6, 30));
  button("Fade out and in", async () => {
    // The second fade waits for the first, as both write the opacity of the same node.
    await curtain.fadeOut();
    await curtain.fadeIn();
  });
});
