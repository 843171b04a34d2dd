import { Camera3D, holder, Light, mesh, portrait, Scene3D, shapeFromBytes } from "#engine/space";
import { carvedJade } from "../models/jade";
import { ROOM } from "../models/room";

/** Maximum height of the carving, as a fraction of the picture's size. */
const TALLEST = 0.89;
const WIDEST = 0.88;
const FOOT = 0.455;

/** Renders a carving for the 2D screens: centred, with its foot near the lower edge. */
export default function booth(shapeInBase64: string, level: number, size: number, density: number) {
  const bytes = Uint8Array.from(atob(shapeInBase64), (character) => character.charCodeAt(0));
  const shape = shapeFromBytes(bytes.buffer).turned(0, 14, 0).turned(9, 0, 0);
  const { min, center, size: extent } = shape.bounds;
  const scale = Math.min(TALLEST / extent.y, WIDEST / extent.x);
  const scene = new Scene3D(
    { environment: ROOM, environmentIntensity: 1, toneMapping: "filmic", exposure: 1.12 },
    holder("eye", Camera3D, { parallel: true, focal: size }, { at: [0, 0, 8] }),
    holder("lamp", Light, { color: "#ffdcb0", intensity: 2.6 }, { at: [-9, 14, 14], lookAt: [0, 0, 0] }),
    mesh("work", shape, carvedJade(level), { at: [-center.x * scale, -FOOT - min.y * scale, 0], scale }),
  );
  return portrait(scene, size, size, density);
}
