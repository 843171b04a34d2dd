/*
 * Shows four material samples in a grid of two by two, lit by a point light and an ambient light.
 * The textures and shapes are made first, then the samples, which are moved to their places before
 * the scene takes them. A view component on the tile's root receives the finished scene.
 */
import { tile } from "#tools/tile";
import { Camera3D, group, holder, Light, Material, mesh, Scene3D, SpaceView, shapes, Texture3D } from ".";

/**
 * Red follows u and green follows v, each for one full sine wave, so that repeated copies join
 * without a seam. At u = 0 red is 128, at u = 0.25 it is 198.
 */
const dimples = () =>
  Texture3D.painted(
    64,
    (u, v, out) => out.splice(0, 3, 128 + 70 * Math.sin(u * 2 * Math.PI), 128 + 70 * Math.sin(v * 2 * Math.PI), 235),
    { raw: true, repeats: 12, mipmaps: true },
  );

function lettered(pen: CanvasRenderingContext2D): void {
  Object.assign(pen, { fillStyle: "#ffb060", font: "bold 90px sans-serif", textAlign: "center" });
  pen.fillText("Up", 128, 150);
}

/**
 * `away` is 0 in the middle of the plane and has length 1 at the middle of each edge. Halfway
 * there the brightness is 0.5 squared, a quarter. The corners are clamped to black, which adds
 * nothing to the background. `tone` must match the name in the material's `uniforms`.
 */
const GLOW = {
  vertex: `varying vec2 away;
    void main() { away = uv * 2.0 - 1.0; gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0); }`,
  fragment: `varying vec2 away;
    void main() { gl_FragColor = vec4(tone * pow(max(0.0, 1.0 - length(away)), 2.0), 1.0); }`,
};

export const materials = tile("3D: kinds of material", { antialias: true, background: "#15141a" }, ({ root }) => {
  const letters = Texture3D.drawn(256, 256, lettered);
  const rings = shapes.fuse([shapes.ring(0.35, 0.13), shapes.ring(0.35, 0.13).turned(0, 60, 0)]);
  const samples = [
    mesh("normal map", shapes.ball(), new Material({ color: "#c8934a", roughness: 0.35, normalMap: dimples() })),
    mesh("glowing map", shapes.box(0.8), new Material({ color: "#345", emissive: "#fff", emissiveMap: letters })),
    mesh(
      "own program",
      shapes.plane(1.6),
      new Material({ program: GLOW, blend: "add", uniforms: { tone: "#3dffa6" } }),
    ),
    group("see-through, but not through itself", [
      mesh("depth", rings, new Material({ kind: "unlit", blend: "depth" })),
      mesh("skin", rings, new Material({ color: "#ff3a22", emissive: "#8a1408", opacity: 0.6 })),
    ]),
  ];
  // Sample 0 is placed at (-0.65, 0.7), sample 3 at (0.65, -0.7).
  for (const [at, sample] of samples.entries()) sample.setPosition((at % 2) * 1.3 - 0.65, at < 2 ? 0.7 : -0.7);
  const scene = new Scene3D(
    {},
    holder("eye", Camera3D, { focal: 1600 }, { at: [1, 1, 6], lookAt: [0, 0, 0] }),
    holder("bulb", Light, { kind: "point", intensity: 30 }, { at: [-1, 2, 3] }),
    holder("air", Light, { kind: "ambient", color: "#a9c4ff", intensity: 0.6 }),
    ...samples,
  );
  root.addComponent(SpaceView, { scene });
});
