/*
 * Runs the gallery page: cards appear as their files arrive, can be narrowed by words, owner and
 * kind, and open in the viewer on a click. `cards` holds the admitted exhibits with their
 * elements, and `chosen` the two filters. `refresh` derives the whole list from these and the
 * search field, so it has to be called after a change to any of them.
 */
import { cardOf } from "./cards";
import { collect } from "./collect";
import { type Exhibit, idOf, KINDS, ownerTitle } from "./exhibit";
import { html } from "./html";
import { view } from "./viewer";

const search = document.querySelector("input")!;
const cards = new Map<Exhibit, HTMLElement>();
/**
 * Holds titles as `titleOf` returns them, and an empty string for no filter.
 */
const chosen = { owner: "", kind: "" };

const titleOf = { owner: ({ owner }: Exhibit) => ownerTitle(owner), kind: ({ kind }: Exhibit) => KINDS[kind] };
/**
 * The order of the keys in `KINDS` is the order on the page, with broken files first.
 */
const rank = ({ kind }: Exhibit) => Object.keys(KINDS).indexOf(kind);
const inOrder = (a: Exhibit, b: Exhibit) =>
  rank(a) - rank(b) || a.owner.localeCompare(b.owner) || a.shelf.localeCompare(b.shelf);

function admit(exhibits: Exhibit[]): void {
  for (const exhibit of exhibits) {
    cards.set(exhibit, Object.assign(cardOf(exhibit), { onclick: () => select(exhibit) }));
    // The exhibit named in the address may arrive late, so each arrival is compared with the hash,
    // which the browser keeps with spaces and Chinese characters escaped.
    if (decodeURI(location.hash) === `#${idOf(exhibit)}`) select(exhibit);
  }
  refresh();
}

function select(exhibit: Exhibit): void {
  for (const [other, card] of cards) card.classList.toggle("selected", other === exhibit);
  // Replaces the history entry, so the back button leaves the gallery instead of going through
  // earlier selections.
  history.replaceState(null, "", `#${idOf(exhibit)}`);
  view(exhibit);
}

function refresh(): void {
  // An empty search gives one empty word, which every text includes, so nothing is filtered out.
  const words = search.value.toLowerCase().split(/\s+/);
  const textOf = (exhibit: Exhibit) => `${idOf(exhibit)} ${exhibit.name} ${ownerTitle(exhibit.owner)}`.toLowerCase();
  const all = [...cards.keys()].sort(inOrder);
  const found = all.filter((exhibit) => words.every((word) => textOf(exhibit).includes(word)));
  // Each filter is counted with only the other one applied, so a chip tells how many exhibits a
  // click on it would show.
  showFilter("owner", all, found.filter(passes("kind")));
  showFilter("kind", all, found.filter(passes("owner")));
  showShelves(found.filter(passes("owner")).filter(passes("kind")));
}

function passes(filter: keyof typeof chosen): (exhibit: Exhibit) => boolean {
  return (exhibit) => !chosen[filter] || titleOf[filter](exhibit) === chosen[filter];
}

function showFilter(filter: keyof typeof chosen, all: Exhibit[], found: Exhibit[]): void {
  // Titles come from all exhibits, so a chip stays, with a count of 0, when the search finds none
  // of its kind. Kinds are already in order because `all` is sorted by rank.
  const titles = [...new Set(all.map(titleOf[filter]))];
  if (filter === "owner") titles.sort();
  // The empty title becomes the chip that clears the filter.
  const chips = ["", ...titles].map((title) => {
    const count = found.filter((exhibit) => !title || titleOf[filter](exhibit) === title).length;
    const onclick = () => {
      chosen[filter] = title;
      refresh();
    };
    const className = chosen[filter] === title ? "selected" : "";
    return html(
      "button",
      { className, onclick },
      title || (filter === "owner" ? "Everywhere" : "Everything"),
      html("small", {}, `${count}`),
    );
  });
  document.querySelector(`#${filter}s`)!.replaceChildren(...chips);
}

function showShelves(exhibits: Exhibit[]): void {
  const shelves = new Map<string, HTMLElement>();
  for (const exhibit of exhibits) {
    const place = [ownerTitle(exhibit.owner), exhibit.shelf].filter(Boolean).join(" / ");
    // The kind is part of the key because pictures and sounds of one bundle have the same place
    // but need separate sections.
    const key = `${exhibit.kind} ${place}`;
    const heading = () => html("h3", {}, KINDS[exhibit.kind], html("span", {}, place));
    if (!shelves.has(key)) shelves.set(key, html("section", { className: exhibit.kind }, heading()));
    // This moves the existing card instead of building a new one, so its selection and its drawn
    // wave outlast a refresh.
    shelves.get(key)!.append(cards.get(exhibit)!);
  }
  document.querySelector("main")!.replaceChildren(...shelves.values());
}

search.oninput = refresh;
for (const exhibits of collect()) exhibits.then(admit);
