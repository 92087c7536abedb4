const ALIGNMENTS = ['left', 'center', 'right', 'justify'] as const

export type TextAlign = (typeof ALIGNMENTS)[number]

/** A stored alignment such as `titleAlign`, or the section's own when there is none. */
export const textAlign = (value: unknown, fallback: TextAlign = 'left'): TextAlign =>
  ALIGNMENTS.find((alignment) => alignment === value) ?? fallback
