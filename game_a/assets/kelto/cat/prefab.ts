/*
 * Assembles the cat from its pictures as a tree of joints, in which turning a joint carries along
 * everything it holds. The order of siblings matters, since later ones cover earlier ones. Offsets
 * inside the cat are in its own units, before the scale of 0.654.
 */
import { asset, box, type Child, middle, PREFAB, part, picture } from "#engine/layout";
import { Cat, Showpiece } from "../../../kelto/cat";

const SIZE = { w: 700, h: 900 };

/** A joint at an offset from its parent's. The middle of its picture is at the joint. */
const limb = (name: string, x = 0, y = 0, turn = 0, held: Child = []) =>
  box(name, { x, y, turn }, [picture("", `kelto://cat/${name}`, middle(0, 0)), held]);

/**
 * The magnifying glass has the same offset as the right eye, 146, -170, so the two must be moved
 * together. The jaw starts with a vertical scale of 0 and is therefore invisible until it is
 * stretched.
 */
const head = box("head", { x: -10, y: -560, turn: -7 }, [
  limb("earL", -186, -322, -18),
  limb("earR", 194, -320, 20),
  [limb("eyeL", -124, -160), limb("pupilL", -116, -156), limb("lidL", -124, -218, 3), limb("lowL", -124, -88)],
  [limb("eyeR", 146, -170), limb("pupilR", 142, -166), limb("lidR", 146, -236, 3), limb("lowR", 146, -66)],
  limb("face", 0, -170),
  box("jaw", { y: -34, scale: [1, 0] }, [picture("", "kelto://cat/jaw", middle(0, 0))]),
  limb("smile", 0, -36),
  limb("browL", -132, -254, -6),
  limb("loupe", 146, -170),
  limb("browR", 158, -316, 8),
  limb("cap", -8, -362, -3),
]);

/**
 * The paw hangs on the arm: at rest it is at 200 + 256 = 456, -392 - 146 = -538 in the body.
 */
const body = box("body", {}, [
  limb("tail", 190, -70),
  limb("trunk"),
  limb("collar", 0, -430),
  limb("pendant", 12, -418),
  limb("arm", 200, -392, 0, limb("paw", 256, -146, 14)),
  head,
]);

/**
 * Placed before the resting arm, so that the paw lies over the stone.
 */
const showpiece = part(Showpiece, { stonePrefab: asset(PREFAB, "kelto://prefab/stone") });

/** The shopkeeper, with a paw on his best stone. */
export const catPrefab = box("brisvanoke", { ...middle(0, 0), ...SIZE }, [
  box("cat", { x: 298, y: 790, scale: 0.654, parts: [part(Cat)] }, [
    limb("shadow"),
    body,
    box("showpiece", { x: -232, y: -14, parts: [showpiece] }),
    limb("restingArm", -180, -390),
  ]),
]);
