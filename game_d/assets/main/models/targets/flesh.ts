import { linear, type Material } from "#engine/space";
import { candy } from "../candy";

/**
 * Faces in the colour of the flesh are cut surfaces: they look juicy and translucent, with rings around the target's
 * axis.
 */
export function fleshMaterial(flesh: number): Material {
  return candy({
    side: "both",
    uniforms: { flesh: linear(flesh) },
    glsl: {
      declare: "varying vec3 inTarget;",
      placed: "inTarget = position;",
      final: /* glsl */ `
        float fromCore = length(inTarget.xz);
        float rings = smoothstep(0.2, 1.0, sin(fromCore * 52.0)) * 0.35 + smoothstep(0.0, 0.5, fromCore) * 0.7;
        vec3 juicy = pow(flesh, vec3(0.75 + rings * 1.2));
        if (distance(vColor.rgb, flesh) < 0.002) outgoingLight = mix(outgoingLight, juicy, 0.75);
        if (!gl_FrontFacing) outgoingLight = juicy * 0.85;`,
    },
  });
}
