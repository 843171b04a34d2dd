import { ShardBackendService } from "./shard-backend-service";

/** The service of the plain page: a local player, and no cloud. */
export class H5LocalService extends ShardBackendService {
  override headerUrl = "";

  override async login(): Promise<string> {
    console.log("h5 sdk  本地模拟登陆");
    return this.loginLocally();
  }
}
