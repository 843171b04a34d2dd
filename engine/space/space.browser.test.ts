import { expect, test, vi } from "vitest";
import { openGround } from "#tools/tile";
import { Frame, Mask, RenderTexture, screen, Texture } from "../draw";
import { box, shape } from "../layout";
import { Rect } from "../math";
import type { Node } from "../node";
import { loop } from "../time";
import {
  Camera3D,
  Environment,
  group,
  holder,
  Light,
  LiveShape,
  Material,
  Mesh,
  mesh,
  Particles,
  portrait,
  rehearse,
  Scene3D,
  SpaceView,
  shapes,
  Texture3D,
} from ".";

const [RED, GREEN, BLUE, WHITE] = [
  [255, 0, 0],
  [0, 255, 0],
  [0, 0, 255],
  [255, 255, 255],
];

/**
 * Shows 3D objects in a view of 400 x 400 at (100, 100), in which a unit is a design pixel. A red sprite is below it,
 * and
 * a blue one covers its corner.
 */
async function show(...things: Node[]): Promise<SpaceView> {
  const { add } = await openGround();
  const page = await add(
    box("page", {}, [
      shape("beneath", { w: 750, h: 750, fill: "#f00" }),
      box("view", { x: 100, y: 100, w: 400, h: 400 }),
      shape("above", { x: 350, y: 350, w: 300, h: 300, fill: "#00f" }),
    ]),
  );
  const eye = holder("eye", Camera3D, { parallel: true, focal: 1, far: 1000 }, { at: [0, 0, 500] });
  return page.getChildByName("view")!.addComponent(SpaceView, { scene: new Scene3D({}, eye, ...things) });
}

