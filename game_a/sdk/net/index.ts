import { page } from "#engine/page";
import type { VqCommon } from "../vq-common";
import { NetManager } from "./net-manager";

export { proto, RpcService, ServiceMap_RpcService } from "./schema";
export { NetManager };

// Accessed as a global of the page: an import would be circular, since the SDK loads this module dynamically.
const sdk = page.global<typeof VqCommon>("VqCommon");
if (sdk) sdk.NetManager = NetManager;
