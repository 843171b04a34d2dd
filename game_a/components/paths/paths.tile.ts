/*
 * Two tiles that demonstrate the path components. In the first, the stops and handles of a Bezier
 * curve can be dragged: each drag runs `refresh`, which stores the nodes, samples the curve into a
 * new `LinearPath` and draws it again, while a bead reads that path in every frame. The second
 * draws a polyline on a rectangle and marks the place on the line that is nearest to the finger.
 */
import { Graphics } from "#engine/draw";
import type { Touch } from "#engine/input";
import { picture } from "#engine/layout";
import { Color, type Point3, toDegrees } from "#engine/math";
import { Node } from "#engine/node";
import { loop } from "#engine/time";
import { type TileGround, tile } from "#tools/tile";
import { draggable } from "../draggable";
import { BezierCurve } from "./bezier-curve";
import { BezierHandle } from "./bezier-handle";
import { GraphRect } from "./graph-rect";
import { LinearPath } from "./linear-path";
import { Polyline } from "./polyline";
import type { StoredPathNode } from "./stored-path";

const JADE = "#2fd695";
const GOLD = "#ffc52e";
const FINGER = 100;
/**
 * Seconds that the bead needs for the whole path.
 */
const LAP = 4;

/**
 * A control that is null is left out as a key, because `pointOn` and others tell by its absence
 * that a stop has no handle on that side.
 */
const stop = (x: number, y: number, prev: Point3 | null, next: Point3 | null): StoredPathNode => ({
  name: `stop ${x} ${y}`,
  position: { x, y },
  handleMode: "Balanced",
  ...(prev && { prevControl: prev }),
  ...(next && { nextControl: next }),
});

/**
 * The two controls of a middle stop are opposite, such as (60, 190) and (-60, -190), so the curve
 * passes through it without a kink.
 */
const WAY = [
  stop(110, -250, null, { x: 180, y: 130 }),
  stop(560, -480, { x: 60, y: 190 }, { x: -60, y: -190 }),
  stop(190, -760, { x: -60, y: 170 }, { x: 60, y: -170 }),
  stop(620, -1020, { x: -220, y: -60 }, null),
];

function handle(node: Node, onMove: () => unknown): void {
  node.setSize(FINGER, FINGER);
  draggable(node, onMove);
}

/** Returns a node to draw on. Its origin is at the left, below the shop's window. */
async function groundOn({ add }: TileGround): Promise<Node> {
  const counter = await add(picture("", "kelto://places/counter"));
  const ground = counter.parent!.addChild(new Node("ground"));
  ground.setPosition(0, -200);
  return ground;
}

/** Adds a bead that moves along the path endlessly. */
function beadOn(parent: Node, pathOf: () => LinearPath): void {
  const bead = parent.addChild(new Node("bead"));
  const look = bead.addComponent(Graphics);
  look.roundRect(-34, -20, 68, 40, 20).fill(GOLD).circle(18, 0, 7).fill("#5a2c0a");
  let lap = 0;
  look.schedule((dt) => {
    // The remainder carries over into the next lap: 0.99 + 0.1 / 4 = 1.015 becomes 0.015.
    lap = (lap + dt / LAP) % 1;
    // The second point, slightly further on, gives the direction to face. Beyond 1 `getPointAt`
    // stays at the last point, so the bead doesn't turn back towards the start at the end of a
    // lap.
    const [here, next] = [pathOf().getPointAt(lap), pathOf().getPointAt(lap + 0.002)];
    bead.setPosition(here.x, here.y);
    bead.angle = toDegrees(Math.atan2(next.y - here.y, next.x - here.x));
  });
}

