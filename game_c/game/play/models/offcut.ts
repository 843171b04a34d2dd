import { Vec3 } from "#engine/math";
import { clone, type Node } from "#engine/node";
import { Collider, Fall, scatter } from "#engine/space";
import { CRUMBS } from "../../../assets/main/models/effects";

/** Gives a piece that comes off the other side of the sawn face, so that it isn't seen to be hollow. */
export function closePiece(piece: Node, face: Node): void {
  const inner = Object.assign(clone(face), { name: "inner" });
  inner.getComponent(Collider)?.destroy();
  piece.addChild(inner).worldMatrix = face.worldMatrix;
}

export function crumbleAt(face: Node, count: number): void {
  scatter(face, CRUMBS, count, [0, 0, 0], [0, 90, 0]);
}

/** The likeness of an end piece tumbles away to one side. */
export function dropEnd(end: Node, face: Node, side: -1 | 1): void {
  const likeness = end.parent!.parent!.addChild(clone(end));
  likeness.name = "offcut";
  likeness.worldMatrix = end.worldMatrix;
  closePiece(likeness, face);
  likeness.addComponent(Fall, {
    velocity: new Vec3(side * 0.42, 0.1, -0.05),
    spin: new Vec3(30, side * 40, side * -150),
    gravity: 2.4,
    seconds: 0.52,
  });
  crumbleAt(face, 14);
}
