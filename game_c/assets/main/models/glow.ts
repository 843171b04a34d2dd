import type { Node } from "#engine/node";
import { Material, type MeshSetting, mesh, shapes, type Uniform } from "#engine/space";

const SQUARE = shapes.plane();

/**
 * An additive square of light, used in place of a bloom effect. The GLSL code `light` sets `vec3 light` from `at`,
 * which ranges from -1 to 1.
 */
export function glowing(light: string, uniforms: Record<string, Uniform> = {}, placed = ""): Material {
  return new Material({
    kind: "unlit",
    blend: "add",
    fog: false,
    uniforms,
    glsl: {
      declare: "varying vec2 at;",
      placed: `at = position.xy * 2.; ${placed}`,
      screen: `vec3 light; ${light} gl_FragColor = vec4(light, 1.);`,
    },
  });
}

export const glow = (name: string, material: Material, setting?: MeshSetting): Node =>
  mesh(name, SQUARE, material, { takesShadow: false, ...setting });
