import { type Buffer, Container, ImageSource, Mesh, MeshGeometry, Texture, WebGLRenderer } from "pixi.js";
import { assets } from "#engine/assets";
import { MeshLook } from "#engine/draw";
import { SKELETON } from "#engine/figures";
import { Node } from "#engine/node";
import * as figures from "../../../game_b/assets/figures/bundle";
import { madeAddress } from "../../tile/owner";
import type { Side } from "../side";
import * as picture from "./picture";

const TICK = 1 / 60;

interface Runner {
  mesh: Mesh;
  buffers: readonly Buffer[];
  /** Writes the new vertices into the buffers. */
  pose(): void;
}

/**
 * The fastest way with PixiJS alone: its own meshes in a single batch. Both sides compute the vertices with the same
 * rig, since any implementation must do that. Otherwise no part of the engine runs in a frame.
 */
export default (async (container) => {
  assets.declare({ bundles: { figures: async () => figures }, made: madeAddress(picture.GAME) });
  const renderer = new WebGLRenderer();
  const size = { width: innerWidth, height: innerHeight, resolution: devicePixelRatio, autoDensity: true };
  await renderer.init({ ...size, background: picture.BACKGROUND, skipExtensionImports: true });
  container.append(renderer.canvas);

  const runners = await Promise.all(picture.RUNNERS.map(makeRunner));
  const stage = new Container({ scale: innerWidth / picture.WIDTH, children: runners.map(({ mesh }) => mesh) });

  return (frame) => {
    for (const [index, { mesh, buffers, pose }] of runners.entries()) {
      pose();
      for (const buffer of buffers) buffer.update();
      mesh.x = picture.runTo(picture.RUNNERS[index].x, frame);
    }
    renderer.render(stage);
  };
}) satisfies Side;

async function makeRunner({ name, x, y }: picture.Runner): Promise<Runner> {
  const data = await assets.load(SKELETON, `figures://${name}`);
  const ground = new Node();
  const puppet = data!.source.build(ground)!;
  puppet.player.play(puppet.motion("run"), true, 0);
  const { mesh: triangles, texture } = ground.getComponentInChildren(MeshLook)!;
  const [positions, uvs] = [triangles!.positions, triangles!.uvs] as Float32Array[];
  const geometry = new MeshGeometry({ positions, uvs, indices: Uint32Array.from(triangles!.indices) });
  geometry.batchMode = "batch";
  return {
    mesh: new Mesh({
      geometry,
      texture: sheetOf(texture!.image as ImageBitmap),
      x,
      y,
      scale: { x: picture.SCALE, y: -picture.SCALE },
    }),
    buffers: [geometry.getBuffer("aPosition"), geometry.getBuffer("aUV")],
    pose() {
      puppet.player.advance(TICK);
      puppet.draw(TICK);
    },
  };
}

const sheets = new Map<ImageBitmap, Texture>();

function sheetOf(image: ImageBitmap): Texture {
  const sheet =
    sheets.get(image) ?? new Texture({ source: new ImageSource({ resource: image, autoGenerateMipmaps: true }) });
  sheets.set(image, sheet);
  return sheet;
}
