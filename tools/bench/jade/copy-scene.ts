import {
  type Camera,
  Color,
  DirectionalLight,
  Fog,
  Group,
  HemisphereLight,
  type IUniform,
  type Material,
  Matrix4,
  type Mesh,
  type Object3D,
  Scene,
  SpotLight,
} from "three";
import { type Size, toRadians } from "#engine/math";
import type { Node } from "#engine/node";
import type { Scene3D } from "#engine/space";
import { Thing } from "../../../engine/space/things/thing";

/** Copies the visible part of a scene to a plain three.js scene with the same geometries, materials and lights. */
export function copyScene(original: Scene3D, view: Size): { scene: Scene; camera: Camera } {
  const scene = new Scene().add(...original.children.flatMap(copyOf));
  const { color, near, far } = original.fog!;
  scene.fog = new Fog(color as string, near, far);
  scene.background = new Color(original.background as string);
  scene.environment = original.environment!.native;
  scene.environmentIntensity = original.environmentIntensity;
  scene.matrixAutoUpdate = false;
  return { scene, camera: original.camera!.present(view) };
}

/** The uniforms that the material's own GLSL code uses. */
export function uniformsOf({ material }: Mesh): Record<string, IUniform> {
  const program = { uniforms: {}, vertexShader: "", fragmentShader: "" };
  (material as Material).onBeforeCompile(program as never, null as never);
  return program.uniforms;
}

/** Returns nothing for hidden or empty nodes. */
function copyOf(node: Node): Object3D[] {
  if (!node.active || !node.visible) return [];
  const thing = node.components.find((component) => component instanceof Thing)?.present(new Matrix4());
  const children = node.children.flatMap(copyOf);
  if (!thing && children.length === 0) return [];
  if (thing instanceof HemisphereLight) return [thing];

  const copy = Object.assign(thing ?? new Group(), { name: node.name, matrixAutoUpdate: false });
  copy.position.set(node.x, node.y, node.z);
  copy.rotation.set(toRadians(node.eulerX), toRadians(node.eulerY), toRadians(node.eulerZ), "YXZ");
  copy.scale.set(node.scaleX, node.scaleY, node.scaleZ);
  copy.updateMatrix();
  if (copy instanceof SpotLight || copy instanceof DirectionalLight) copy.target.matrixWorld.premultiply(copy.matrix);
  for (const child of children) copy.add(child);
  return [copy];
}
