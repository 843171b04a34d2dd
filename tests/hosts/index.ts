export { type HostScript, type PendingCall, type ScriptedHost, scriptedHost } from "./scripted-host";
