import type { Driver } from "#tools/driver";
import type { OpenTile } from "#tools/tile";
import { cutOut, factsOf, waveOf } from "./cards";
import type { Exhibit, LiveExhibit } from "./exhibit";
import { html } from "./html";

type TileWindow = Window & { tile?: Promise<OpenTile>; driver: Driver };

const phone = document.querySelector<HTMLElement>("#phone")!;
const notes = document.querySelector<HTMLElement>("#notes")!;

/** Shows an exhibit on the simulated phone, with its name and buttons below. */
export function view(exhibit: Exhibit): void {
  phone.className = exhibit.kind;
  notes.replaceChildren(html("h2", {}, exhibit.name), html("code", {}, exhibit.address));
  if (exhibit.kind === "broken") phone.replaceChildren();
  else if (exhibit.kind === "picture") {
    phone.replaceChildren(cutOut(exhibit, phone.clientWidth - 20, phone.clientHeight - 20));
    notes.append(html("p", {}, factsOf(exhibit)));
  } else if (exhibit.kind === "sound") {
    const player = html("audio", { src: exhibit.url, controls: true, autoplay: true, loop: !!exhibit.sound.loop });
    phone.replaceChildren(waveOf(exhibit), player);
    notes.append(html("p", {}, factsOf(exhibit)));
  } else run(exhibit);
}

function run(exhibit: LiveExhibit): void {
  const address = `tile.html?${new URLSearchParams(exhibit.query)}`;
  const frame = html("iframe", { src: `${address}&plain`, title: exhibit.name });
  const buttons = html("div", { className: "chips" });
  const errors = html("pre");
  const again = html("button", { className: "link", onclick: () => view(exhibit) }, "Start again");
  const alone = html("a", { className: "link", href: address, target: "_blank" }, "Open alone");
  notes.append(html("p", {}, again, alone), buttons, errors);
  phone.replaceChildren(frame);
  frame.onload = async () => {
    const page = frame.contentWindow as TileWindow;
    page.setInterval(() => errors.replaceChildren([...new Set(page.driver.errors.map(String))].join("\n")), 500);
    const tile = await page.tile?.catch((error) => void page.driver.errors.push(error));
    for (const label of tile?.labels ?? [])
      buttons.append(html("button", { onclick: () => tile?.press(label) }, label));
  };
}
