export { KeltoJadeItem } from "./kelto-jade-item";
export { KeltoPage, KeltoSceneController } from "./kelto-scene-controller";
