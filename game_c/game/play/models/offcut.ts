/*
 * Animates the parts that a cut separates from the stone. Both exported functions clone the pieces
 * and attach the copies two levels up, so the caller can hide the originals at once and turn the
 * stone without moving what falls. Each copy is closed with a clone of the sawn face.
 */
import { Vec3 } from "#engine/math";
import { clone, type Node } from "#engine/node";
import { Collider, Fall, group, scatter } from "#engine/space";
import { ease, tween } from "#engine/time";
import { CRUMBS, GRIT, SPARK_BURST } from "../../../assets/main/models/effects";
import { SLANT } from "../../../assets/main/models/stones/cuts";
import { Staging } from "../../../assets/main/models/workshop/staging";
import { MOVE_MS } from "../motion";
import { noise } from "../noises";

/** Where the loose half of a cut stone lands. */
const ON_CLOTH = { x: 0.07, y: -0.215, z: 0.64 };

/** Adds the sawn face to a piece that comes off, which would otherwise look hollow. */
function closePiece(piece: Node, face: Node): void {
  const inner = Object.assign(clone(face), { name: "inner" });
  // The stencil's rays look for the face on the stone, so this copy must not catch them.
  inner.getComponent(Collider)?.destroy();
  piece.addChild(inner).worldMatrix = face.worldMatrix;
}

function crumbleAt(face: Node, count: number): void {
  scatter(face, CRUMBS, count, [0, 0, 0], [0, 90, 0]);
}

/** A copy of an end piece falls off to one side. */
export function dropEnd(end: Node, face: Node, side: -1 | 1): void {
  const fallingCopy = end.parent!.parent!.addChild(clone(end));
  fallingCopy.name = "offcut";
  fallingCopy.worldMatrix = end.worldMatrix;
  closePiece(fallingCopy, face);
  // For the left end `side` is -1: it drifts at x -0.42 and spins at z 150, mirroring the right
  // end.
  fallingCopy.addComponent(Fall, {
    velocity: new Vec3(side * 0.42, 0.1, -0.05),
    spin: new Vec3(30, side * 40, side * -150),
    gravity: 2.4,
    seconds: 0.52,
  });
  crumbleAt(face, 14);
}

/** A copy of the loose half falls onto the table, and rolls out of the picture. */
export function dropHalf(pieces: Node[], face: Node): void {
  const half = face.parent!.parent!.addChild(group("offcut", [], { turn: [0, SLANT, 0] }));
  half.position = face.worldPosition;
  // Setting the world matrix after parenting cancels out the group's own position and turn.
  for (const piece of pieces) half.addChild(clone(piece)).worldMatrix = piece.worldMatrix;
  closePiece(half, face);
  crumbleAt(face, 36);
  scatter(face, SPARK_BURST, 130, [0, 0, 0], [0, 90, 0]);
  scatter(face, GRIT, 10, [0, 0, 0]);

  // The fall takes 300 / 1000 = 0.3 s. The bounce (0.11 + 0.13 s) changes only `y`, so it can
  // overlap the 0.75 s roll, and the half is destroyed after about 1.05 s.
  const [{ x, y, z }, seconds] = [ON_CLOTH, MOVE_MS / 1000];
  tween(half)
    .parallel(
      tween(half).to(seconds, { y, eulerZ: -35 }, { easing: ease.quadIn }),
      tween(half).to(seconds, { x, z }, { easing: ease.sineIn }),
    )
    .call(() => thud(half))
    .parallel(
      tween(half)
        .to(0.11, { y: y + 0.024 }, { easing: ease.quadOut })
        .to(0.13, { y }, { easing: ease.quadIn }),
      tween(half).to(0.75, { x: 0.4, eulerZ: -300 }, { easing: ease.sineOut }),
    )
    .call(() => half.destroy())
    .start();
}

/**
 * Debris goes to the parent, in whose space `half.position` is given, so it neither rolls along
 * nor vanishes with the half.
 */
function thud(half: Node): void {
  const { x, y, z } = half.position;
  scatter(half.parent!, GRIT, 12, [x + 0.03, y - 0.03, z]);
  scatter(half.parent!, CRUMBS, 16, [x + 0.03, y, z]);
  Staging.of(half)?.shake(16);
  noise("stoneOnCloth", { speed: 0.72, volume: 1.15 });
}
