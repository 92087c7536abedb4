/*
 * Turns a stored record into a pillar of plain texts and lists the colors that its section and
 * card need. readPillar leaves missing texts empty instead of rejecting the record, so the caller
 * decides which pillars to keep. The swatches are resolved elsewhere, by sectionColors, into a
 * record with the same keys.
 */
import { parseRecords } from '../../kit/lists'
import { htmlToPlainText } from '../../shared/richText'
import { plainTexts } from '../parts/stored'
import { type Swatch, tint } from './ownColors'

export interface Pillar {
  icon: string
  label: string
  heading: string
  summary: string
  bullets: string[]
  metrics: string[]
}

export function readPillar(item: Record<string, unknown>): Pillar {
  const label = htmlToPlainText(item.label)
  // Label and value are joined only where both exist: 'Uptime' and '99%' give 'Uptime · 99%', a
  // value alone gives '99%'. A metric with neither becomes an empty text, which is filtered out
  // below. The `label` in here is the metric's and hides the pillar's.
  const metrics = parseRecords(item.metrics).map(({ label, value }) =>
    [label, value].map(htmlToPlainText).filter(Boolean).join(' · '),
  )
  // Without an icon the first character of the label stands in, 'F' for 'Fast'. Spreading splits
  // by code point, so an emoji stored as a surrogate pair isn't cut in half.
  return {
    icon: htmlToPlainText(item.icon) || ([...label][0] ?? ''),
    label,
    heading: htmlToPlainText(item.heading),
    summary: htmlToPlainText(item.summary),
    bullets: plainTexts(item.bullets),
    metrics: metrics.filter(Boolean),
  }
}

/**
 * Settings are tried from left to right, so `iconBg` wins over `badgeBg`. `satisfies` checks the
 * entries but keeps the exact keys, from which PillarColors is made.
 */
export const pillarSwatches = {
  section: [
    'var(--page-secondary-bg, linear-gradient(135deg, #fff1f4 0%, #f7d7df 52%, #e9b7c6 100%))',
    'linear-gradient(90deg, #2DC8FF 0%, #2FE6C8 100%)',
    'sectionBackground',
  ],
  surface: ['var(--page-card-bg, rgba(255,255,255,0.92))', 'rgba(255,255,255,0.92)', 'surface'],
  hoverSurface: ['var(--page-card-bg, rgba(255,255,255,0.98))', 'rgba(255,255,255,1)', 'hoverSurface'],
  shadow: ['var(--page-card-shadow, 0 16px 40px rgba(15,23,42,0.18))', '0 16px 40px rgba(15,23,42,0.18)', 'shadow'],
  ring: [
    'color-mix(in srgb, var(--page-heading-color, rgba(15,23,42,0.12)) 10%, rgba(255,255,255,0.15))',
    'rgba(15,23,42,0.08)',
    'ringColor',
  ],
  chip: [tint(12), 'rgba(191,219,254,0.45)', 'chipBg'],
  chipText: ['var(--page-link-color, #1d4ed8)', '#1d4ed8', 'chipColor'],
  chipBorder: [tint(24), 'rgba(37,99,235,0.35)', 'chipBorder'],
  badge: ['var(--page-card-bg, rgba(255,255,255,0.92))', 'rgba(37,99,235,0.12)', 'badgeSurface'],
  badgeText: ['var(--page-link-color, rgba(37,99,235,0.95))', 'rgba(37,99,235,0.95)', 'badgeText'],
  icon: [tint(12), 'rgba(37,99,235,0.12)', 'iconBg', 'badgeBg'],
  iconText: ['var(--page-link-color, #1d4ed8)', '#1d4ed8', 'iconColor', 'badgeColor'],
  heading: ['var(--page-heading-color, #0f172a)', '#0f172a', 'headingColor'],
  label: ['var(--page-link-color, #2563eb)', '#2563eb'],
  bullet: ['var(--page-body-color, rgba(30,41,59,0.86))', 'rgba(30,41,59,0.86)'],
  marker: [tint(35), 'rgba(37,99,235,0.35)'],
  body: ['var(--page-body-color, rgba(15,23,42,0.72))', 'rgba(15,23,42,0.72)', 'bodyColor'],
} satisfies Record<string, Swatch>

export type PillarColors = Record<keyof typeof pillarSwatches, string>
