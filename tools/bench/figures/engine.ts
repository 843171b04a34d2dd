import { assets } from "#engine/assets";
import { Canvas, screen } from "#engine/draw";
import { SKELETON, Skeleton } from "#engine/figures";
import { Node, scenes } from "#engine/node";
import { loop } from "#engine/time";
import * as figures from "../../../game_b/assets/figures/bundle";
import { madeAddress } from "../../tile/owner";
import type { Side } from "../side";
import * as picture from "./picture";

/** Written like a game: a skeleton on a node, and one tick of the loop per frame. */
export default (async (container) => {
  assets.declare({ bundles: { figures: async () => figures }, made: madeAddress(picture.GAME) });
  await screen.open({ container, background: picture.BACKGROUND });
  screen.setDesignSize(picture.WIDTH, picture.HEIGHT);
  const root = scenes.current.addChild(new Node());
  root.setAnchor(0, 1);
  root.addComponent(Canvas);

  const runners = await Promise.all(
    picture.RUNNERS.map(async ({ name, x, y }) => {
      const data = await assets.load(SKELETON, `figures://${name}`);
      const node = root.addChild(new Node());
      node.setPosition(x, -y);
      node.setScale(picture.SCALE);
      node.addComponent(Skeleton, { data }).play("run", true);
      return node;
    }),
  );

  return (frame) => {
    for (const [index, node] of runners.entries()) node.x = picture.runTo(picture.RUNNERS[index].x, frame);
    loop.tick(1 / 60);
  };
}) satisfies Side;
