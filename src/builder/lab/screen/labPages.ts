import { labPageSections, withLabPageMeta, withLabPageSections } from '@/public_site/shared/sitePages'
import type { SitePage, SiteSection } from '@/public_site/shared/siteRecords'
import { type LayoutLabPreset, labDensity } from '../labSettings'

/** A page of the site, or the demo page, which has neither id nor slug. */
export type LabPage = Partial<SitePage>
type SectionTest = (section: SiteSection, index: number) => boolean

export const pageLabel = ({ title, slug, id }: LabPage) => title || slug || String(id)

export function upsertLabPage(pages: LabPage[], saved: LabPage): LabPage[] {
  const index = pages.findIndex(({ id }) => String(id) === String(saved.id))
  return index < 0 ? [saved, ...pages] : pages.with(index, saved)
}

/** Readers prefer a page's own layout to its meta's, so a new one is written in both places. */
export function withFrame(page: LabPage, meta: Record<string, unknown>): LabPage {
  const changed = withLabPageMeta(page, meta)
  return 'layout' in meta ? { ...changed, layout: meta.layout as LabPage['layout'] } : changed
}

export const withSectionProps = (page: LabPage, isTarget: SectionTest, propsOf: (type: string) => object | undefined) =>
  withLabPageSections(
    page,
    labPageSections(page).map((section, index) =>
      isTarget(section, index) ? { ...section, props: { ...section.props, ...propsOf(section.type) } } : section,
    ),
  )

/** Which sections a scope means. */
export const sectionsIn =
  (scope: 'selected' | 'all' | 'type', selectedIndex: number, type: string): SectionTest =>
  (section, index) =>
    scope === 'all' || (scope === 'type' ? section.type === type : index === selectedIndex)

export function sectionKnobPatch(record: LayoutLabPreset, type: string) {
  const { bleedLeft, bleedRight, heroHeight, safeTop, contentMaxWidth } = record
  const gutterX = record.gutterX || labDensity(record.density).gutterX
  return { gutterX, bleedLeft, bleedRight, ...(type === 'hero' && { heroHeight, safeTop, contentMaxWidth }) }
}

/** The spacing comes from the density; the slider's value travels only in the record. */
export function applyToPageMeta(page: LabPage, { layout, density }: LayoutLabPreset) {
  const { sectionSpacing, gutterX } = labDensity(density)
  return withFrame(page, { layout, sectionSpacing, defaultGutterX: gutterX })
}
