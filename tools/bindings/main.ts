import "../../tests/without-page.ts";
import { relative } from "node:path";
import { owners, ROOT } from "../project.ts";
import { apply, findChanges } from "./bindings";

const changes = (await Promise.all(owners().map(findChanges))).flat();
for (const change of changes) {
  apply(change);
  console.log(change.text === undefined ? "Removed" : "Wrote", relative(ROOT, change.path));
}
if (changes.length === 0) console.log("The bindings are as the layouts want them.");
