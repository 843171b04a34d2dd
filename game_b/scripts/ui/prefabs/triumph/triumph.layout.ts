/*
 * Builds the overlay of light rays, sparks and confetti that its component plays once and then
 * removes.
 */
import type { ParticleEffect } from "#engine/draw";
import { at, box, part, particles } from "#engine/layout";
import { rays, sparks } from "../../../../assets/pieces";
import { Triumph } from "./triumph";

const CONFETTI: ParticleEffect = {
  burst: 60,
  area: [760, 300],
  life: [1.3, 2],
  speed: [40, 260],
  spread: 360,
  gravity: 800,
  drag: 1.2,
  size: [22, 44],
  spin: [-400, 400],
  tumble: [0.8, 2.4],
  colors: ["#ffd75e", "#ff7a6a", "#7fd0ff", "#9be37f", "#ffffff"],
};

/**
 * The rays have a box of their own, which the component scales and fades while the rays inside it
 * turn.
 */
export const triumph = box("Triumph", { ...at(0, 0), parts: [part(Triumph)] }, [
  box("$lightNd", at(0, 60), [rays("$raysNd", { ...at(0, 0, 1500, 1500), alpha: 0.3 })]),
  sparks("$sparksNd", at(0, 60)),
  particles("$confettiNd", CONFETTI, { ...at(0, 620), idle: true, pictures: ["publicRes://ui/spark"] }),
]);
