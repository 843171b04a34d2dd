import { SpaceView } from "#engine/space";
import { CoversWindow, type StageEvent, type StageNode } from "#engine/stage";
import type { Workshop } from "./workshop";

/** Stretches a node over the window, draws the workshop in it and hands it the finger, but for presses that `takesPress` keeps. */
export function showWorkshop(surface: StageNode, workshop: Workshop, takesPress = () => false): void {
  const placeOf = ({ stageX, stageY }: StageEvent) => ({ x: stageX, y: stageY });
  surface.addScript(CoversWindow);
  surface.addScript(SpaceView, { scene: workshop.scene });
  surface.on("mousedown", workshop, (event: StageEvent) => takesPress() || workshop.press(placeOf(event)));
  surface.on("mousemove", workshop, (event: StageEvent) => workshop.drag(placeOf(event)));
  surface.on("mouseup", workshop, (event: StageEvent) => workshop.lift(placeOf(event)));
}
