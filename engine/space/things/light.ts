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
  /** The width and height of the shadow map, in pixels. */
  size?: number;
  /** In pixels of the map. */
  blur?: number;
  /** From 0 (no shadow) to 1 (no light of this source). */
  darkness?: number;
  bias?: number;
  normalBias?: number;
  near?: number;
  far?: number;
  /** Only for suns: the area with shadows, in the coordinates of the light's node. */
  area?: { left: number; right: number; top: number; bottom: number };
}

const KINDS = {
  sun: DirectionalLight,
  spot: SpotLight,
  point: PointLight,
  sky: HemisphereLight,
  ambient: AmbientLight,
};

/**
 * "sun" and "spot" shine in the direction of the node's -z axis. `kind` and `shadow` can't change after the first
 * frame.
 */
export class Light extends Thing {
  static override stored = ["kind", "color", "intensity", "ground", "angle", "softness", "range", "decay", "shadow"];

  kind: keyof typeof KINDS = "sun";
  color: Tone = 0xffffff;
  intensity = 1;
  /** Only for "sky": the colour of the light from below. */
  ground: Tone = 0;
  /**
   * Only for "spot": the angle between its axis and its edge in degrees, and the fraction of it in which the light
   * fades.
   */
  angle = 30;
  softness = 1;
  /**
   * Only for "spot" and "point": the distance at which the light ends (0 is infinite), and the exponent of its decrease
   * with the distance.
   */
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
