import { Label } from "#engine/draw";
import { box, picture, text } from "#engine/layout";
import { Color } from "#engine/math";
import { random } from "#engine/time";
import { tile } from "#tools/tile";
import { CAPTION, sized, slate } from "../../assets/pieces";
import { GraphRect } from "../paths/graph-rect";
import { EditorUtils, setEditor } from "./editor-utils";
import { StandInEditor } from "./stand-in-editor";

const SHOWN_REQUESTS = 9;
const TONES = ["#2fd695", "#ffc52e", "#e2513f", "#6fb6ff"];

const room = box("room", {}, [
  picture("", "kelto://places/counter"),
  box("scene", { x: 0, y: 0 }),
  slate({ x: 50, y: 890, w: 650, h: 420 }),
  text(
    "requests",
    "",
    { ...sized(CAPTION, 26), lineHeight: 1.5 },
    {
      ...{ x: 84, y: 910, w: 590, h: 380 },
      align: "left",
    },
  ),
]);

/** Builds a scene in the way a script in the editor does. A simulated editor carries out its requests. */
export const requests = tile("Scene components: requests to the editor", async ({ add, button }) => {
  const all = await add(room);
  const scene = all.getChildByName("scene")!;
  const label = all.getChildByName("requests")!.getComponent(Label)!;
  const editor = new StandInEditor();
  setEditor(editor);

  const tell = () => {
    const lines = editor.requests.map(([channel, message, first]) => {
      const path = (first as { path?: string }).path ?? "";
      return `${channel}: ${message} ${path}`;
    });
    label.text = lines.slice(-SHOWN_REQUESTS).join("\n");
  };
  const addPlate = async () => {
    const place = [120 + 510 * random(), -430 - 380 * random(), 0] as const;
    const plate = await EditorUtils.createNode(scene, "plate", { pos: place, rot: [0, 0, 90 * random()] });
    const rect = await EditorUtils.createComponent(plate, GraphRect);
    await EditorUtils.setComProperty(rect!, "Number", { width: 60 + 120 * random(), height: 60 + 120 * random() });
    await EditorUtils.setComProperty(rect!, "Color", {
      color: Color.from(TONES[scene.children.length % TONES.length]),
    });
    tell();
  };
  for (let count = 0; count < 4; count++) await addPlate();
  button("A node with a component", addPlate);
  button("Save the last as a prefab", async () => {
    const last = scene.children.at(-1);
    if (last) await EditorUtils.savePrefab(last, "plate");
    tell();
  });
});
