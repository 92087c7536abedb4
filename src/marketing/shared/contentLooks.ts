import type { Blob } from './blocks/FloatingBlob'

/** The wide pair of circles behind the hero of the company, documentation, status and blog pages. */
export const heroBlobs = (color = 'primary.main'): Blob[] => [
  { color, size: 1280, opacity: 0.22, sx: { top: -260, left: -240 } },
  { color: 'secondary.main', size: 920, opacity: 0.18, sx: { bottom: -260, right: -220 } },
]

/** The circle behind the last section of those pages. */
export const closingBlobs = (color = 'primary.main'): Blob[] => [
  { color, size: 960, opacity: 0.14, duration: 28, sx: { bottom: -420, right: -200 } },
]
