/** A sorted list that can be changed while it is iterated. New members are visited in the next iteration. */
export class Roster<Member> {
  readonly #members = new Set<Member>();
  #sorted?: readonly Member[];

  constructor(private readonly compare: (a: Member, b: Member) => number) {}

  get inOrder(): readonly Member[] {
    this.#sorted ??= [...this.#members].sort(this.compare);
    return this.#sorted;
  }

  set(member: Member, belongs: boolean): void {
    if (belongs === this.#members.has(member)) return;
    if (belongs) this.#members.add(member);
    else this.#members.delete(member);
    this.#sorted = undefined;
  }
}
