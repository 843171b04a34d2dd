/*
 * Defines interactive pages that show the 3D layer at work: between flat pictures, with rays,
 * instances, particles and a texture that is painted by touch. `studio` supplies the camera, the
 * lamp and the surroundings, and `onFloor` adds a floor and fog and returns the view. Pages that
 * react to touches keep this view, because it turns a place on the screen into a ray and a point
 * in space back into a place. `ROOM` and `GLAZE` are shared between pages, so a page that needs
 * another look makes its own material.
 */
import { box, middle, shape, text } from "#engine/layout";
import { Component, Node } from "#engine/node";
import { type TileGround, tile } from "#tools/tile";
import { screen } from "../draw";
import type { Touch } from "../input";
import { type Point, Vec3 } from "../math";
import {
  BoxCollider,
  Camera3D,
  type Effect,
  Environment,
  Fall,
  holder,
  Instances,
  Light,
  Material,
  Mesh,
  MeshCollider,
  mesh,
  mixTones,
  Outline,
  Particles,
  raycast,
  Scene3D,
  SpaceView,
  shapes,
  Texture3D,
} from ".";

const SMOOTH = { antialias: true };
const ROOM = new Environment({
  wall: "#1a1820",
  panels: [
    { color: "#ffd7a3", power: 14, width: 5, height: 3, at: [-4, 6, 4] },
    { color: "#9fc6ff", power: 4, width: 2, height: 7, at: [6, 2, -4] },
  ],
});
/**
 * The colours come from the corners of the shapes, so one material serves all samples. Changing it
 * would affect each of them, which is why `rays` makes a copy.
 */
const GLAZE = new Material({ vertexColors: true, roughness: 0.25 });

class Turning extends Component {
  override update(dt: number): void {
    // Multiplying by the time step keeps the speed at 20 degrees per second at any frame rate: a
    // full turn takes 18 seconds.
    this.node.eulerY += 20 * dt;
  }
}

const turning = (node: Node) => node.addComponent(Turning).node;

function studio(...things: Node[]): Scene3D {
  // The lamp is 9 units from the point it looks at, the root of 16 + 49 + 16, so the things around
  // that point lie well inside this range.
  const shadow = { blur: 5, near: 3, far: 20 };
  return new Scene3D(
    { environment: ROOM, environmentIntensity: 0.7, toneMapping: "filmic" },
    holder("eye", Camera3D, { focal: 1600 }, { at: [0, 4.5, 9], lookAt: [0, 0.6, 0] }),
    holder("lamp", Light, { kind: "spot", intensity: 3, decay: 0, shadow }, { at: [-4, 7, 4], lookAt: [0, 0, 0] }),
    ...things,
  );
}

/** Shows things in fog, on a floor, in a view that fills the page. */
function onFloor({ root }: TileGround, ...things: Node[]): SpaceView {
  const floor = mesh("floor", shapes.plane(40).turned(-90, 0, 0), new Material({ color: "#6a5f58" }));
  const scene = studio(floor.addComponent(MeshCollider).node, ...things);
  // Fog and background need the same colour, so that the floor fades out without a visible edge.
  // The camera is about 9.8 units from its target, so the fog starts just behind the middle.
  Object.assign(scene, { background: "#15141a", fog: { color: "#15141a", near: 10, far: 18 } });
  return root.addComponent(SpaceView, { scene });
}

function samples(): Node[] {
  // The outline starts at the lower tip, goes up the right side to the notch and returns on the
  // left with mirrored numbers. It ends where it began.
  const heart = new Outline()
    .to(0, -0.4)
    .curveTo(0.9, 0.5, 0.08, 0.36)
    .to(0, 0.28)
    .to(-0.08, 0.36)
    .curveTo(-0.9, 0.5, 0, -0.4);
  // Sixteen points at 1.3 radians each make about three turns with a radius of a third, rising
  // from -0.45 to 0.49.
  const coil = Array.from(
    { length: 16 },
    (_, at) => [Math.cos(at * 1.3) / 3, at / 16 - 0.45, Math.sin(at * 1.3) / 3] as const,
  );
  // biome-ignore format: a profile reads best in one line
  const vase = shapes.lathe([[0, -0.55], [0.4, -0.3], [0.15, 0.25], [0.25, 0.5], [0, 0.4]], { smooth: 5 });
  const all = [
    vase.painted(({ position }) => mixTones("#2450b0", "#ffffff", position.y + 0.55)),
    shapes.extrude(heart.points(12), 0.3, { bevel: 0.08 }).creased(40).painted("#e8342c"),
    shapes.tube(coil, 0.07).painted("#ffb91f"),
    shapes.ring(0.38, 0.16).painted("#19c79a"),
    shapes
      .ball(0.55)
      .painted("#1d7a35")
      .cut({ normal: [0, -1, -1] }, "#ff5f6b"),
    shapes.box(0.7).painted("#9a6bff"),
  ];
  // Two rows of three: index 4 gets x = 0 and z = 1.1. The height of 0.56 keeps the foot of the
  // vase, at -0.55, just above the floor.
  const nodes = all.map((one, at) =>
    mesh("thing", one, GLAZE, { at: [((at % 3) - 1) * 1.3, 0.56, at < 3 ? -1.3 : 1.1] }),
  );
  return nodes.map((node) => turning(node.addComponent(MeshCollider).node));
}

