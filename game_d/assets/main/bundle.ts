import { WORKSHOP_MODELS } from "../../workshop/scene-files";

export default [WORKSHOP_MODELS];
