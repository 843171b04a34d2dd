import { page } from "#engine/page";
import type { VqCommon } from "../vq-common";
import { NetManager } from "./net-manager";

export { proto, RpcService, ServiceMap_RpcService } from "./schema";
export { NetManager };

// Only by its name on the page: it downloads this client itself.
const sdk = page.global<typeof VqCommon>("VqCommon");
if (sdk) sdk.NetManager = NetManager;
