import { ShardBackendService } from "./shard-backend-service";

/** For plain web pages: a local player without cloud storage. */
export class H5LocalService extends ShardBackendService {
  override headerUrl = "";

  override async login(): Promise<string> {
    console.log("h5 sdk  本地模拟登陆");
    return this.loginLocally();
  }
}
