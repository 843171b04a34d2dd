export { drawCodes } from "./contents";
export { BLOOM, CHIPS, DUST, GLINTS, HALO } from "./effects";
export { LivingStone } from "./living-stone";
export { STONE_SOUNDS } from "./scrape-sound";
export { Scraping } from "./scraping";
