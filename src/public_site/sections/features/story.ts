/*
 * Reads stored stories and the measures of their cards, and lists the colors of the section.
 * readStory settles the fallbacks between fields, so the card can show what it gets without
 * knowing where it came from. storySizes does the same for lengths: some measures fall back to
 * others, which are therefore worked out first.
 */
import { isRecord } from '@/core/isRecord'
import { cssLength, cssValue } from '@/core/safety/css'
import { htmlToPlainText } from '../../shared/richText'
import { numberOr, plainTexts } from '../parts/stored'
import { type Swatch, tint } from './ownColors'

export interface Story {
  sign: string
  tag: string
  title: string
  description: string
  bullets: string[]
  chips: string[]
  ctaText: string
  /**
   * Passed on as stored, for the link button to read.
   */
  ctaLink: unknown
}

/** A story as it is stored; null for one without anything to tell. */
export function readStory(item: Record<string, unknown>): Story | null {
  const text = (name: string) => htmlToPlainText(item[name])
  const [title, description, feature] = [text('title'), text('description'), text('feature')]
  const [statLabel, statValue] = [text('statLabel'), text('statValue')]
  // A tag, an icon or a stat label alone isn't enough to make a card.
  if (!title && !description && !statValue) return null

  const icon = text('icon')
  const chips = plainTexts(item.chips)
  // An icon counts only if it is a single letter or digit; otherwise the first character of
  // `feature` is used, so 'rocket' with 'speed' gives 'S'. Bullets stop after three. The stat
  // becomes a chip only when there are no chips and both halves exist, as in 'Uptime · 99%'.
  return {
    sign: (/^[\p{L}\p{N}]$/u.test(icon) ? icon : ([...feature][0] ?? '')).toUpperCase(),
    tag: feature || statLabel,
    title,
    description,
    bullets: plainTexts(item.bullets).slice(0, 3),
    chips: chips.length === 0 && statLabel && statValue ? [`${statLabel} · ${statValue}`] : chips,
    ctaText: text('ctaText'),
    ctaLink: item.ctaLink,
  }
}

/** The measures of the cards. The inspector stores 0 and empty texts for what nobody has set yet. */
export function storySizes(card: unknown) {
  const stored = isRecord(card) ? card : {}
  // `||` replaces 0 and empty texts, `??` replaces what cssLength refuses. `usual` must itself be
  // a length that cssLength accepts, because the cast would hide a failure.
  const size = (name: string, usual: number | string) =>
    cssLength(stored[name] || usual) ?? (cssLength(usual) as string)
  const gap = size('gap', 32)
  // Fractions round up, so 2.5 gives 3 columns and 0.4 gives 1. Zero, negative or unusable values
  // give 3; a count below 1 would make the `repeat()` invalid.
  const columns = numberOr(stored.columns, 0) > 0 ? Math.ceil(numberOr(stored.columns, 3)) : 3
  const columnWidth = size('columnMinWidth', 320)
  // Kept apart because the bullets take this size when they have none of their own.
  const bodyFontSize = size('bodyFontSize', '1rem')
  // A numeric radius skips `size`, so 0 stays '0px' and gives square corners. On narrow screens a
  // gap in px is capped, 32px to 28, while one like '2rem' is kept. In `gridLg`, taking a whole
  // gap off each share makes the columns fit: 3 columns with gaps of 32px in 900px are at least
  // 268px wide, 868px with both gaps.
  return {
    padding: size('padding', 26),
    radius: typeof stored.radius === 'number' ? `${stored.radius}px` : size('radius', 16),
    gap,
    gapXs: size('gapXs', /^[\d.]+px$/.test(gap) ? Math.min(Number.parseFloat(gap), 28) : gap),
    maxWidth: size('maxWidth', 1440),
    blur: size('blur', 0),
    // Columns get narrower than they should before they leave the page.
    gridMd: cssValue(stored.gridTemplateMd) ?? `repeat(auto-fit, minmax(min(${columnWidth}, 100%), 1fr))`,
    gridLg:
      cssValue(stored.gridTemplateLg) ??
      `repeat(${columns}, minmax(min(${columnWidth}, 100% / ${columns} - ${gap}), 1fr))`,
    headingSize: size('headingSize', '1.25rem'),
    bodyFontSize,
    bodyLineHeight: numberOr(stored.bodyLineHeight, 0) || 1.6,
    bulletFontSize: size('bulletFontSize', bodyFontSize),
    bulletLineHeight: numberOr(stored.bulletLineHeight, 0) || 1.6,
    bulletGap: size('bulletGap', 10),
    chipFontSize: size('chipFontSize', 12),
  }
}

