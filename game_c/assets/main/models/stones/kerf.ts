import { type Point3, toRadians, Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import type { Hooks, Material, Shape, Uniform } from "#engine/space";
import { CUTS, SLANT } from "./cuts";

const [COS, TAN] = [Math.cos(toRadians(SLANT)), Math.tan(toRadians(SLANT))];

/** An upright, round saw blade in world space. */
export interface Blade {
  middle: Point3;
  radius: number;
  /**
   * Factor by which the slot is drawn wider than the blade. A small blade's front edge would otherwise stay inside the
   * stone.
   */
  widened: number;
  /** 1 if the blade moves up through the stone, -1 if down. */
  way: 1 | -1;
}

/** `kerf` holds the slot's position along the stone, and the blade's height, radius and direction. */
export const UNSAWN: Record<string, Uniform> = { kerf: [9, 0, 0, 1], flatness: 1, heat: 0 };

/**
 * The slot that a saw leaves in the skin: black with pale dust at its edges, and glowing at its end while the saw runs.
 */
export const KERF: Hooks = {
  declare: "varying vec3 vInStone;",
  placed: "vInStone = position;",
  color: /* glsl */ `
    float across = abs(vInStone.x - vInStone.z * ${TAN.toFixed(4)} - kerf.x + (diffuseColor.r - .3) * .0008);
    float rim = kerf.y + kerf.w * sqrt(max(0., kerf.z * kerf.z - vInStone.z * vInStone.z * flatness));
    float deep = (rim - vInStone.y) * kerf.w, slot = smoothstep(.0025, .0018, across) * smoothstep(-.0006, .0006, deep);
    float lip = smoothstep(.0048, .0025, across) * smoothstep(-.002, .002, deep);
    diffuseColor.rgb = mix(mix(diffuseColor.rgb, vec3(.62, .55, .46), lip * .75), vec3(.002), slot);`,
  glow: /* glsl */ `
    float scorched = exp(-max(0., deep) * 70.) * smoothstep(-.012, 0., deep) * smoothstep(.012, 0., across);
    totalEmissiveRadiance += heat * scorched * (vec3(1., .26, .03) * .25 + vec3(1., .45, .1) * 2.5 * slot);`,
};

/**
 * Draws the slot as deep as the blade has been, and returns the point on the front side where the blade leaves the
 * skin. `faces` are the surfaces along which the stone will part.
 */
export function sawInto(stone: Node, skin: Material, faces: Record<keyof typeof CUTS, Shape>, blade: Blade): Vec3 {
  const { way } = blade;
  const flatness = 1 / (COS * blade.widened) ** 2;
  const scale = stone.scaleX;
  const [along, reach] = [(blade.middle.x - stone.x) / scale, blade.radius / scale];
  const [last, lastHeight] = skin.data.uniforms!.kerf as number[];
  let height = (blade.middle.y - stone.y) / scale;
  if (Math.abs(last - along) < 0.001) height = way * Math.max(way * height, way * lastHeight);
  skin.set({ uniforms: { kerf: [along, height, reach, way], flatness, heat: 1 } });

  const cut = along < CUTS.left / 2 ? "left" : along > CUTS.right / 2 ? "right" : "big";
  const { y, z } = headOf(
    faces[cut],
    cut === "left" ? 1 : -1,
    (z) => height + way * Math.sqrt(Math.max(0, reach ** 2 - z * z * flatness)),
  );
  return new Vec3(blade.middle.x + z * TAN * scale, stone.y + y * scale, stone.z + z * scale);
}

/** The point on the front of a face's outline that is crossed by the edge of the blade. */
function headOf(face: Shape, side: 1 | -1, rimAt: (z: number) => number): { y: number; z: number } {
  const corners = face.values("position");
  let [head, least] = [{ y: 0, z: 0 }, Infinity];
  // Skip the first vertex, which is the centre of the triangle fan.
  for (let at = 3; at < corners.length; at += 3) {
    const [y, z] = [corners[at + 1], side * corners[at] * COS];
    const off = Math.abs(rimAt(z) - y);
    if (z > 0 && off < least) [head, least] = [{ y, z }, off];
  }
  return head;
}
