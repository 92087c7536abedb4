import type { SiteSection } from '@/public_site/shared/siteRecords'

export const spacingHandles = {
  spaceAbove: { axis: 'y', pixelsPerStep: 8, max: 40 },
  spaceBelow: { axis: 'y', pixelsPerStep: 8, max: 40 },
  gutterX: { axis: 'x', pixelsPerStep: 2, max: 160 },
} as const

export type SpacingProp = keyof typeof spacingHandles

function startValue({ type, props }: SiteSection, prop: SpacingProp): number {
  const stored = props?.[prop]
  if (typeof stored === 'number') return stored
  if (prop !== 'gutterX') return 0
  return type === 'hero' ? 24 : 16
}

/** The prop's value when its handle has been dragged so far from where it was on this section. */
export function draggedSpacing(section: SiteSection, prop: SpacingProp, moved: { x: number; y: number }): number {
  const { axis, pixelsPerStep, max } = spacingHandles[prop]
  return Math.min(max, Math.max(0, startValue(section, prop) + Math.round(moved[axis] / pixelsPerStep)))
}
