/*
 * Defines how the stones and their materials are made from loaded assets. A stone first waits for
 * its skin and cut materials, then is assembled from shapes that its seed determines. It starts as
 * one coarse skin with the fine pieces hidden beside it, and loosening it later swaps the one for
 * the others. Node names tie these steps together, since the pieces and the whole skin are found
 * by name.
 */
import { assets } from "#engine/assets";
import { PICTURE } from "#engine/draw";
import { Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import {
  BoxCollider,
  group,
  type Hooks,
  MATERIAL,
  Material,
  Mesh,
  MeshCollider,
  mesh,
  type Recipe,
  type Shape,
} from "#engine/space";
import { materialPath, STONE_NUMBERS, texturePath } from "../paths";
import { needsTextures, texture, textureOf } from "../textures";
import { CUTS, HALF_SIZE, PIECES, SLANT, WHOLE } from "./cuts";
import { KERF, UNSAWN } from "./kerf";
import { sawn } from "./sawn";
import { stoneShapes } from "./stone-shapes";

/**
 * Indexed by stone number minus 1. A seed determines the shapes and also the gloss of the skin: 4
 * and 12 are divisible by 4, so stones 2 and 7 get the lower roughness.
 */
const SEEDS = [1, 4, 6, 3, 9, 10, 12, 15, 18];
const CRACKED = new Material({ vertexColors: true, roughness: 0.9, side: "both" });

/**
 * The texture is wrapped around the long axis. Near the ends it would be squeezed, so there it is projected from the
 * side.
 */
const TIPS: Hooks = {
  declare: "varying vec3 vOnSkin, vOutwards;",
  placed: "vOnSkin = position; vOutwards = objectNormal;",
  color: /* glsl */ `
    float tip = smoothstep(.35, .65, abs(vOnSkin.x - vOnSkin.z * .53) / ${HALF_SIZE[0]});
    vec3 side = vOutwards * vOutwards, spot = vOnSkin * 6.4;
    vec3 speckle = texture2D(map, spot.yz).rgb * side.x + texture2D(map, spot.xz).rgb * side.y + texture2D(map, spot.xy).rgb * side.z;
    diffuseColor.rgb = mix(diffuseColor.rgb, vColor.rgb * speckle / (side.x + side.y + side.z), tip);`,
  glow: "normal = normalize(mix(normal, nonPerturbedNormal, tip * .85));",
};

function crust(number: number): Recipe<Material> {
  return {
    needs: needsTextures("crust.jpg", "crust-slopes.jpg"),
    make: () =>
      new Material({
        vertexColors: true,
        map: texture("crust.jpg", { repeats: true }),
        normalMap: texture("crust-slopes.jpg", { repeats: true, raw: true }),
        normalScale: 0.45 + 0.12 * (number % 3),
        // Stones with a black wax skin are shinier.
        roughness: SEEDS[number - 1] % 4 === 0 ? 0.55 : 0.8,
        glsl: [TIPS, KERF],
        uniforms: UNSAWN,
      }),
  };
}

const rock = (kind: number): Recipe<Material> => ({
  needs: needsTextures(`rock${kind}.jpg`, "water-slopes.jpg"),
  make: () => sawn(`rock${kind}.jpg`),
});

/**
 * The keys are the names that materialPath receives, such as ST_base3 or jiemian1, so both must
 * change together.
 */
export const STONE_MATERIALS: Record<string, Recipe<Material>> = {
  ...Object.fromEntries(STONE_NUMBERS.map((number) => [`ST_base${number}`, crust(number)])),
  ...Object.fromEntries([1, 2, 3].map((kind) => [`jiemian${kind}`, rock(kind)])),
  YS_High: { needs: needsTextures("water-slopes.jpg"), make: () => sawn(null) },
};

export function stone(number: number): Recipe<Node> {
  const [skin, cut] = [materialPath(`ST_base${number}`), materialPath("jiemian1")];
  return {
    needs: [
      { kind: MATERIAL, address: skin },
      { kind: MATERIAL, address: cut },
    ],
    make: () => assemble(number, assets.get(MATERIAL, skin)!, assets.get(MATERIAL, cut)!),
  };
}

/**
 * A stone on the shelf is drawn in one call, and coarse. After this its pieces are separate and fine, so that it can be
 * sawn and fall apart.
 */
export function loosenPieces(stone: Node): void {
  const whole = stone.getChildByName(WHOLE);
  if (!whole) return;
  // One copy is shared by the four pieces of this stone, so changes to it leave other stones with
  // the same skin alone.
  const skin = whole.getComponent(Mesh)!.material!.copy();
  for (const part of stone.children)
    if (PIECES.includes(part.name)) Object.assign(part.getComponent(Mesh)!, { material: skin }).node.visible = true;
  whole.destroy();
}

function assemble(number: number, skin: Material, cut: Material): Node {
  const { far, pieces, faces, crack } = stoneShapes(SEEDS[number - 1]);
  // Both overlays of a stone share this material, so setting the picture once reaches both. If the
  // picture can't be loaded, the map stays unset.
  const trace = sawn(null, { blend: "alpha", depthWrite: false, uniforms: { clear: 1, laidOver: 1 } });
  // It is only seen on a sawn face, so the stones don't wait for it.
  assets
    .load(PICTURE, texturePath("trace.jpg"))
    .then((picture) => picture && trace.set({ map: textureOf(picture, { repeats: true }) }));
  // The left face is turned by 28 - 90 = -62 degrees and the others by 28 + 90 = 118, so they look
  // in opposite directions.
  const onCut = (name: string, which: keyof typeof CUTS, material: Material, shape: Shape = faces[which]) =>
    mesh(name, shape, material, {
      at: [CUTS[which], 0, 0],
      turn: [0, SLANT + (which === "left" ? -90 : 90), 0],
      takesShadow: false,
    });
  // The tiny shift keeps the overlay from lying in the same plane as the face below it.
  const overlay = (name: string, which: keyof typeof CUTS) =>
    onCut(name, which, trace, faces[which].moved(0, 0, 0.0002));

  // The shapes in pieces must have the same order as PIECES, from left to right, because they are
  // paired by index.
  const [leftEnd, body, middle, rightEnd] = PIECES.map((name, at) =>
    Object.assign(mesh(name, pieces[at], skin), { visible: false }),
  );
  // The right cut belongs to ST_C and moves with it, while the other cut faces hang on the root.
  for (const part of [onCut("xiao_jiemianC", "right", cut), overlay("SThalfC", "right")]) middle.addChild(part);
  const root = group(`ST${number}`, [
    mesh(WHOLE, far, skin),
    leftEnd,
    body,
    middle,
    rightEnd,
    onCut("xiao_jiemianB", "left", cut),
    overlay("SThalfB", "left"),
    onCut("da_jiemianB", "big", cut).addComponent(MeshCollider).node,
    mesh("ST_liefeng_a", crack, CRACKED, { castsShadow: false }),
  ]);
  // The box is 0.004 larger in each dimension, which leaves 0.002 on every side of the coarse
  // skin.
  const { size, center } = far.bounds;
  return root.addComponent(BoxCollider, { size: size.plus(new Vec3(0.004, 0.004, 0.004)), center }).node;
}
