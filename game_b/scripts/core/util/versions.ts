interface Answers {
  sameCb?: () => unknown;
  selfLessThanCb?: () => unknown;
  selfGreaterThanCb?: () => unknown;
}

type Version = string | null | undefined;

/**
 * Compares the first three numbers. A missing version is lower than any other. Calls the matching callback before it
 * returns.
 */
export function compareVersion(own: Version, other: Version, answers: Answers = {}): -1 | 0 | 1 {
  const order = orderOf(own, other);
  const callback = { [-1]: answers.selfLessThanCb, 0: answers.sameCb, 1: answers.selfGreaterThanCb }[order];
  callback?.();
  return order;
}

function orderOf(own: Version, other: Version): -1 | 0 | 1 {
  if (!own || !other) return own ? 1 : other ? -1 : 0;
  const [ownParts, otherParts] = [own, other].map((version) => version.split(".").map(Number));
  for (let at = 0; at < 3; at++) {
    if (ownParts[at] > otherParts[at]) return 1;
    if (ownParts[at] < otherParts[at]) return -1;
  }
  return 0;
}
