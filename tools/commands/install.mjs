// Plain JavaScript, since it runs before any packages are installed.
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { findChromium, onPath } from "./find-chromium.mjs";

const ROOT = fileURLToPath(new URL("../..", import.meta.url));

const MANAGERS = [
  {
    name: "apt-get",
    first: ["update"],
    // Another installation may be running, as on new machines in their first minutes. "install" can wait for it, but
    // "update" fails with this code.
    busy: 100,
    // The browser recommends a print server and a desktop.
    install: ["install", "-y", "--no-install-recommends", "-o", "DPkg::Lock::Timeout=300"],
    browser: "chromium-headless-shell",
    // Older systems don't offer the headless shell.
    otherBrowser: "chromium",
    // fontconfig contains fc-list, which finds the font.
    font: ["fontconfig", "fonts-noto-cjk"],
  },
  { name: "dnf", install: ["install", "-y"], browser: "chromium", font: "google-noto-sans-cjk-fonts" },
  { name: "pacman", install: ["-S", "--noconfirm"], browser: "chromium", font: "noto-fonts-cjk" },
  { name: "apk", install: ["add"], browser: "chromium", font: "font-noto-cjk" },
];

function run([command, ...args]) {
  const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
  return spawnSync(command, args, { cwd: ROOT, env, stdio: "inherit", shell: process.platform === "win32" }).status;
}

function packagesAreThere() {
  const read = (file) => JSON.parse(readFileSync(join(ROOT, file), "utf8"));
  if (!existsSync(join(ROOT, "node_modules/.package-lock.json"))) return false;
  const there = read("node_modules/.package-lock.json").packages;
  return Object.entries(read("package-lock.json").packages).every(
    ([path, { version, optional }]) => !path || optional || there[path]?.version === version,
  );
}

function hasChineseFont() {
  return process.platform !== "linux" || spawnSync("fc-list", [":lang=zh"]).stdout?.length > 0;
}

function installFromSystem(missing) {
  const manager = MANAGERS.find(({ name }) => onPath(name));
  if (!manager) return;
  const names = missing.flatMap((need) => manager[need]);
  const command = [...(process.getuid() === 0 ? [] : ["sudo", "-n"]), manager.name];
  console.log(`Installing ${names.join(" and ")} …`);
  if (manager.first)
    for (let attempt = 1; run([...command, ...manager.first]) === manager.busy && attempt < 10; attempt++)
      spawnSync("sleep", ["3"]);
  // Installed separately, since an unknown package would otherwise prevent the installation of the others.
  for (const name of names) run([...command, ...manager.install, name]);
  if (!findChromium() && manager.otherBrowser) run([...command, ...manager.install, manager.otherBrowser]);
}

const lacking = () => [...(findChromium() ? [] : ["browser"]), ...(hasChineseFont() ? [] : ["font"])];

if (!packagesAreThere()) {
  console.log("Installing the packages …");
  if (run(["npm", "ci", "--include=dev"]) !== 0) process.exit(1);
}

if (process.argv.includes("--browser") && lacking().length > 0) {
  installFromSystem(lacking());
  const advice = {
    browser: "Chromium or Chrome (or name one in CHROMIUM)",
    font: "a Chinese font, like Noto Sans CJK",
  };
  const left = lacking();
  if (left.length > 0) console.error(`Please install ${left.map((need) => advice[need]).join(", and ")}.`);
  if (left.includes("browser")) process.exit(1);
}
