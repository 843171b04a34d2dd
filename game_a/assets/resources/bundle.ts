/*
 * Lists what the bundle holds, each table and package under its path.
 */
import { DATA, LateEntry } from "#engine/assets";
import { UI_PACKAGE } from "#engine/ui";
import { TABLES } from "./tables";
import main from "./ui/main.package";
import sidebar from "./ui/sidebar.package";

/**
 * The import is inside the function, so the package isn't loaded until the entry calls it.
 */
const subGame = new LateEntry(async () => (await import("./ui/sub-game.package")).default);

export default [DATA.at(TABLES), UI_PACKAGE.at({ "ui/Main": main, "ui/Sidebar": sidebar, "ui/SubGame": subGame })];
