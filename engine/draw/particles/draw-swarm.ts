import { BufferImageSource, Matrix, Rectangle, Texture } from "pixi.js";
import { Color, lerp, type Mat4 } from "../../math";
import type { Quads } from "../quads";
import type { Frame } from "../textures/frame";
import { sourceOptions } from "../textures/texture";
import type { ParticleEffect } from "./effect";
import type { Particle } from "./swarm";

/** The texture of a frame, and its rectangle relative to the middle of a particle with the width 1. */
interface Cut {
  texture: Texture;
  place: [x: number, y: number, width: number, height: number];
}

const SQUARE = smoothSquare(16);
const SAME = [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1];
/** How much darker a tumbling particle is when it is seen from its edge. */
const EDGE_SHADE = 0.3;

const cuts = new WeakMap<Frame, Cut>();

/** `toNode` converts the particles' coordinates to those of the emitter's node. It is null if they are the same. */
export function drawSwarm(
  quads: Quads,
  particles: readonly Particle[],
  effect: ParticleEffect,
  frames: readonly (Frame | null)[],
  toNode?: Mat4,
): void {
  const { sizeOverLife = [1], alphaOverLife = [1], stretch = 1, animated, blend = "normal" } = effect;
  const pictures = frames.length === 0 ? [SQUARE] : frames.flatMap((frame) => (frame?.isValid ? cutOf(frame) : []));
  const colors = effect.colorOverLife?.map(Color.from) ?? [Color.WHITE];
  const [reds, greens, blues] = (["r", "g", "b"] as const).map((part) => colors.map((color) => color[part] / 255));
  const [a, b, , , c, d, , , , , , , shiftX, shiftY] = toNode?.values ?? SAME;
  quads.blendMode = blend;
  quads.refill(() => {
    if (pictures.length === 0) return;
    for (const { x, y, age, life, size, angle, tilt, color, frameLot } of particles) {
      const share = age / life;
      const { texture, place } = pictures[Math.floor((animated ? share : frameLot) * pictures.length)];
      const facing = Math.cos(tilt);
      const light = 1 - EDGE_SHADE * (1 - Math.abs(facing));
      const rgb =
        ((color.r * light * along(reds, share)) << 16) |
        ((color.g * light * along(greens, share)) << 8) |
        (color.b * light * along(blues, share));
      const quad = quads.add(texture, rgb, (color.a / 255) * along(alphaOverLife, share));
      quad.place(...place);

      const width = size * along(sizeOverLife, share);
      const height = width * stretch * facing;
      const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
      quad.pose ??= new Matrix();
      // The view's y points down.
      quad.pose.set(
        (a * cos + c * sin) * width,
        -(b * cos + d * sin) * width,
        (a * sin - c * cos) * height,
        (d * cos - b * sin) * height,
        a * x + c * y + shiftX,
        -(b * x + d * y + shiftY),
      );
    }
  });
}

function along(values: readonly number[], share: number): number {
  const at = share * (values.length - 1);
  return lerp(values[Math.floor(at)], values[Math.ceil(at)], at % 1);
}

/** A white square with a transparent border, which gives it smooth edges when it is rotated. */
function smoothSquare(pixels: number): Cut {
  const side = pixels + 2;
  const resource = new Uint8Array(side * side * 4);
  for (let row = 1; row <= pixels; row++) resource.fill(255, (row * side + 1) * 4, (row * side + 1 + pixels) * 4);
  const source = new BufferImageSource({ resource, width: side, height: side, ...sourceOptions({ exact: true }) });
  const span = side / pixels;
  return { texture: new Texture({ source }), place: [-span / 2, -span / 2, span, span] };
}

function cutOf(frame: Frame): Cut {
  if (!cuts.has(frame)) {
    const { rect, untrimmed: whole } = frame;
    const { source } = frame.texture.flat;
    const texture = new Texture({ source, frame: new Rectangle(rect.x, rect.y, rect.width, rect.height) });
    const place = [whole.x - whole.width / 2, whole.y - whole.height / 2, rect.width, rect.height];
    cuts.set(frame, { texture, place: place.map((length) => length / whole.width) as Cut["place"] });
  }
  return cuts.get(frame)!;
}
