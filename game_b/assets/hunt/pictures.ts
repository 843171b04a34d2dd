import type { Pictures } from "#art/recipe";
import { glow } from "../art/kit";
import { wide } from "../art/scenery";
import { thing } from "../art/ui/drawing";
import { field } from "./field";
import { handPictures } from "./hand-pictures";

export default {
  field: wide(750, 1624, 1.1, field),
  dust: { ...thing(80, 80, () => glow(0, 0, 38, "#fff0cc")), density: 1 },
  ...handPictures,
} satisfies Pictures;
