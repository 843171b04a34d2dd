import { box, middle, part, picture } from "#engine/layout";
import { pictureKey } from "../../../../assets/pieces";
import { SecretaryItem } from "./secretary-item";

const [WIDTH, HEIGHT] = [116, 112];

/** Add it to pages of buildings that earn gold with `use(secretaryItem, { x, y })`. */
export const secretaryItem = box("SecretaryItem", { w: WIDTH, h: HEIGHT, parts: [part(SecretaryItem)] }, [
  pictureKey("$secretaryBtn", null, "", {}, [
    box(
      "$iconLayer",
      { w: WIDTH, h: HEIGHT },
      [0, 1, 2, 3].map((hired) =>
        picture(`icon_${hired + 1}`, `prefabs://secretary-${hired}`, {
          ...middle(WIDTH / 2, HEIGHT / 2 - 4),
          hidden: hired > 0,
        }),
      ),
    ),
  ]),
]);
