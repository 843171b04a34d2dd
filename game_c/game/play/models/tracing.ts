/*
 * Builds a copy of the stencil that outlives it, since the mask is removed right after the copy
 * joins the scene. Two tweens of equal length then run together: one raises the relief, the other
 * drives `carved.share`, from which `show` blends both materials from ink to jade.
 */
import { lerp } from "#engine/math";
import { clone, type Node } from "#engine/node";
import { group, type Material, Mesh, mixTones } from "#engine/space";
import { ease, tween } from "#engine/time";
import { SEE_THROUGH, TRACING } from "../../../assets/main/models/works/stencil";
import { Fw } from "../../../framework";
import { GameEvent } from "../../names";

const SECONDS = 1.25;
const RISES = { scaleZ: 2.4, scaleX: 1.05, scaleY: 1.05 };
/** Colours from the stencil's ink to fresh, chalky jade. */
const [INK, CHALK] = [
  { color: "#b9c6dc", emissive: "#8c9096" },
  { color: "#7fa08e", emissive: "#0f2c1e" },
];

/** Creates the copy of an accepted stencil that stays on the face. The chisel works along it. */
export function tracingOf(mask: Node): Node {
  const relief = clone(mask.getChildByName("relief")!);
  const outline = mask.children.filter(({ name }) => name.startsWith("p "));
  const tracing = group(TRACING, [relief, ...outline.map((probe) => clone(probe))]);
  tracing.position = mask.position;
  const [ink, hollow] = ["ink", "hollow"].map((name) => ownMaterial(relief.getChildByName(name)!));
  relief.getChildByName("hollow")!.visible = true;
  // Halfway, at share 0.5, the ink's opacity is 0.86 + 0.07 = 0.93 and the hollow's is 0.45.
  const carved = { share: 0 };
  const show = () => {
    const toned = (name: "color" | "emissive") => mixTones(INK[name], CHALK[name], carved.share);
    ink.set({
      color: toned("color"),
      emissive: toned("emissive"),
      opacity: 0.86 + 0.14 * carved.share,
      uniforms: { face: lerp(SEE_THROUGH, 1, carved.share) },
    });
    hollow.opacity = 0.9 * carved.share;
  };
  tween(relief).to(SECONDS, RISES, { easing: ease.quadIn }).start();
  tween(carved).to(SECONDS, { share: 1 }, { easing: ease.sineInOut, onUpdate: show }).start();
  Fw.once(GameEvent.StoneRemove, tracing, () => tracing.destroy());
  // If the tracing is destroyed some other way, its pending `StoneRemove` listener has to go too.
  tracing.once("destroyed", () => Fw.offAllCaller(tracing));
  return tracing;
}

/**
 * Gives the mesh its own copy, because the stencil's material is a shared one and the fade would
 * recolour its other users.
 */
function ownMaterial(node: Node): Material {
  const mesh = node.getComponent(Mesh)!;
  mesh.material = mesh.material!.copy();
  return mesh.material;
}
