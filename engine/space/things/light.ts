import {
  AmbientLight,
  DirectionalLight,
  HemisphereLight,
  type Matrix4,
  type Light as NativeLight,
  PointLight,
  SpotLight,
} from "three";
import { toRadians } from "../../math";
import { LinearTone, type Tone } from "../triple";
import { Thing } from "./thing";

export interface Shadow {
  /** Pixels across the map. */
  size?: number;
  /** In pixels of the map. */
  blur?: number;
  /** From 0 (invisible) to 1 (none of this light). */
  darkness?: number;
  bias?: number;
  normalBias?: number;
  near?: number;
  far?: number;
  /** What a sun's map covers, as the sun sees it. */
  area?: { left: number; right: number; top: number; bottom: number };
}

const KINDS = {
  sun: DirectionalLight,
  spot: SpotLight,
  point: PointLight,
  sky: HemisphereLight,
  ambient: AmbientLight,
};

/** Sun and spot shine along the node's -z. `kind` and `shadow` are fixed once it has been drawn. */
export class Light extends Thing {
  static override stored = ["kind", "color", "intensity", "ground", "angle", "softness", "range", "decay", "shadow"];

  kind: keyof typeof KINDS = "sun";
  color: Tone = 0xffffff;
  intensity = 1;
  /** What a sky light gives from below. */
  ground: Tone = 0;
  /** Of a spot: degrees from its axis to its edge, and the share of them over which it fades. */
  angle = 30;
  softness = 1;
  /** Of a spot or point: where it ends (0 is nowhere), and the power of the distance by which it weakens. */
  range = 0;
  decay = 2;
  shadow: Shadow | null = null;

  readonly #color = new LinearTone();
  readonly #ground = new LinearTone();
  #native?: NativeLight;

  present(world: Matrix4): NativeLight {
    this.#native ??= this.#make();
    const native = this.#native;
    native.color.copy(this.#color.of(this.color));
    native.intensity = this.intensity;
    if (native instanceof HemisphereLight) native.groundColor.copy(this.#ground.of(this.ground));
    else native.matrixWorld = world;
    if (native instanceof SpotLight) {
      native.angle = toRadians(this.angle);
      native.penumbra = this.softness;
    }
    if (native instanceof SpotLight || native instanceof PointLight) {
      native.distance = this.range;
      native.decay = this.decay;
    }
    const m = world.elements;
    if (native instanceof SpotLight || native instanceof DirectionalLight)
      native.target.matrixWorld.setPosition(m[12] - m[8], m[13] - m[9], m[14] - m[10]);
    return native;
  }

  override release(): void {
    super.release();
    this.#native?.dispose();
  }

  #make(): NativeLight {
    const native = new KINDS[this.kind]();
    native.updateMatrixWorld();
    if (!this.shadow || !("shadow" in native)) return native;
    const {
      size = 1024,
      blur = 4,
      darkness = 1,
      bias = -0.0005,
      normalBias = 0.01,
      near = 0.5,
      far = 50,
      area,
    } = this.shadow;
    native.castShadow = true;
    native.shadow.mapSize.setScalar(size);
    Object.assign(native.shadow, {
      radius: blur,
      blurSamples: Math.max(8, blur * 2),
      intensity: darkness,
      bias,
      normalBias,
    });
    Object.assign(native.shadow.camera, { near, far }, area);
    return native;
  }
}
