import { Fw } from "./framework";
import { GameConfig } from "./game/game-config";
import { D3ResTable } from "./game/play";
import { InitialState } from "./game/tables/initial-state";
import { PlatformConfTable } from "./game/tables/platform-conf-table";
import { SoundTable } from "./game/tables/sound-table";

/** Called by the gallery before it shows a view of this game. */
export default function prepare(): void {
  GameConfig.init();
  Fw.init(PlatformConfTable, InitialState, SoundTable, D3ResTable);
}