/** Renders a frame and returns the colours at these design pixels, measured from the top left. */
function seenAt(...points: [number, number][]): number[][] {
  loop.tick(1 / 60);
  const { gl, density } = screen;
  return points.map(([x, y]) => {
    const pixel = new Uint8Array(4);
    gl.readPixels(x * density, gl.canvas.height - y * density, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
    return [...pixel.subarray(0, 3)];
  });
}

test("3D lies between the flat pictures, and its background stays within its node", async () => {
  const view = await show(mesh("square", shapes.plane(200), new Material({ kind: "unlit", color: "#0f0" })));
  expect(seenAt([150, 150], [300, 300], [380, 380])).toEqual([RED, GREEN, BLUE]);
  view.scene!.background = "#fff";
  expect(seenAt([90, 90], [150, 150], [300, 300], [480, 480], [300, 510])).toEqual([RED, WHITE, GREEN, BLUE, RED]);
});

test("a view is only drawn while something of it can be seen", async () => {
  const view = await show(mesh("square", shapes.plane(200), new Material({ kind: "unlit", color: "#0f0" })));
  const page = view.node.parent!;
  const draw = vi.spyOn(view, "draw");
  const isDrawn = () => {
    draw.mockClear();
    loop.tick(1 / 60);
    return draw.mock.calls.length > 0;
  };
  const cover = page.getChildByName("above")!;
  expect(isDrawn()).toBe(true);
  cover.position = view.node.position;
  cover.setSize(400, 400);
  expect(isDrawn()).toBe(false);
  expect(seenAt([300, 300], [90, 90])).toEqual([BLUE, RED]);

  const COVERS_LESS: [string, () => unknown, () => unknown][] = [
    ["it fades", () => (cover.opacity = 254), () => (cover.opacity = 255)],
    ["its page fades", () => (page.opacity = 254), () => (page.opacity = 255)],
    ["it moves", () => (cover.x += 2), () => (cover.x -= 2)],
    ["it is turned", () => (cover.angle = 3), () => (cover.angle = 0)],
    ["it is below", () => page.addChild(cover, 0), () => page.addChild(cover)],
    ["it is hidden", () => (cover.visible = false), () => (cover.visible = true)],
    ["it is masked", () => page.addComponent(Mask), () => page.getComponent(Mask)!.destroy()],
    ["it is the shape of a mask", () => cover.addComponent(Mask), () => cover.getComponent(Mask)!.destroy()],
  ];
  for (const [name, change, undo] of COVERS_LESS) {
    change();
    expect(isDrawn(), name).toBe(true);
    undo();
    expect(isDrawn(), `${name} no more`).toBe(false);
  }
  cover.destroy();
  expect(seenAt([300, 300])).toEqual([GREEN]);
});

test("a mesh with dynamic vertices shows the last upload, wherever its vertices are", async () => {
  const shape = new LiveShape(4, 1);
  await show(mesh("triangle", shape, new Material({ kind: "unlit", color: "#0f0", side: "both" })));
  shape.list.set([0, 1, 3]);
  const place = (x: number) => {
    for (const [corner, at] of [
      [x, 20],
      [x - 20, -20],
      [0, 0],
      [x + 20, -20],
    ].entries())
      shape.corners.set(at, corner * 5);
    shape.upload();
  };
  place(-100);
  expect(seenAt([200, 300], [340, 300])).toEqual([GREEN, RED]);
  place(40);
  expect(seenAt([200, 300], [340, 300])).toEqual([RED, GREEN]);
});

test("things that are added, hidden, moved or removed after the first frame are displayed correctly", async () => {
  const [empty, hidden] = [group("empty", []), group("hidden", [])];
  hidden.active = false;
  await show(group("branch", [empty, hidden]));
  const look = (color: string) => ({ shape: shapes.plane(50), material: new Material({ kind: "unlit", color }) });
  const after = (change: () => unknown) => {
    change();
    return seenAt([300, 300])[0];
  };
  expect([
    after(() => null),
    after(() => empty.addComponent(Mesh, look("#0f0"))),
    after(() => empty.parent!.setPosition(-100, 0)),
    after(() => empty.parent!.setPosition(0, 0)),
    after(() => empty.getComponent(Mesh)!.destroy()),
    after(() => hidden.addChild(holder("late", Mesh, look("#fff")))),
    after(() => Object.assign(hidden, { active: true })),
    after(() => hidden.children[0].removeFromParent()),
  ]).toEqual([RED, GREEN, RED, GREEN, RED, RED, WHITE, RED]);
});

test("the lowest view is drawn once, alone or below flat pictures, and uncovered areas are cleared", async () => {
  const view = await show(mesh("square", shapes.plane(200), new Material({ kind: "unlit", color: "#0f0" })));
  const [beneath, , above] = view.node.parent!.children;
  const ground = [screen.background.r, screen.background.g, screen.background.b];
  const seen = () => seenAt([50, 50], [150, 150], [300, 300], [380, 380]);
  expect(seen()).toEqual([RED, RED, GREEN, BLUE]);
  view.scene!.background = "#fff";
  beneath.active = false;
  const draw = vi.spyOn(view, "draw");
  expect(seen()).toEqual([ground, WHITE, GREEN, BLUE]);
  expect(draw).toHaveBeenCalledOnce();
  above.active = false;
  expect(seen()).toEqual([ground, WHITE, GREEN, GREEN]);
  view.node.setSize(4000, 4000);
  view.node.setPosition(-1000, 1000);
  expect(seen()[0]).toEqual(WHITE);
  view.scene!.background = null;
  expect(seen()[0]).toEqual(ground);
});

test("a view keeps the context while it is alone, and flat textures that change meanwhile don't harm it", async () => {
  const map = Texture3D.painted(1, (_u, _v, out) => out.splice(0, 3, ...GREEN));
  const view = await show(mesh("square", shapes.plane(200), new Material({ kind: "unlit", map })));
  const flat = new RenderTexture(2, 2);
  flat.clear();
  for (const node of view.node.parent!.children) node.active = node === view.node;
  view.scene!.background = "#fff";
  view.node.setSize(4000, 4000);
  view.node.setPosition(-1700, 1700);
  seenAt();
  const switches = vi.spyOn(screen.gl, "useProgram");
  expect(seenAt([300, 300])).toEqual([GREEN]);
  expect(switches).not.toHaveBeenCalled();
  switches.mockRestore();
  flat.resize(4, 4);
  expect(seenAt([300, 300])).toEqual([GREEN]);
  flat.destroy();
  expect(seenAt([300, 300])).toEqual([GREEN]);
});

test("a texture is upright, and only a changed rectangle is uploaded", async () => {
  const rows = [RED, GREEN, GREEN, GREEN, GREEN, BLUE, BLUE, BLUE, BLUE];
  const sheet = Texture.fromBytes(
    Uint8Array.from(
      rows.flatMap((tone) =>
        Array(8)
          .fill([...tone, 255])
          .flat(),
      ),
    ),
    8,
    9,
  );
  const map = Texture3D.fromPicture(new Frame(sheet, { rect: new Rect(0, 1, 8, 8) }));
  await show(mesh("square", shapes.plane(400), new Material({ kind: "unlit", map })));
  expect(seenAt([150, 105], [150, 450])).toEqual([GREEN, BLUE]);

  const upload = vi.spyOn(screen.gl, "texSubImage2D");
  map.write(5, 0, 3, 2, new Uint8Array(24).fill(255));
  expect(seenAt([150, 150], [450, 150], [450, 250])).toEqual([GREEN, WHITE, GREEN]);
  expect(upload.mock.calls.map((call) => call.slice(2, 6))).toEqual([[5, 0, 3, 2]]);
  upload.mockRestore();
});

test("a surface is plain until its picture has arrived", async () => {
  const sheet = Texture.fromBytes(Uint8Array.of(...GREEN, 255), 1, 1);
  const arriving = vi.spyOn(sheet, "readPixels").mockReturnValue(null);
  const map = Texture3D.fromPicture(new Frame(sheet), { mipmaps: true });
  await show(mesh("square", shapes.plane(400), new Material({ kind: "unlit", map })));
  const [plain] = seenAt([300, 300]);
  expect(new Set(plain).size).toBe(1);
  expect(plain[0]).toBeGreaterThan(99);
  arriving.mockRestore();
  seenAt();
  expect(seenAt([300, 300])).toEqual([GREEN]);
});

function litThings(): Node[] {
  const effect = { look: "point", burst: 5, life: 9, size: 4, area: [9, 9, 0] } as const;
  return [
    holder("sun", Light, { shadow: { size: 64 } }),
    holder("dust", Particles, { effect, playsOnEnable: true }, { at: [-150, 150, 0] }),
    mesh("ball", shapes.ball(100), new Material({ map: Texture3D.painted(4, (_u, _v, out) => out.fill(255)) })),
  ];
}

const daylight = () => ({ environment: new Environment({ wall: "#fff", panels: [] }), shadows: "blurred" as const });

test("a shader's log is read only after a failure, and then tells what is wrong", async () => {
  const logs = [vi.spyOn(screen.gl, "getProgramInfoLog"), vi.spyOn(screen.gl, "getShaderInfoLog")];
  const heard = vi.spyOn(console, "error").mockImplementation(() => {});
  const square = (final: string) =>
    mesh("square", shapes.plane(200), new Material({ kind: "unlit", color: "#0f0", glsl: { final } }));
  const view = await show(square("outgoingLight *= 1.;"));
  expect(seenAt([300, 300])).toEqual([GREEN]);
  for (const log of logs) expect(log).not.toHaveBeenCalled();
  expect(heard).not.toHaveBeenCalled();

  view.scene!.addChild(square("outgoingLight = missingWord;"));
  await vi.waitFor(() => {
    seenAt();
    expect(heard.mock.calls.join()).toContain("missingWord");
  });
  vi.restoreAllMocks();
});

test("after `rehearse`, drawing a model links no shaders", async () => {
  const view = await show();
  const ball = mesh(
    "ball",
    shapes.ball(100),
    new Material({ roughness: 0.123, glsl: { final: "outgoingLight.r = 0.;" } }),
  );
  let isDone = false;
  rehearse(ball).then(() => {
    isDone = true;
  });
  await vi.waitFor(
    () => {
      seenAt();
      expect(isDone).toBe(true);
    },
    { interval: 5, timeout: 5000 },
  );
  const linked = vi.spyOn(screen.gl, "linkProgram");
  view.scene!.addChild(ball);
  seenAt();
  expect(linked).not.toHaveBeenCalled();
  vi.restoreAllMocks();
});

test("a blurred shadow doesn't darken everything on phones that can't draw half floats", () => {
  vi.spyOn(WebGL2RenderingContext.prototype, "getExtension").mockReturnValue(null);
  const area = { left: -50, right: 50, top: 50, bottom: -50 };
  const scene = new Scene3D(
    { shadows: "blurred" },
    holder("eye", Camera3D, { parallel: true, focal: 1, far: 1000 }, { at: [0, 0, 500] }),
    holder("sun", Light, { shadow: { far: 600, area } }, { at: [200, 0, 200], lookAt: [0, 0, 0] }),
    mesh("floor", shapes.plane(100), new Material()),
    mesh("ball", shapes.ball(10), new Material(), { at: [15, 0, 25] }),
  );
  scene.running = true;
  const row = portrait(scene, 100).getContext("2d")!.getImageData(0, 50, 100, 1).data;
  const [beside, below] = [10, 40].map((x) => row[4 * x]);
  expect(beside).toBeGreaterThan(100);
  expect(below).toBeLessThan(10);
  vi.restoreAllMocks();
});

test("destroyed scenes leave no GPU memory in use", async () => {
  const view = await show();
  const visit = async () => {
    view.scene = new Scene3D(daylight(), holder("eye", Camera3D, {}, { at: [0, 0, 150] }), ...litThings());
    await loop.step(0.05);
    view.scene.destroy();
    await loop.step(0.02);
  };
  await visit();
  const kinds = ["Buffer", "Texture", "Framebuffer", "Renderbuffer", "VertexArray", "Program"] as const;
  const { gl } = screen;
  const spies = kinds.map((kind) => vi.spyOn(gl, `create${kind}`));
  await visit();
  const left = kinds.filter((kind, at) => spies[at].mock.results.some(({ value }) => gl[`is${kind}`](value)));
  expect(spies[0]).toHaveBeenCalled();
  vi.restoreAllMocks();
  expect(left).toEqual([]);
});

test.each([true, false])("a page looks the same after a lost context, with its 3D visible: %s", async (isVisible) => {
  const view = await show(...litThings());
  Object.assign(view.scene!, daylight());
  const seen = () => seenAt([90, 90], [300, 300], [250, 250], [380, 380]);
  seen();
  view.node.active = isVisible;
  const before = seen();
  const trouble = screen.gl.getExtension("WEBGL_lose_context")!;
  screen.canvas.addEventListener("webglcontextlost", () => setTimeout(() => trouble.restoreContext()), { once: true });
  trouble.loseContext();
  await new Promise((done) => screen.canvas.addEventListener("webglcontextrestored", done, { once: true }));
  expect(seen()).toEqual(before);
});
