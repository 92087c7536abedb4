/** A text of at most `length` characters, the last of them an ellipsis where it was cut. */
export function shorten(text: string | null | undefined, length: number): string {
  const whole = text?.trim() ?? ''
  return whole.length > length ? `${whole.slice(0, length - 1)}…` : whole
}

export const clampedTo = (lines: number) =>
  ({
    display: '-webkit-box',
    WebkitBoxOrient: 'vertical',
    WebkitLineClamp: lines,
    overflow: 'hidden',
    overflowWrap: 'anywhere',
  }) as const