export const layers = tile("3D: between two flat pictures", SMOOTH, async ({ add }) => {
  const style = { font: "Fredoka", size: 44, fill: "#4a2208" };
  const card = await add(
    box("card", {}, [
      shape("beneath", { ...middle(375, 600, 690, 700), fill: "#f2c98a", radius: 40 }),
      box("window", { ...middle(375, 600, 690, 700) }),
      shape("above", { ...middle(480, 780, 380, 100), fill: "#fff4d8", radius: 20, turn: -7 }),
      text("words", "2D over 3D", style, { ...middle(480, 780, 380, 100), turn: -7 }),
    ]),
  );
  // Only the shadows are drawn on this plane, so the flat picture beneath stays visible around
  // them.
  const onPaper = new Material({ kind: "shade", color: "#7a3c10", opacity: 0.45 });
  const scene = studio(mesh("shadows", shapes.plane(12).turned(-90, 0, 0), onPaper), ...samples());
  // Siblings are drawn in order, so a view on "window" covers "beneath" and is itself covered by
  // "above" and "words".
  card.getChildByName("window")!.addComponent(SpaceView, { scene });
});

export const rays = tile("3D: shadows and rays (touch a thing)", SMOOTH, (ground) => {
  const view = onFloor(ground, ...samples());
  const [pin, lit] = [shapes.ball(0.07), GLAZE.copy({ emissive: "#604010" })];
  const prick = (location: Point) => {
    const hit = raycast(view.scene!, view.rayThrough(location)!);
    if (!hit) return;
    // The hit is in world coordinates, which fit as a position because the pin is a direct child
    // of the scene. It therefore doesn't turn with the thing. It gets no collider, so later rays
    // aren't stopped by it.
    view.scene!.addChild(mesh("pin", pin, new Material({ kind: "unlit" }))).position = hit.point;
    if (hit.node.name === "thing") hit.node.getComponent(Mesh)!.material = lit;
  };
  ground.root.on("touch-start", (touch: Touch) => prick(touch.location));
  ground.button("A row of rays", () => {
    // Projecting a point of the front row gives the height on the screen at which the rays cross
    // it. The loop then sends 19 rays, from x = 15 to 735.
    const { y } = view.project({ x: 0, y: 0.6, z: 1.1 })!;
    for (let x = 15; x < 750; x += 40) prick({ x, y });
  });
  ground.button("Show what rays can hit", () => {
    screen.showsColliders = !screen.showsColliders;
  });
  ground.button("Let them fall", () => {
    // The pins are children of the scene too, so the name decides what falls.
    for (const thing of view.scene!.children.filter(({ name }) => name === "thing"))
      thing.addComponent(Fall, { velocity: new Vec3(0, 11, 0), spin: new Vec3(200, 0, 90), seconds: 3 });
  });
});

export const instances = tile("3D: 900 instances in one draw", SMOOTH, (ground) => {
  // The height varies between 0.15 and 1.25 of the original. The wave runs outwards at 3 / 4 units
  // per second, and since the code is in `position`, the shadows follow.
  const glsl = {
    declareVertex: "attribute float away;",
    position: "transformed.y *= 0.7 + 0.55 * sin(away * 4.0 - seconds * 3.0);",
  };
  const material = new Material({ roughness: 0.35, uniforms: { seconds: 0 }, glsl });
  // The foot is moved to y = 0, because the shader scales y: a centred box would also grow down
  // into the floor.
  const pillar = shapes.box(0.1, 1, 0.1).moved(0, 0.5, 0);
  const field = new Node("field").addComponent(Instances, {
    shape: pillar,
    material,
    capacity: 900,
    attributes: { away: 1 },
  });
  for (let index = 0; index < 900; index++) {
    // The offset of 14.5 centres the 30 by 30 grid, so index 0 is at -1.595 on both axes. Pillars
    // that are 0.1 wide and 0.11 apart leave a narrow gap.
    const [x, z] = [((index % 30) - 14.5) * 0.11, (Math.floor(index / 30) - 14.5) * 0.11];
    field.place(index, { at: [x, 0, z] });
    // The farthest corner is 2.26 from the middle, so dividing by 2.3 keeps the share below 1.
    field.tint(index, mixTones("#ffb91f", "#0f8bff", Math.hypot(x, z) / 2.3));
    field.values("away")[index] = Math.hypot(x, z);
  }
  let seconds = 0;
  field.schedule((dt) => {
    seconds += dt;
    // Only the value of one uniform changes in each frame. The shader isn't compiled again, and
    // the data of the 900 instances stays as it is.
    material.set({ uniforms: { seconds } });
  });
  onFloor(ground, turning(field.node));
});

