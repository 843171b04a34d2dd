import {
  AdditiveBlending,
  BackSide,
  DoubleSide,
  FrontSide,
  type IUniform,
  MeshBasicMaterial,
  MeshDepthMaterial,
  MeshStandardMaterial,
  type Material as NativeMaterial,
  NormalBlending,
  ShaderMaterial,
  ShadowMaterial,
} from "three";
import { Shared } from "../shared";
import { type Tone, toLinear } from "../triple";
import { type Hooks, nativeValue, type Uniform, weave } from "./glsl";
import { Texture3D } from "./texture";

/** The properties that can change while a material is in use. */
export interface Finish {
  color?: Tone;
  opacity?: number;
  roughness?: number;
  metalness?: number;
  emissive?: Tone;
  map?: Texture3D | null;
  emissiveMap?: Texture3D | null;
  normalMap?: Texture3D | null;
  normalScale?: number;
  /** They are declared automatically in both shaders. Their names and types can't change later. */
  uniforms?: Record<string, Uniform>;
}

export interface MaterialData extends Finish {
  /** Identifies the material in the game's code. Copies have the same name. */
  name?: string;
  /** The default is "lit". "shade" only shows the shadows on it, unless its GLSL adds something. */
  kind?: "lit" | "unlit" | "shade";
  /** "depth" is invisible, but hides everything behind it. The default is "opaque", or "alpha" if `opacity` is set. */
  blend?: "opaque" | "alpha" | "add" | "depth";
  side?: "front" | "back" | "both";
  /** Whether it uses the colours of the shape. */
  vertexColors?: boolean;
  depthTest?: boolean;
  depthWrite?: boolean;
  toneMapped?: boolean;
  fog?: boolean;
  /** If there are several, their code is inserted one after the other. */
  glsl?: Hooks | readonly Hooks[];
  /** Complete shaders, which replace `kind`. */
  program?: { vertex: string; fragment: string };
}

const KINDS = { lit: MeshStandardMaterial, unlit: MeshBasicMaterial, shade: ShadowMaterial };
const SIDES = { front: FrontSide, back: BackSide, both: DoubleSide };
let made = 0;
const MAPS = ["map", "emissiveMap", "normalMap"] as const;

/** The look of a surface, which is defined by plain data. */
export class Material extends Shared {
  /** By default, it is unique. */
  readonly name: string;
  /** Only used inside `engine/space`, like `nativeDepth`, which draws the shadow if the GLSL moves the corners. */
  readonly native: NativeMaterial;
  readonly nativeDepth?: NativeMaterial;

  readonly #data: MaterialData;
  readonly #uniforms: Record<string, IUniform> = {};

  constructor(data: MaterialData = {}) {
    super();
    this.#data = merge(data, {});
    this.name = data.name ?? `material ${++made}`;
    const hooks = [data.glsl ?? []].flat();
    this.native = this.#woven(plain(data), hooks);
    if (hooks.some(({ position }) => position)) {
      const bending = hooks.map(({ declare, declareVertex, position }) => ({ declare, declareVertex, position }));
      this.nativeDepth = this.#woven(new MeshDepthMaterial(), bending);
    }
    this.#show(data);
  }

  get data(): Readonly<MaterialData> {
    return this.#data;
  }

  /** Can be animated with a tween. */
  get opacity(): number {
    return this.native.opacity;
  }

  set opacity(opacity: number) {
    this.set({ opacity });
  }

  set(finish: Finish): this {
    const swapsTextures = this.isUsed && namesTextures(finish);
    const before = swapsTextures ? this.#textures : [];
    const uniforms = Object.assign(this.#data.uniforms!, finish.uniforms);
    Object.assign(this.#data, finish).uniforms = uniforms;
    if (swapsTextures) this.onUsed();
    for (const texture of before) texture.drop();
    this.#show(finish);
    return this;
  }

  /** A faster way to change a number in `uniforms` in each frame. */
  setFloat(name: string, value: number): void {
    this.#data.uniforms![name] = this.#uniforms[name].value = value;
  }

  copy(changes: MaterialData = {}): Material {
    return new Material(merge(this.#data, changes));
  }

  protected override onUsed(): void {
    for (const texture of this.#textures) texture.retain();
  }

  protected onUnused(): void {
    for (const texture of this.#textures) texture.drop();
    // On the GPU, materials only have a program. There are few programs, and compiling them is slow, so they are kept.
    // But the renderer would also keep each material that has its own program.
    if (this.#data.program) this.native.dispose();
  }

  get #textures(): Texture3D[] {
    const all = [...MAPS.map((name) => this.#data[name]), ...Object.values(this.#data.uniforms ?? {})];
    return all.filter(isTexture);
  }

  #woven(native: NativeMaterial, hooks: readonly Hooks[]): NativeMaterial {
    const key = JSON.stringify([hooks, Object.keys(this.#data.uniforms ?? {})]);
    native.customProgramCacheKey = () => key;
    native.onBeforeCompile = (program) => {
      Object.assign(program.uniforms, this.#uniforms);
      weave(program, hooks, this.#data.uniforms ?? {});
    };
    return native;
  }

  #show(finish: Finish): void {
    const native = this.native as MeshStandardMaterial;
    for (const name of ["color", "emissive"] as const)
      if (finish[name] !== undefined) native[name]?.copy(toLinear(finish[name]));
    for (const name of ["opacity", "roughness", "metalness"] as const) native[name] = finish[name] ?? native[name];
    if (finish.normalScale !== undefined) native.normalScale?.setScalar(finish.normalScale);
    for (const name of MAPS) {
      if (finish[name] === undefined || !(name in native)) continue;
      if (!native[name] !== !finish[name]) native.needsUpdate = true;
      native[name] = finish[name]?.native ?? null;
    }
    for (const [name, value] of Object.entries(finish.uniforms ?? {})) {
      this.#uniforms[name] ??= { value: null };
      this.#uniforms[name].value = nativeValue(value);
    }
  }
}

function namesTextures(finish: Finish): boolean {
  return MAPS.some((name) => name in finish) || Object.values(finish.uniforms ?? {}).some(isTexture);
}

const isTexture = (value: unknown) => value instanceof Texture3D;

function merge(data: MaterialData, changes: MaterialData): MaterialData {
  return { ...data, ...changes, uniforms: { ...data.uniforms, ...changes.uniforms } };
}

function plain(data: MaterialData): NativeMaterial {
  const { kind = "lit", side = "front", program, vertexColors = false, depthTest = true, toneMapped = true } = data;
  const { blend = data.opacity === undefined && kind !== "shade" ? "opaque" : "alpha" } = data;
  const native = program
    ? new ShaderMaterial({ vertexShader: program.vertex, fragmentShader: program.fragment })
    : Object.assign(new KINDS[kind](), { fog: data.fog ?? true });
  return Object.assign(native, {
    side: SIDES[side],
    transparent: blend === "alpha" || blend === "add",
    blending: blend === "add" ? AdditiveBlending : NormalBlending,
    colorWrite: blend !== "depth",
    depthWrite: data.depthWrite ?? blend !== "add",
    forceSinglePass: true,
    vertexColors,
    depthTest,
    toneMapped,
  });
}
