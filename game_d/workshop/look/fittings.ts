import { clone, type Node } from "#engine/node";
import { group, Mesh, mesh, type Shape } from "#engine/space";
import { CANDY, candy, handle } from "../../assets/main/models";
import { CREAM, GOLD } from "../../assets/main/models/colors";
import { ball, fused, hoop, rod } from "../../assets/main/models/kit";
import { MODELS, planOf } from "../../levels";
import { blade } from "./blade";
import { HANDLE_HEIGHT, HILTS, type Hilt, partnerPoses, SEAT, uprightPose } from "./hilts";

/** Gold with a slight emission, to keep the shading visible. */
const TROPHY = candy({
  roughness: 0.24,
  metalness: 0.45,
  emissive: [0.17, 0.05, 0],
  glsl: {
    color: "diffuseColor.rgb = mix(vec3(0.95, 0.42, 0.01), vec3(1.0, 0.8, 0.22), smoothstep(0.4, 0.95, vColor.g));",
  },
});

/** The handle of a model with everything that holds its blades. Its position in the tool is `HANDLE_HEIGHT`. */
export function fittedHandle(modelIndex: number): Node {
  const hilt = HILTS[modelIndex];
  const parts = [handle(modelIndex)];
  if (hilt.shaft || hilt.bar)
    parts.push(
      mesh(
        "mount",
        fused(() => mount(hilt)),
        CANDY,
      ),
    );
  return group("handle", [group("hilt", parts, { at: [hilt.x, hilt.top - HANDLE_HEIGHT, 0] })]);
}

/** A complete tool, by default with a perfect blade. Its position is `HANDLE_HEIGHT`. */
export function wholeTool(modelIndex: number, wooden = () => planOf(modelIndex).blade): Node {
  const model = MODELS[modelIndex];
  const first = Object.assign(group("blade", [blade(modelIndex, wooden)]), uprightPose(model));
  first.children[0].y = SEAT;
  const partners = partnerPoses(model).map((pose) => Object.assign(clone(first), pose));
  const blades = group("blades", [first, ...partners], { at: [0, -HANDLE_HEIGHT, 0] });
  return group("tardao", [blades, fittedHandle(modelIndex)]);
}

/** The intended tool in gold, so that it isn't mistaken for the player's own. */
export function targetBlade(modelIndex: number): Node {
  const trophy = wholeTool(modelIndex);
  for (const part of trophy.getComponentsInChildren(Mesh)) part.material = TROPHY;
  return trophy;
}

function mount({ top, shaft = top, bar }: Hilt): Shape[] {
  if (bar) return [rod(GOLD, 0.1, [-bar[0], 0, -bar[1]], [bar[0], 0, bar[1]])];
  const length = shaft - top;
  return [
    rod(CREAM, 0.082, [0, -0.05, 0], [0, length, 0]),
    ...[0.1, length - 0.08].map((y) => hoop(GOLD, 0.088, 0.03, [0, y, 0])),
    ball(GOLD, 0.12, [0, length + 0.04, 0]),
  ];
}
