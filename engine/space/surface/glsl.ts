import { Color, Vec2, Vec3 } from "../../math";
import { toLinear } from "../triple";
import { Texture3D } from "./texture";

/** GLSL code of a game that is inserted into the shaders of a material. */
export interface Hooks {
  /** Declares varyings and functions for both shaders. */
  declare?: string;
  /** Declares attributes and functions for the vertex shader. */
  declareVertex?: string;
  declareFragment?: string;

  /** Changes `objectNormal`. */
  normal?: string;
  /** Changes `transformed`, the position of the corner in the node's coordinates. This also affects the shadow. */
  position?: string;
  /** Changes `mvPosition` and `gl_Position`. */
  placed?: string;

  /** Changes `diffuseColor`. In a material of the kind "shade", `shade` is the darkness of the shadow. */
  color?: string;
  /** Only for lit materials. Changes `roughnessFactor`. */
  roughness?: string;
  /** Only for lit materials. Changes `normal` and `totalEmissiveRadiance`. */
  glow?: string;
  /** Only for lit materials. Changes `material` before the lights are applied. */
  surface?: string;
  /** Only for lit materials. Changes `reflectedLight` and `totalEmissiveRadiance` after the lights were applied. */
  light?: string;
  /** Changes `outgoingLight` and `diffuseColor.a`, before tone mapping. */
  final?: string;
  /** Changes `gl_FragColor`, which is already in the colour space of the screen. */
  screen?: string;
}

/** In GLSL, numbers are floats, lists are vectors, colours are a linear `vec3`, and textures are a `sampler2D`. */
export type Uniform = number | readonly number[] | Vec2 | Vec3 | Color | `#${string}` | Texture3D;

type Places = [hook: keyof Hooks, behind: string][];

const VERTEX: Places = [
  ["normal", "#include <beginnormal_vertex>"],
  ["position", "#include <begin_vertex>"],
  ["placed", "#include <project_vertex>"],
];
const FRAGMENT: Places = [
  ["color", "#include <color_fragment>"],
  ["roughness", "#include <roughnessmap_fragment>"],
  ["glow", "#include <emissivemap_fragment>"],
  ["surface", "#include <lights_physical_fragment>"],
  ["light", "#include <aomap_fragment>"],
  ["final", "// lit"],
  ["screen", "#include <colorspace_fragment>"],
];

/**
 * Replaces a line in the shader of `ShadowMaterial`, so that code can be inserted at the same positions as in others.
 */
const SHADE = `float shade = 1.0 - getShadowMask();
  vec4 diffuseColor = vec4(color, opacity * shade);
  #include <color_fragment>
  vec3 outgoingLight = diffuseColor.rgb;
  #include <opaque_fragment>`;

export interface Program {
  vertexShader: string;
  fragmentShader: string;
}

export function weave(program: Program, hooks: readonly Hooks[], uniforms: Record<string, Uniform>): void {
  const code = (...names: (keyof Hooks)[]) => names.flatMap((name) => hooks.map((set) => set[name] ?? "")).join("\n");
  const declared = Object.entries(uniforms).map(([name, value]) => `uniform ${typeOf(value)} ${name};`);
  const fill = (source: string, own: keyof Hooks, places: Places) =>
    places.reduce(
      (text, [hook, behind]) => text.replace(behind, () => `${behind}\n${code(hook)}\n`),
      source.replace("void main", () => `${declared.join("\n")}\n${code("declare", own)}\nvoid main`),
    );
  const fragment = program.fragmentShader
    .replace(/gl_FragColor = .*getShadowMask.*;/, SHADE)
    .replace("#include <opaque_fragment>", "// lit\n$&");
  program.vertexShader = fill(program.vertexShader, "declareVertex", VERTEX);
  program.fragmentShader = fill(fragment, "declareFragment", FRAGMENT);
}

export function nativeValue(value: Uniform): unknown {
  if (value instanceof Texture3D) return value.native;
  return typeof value === "string" || value instanceof Color ? toLinear(value) : value;
}

function typeOf(value: Uniform): string {
  if (typeof value === "number") return "float";
  if (value instanceof Texture3D) return "sampler2D";
  if (value instanceof Vec2) return "vec2";
  return typeof value === "string" || value instanceof Color || value instanceof Vec3 ? "vec3" : `vec${value.length}`;
}
