/*
 * Applies a lab preset to a page that is being edited. Spacing and gutter go into the page's lab
 * meta first, then the layout is set, and then each listed section gets the props that suit its
 * type. Every step works on the page returned by the one before, so no earlier change is lost.
 */
import { type EditedPage, withLabPageMeta, withPageLayout } from '@/public_site/shared/sitePages'
import { mergingProps, withChangedSection } from '../draft/sectionChanges'
import type { SectionKey } from '../draft/sectionKeys'
import { type LayoutLabPreset, labDensity } from './labSettings'

export type StoredLabPreset = Partial<LayoutLabPreset>

const isNumber = (value: unknown) => typeof value === 'number'
const isBoolean = (value: unknown) => typeof value === 'boolean'

/** The props that a preset gives to sections, each only when its value is of the right kind. */
const sectionProps = { gutterX: isNumber, bleedLeft: isBoolean, bleedRight: isBoolean }
const heroProps = {
  ...sectionProps,
  heroHeight: isNumber,
  safeTop: isBoolean,
  // false is a real choice here, so only null and undefined are refused.
  contentMaxWidth: (value: unknown) => value != null,
}

/**
 * A missing or wrongly typed value fails its check and is left out, so the section keeps its own.
 * For a 'hero', { gutterX: 24, heroHeight: '80' } gives { gutterX: 24 }.
 */
function propsFor(type: string, preset: Record<string, unknown>) {
  const rules = Object.entries(type === 'hero' ? heroProps : sectionProps)
  return Object.fromEntries(rules.filter(([name, fits]) => fits(preset[name])).map(([name]) => [name, preset[name]]))
}

/** The page with a lab preset's layout and spacing, and these sections with its props. */
export function withLabPreset(page: EditedPage, preset: StoredLabPreset, sections: readonly SectionKey[]): EditedPage {
  // The first number wins, and the density's gutter is the last resort. Testing the type instead
  // of truthiness lets 0 count: a gutterX of 0 beside a defaultGutterX of 16 gives 0.
  const defaultGutterX = [preset.gutterX, preset.defaultGutterX].find(isNumber) ?? labDensity(preset.density).gutterX
  const spaced = withLabPageMeta(page, { sectionSpacing: preset.sectionSpacing ?? 6, defaultGutterX })
  let tuned: EditedPage = withPageLayout({ ...spaced, layout: preset.layout ?? page.layout })
  for (const key of sections)
    tuned = withChangedSection(tuned, key, (section) => {
      const props = propsFor(section.type, preset)
      return Object.keys(props).length ? mergingProps(props)(section) : section
    })
  return tuned
}
