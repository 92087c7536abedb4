/** A painted part of a page, with room beside its text. Its corners are round unless it reaches from edge to edge. */
export const panel = {
  '--frame-gutter': 'initial',
  borderRadius: { md: 'clamp(0px, (100vw - 24px - 100%) * 9999, 24px)' },
} as const
