// Relative poses: where one node lies in the space of another.
import { Mat4, type Quat, toDegrees, toRadians, type Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { random } from "#engine/time";
import type { WorldPose } from "../store/stock-stone";

export const TINY = 1e-6;
/** Side of the square within which a carving's place on the sell page is chosen at random. */
const SCATTER = 48;

/** A pose in the space of a node, y up. */
export interface JadeLoc {
  x: number;
  y: number;
  /** Radians, counter-clockwise. */
  rot: number;
  scale: number;
}

export interface RelativePose {
  position: Vec3;
  rotation: Quat;
  /** Degrees. */
  eulerAngles: Vec3;
  scale: Vec3;
}

/** The transform of `b` relative to `a`; the identity if either is missing. */
export function getRelativeTransform(a: Node | null, b: Node | null): RelativePose {
  const relative = a?.isValid && b?.isValid ? a.worldMatrix.inverse()?.times(b.worldMatrix) : null;
  const pose = (relative ?? new Mat4()).decompose();
  return { ...pose, eulerAngles: pose.rotation.toEuler() };
}

export function jadeLocFromRelativeTransform({ position: { x, y }, eulerAngles, scale }: RelativePose): JadeLoc {
  return { x, y, rot: toRadians(eulerAngles.z), scale: Math.max(TINY, Math.hypot(scale.x, scale.y) / Math.SQRT2) };
}

export function sampleJadeLocInStone(stone: Node | null, jade: Node | null): JadeLoc | null {
  return stone?.isValid && jade?.isValid ? jadeLocFromRelativeTransform(getRelativeTransform(stone, jade)) : null;
}

export function sampleStoneLocInJade(jade: Node | null, stone: Node | null): JadeLoc | null {
  return sampleJadeLocInStone(jade, stone);
}

export function sampleWorldPose(node: Node): WorldPose {
  const { x, y } = node.worldPosition;
  return { x, y, rot: node.worldRotation.toEuler().z, scale: node.worldScale.x };
}

export function rollSellJadeDisplayLoc(): JadeLoc {
  return { x: SCATTER * (random() - 0.5), y: SCATTER * (random() - 0.5), rot: random() * 2 * Math.PI, scale: 1 };
}

/** Debugging aid: logs the difference between a node's expected and actual pose. */
export function logStoneRelSceneVerify(tag: string, expected: JadeLoc, parent: Node, child: Node): void {
  const actual = sampleJadeLocInStone(parent, child);
  if (!actual) return;
  const label = ({ name, id }: Node) => `${name}#${id.slice(0, 8)}`;
  const head = `[Kelto:TransformVerify] [${tag}] parent=${label(parent)} child=${label(child)}`;
  console.log(`${head}\n  expected: ${formatJadeLoc(expected)}\n  actual:   ${formatJadeLoc(actual)}`);
}

function formatJadeLoc({ x, y, rot, scale }: JadeLoc): string {
  return `pos=(${x.toFixed(2)},${y.toFixed(2)}) rot=${toDegrees(rot).toFixed(2)}° scale=${scale.toFixed(4)}`;
}
