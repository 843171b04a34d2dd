import { DATA } from "#engine/assets";

/** For scenes that use the components of game_a/components. The shop doesn't ship it. */
export default [DATA.at({ "/res/mat/white_sprite": { white: true } })];
