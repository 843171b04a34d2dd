import { Material } from "../surface/material";
import { linear } from "../triple";
import type { Effect } from "./effect";

/** The matrix of a dot contains no rotation: its first column is the trail, its second one contains the size. */
const FACE_CAMERA = /* glsl */ `
  mvPosition = modelViewMatrix * instanceMatrix[3];
  vec2 trail = (modelViewMatrix * instanceMatrix[0]).xy;
  vec2 along = length(trail) > 1e-6 ? normalize(trail) : vec2(1.0, 0.0);
  float across = instanceMatrix[1].y;
  mvPosition.xy += (along * across + trail) * position.x + vec2(-along.y, along.x) * across * position.y - trail * 0.5;
  gl_Position = projectionMatrix * mvPosition;`;

/** Soft dots that are white in the middle. They fade at the end, and change their colour to `endColor`. */
function plainDots({ blend = "alpha", endColor, fadeIn = 0 }: Effect): Material {
  return new Material({
    kind: "unlit",
    blend,
    depthWrite: false,
    toneMapped: false,
    uniforms: { fadeIn: fadeIn + 1e-4, cooled: [...linear(endColor ?? 0), endColor === undefined ? 0 : 1] },
    glsl: {
      declare: "varying vec3 dotPlace;",
      declareVertex: "attribute float age;",
      placed: "dotPlace = vec3(position.xy * 2.0, age);",
      color: /* glsl */ `
        float near = 1.0 - length(dotPlace.xy), old = dotPlace.z;
        diffuseColor.rgb = mix(diffuseColor.rgb, cooled.rgb, cooled.a * smoothstep(0.05, 0.75, old));
        diffuseColor.rgb = mix(diffuseColor.rgb, vec3(1.0), smoothstep(0.55, 0.95, near) * (1.0 - old) * 0.8);
        diffuseColor.a *= smoothstep(0.0, 0.6, near) * min(1.0, old / fadeIn) * (1.0 - old * old * old);`,
    },
  });
}

export function dotMaterial(effect: Effect): Material {
  const material = effect.material ?? plainDots(effect);
  return material.copy({ side: "both", glsl: [{ placed: FACE_CAMERA }, material.data.glsl ?? []].flat() });
}
