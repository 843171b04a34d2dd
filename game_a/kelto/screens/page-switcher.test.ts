/*
 * Runs PageSwitcher against fake page views whose hooks add their names to one list, so that the
 * order of enter, flush and exit calls can be compared as a string. A script of words drives it: a
 * page name acts like a tab, "!" asks the switcher directly, and "…" waits.
 */
import { expect, test, vi } from "vitest";
import { clock, loop } from "#engine/time";
import { type HomeViewPage, PageSwitcher, type PageView } from "./page-switcher";

/** The workshop needs 0.2 s to finish its work before another page can open. */
function openShop(failing = "") {
  vi.spyOn(console, "log").mockReturnValue();
  const calls: string[] = [];
  const hook = (name: string) => () => {
    calls.push(name);
    if (name === failing) throw new Error(name);
  };
  const viewOf = (page: HomeViewPage): PageView => ({
    onEnter: hook(`+${page}`),
    onExit: hook(`-${page}`),
    flushBeforePageExit: page === "edit" ? () => clock.sleep(200).then(hook("flushed")) : undefined,
  });
  let shown: HomeViewPage = "intro";
  // Like the tabs, a request shows its page immediately.
  const show = (page: HomeViewPage) => {
    // The switcher calls this back through `showPage`, often for the page already shown. Returning
    // here keeps `show` and `request` from calling each other again.
    if (page === shown) return;
    shown = page;
    switcher.request(page);
  };
  const switcher: PageSwitcher = new PageSwitcher({
    getPageView: (page) => (page === "intro" ? null : viewOf(page)),
    showPage: show,
    onPageEntered: (page) => expect(shown).toBe(page),
    delay: (seconds) => clock.sleep(seconds * 1000),
  });
  const play = async (requests: string) => {
    for (const request of requests.split(" ")) {
      // `shown` stays behind here, so the switcher itself has to bring up the page through
      // `showPage`.
      if (request.startsWith("!")) switcher.request(request.slice(1) as HomeViewPage);
      else if (request !== "…") show(request as HomeViewPage);
      // 2 s outlast the 0.2 s flush and the 0.33 s page delay, while 0.1 s puts the next request
      // in the middle of a switch.
      await loop.step(request === "…" ? 2 : 0.1);
    }
    return calls.join(" ");
  };
  return play;
}

// In "buy edit sell …" the requests come at 0, 0.1 and 0.2 s. The first delay ends at 0.33 s with
// newer requests waiting, so the loop goes round again and only "sell" is entered.
test.each([
  ["buy … buy … intro …", "+buy -buy"],
  ["edit … sell …", "+edit flushed -edit +sell"],
  ["buy edit sell …", "+sell"],
  ["edit … sell buy …", "+edit flushed -edit +buy"],
  ["buy … sell buy …", "+buy -buy +buy"],
  // The day ends before the switch back to the workshop is complete.
  ["edit … sell edit !sell …", "+edit flushed -edit +sell"],
])("the requests %s make the calls %s", async (requests, calls) => {
  expect(await openShop()(requests)).toBe(calls);
});

// A hook notes its name before it throws, so the expected list is the same for all three failures.
test.each(["+edit", "flushed", "-edit"])("a failure in %s is logged, and the page opens again", async (failing) => {
  // The reset drops errors counted in an earlier case, which would let this one pass without
  // logging.
  const logged = vi.spyOn(console, "error").mockReset().mockReturnValue();
  expect(await openShop(failing)("edit … buy … edit …")).toBe("+edit flushed -edit +buy -buy +edit");
  expect(logged).toHaveBeenCalled();
});
