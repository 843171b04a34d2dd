import { type Hooks, Material, type MaterialData } from "#engine/space";

/**
 * Shading for a toy-like look: shaded parts get a deeper hue and not grey, and edges reflect the sky as set by `rim`.
 */
export const SOFT: Hooks = {
  // Full reflection at grazing angles would turn bright edges lilac.
  surface: "material.specularF90 = 0.3;",
  final: /* glsl */ `
    float rimLight = pow(1.0 - saturate(dot(normal, normalize(vViewPosition))), 3.0);
    outgoingLight += vec3(0.80, 0.92, 1.0) * rimLight * rim * (0.45 + 0.55 * normal.y);
    float brightness = dot(outgoingLight, vec3(0.3, 0.6, 0.1));
    outgoingLight = mix(vec3(brightness), outgoingLight, 1.0 + 0.30 * (1.0 - smoothstep(0.05, 0.7, brightness)));`,
};

/** A glossy plastic material for painted shapes. Slightly darkened, since colours that clip in full light look flat. */
export function candy(data: MaterialData = {}, rim = 0.15): Material {
  const glsl = [data.glsl ?? [], SOFT].flat();
  const uniforms = { rim, ...data.uniforms };
  return new Material({ color: [0.86, 0.86, 0.86], roughness: 0.16, vertexColors: true, ...data, glsl, uniforms });
}

export const CANDY = candy();
export const GOLDEN = candy({ roughness: 0.2, emissive: [0.1, 0.025, 0] });