// biome-ignore format: an effect reads best in few lines
const EFFECTS: Effect[] = [
  { look: "streak", blend: "add", colors: ["#ffedc0"], endColor: "#ff6b14", capacity: 200, rate: 220,
    life: [0.4, 0.9], size: 0.035, trail: 0.07, direction: [0.3, 1, 0], spread: 25, speed: [3, 8], gravity: 8 },
  { look: "point", blend: "add", colors: ["#a07848"], fadeIn: 0.3, capacity: 200, burst: 60, rate: 40,
    life: [2, 4], size: [0.02, 0.1], area: [5, 8, 4], flutter: 0.1 },
  { look: shapes.box(1, 0.3, 0.6), colors: ["#ff4a3d", "#ffc41f", "#1fcf95"], rate: 30,
    life: 3, size: [0.1, 0.2], direction: [-0.1, 1, 0], spread: 14, speed: [4, 6], gravity: 8, spin: [400, 400, 400], floor: 0.03 },
];

export const particles = tile("3D: streaks, points and small meshes", SMOOTH, (ground) => {
  const emitters = EFFECTS.map((effect, at) =>
    holder("emitter", Particles, { effect, playsOnEnable: true }, { at: [(at - 1) * 1.2, 0.1, 0] }),
  );
  const { scene } = onFloor(ground, ...emitters);
  // Passing the scene reaches all emitters in it, so the page needn't address them one by one.
  ground.button("Stop", () => Particles.stop(scene!));
  ground.button("Play", () => Particles.play(scene!));
});

export const painting = tile("3D: polishing through a texture (rub it)", SMOOTH, (ground) => {
  const [size, brush] = [256, 12];
  // It starts with zeros, which means unpolished everywhere. `raw` matters because this is a mask:
  // as a colour, its values would be converted before the shader reads them.
  const polished = new Texture3D(size, size, undefined, { raw: true });
  // Only the first three values are filled, so alpha stays 255. The inner sine bends the stripes,
  // and the brightness runs from 145 to 255.
  const grain = Texture3D.painted(64, (u, v, out) =>
    out.fill(200 + 55 * Math.sin(u * 25 + 3 * Math.sin(v * 19)), 0, 3),
  );
  // `shine` is declared in `color` and used by the later hooks, which works because all of them
  // are inserted into the same function in this order. `vMapUv` only exists while the material has
  // a `map`.
  const glsl = {
    color: `float shine = texture2D(polished, vMapUv).r;
      diffuseColor.rgb = mix(vec3(0.3, 0.33, 0.28), diffuseColor.rgb, shine);`,
    roughness: "roughnessFactor = mix(0.8, 0.1, shine);",
    light: "totalEmissiveRadiance += shine * diffuseColor.rgb * pow(1.0 - dot(normal, geometryViewDir), 2.0) * 3.0;",
  };
  const jade = new Material({ color: "#0c9666", map: grain, uniforms: { polished }, glsl });
  const tablet = mesh("tablet", shapes.box(3, 3, 0.3), jade, { at: [0, 1.5, 0], turn: [-20, 0, 0] });
  const view = onFloor(ground, tablet.addComponent(BoxCollider, { size: new Vec3(3, 3, 0.3) }).node);
  const rub = (location: Point) => {
    // Only the tablet is searched, so the floor can't be rubbed or get in the way.
    const hit = raycast(tablet, view.rayThrough(location)!);
    if (!hit) return;
    const { x, y } = tablet.toLocal(hit.point);
    // Maps -1.5 to 1.5 onto 0 to 232 for the corner of the brush, so its 24 pixels end at 256 at
    // most. The middle gives 116, a square centred on 128. y is negated because the first row is
    // at the top.
    const [left, top] = [x, -y].map((way) => Math.round((way / 3 + 0.5) * (size - 2 * brush)));
    // The square has 24 * 24 pixels of 4 bytes, which is 16 * 12 * 12 = 2304.
    polished.write(left, top, 2 * brush, 2 * brush, new Uint8Array(16 * brush * brush).fill(255));
  };
  ground.root.on("touch-move", (touch: Touch) => rub(touch.location));
  ground.button("Rub a 7", () => {
    // The point on the front face, half the thickness from the middle, goes through the screen and
    // back, so the button takes the same path as a finger.
    const at = (x: number, y: number) => rub(view.project(tablet.toWorld({ x, y, z: 0.15 }))!);
    // Each step moves a stroke by less than 4 pixels, far less than the brush is wide, so no gaps
    // appear.
    for (let share = 0; share <= 1; share += 0.02) {
      at(share * 2 - 1, 1);
      at(1 - share * 1.3, 1 - share * 2.1);
    }
  });
});
