import type { Node } from "#engine/node";
import { group, Material, mesh, Outline, type Pair, type Shape, shapes } from "#engine/space";
import { BRASS, STEEL } from "../stuff";

const TEETH = 20;

/**
 * Anisotropic reflection is expensive, so the fan of light on the steel is painted. It stands still while the blade's
 * slots rotate.
 */
const BRUSHED = new Material({
  metalness: 0.9,
  roughness: 0.34,
  side: "both",
  glsl: {
    declare: "varying vec2 vOnBlade, vStill;",
    placed: "vOnBlade = position.zy; vStill = (modelMatrix * vec4(position, 0.)).zy;",
    color: /* glsl */ `
      float far = length(vOnBlade), turn = atan(vStill.y, vStill.x);
      float fan = .06 + .8 * pow(abs(cos(turn - 2.3)), 18.) + .3 * pow(abs(cos(turn - .5)), 40.) + .2 * pow(abs(cos(turn - 1.35)), 60.);
      fan *= 1. + .16 * sin(far * 230.) * sin(far * 71.) + .1 * sin(far * 37.);
      float aside = abs(fract(atan(vOnBlade.y, vOnBlade.x) / PI2 * ${TEETH}. + .5) - .5) * far * PI2 / ${TEETH}.;
      float slot = min(aside + max(0., .78 - far) * 9., length(vec2(aside, far - .77)) - .016);
      fan *= mix(.05, 1., smoothstep(.006, .014, slot)) * mix(.5, 1., smoothstep(.003, .008, abs(far - .47)));
      diffuseColor.rgb = vec3(1., .92, .8) * fan;`,
    glow: "totalEmissiveRadiance = diffuseColor.rgb * .3;",
  },
});

const DIAMOND = new Material({ color: "#b89d74", metalness: 0.85, roughness: 0.45, emissive: "#2a2015" });

/** Rotates a shape from the y axis to the blade's axis, x, and puts a copy on each side. */
export const onBothSides = (shape: Shape) => shapes.fuse([shape.turned(0, 0, -90), shape.turned(0, 0, 90)]);

/** A saw blade that rotates about x. */
export function blade(radius: number): Node {
  const pitch = 360 / TEETH;
  const outline = new Outline()
    .arc(0, 0, 0.99, 1.4, pitch - 1.4)
    .arc(0, 0, 0.9, pitch - 1.4, 1.4)
    .points(2);
  const tooth = shapes.extrude(outline, 0.045, { bevel: 0.008, bevelSteps: 1 });
  const teeth = shapes.fuse(Array.from({ length: TEETH }, (_, index) => tooth.turned(0, 0, index * pitch)));
  const flange: Pair[] = [
    [0.3, 0],
    [0.3, 0.035],
    [0.28, 0.05],
    [0.25, 0.05],
    [0.24, 0.04],
    [0.21, 0.06],
    [0.15, 0.075],
    [0, 0.075],
  ];
  const nut = shapes.cylinder(0.1, 0.06, { around: 6 }).creased(30).moved(0, 0.1, 0);
  const parts = [
    mesh("plate", shapes.disc(0.93, 64).turned(0, -90, 0), BRUSHED),
    mesh("teeth", teeth.turned(0, -90, 0), DIAMOND),
    mesh("flange", onBothSides(shapes.lathe(flange, { around: 32 })), STEEL),
    mesh("nut", onBothSides(nut), BRASS),
  ];
  return group("jupian", parts, { scale: radius });
}
