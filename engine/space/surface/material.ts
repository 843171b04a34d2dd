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

/** What may change while a material is in use. */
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
  /** Declared in both stages for you. Their names and types are fixed when the material is made. */
  uniforms?: Record<string, Uniform>;
}

export interface MaterialData extends Finish {
  /** For those who look it up or sort by it; a copy takes it over. */
  name?: string;
  /** "lit" by default. "shade" is unlit but knows the shadows that fall on it; by itself it shows only them. */
  kind?: "lit" | "unlit" | "shade";
  /** "depth" draws nothing but hides what lies behind. Opaque by default, unless `opacity` is given. */
  blend?: "opaque" | "alpha" | "add" | "depth";
  side?: "front" | "back" | "both";
  /** Takes the colours of a painted shape. */
  vertexColors?: boolean;
  depthTest?: boolean;
  depthWrite?: boolean;
  toneMapped?: boolean;
  fog?: boolean;
  /** Several sets run one after the other at each place. */
  glsl?: Hooks | readonly Hooks[];
  /** A whole program of one's own, in place of `kind`. */
  program?: { vertex: string; fragment: string };
}

const KINDS = { lit: MeshStandardMaterial, unlit: MeshBasicMaterial, shade: ShadowMaterial };
const SIDES = { front: FrontSide, back: BackSide, both: DoubleSide };
let made = 0;
const MAPS = ["map", "emissiveMap", "normalMap"] as const;

/** How a surface looks, told by plain data. */
export class Material extends Shared {
  /** Unless it is given one, no other material has it. */
  readonly name: string;
  /** For the engine only, as is `nativeDepth`, which bends the shadow where a hook bends the shape. */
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

  /** Also to be tweened. */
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

  /** The cheap way, for a number among the uniforms that changes in each frame. */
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
    // A material holds only its program on the card. Those are few and dear to compile, so they stay; but the
    // renderer would hold on to a material with a program of its own.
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
