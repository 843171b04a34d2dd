import { CubeTexture, DataTexture, DataUtils, HalfFloatType, LinearSRGBColorSpace, RGBAFormat } from "three";
import { Vec3 } from "../../math";
import { Shared } from "../shared";
import { type Room, roomSeenIn } from "./room";

/** The mipmap levels, with the roughness that the renderer expects in each. It doesn't use the last one. */
const LEVELS = [64, 32, 16, 8, 4].map((size, level) => ({
  size,
  roughness: 1 - Math.sqrt(Math.max(0, 1 - level / 3)),
}));

/** The direction that belongs to a position on each face of a cube texture. The renderer inverts x. */
const FACES: ((right: number, down: number) => Vec3)[] = [
  (right, down) => new Vec3(-1, -down, -right),
  (right, down) => new Vec3(1, -down, right),
  (right, down) => new Vec3(-right, 1, down),
  (right, down) => new Vec3(-right, -1, -down),
  (right, down) => new Vec3(-right, -down, 1),
  (right, down) => new Vec3(right, -down, -1),
];

/**
 * The surroundings that lit materials reflect. They are calculated on the CPU, because the renderer's own method takes
 * seconds on slow GPUs.
 */
export class Environment extends Shared {
  #native?: CubeTexture;

  constructor(private readonly room: Room) {
    super();
  }

  /** Only used inside `engine/space`. */
  get native(): CubeTexture {
    if (this.#native) return this.#native;
    const [sharpest, ...mipmaps] = LEVELS.map(({ size, roughness }) => cubeOf(size, roomSeenIn(this.room, roughness)));
    this.#native = Object.assign(sharpest, { mipmaps, generateMipmaps: false, isPMREMTexture: true });
    this.#native.needsUpdate = true;
    return this.#native;
  }

  protected onUnused(): void {
    this.#native?.dispose();
  }
}

function cubeOf(size: number, lightFrom: (way: Vec3) => Vec3): CubeTexture {
  const across = (pixel: number) => ((pixel + 0.5) / size) * 2 - 1;
  const faces = FACES.map((wayThrough) => {
    const halves = new Uint16Array(size * size * 4);
    for (let pixel = 0; pixel < size * size; pixel++) {
      const { x, y, z } = lightFrom(wayThrough(across(pixel % size), across(Math.floor(pixel / size))).normalized());
      halves[pixel * 4] = DataUtils.toHalfFloat(x);
      halves[pixel * 4 + 1] = DataUtils.toHalfFloat(y);
      halves[pixel * 4 + 2] = DataUtils.toHalfFloat(z);
    }
    return new DataTexture(halves, size, size, RGBAFormat, HalfFloatType);
  });
  return Object.assign(new CubeTexture(faces), { type: HalfFloatType, colorSpace: LinearSRGBColorSpace });
}