export type StorySizes = ReturnType<typeof storySizes>

/**
 * A faint line: one tenth heading color in white, whose opacity is `ground`, written as text such
 * as '0.15'.
 */
const line = (ground: string) =>
  `color-mix(in srgb, var(--page-heading-color, rgba(15,23,42,0.08)) 10%, rgba(255,255,255,${ground}))`

/**
 * `title` and `caption` name no setting, so without the site they keep their light colors whatever
 * the card record says.
 */
export const storySwatches = {
  section: [
    'var(--page-secondary-bg, linear-gradient(135deg, #fff1f4 0%, #f7d7df 52%, #e9b7c6 100%))',
    'linear-gradient(135deg, #1d4ed8 0%, #14b8a6 100%)',
    'sectionBackground',
  ],
  surface: ['var(--page-card-bg, #ffffff)', '#ffffff', 'surface'],
  border: [line('0.15'), 'rgba(15,23,42,0.08)', 'borderColor'],
  shadow: ['var(--page-card-shadow, 0 10px 24px rgba(15,23,42,0.12))', '0 10px 24px rgba(15,23,42,0.12)', 'shadow'],
  hoverShadow: [
    'var(--page-card-shadow, 0 20px 42px rgba(15,23,42,0.18))',
    '0 20px 42px rgba(15,23,42,0.18)',
    'shadowHover',
  ],
  title: ['var(--page-heading-color, #0f172a)', '#f8fafc'],
  caption: ['var(--page-body-color, rgba(51,65,85,0.88))', 'rgba(248,250,252,0.85)'],
  heading: ['var(--page-heading-color, #0f172a)', '#0f172a', 'headingColor'],
  body: ['var(--page-body-color, rgba(51,65,85,0.88))', 'rgba(51,65,85,0.88)', 'bodyColor'],
  badge: [tint(14), 'rgba(37,99,235,0.16)', 'badgeBg'],
  badgeText: ['var(--page-link-color, #2563eb)', '#2563eb', 'badgeColor'],
  chip: [tint(10), 'rgba(226,232,240,0.9)', 'chipBg'],
  chipText: ['var(--page-heading-color, #1f2937)', '#1f2937', 'chipColor'],
  chipBorder: [line('0.18'), 'rgba(15,23,42,0.08)', 'chipBorder'],
  legend: [
    'color-mix(in srgb, var(--page-card-bg, rgba(255,255,255,0.92)) 80%, rgba(255,255,255,0.12))',
    'rgba(255,255,255,0.72)',
    'legendBg',
  ],
  legendText: ['var(--page-body-color, rgba(15,23,42,0.7))', 'rgba(15,23,42,0.7)', 'legendColor'],
  metric: ['var(--page-card-bg, rgba(255,255,255,0.86))', 'rgba(255,255,255,0.18)', 'metricBg'],
  metricText: ['var(--page-heading-color, #0f172a)', '#0f172a', 'metricColor'],
  cta: ['var(--page-link-color, #2563eb)', '#2563eb', 'ctaColor'],
} satisfies Record<string, Swatch>

/**
 * Follows the keys above, so a role that is removed there fails to compile wherever a card still
 * uses it.
 */
export type StoryColors = Record<keyof typeof storySwatches, string>
