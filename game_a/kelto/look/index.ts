export { drawCodes } from "./contents";
export { CHIPS, DUST, GLINTS } from "./effects";
export { LivingStone } from "./living-stone";
export { STONE_SOUNDS } from "./scrape-sound";
export { Scraping } from "./scraping";
