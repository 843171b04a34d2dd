import { douyin } from "../hosts/douyin/host";
import { state } from "./state";

export function getNetworkType(): void {
  douyin()?.getNetworkType?.({ success: ({ networkType }) => note(networkType) });
}

export function onNetworkStatusChange(): void {
  douyin()?.onNetworkStatusChange?.(({ isConnected, networkType }) => {
    console.log("是否有网络连接：", isConnected);
    note(networkType);
  });
}

function note(type: string): void {
  console.log("当前网络类型：", type);
  state.networkType = type;
}
