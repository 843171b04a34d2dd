export { EditView } from "./edit-view";
export { WorkshopState } from "./workshop";
