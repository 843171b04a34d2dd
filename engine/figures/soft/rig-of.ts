import { AnimalRig } from "./animal-rig";
import type { RigData } from "./figure-art";
import type { FigureMesh } from "./figure-mesh";
import { PersonRig } from "./person-rig";
import type { Rig } from "./rig";

export function rigOf(data: RigData, mesh: FigureMesh, holds: boolean): Rig {
  return data.role === "person" ? new PersonRig(data, mesh, holds) : new AnimalRig(data, mesh);
}
