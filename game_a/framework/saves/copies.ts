import { storage } from "#engine/page";
import { SaveType, VqCommon } from "../../sdk";
import { Vq } from "../vq";
import { isRecord } from "./merge";
import { type Copy, parseCopy, readCopy } from "./stored-text";

/** Where the copies of one record are stored. */
export interface Shelf {
  key: string;
  index: number;
  useCloud: boolean;
}

/** Records whose copy on the server couldn't be read. It may be newer than ours, so it isn't overwritten. */
const unreadOnServer = new Set<string>();

const accountKey = (index: number) => `${Vq.sdk.appId}${Vq.sdk.openId}_${index}`;
const privateKey = (index: number) => `${Vq.sdk.appId}_${Vq.sdk.localOpenId}_${index}`;
/** This key stores which record the private copy belongs to. */
const ownerKey = (index: number) => `${privateKey(index)}_owner`;

export async function readBestCopy(shelf: Shelf): Promise<Copy | null> {
  if (!shelf.useCloud) return readOwnCopy(shelf);
  if (Vq.config.game.useWebSocket) return newer(await readServerCopy(shelf.key), readOwnCopy(shelf));
  return readNewestOfFour(shelf);
}

/** Returns whether the local copy was stored. */
export function writeCopies({ key, index, useCloud }: Shelf, text: string, force: boolean): boolean {
  if (!storage.isOwn) return false;
  if (useCloud && Vq.config.game.useWebSocket) writeServerCopy(key, text);
  else if (useCloud) Vq.platform.setCloudStorage(key, text, force);
  const isStored = storage.set(key, text);
  if (isStored) writePrivateCopy(key, index, text);
  return isStored;
}

/** Indices are assigned anew in each session, so a private copy is only used if its owner key names this record. */
function readPrivateCopy({ key, index }: Shelf): Copy | null {
  return storage.get(ownerKey(index)) === key ? readCopy(privateKey(index)) : null;
}

/** The owner key is removed first, so that the copy never appears to belong to the wrong record if a write fails. */
function writePrivateCopy(key: string, index: number, text: string): void {
  const isOwner = storage.get(ownerKey(index)) === key;
  if (!isOwner) storage.remove(ownerKey(index));
  const isStored = storage.set(privateKey(index), text, { isSpare: true });
  if (isStored && !isOwner) storage.set(ownerKey(index), key, { isSpare: true });
}

/** Falls back to the private copy if the local one is damaged. */
function readOwnCopy(shelf: Shelf): Copy | null {
  const local = readCopy(shelf.key);
  if (typeof local?.saveVersion === "number" || storage.get(shelf.key) === null) return local;
  return readPrivateCopy(shelf) ?? local;
}

async function readNewestOfFour(shelf: Shelf): Promise<Copy | null> {
  const { key, index } = shelf;
  const cloud: unknown = await Vq.platform.getCloudStorage(key);
  const remote = newer(isRecord(cloud) ? cloud : null, readCopy(accountKey(index)));
  const local = readCopy(key);
  console.log("load save data", key, JSON.stringify(local));
  const withLocal = newer(remote, local);
  if (withLocal !== remote) console.log(`本地存档版本更高，使用本地存档 ${key}`);
  const own = readPrivateCopy(shelf);
  console.log("load self data", JSON.stringify(own));
  const chosen = newer(withLocal, own);
  if (chosen !== withLocal) console.log(`私有存档版本更高，使用私有存档 ${key}`);
  return chosen;
}

function newer(chosen: Copy | null, candidate: Copy | null): Copy | null {
  return !chosen || Number(candidate?.saveVersion) > Number(chosen.saveVersion) ? candidate : chosen;
}

async function readServerCopy(key: string): Promise<Copy | null> {
  const query_data = [{ type: SaveType.SaveType_GameSaveInfo, unique_id: key }];
  const reply = await VqCommon.login.rpc?.queryData({ query_data }).catch(console.error);
  if (!reply || reply.unanswered) unreadOnServer.add(key);
  else unreadOnServer.delete(key);
  const text = reply?.query_datas[0]?.data ?? "";
  return text.length > 2 ? parseCopy(text) : null;
}

function writeServerCopy(key: string, data: string): void {
  if (unreadOnServer.has(key)) return;
  const save_datas = [{ type: SaveType.SaveType_GameSaveInfo, unique_id: key, data }];
  VqCommon.login.rpc?.saveData({ save_datas }).catch(console.error);
}
