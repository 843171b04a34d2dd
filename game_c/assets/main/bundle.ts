import { VIEW } from "#engine/stage";
import { Views } from "../../game/addresses";
import { FLAT_VIEWS } from "../../game/views";
import { MODELS } from "./models";
import { playView } from "./play-view";

export default [FLAT_VIEWS, VIEW.at({ [Views.game]: playView }), ...MODELS];
