/*
 * Turns a touch on the UI into a ray from the camera and emits an event on the 3D node that the
 * ray hits. The touch position passes from UI to scene coordinates and then to the view that shows
 * this camera's scene.
 */
import { screen } from "#engine/draw";
import { Component, registerComponent, scenes } from "#engine/node";
import { Camera3D, raycast, Scene3D, SpaceView } from "#engine/space";
import { type UiEvent, UiRoot } from "#engine/ui";
import { Vq } from "../../framework/vq";
import { UserNodeEvents } from "../user-node-events";

/** Emits "clicked" on the 3D node under a touch of the UI. Add it to the node of a 3D camera. */
export class Clicker extends Component {
  static override requires = [Camera3D];
  static override stored = ["touchable"];

  touchable = true;

  #root: UiRoot | null = null;

  get camera(): Camera3D {
    return this.getComponent(Camera3D)!;
  }

  override start(): void {
    // Kept so that onDestroy removes the listener from the same root, even if another has become
    // current.
    this.#root = UiRoot.current;
    this.#root?.on("touch-begin", this.onTouchStart, this);
  }

  override onDestroy(): void {
    this.#root?.off("touch-begin", this.onTouchStart, this);
  }

  onTouchStart({ position }: UiEvent): void {
    const scene = Scene3D.of(this.node);
    const view = scenes.current.getComponentsInChildren(SpaceView).find((view) => view.scene === scene);
    // Without a SpaceView showing this scene, touches do nothing.
    if (!this.touchable || !scene || !view || !position) return;
    const pixel = Vq.gui.uiPosToScenePos(position.x, position.y);
    // At a density of 2, the point (600, 400) becomes (300, 200).
    const ray = view.rayThrough(pixel.times(1 / screen.density), this.camera);
    const hit = ray && raycast(scene, ray);
    hit?.node.emit(UserNodeEvents.Clicked);
  }
}

registerComponent("Clicker", Clicker);
