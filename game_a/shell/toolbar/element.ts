export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
}

export function moveTo({ style }: HTMLElement, left: number | string, top: number | string): void {
  Object.assign(style, { left: `${left}px`, top: `${top}px` });
}
