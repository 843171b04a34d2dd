/** In the order to test them, since most browsers' user agents also name other browsers. */
const BROWSERS: [name: string, mark: RegExp][] = [
  ["Edge", /Edg\//],
  ["Opera", /OPR\/|Opera/],
  ["Samsung Browser", /SamsungBrowser/],
  ["UC Browser", /UCBrowser/],
  ["QQ Browser", /QQBrowser/],
  ["WeChat", /MicroMessenger/],
  ["Baidu Browser", /BIDUBrowser|baidubrowser/i],
  ["Firefox", /Firefox\//],
  ["Chrome", /Chrome\//],
  ["Safari", /Safari\//],
];

const MOBILE = /Android|webOS|iPhone|iPad|iPod|BlackBerry|IEMobile|Opera Mini/i;

export function getBrowserName(userAgent: string): string {
  return BROWSERS.find(([, mark]) => mark.test(userAgent))?.[0] ?? "Browser";
}

export function isMobile(userAgent: string): boolean {
  if (getBrowserName(userAgent) === "WeChat" || MOBILE.test(userAgent)) return true;
  return globalThis.matchMedia?.("(pointer: coarse)").matches ?? false;
}