export const curve = tile("Scene components: a curve with its handles", { antialias: true }, async (page) => {
  const ground = await groundOn(page);
  const curve = ground.addChild(new Node("curve")).addComponent(BezierCurve, {
    pointRadius: 22,
    _serializedData: { timestamp: 1, nodes: WAY },
  });
  let path = new LinearPath();
  const refresh = () => {
    curve.updatePathNodes();
    curve.serializeCurrentNodes();
    path = LinearPath.genFromBeizier(curve);
    const pen = curve.node.addComponent(Graphics).clear();
    const stops = curve.node.children.map((node) => ({ node, handle: node.getComponent(BezierHandle)! }));
    // `slice` shifts the indices by one, so `stops[index]` is the stop before `end`. Four stops
    // give three segments.
    stops.slice(1).forEach((end, index) => {
      const start = stops[index];
      pen.moveTo(start.node.x, start.node.y);
      curve.drawBezierSegment(start.node, end.node, start.handle, end.handle);
      pen.stroke(JADE, 10);
    });
    curve.drawControlElements();
    curve.drawPathNodes();
  };
  // Goes back to the nodes that were stored last, then attaches the dragging to the stops and
  // controls that exist after that. It ends with a drawing.
  const rebuild = () => {
    curve.rebuildFromSerializedData();
    for (const stop of curve.node.children) {
      const mode = stop.getComponent(BezierHandle)!;
      handle(stop, refresh);
      for (const control of stop.children)
        handle(control, () => {
          // Balancing comes first, so that `refresh` stores and draws its result.
          if (mode.handleMode === 0) mode.balanceControlPoints();
          refresh();
        });
    }
    refresh();
  };
  // The curve removes its children when it starts, so they are added after that.
  loop.once("beforeDraw", () => {
    // The graphics are set up before `rebuild`, which already draws. The bead comes last, when
    // `path` holds the sampled curve.
    curve.setupGraphics();
    rebuild();
    beadOn(ground, () => path);
  });
  page.button("Off, on and rebuilt", () => {
    curve.enabled = false;
    curve.enabled = true;
    rebuild();
  });
  page.button("Distances", () => {
    curve.showDistanceAnalysis = !curve.showDistanceAnalysis;
    refresh();
  });
});

export const polyline = tile("Scene components: polyline and rectangle", { antialias: true }, async (page) => {
  const ground = await groundOn(page);
  const board = ground.addChild(new Node("board")).addComponent(GraphRect, { _width: 630, _height: 760 });
  board.node.setPosition(375, -500);
  Object.assign(board, { color: Color.from("#1c0d07"), strokeColor: Color.from(GOLD), strokeWidth: 6 });
  const line = ground.addChild(new Node("line")).addComponent(Polyline, { points: [] });
  const pen = line.node.addComponent(Graphics);
  const near = ground.addChild(new Node("near"));
  near.addComponent(Graphics).circle(0, 0, 24).fill(GOLD);
  const draw = () => {
    pen.clear();
    // Needs at least one point. `addPoint` adds one before the first drawing, and `removePoint`
    // keeps two or more.
    const [first, ...others] = line.points;
    pen.moveTo(first.x, first.y);
    for (const { x, y } of others) pen.lineTo(x, y);
    pen.stroke(JADE, 10);
    for (const { x, y } of line.points) pen.circle(x, y, 14).fill(JADE);
  };
  const places = [
    [130, -780],
    [240, -300],
    [420, -640],
    [600, -240],
    [620, -800],
    [330, -830],
  ].map(([x, y]) => ({ x, y }));
  // Takes the places in turn: the one used moves to the end of the list, so the seventh point
  // repeats the first place.
  const addPoint = () => {
    const [place] = places.splice(0, 1);
    places.push(place);
    line.addPoint(place);
    draw();
  };
  for (let count = 0; count < 4; count++) addPoint();
  // The finger's place is converted to the ground's space, in which the points of the line are
  // given, then to a fraction and back to a point on the line.
  const follow = ({ location }: Touch) => {
    const path = line.getPath();
    const { x, y } = path.getPointAt(path.getPointLoc(ground.toLocal(location)));
    near.setPosition(x, y);
  };
  // The four calls above have rotated the list, so index 4 is now (420, -640), the third point of
  // the line.
  near.setPosition(places[4].x, places[4].y);
  board.node.on("touch-start", follow);
  board.node.on("touch-move", follow);
  page.button("One more point", addPoint);
  page.button("One less", () => {
    line.removePoint(0);
    draw();
  });
  page.button("Another rectangle", () => {
    board.width = board.width === 630 ? 690 : 630;
    // Switches between two widths: 18 - 6 = 12, and 18 - 12 = 6.
    board.strokeWidth = 18 - board.strokeWidth;
  });
});
