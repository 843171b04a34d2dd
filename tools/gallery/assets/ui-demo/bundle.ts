/*
 * Publishes the demo's UI package under the path `ui/Demo`.
 */
import { UI_PACKAGE } from "#engine/ui";
import demo from "./demo.package";

export default [UI_PACKAGE.at({ "ui/Demo": demo })];
