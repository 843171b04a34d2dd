import {
  BoxGeometry,
  DirectionalLight,
  Group,
  InstancedMesh,
  MathUtils,
  Matrix4,
  MeshStandardMaterial,
  PerspectiveCamera,
  Scene,
  WebGLRenderer,
} from "three";
import type { Side } from "../side";
import * as picture from "./picture";

const { CAMERA, LIGHT } = picture;

/** The fastest way with three.js alone: one draw call per blank, and nothing at all for inactive emitters. */
export default (async (container) => {
  const renderer = new WebGLRenderer();
  renderer.setPixelRatio(devicePixelRatio);
  renderer.setSize(innerWidth, innerHeight);
  renderer.setClearColor(picture.BACKGROUND);
  container.append(renderer.domElement);

  const camera = new PerspectiveCamera(CAMERA.fov, picture.WIDTH / picture.HEIGHT);
  camera.position.set(...CAMERA.at);
  camera.rotation.y = Math.PI;
  const light = new DirectionalLight(0xffffff, LIGHT.intensity);
  light.position.set(...LIGHT.at);

  const [box, wood, matrix] = [new BoxGeometry(), new MeshStandardMaterial(picture.WOOD), new Matrix4()];
  const tool = new Group();
  for (let blank = 0; blank < picture.BLANKS; blank++) {
    const slices = new InstancedMesh(box, wood, picture.SLICES);
    slices.position.z = picture.blankZ(blank);
    for (let slice = 0; slice < picture.SLICES; slice++)
      slices.setMatrixAt(
        slice,
        matrix.makeScale(...picture.sliceSize(slice)).setPosition(...picture.sliceMiddle(slice)),
      );
    tool.add(slices);
  }
  const scene = new Scene().add(light, tool);

  return (frame) => {
    tool.rotation.y = MathUtils.degToRad(picture.turn(frame));
    renderer.render(scene, camera);
  };
}) satisfies Side;
