/** Whether two times lie on different days of the local calendar. */
export function isCrossDay(time: number, other: number): boolean {
  return new Date(time).toDateString() !== new Date(other).toDateString();
}
