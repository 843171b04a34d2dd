import { Canvas, screen } from "#engine/draw";
import { Node, scenes } from "#engine/node";
import {
  Camera3D,
  type Effect,
  group,
  holder,
  Instances,
  Light,
  Material,
  Particles,
  Scene3D,
  SpaceView,
  shapes,
} from "#engine/space";
import { loop } from "#engine/time";
import type { Side } from "../side";
import * as picture from "./picture";

const { CAMERA, LIGHT } = picture;
const SPARKS: Effect = { look: "streak", burst: 3, life: 0.3, size: 0.05, speed: 3, spread: 90 };

const times = <Item>(length: number, make: (index: number) => Item) => Array.from({ length }, (_, i) => make(i));

/** Written like a game: nodes with components in a 3D view, and one tick of the loop per frame. */
export default (async (container) => {
  await screen.open({ container, background: picture.BACKGROUND });
  screen.setDesignSize(picture.WIDTH, picture.HEIGHT);

  const look = { shape: shapes.box(), material: new Material(picture.WOOD), capacity: picture.SLICES };
  const blanks = times(picture.BLANKS, (blank) => {
    const slices = group("blank", [], { at: [0, 0, picture.blankZ(blank)] }).addComponent(Instances, look);
    times(picture.SLICES, (slice) =>
      slices.place(slice, { at: picture.sliceMiddle(slice), scale: picture.sliceSize(slice) }),
    );
    return slices.node;
  });
  const tool = group("tool", blanks);
  const scene = new Scene3D(
    { background: picture.BACKGROUND },
    holder("camera", Camera3D, { fov: CAMERA.fov }, { at: CAMERA.at, turn: [0, 180, 0] }),
    holder("light", Light, { intensity: LIGHT.intensity }, { at: LIGHT.at, lookAt: [0, 0, 0] }),
    tool,
    ...times(picture.EMITTERS, (index) =>
      holder("sparks", Particles, { effect: SPARKS }, { at: [picture.emitterX(index), 0, 0] }),
    ),
  );

  const canvas = scenes.current.addChild(new Node()).addComponent(Canvas).node;
  const view = canvas.addChild(new Node());
  view.setSize(picture.WIDTH, picture.HEIGHT);
  view.addComponent(SpaceView, { scene });

  return (frame) => {
    tool.eulerY = picture.turn(frame);
    loop.tick(1 / 60);
  };
}) satisfies Side;
