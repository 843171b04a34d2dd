/*
 * Binds the contract page's layout to its key.
 */
import { PREFAB } from "#engine/layout";
import { contractPage } from "../../scripts/ui/contract/contract-page.layout";

export default [PREFAB.at({ "page/ContractPage": contractPage })];
