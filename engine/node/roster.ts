/** Members in a fixed order. Who joins during a walk waits for the next one. */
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
