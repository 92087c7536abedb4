/*
 * Resets a section in two independent ways: its colors to the site's theme, or its spacing to the
 * defaults. Both go through `withProps` and `withValues` and return a section, leaving other
 * fields alone. Which colors are cleared depends on the section's type, as listed in
 * `siteThemeResetTypes`.
 */
import { isRecord } from '@/core/isRecord'
import { parseJsonArray } from '@/public_site/shared/sectionValues'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { recordOf, withValues } from '../schemas/fieldValues'
import type { Values } from '../schemas/sectionSchema'
import { withProps, withSx } from '../sectionEdits'

/** Where a type keeps colors of its own: among its props, in its `card` record, and in each of its `stories`. */
interface OwnColors {
  props?: string[]
  card?: string[]
  stories?: string[]
}

/**
 * Keys inside the `card` record, not among the section's own props.
 */
const CARD = ['surface', 'shadow', 'headingColor', 'bodyColor', 'badgeBg', 'badgeColor']
const FEATURE_CARD = [...CARD, 'sectionBackground', 'chipBg', 'chipColor', 'chipBorder']

/**
 * A type with an empty entry, or with none, has no color cleared by the reset, but
 * `followSiteTheme` is still set. A new color prop must be added here, or it survives the reset.
 */
export const siteThemeResetTypes = new Map<string, OwnColors>([
  ['videoStorySplit', { props: ['contentBackground', 'contentColor', 'titleColor'] }],
  ['stats', { props: ['titleColor', 'subtitleColor'] }],
  ['serviceGrid', { props: ['titleColor', 'subtitleColor'] }],
  ['logoCarousel', {}],
  [
    'featurePillars',
    {
      props: ['background'],
      card: [...FEATURE_CARD, 'hoverSurface', 'ringColor', 'badgeSurface', 'badgeText', 'iconBg', 'iconColor'],
    },
  ],
  [
    'featureStories',
    {
      stories: ['background'],
      card: [
        ...FEATURE_CARD,
        'borderColor',
        'shadowHover',
        'legendBg',
        'legendColor',
        'metricBg',
        'metricColor',
        'ctaColor',
        'statColor',
      ],
    },
  ],
  ['testimonialTiles', { card: [...CARD, 'borderColor'] }],
])

/**
 * Setting a key to undefined is how `withValues` is told to drop it. The default empty list lets
 * callers pass on a type's missing list.
 */
const without = (record: Values, keys: string[] = []) =>
  withValues(record, Object.fromEntries(keys.map((key) => [key, undefined])))

/**
 * Entries that are not records pass through untouched. If no story changed, the parsed array is
 * returned in place of the mapped copy, so that a repeated reset can leave the section identical.
 */
function storiesWithout(stored: unknown, keys: string[]): unknown[] {
  const stories = parseJsonArray(stored)
  const cleared = stories.map((story) => (isRecord(story) ? without(story, keys) : story))
  return cleared.every((story, index) => story === stories[index]) ? stories : cleared
}

/**
 * `card` and `stories` are written only for types that list keys for them; otherwise the spread
 * adds nothing and the stored values stay.
 */
export function resetBlockToSiteTheme(section: SiteSection): SiteSection {
  const { props: own, card, stories } = siteThemeResetTypes.get(section.type) ?? {}
  return withProps(section, (props) =>
    withValues(without(props, own), {
      followSiteTheme: true,
      ...(card && { card: without(recordOf(props.card), card) }),
      ...(stories && { stories: storiesWithout(props.stories, stories) }),
    }),
  )
}

/**
 * A hero gets a padding of 0 and other types 32. The outer spaces are removed, not zeroed, so the
 * renderer's usual ones apply again.
 */
export function resetBlockSpacing(section: SiteSection): SiteSection {
  const padded = withSx(section, { py: section.type === 'hero' ? 0 : 32 })
  return withProps(padded, (props) => without(props, ['spaceAbove', 'spaceBelow']))
}
