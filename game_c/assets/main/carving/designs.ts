import type { Triple } from "#engine/space";
import type { WorkName } from "../models/paths";
import type { Solid } from "./solid";
import { bangle } from "./works/bangle";
import { burner } from "./works/burner";
import { cabbage, cabbageTone } from "./works/cabbage";
import { gourd, gourdTone } from "./works/gourd";
import { guanyu } from "./works/guanyu";
import { liubei } from "./works/liubei";
import { ring } from "./works/ring";
import { lean, ruyi } from "./works/ruyi";
import { zhangfei } from "./works/zhangfei";
import { around, leaning, tube, type Wrap } from "./wrap";

export interface Design {
  solid: () => Solid;
  /** Half the size of its bounding box. */
  half: Triple;
  wrap: Wrap;
  triangles: number;
  /** Colour variation by place: negative is paler, positive is greener. */
  tone?: Solid;
}

export const DESIGNS: Record<WorkName, Design> = {
  shouzhuo: { solid: () => bangle, half: [1, 1, 0.25], wrap: tube(0.8, 0), triangles: 6000 },
  jiezhi: { solid: ring, half: [0.75, 1, 0.45], wrap: tube(0.6, -0.3), triangles: 12000 },
  ruyi: { solid: ruyi, half: [1.05, 1.2, 0.35], wrap: leaning(lean), triangles: 12000 },
  hulu: { solid: gourd, tone: gourdTone, half: [0.75, 1.15, 0.75], wrap: around, triangles: 14000 },
  baicai: { solid: cabbage, tone: cabbageTone, half: [0.95, 1.1, 0.95], wrap: around, triangles: 18000 },
  zhangfei: { solid: zhangfei, half: [1.1, 1.12, 0.6], wrap: around, triangles: 18000 },
  guanyu: { solid: guanyu, half: [0.95, 1.12, 0.6], wrap: around, triangles: 18000 },
  liubei: { solid: liubei, half: [0.9, 1.12, 0.6], wrap: around, triangles: 18000 },
  xianglu: { solid: burner, half: [1, 1.1, 0.8], wrap: around, triangles: 18000 },
};
