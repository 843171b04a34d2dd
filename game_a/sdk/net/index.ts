import { VqCommon } from "../vq-common";
import { NetManager } from "./net-manager";

export { proto, RpcService, ServiceMap_RpcService } from "./schema";
export { NetManager };

VqCommon.NetManager = NetManager;
