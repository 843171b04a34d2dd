import { Color, Vec2, Vec3 } from "../../math";
import { toLinear } from "../triple";
import { Texture3D } from "./texture";

/** A game's own GLSL, run at named places of a material's program. */
export interface Hooks {
  /** Varyings and functions, for both stages. */
  declare?: string;
  /** Attributes and functions. */
  declareVertex?: string;
  declareFragment?: string;

  /** Changes `objectNormal`. */
  normal?: string;
  /** Changes `transformed`, the corner in the node's space. The shadow follows. */
  position?: string;
  /** The corner is placed: `mvPosition`, `gl_Position`. */
  placed?: string;

  /** Changes `diffuseColor`. In a "shade" material, `shade` tells how deep the shadow is. */
  color?: string;
  /** Lit only. Changes `roughnessFactor`. */
  roughness?: string;
  /** Lit only. Changes `normal` and `totalEmissiveRadiance`. */
  glow?: string;
  /** Lit only. Changes `material`, before the lights fall on it. */
  surface?: string;
  /** Lit only. Changes `reflectedLight` and `totalEmissiveRadiance`, after the lights. */
  light?: string;
  /** Changes `outgoingLight` and `diffuseColor.a`, before tone mapping. */
  final?: string;
  /** Changes `gl_FragColor`, which holds the screen's own values by now. */
  screen?: string;
}

/** A float; a vec2, vec3 or vec4; a colour as a linear vec3; a sampler2D. */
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

/** Gives the program that only knows shadows the places that the others have. */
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
