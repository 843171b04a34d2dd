import { WebGLRenderer as FlatRenderer, Ticker } from "pixi.js";
import { ACESFilmicToneMapping, type InstancedMesh, type Mesh, type SpotLight, WebGLRenderer } from "three";
import { SpaceView } from "#engine/space";
import type { Side } from "../side";
import { copyPanel } from "./copy-panel";
import { copyScene, uniformsOf } from "./copy-scene";
import { openPlayScreen } from "./play-screen";

const HINT_SECONDS = 1.7;
const MOTE_SECONDS = 8.5;

/**
 * Both libraries share one context, as described in PixiJS's guide. The game is only opened to copy its scene before
 * the first frame; after that neither game nor engine run. Matrices of static objects aren't updated.
 */
export default (async (container) => {
  const view = await openPlayScreen(document.createElement("div"));
  const [width, height] = [innerWidth, innerHeight];
  const holder = view.at("d3").node;
  const original = holder.getComponent(SpaceView)!.scene!;
  const { scene, camera } = copyScene(original, holder);
  const panel = copyPanel(view.at("page/Panel2").node, width);

  const renderer = new WebGLRenderer({ antialias: true, stencil: true });
  renderer.setSize(width, height);
  renderer.shadowMap.enabled = true;
  renderer.toneMapping = ACESFilmicToneMapping;
  renderer.toneMappingExposure = original.exposure;
  container.append(renderer.domElement);
  const flat = new FlatRenderer();
  const shared = { canvas: renderer.domElement, context: renderer.getContext() as WebGL2RenderingContext };
  await flat.init({ ...shared, width, height, clearBeforeRender: false, skipExtensionImports: true });
  Ticker.system.stop();

  const named = <Kind>(name: string) => scene.getObjectByName(name) as Kind;
  const [blade, lamp, light] = [named<Mesh>("jupian"), named<Mesh>("lamp"), named<SpotLight>("lamplight")];
  blade.matrixAutoUpdate = lamp.matrixAutoUpdate = true;
  const [lampTurn, brightness] = [lamp.rotation.z, light.intensity];
  const breaths = ["haze", "halo"].map((name) => uniformsOf(named<Mesh>(name)).breath);
  const drift = drifting(scene.getObjectByProperty("isInstancedMesh", true) as InstancedMesh);
  const finger = panel.getChildByLabel("finger", true)!;

  return (frame) => {
    const seconds = frame / 60;
    blade.rotation.x += 0.1;
    lamp.rotation.z = lampTurn + 0.01 * Math.sin(seconds * 0.9);
    light.intensity = brightness + 0.12 * Math.sin(seconds * 1.5);
    for (const breath of breaths) breath.value = seconds * 0.5;
    drift(1 / 60);
    const share = (seconds % HINT_SECONDS) / HINT_SECONDS;
    finger.y = -185 * (1 - Math.cos(share * Math.PI));
    finger.alpha = Math.min(1, 7 * share, 7 * (1 - share));

    renderer.resetState();
    renderer.render(scene, camera);
    flat.resetState();
    flat.render(panel);
  };
}) satisfies Side;

/** Moves each dust particle in a straight line, and restarts it when it has faded. */
function drifting(motes: InstancedMesh): (dt: number) => void {
  const [matrices, ages] = [motes.instanceMatrix, motes.geometry.attributes.age];
  const speeds = Float32Array.from({ length: motes.count * 3 }, () => (Math.random() - 0.5) * 0.008);
  return (dt) => {
    for (let mote = 0; mote < motes.count; mote++) {
      const age = ages.array[mote] + dt / MOTE_SECONDS;
      const seconds = age < 1 ? dt : dt - MOTE_SECONDS;
      for (let axis = 0; axis < 3; axis++) matrices.array[mote * 16 + 12 + axis] += speeds[mote * 3 + axis] * seconds;
      ages.array[mote] = age % 1;
    }
    matrices.needsUpdate = ages.needsUpdate = true;
  };
}
