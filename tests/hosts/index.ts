export { type HostScript, type ScriptedHost, scriptedHost } from "./scripted-host";
