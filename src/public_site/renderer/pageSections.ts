import { isRecord } from '@/core/isRecord'
import type { PageStyle } from '../shared/pageStyle'
import type { SiteSection } from '../shared/siteRecords'
import { sectionRenderers } from './sectionRenderers'

/** A page's look, which is the first `pageStyle` section, and the sections that can be drawn. */
export function splitPage(sections: unknown): { style: PageStyle; drawn: SiteSection[] } {
  const stored = (Array.isArray(sections) ? sections : []).filter(isRecord) as unknown as SiteSection[]
  const look = stored.find((section) => section.type === 'pageStyle')
  return {
    style: isRecord(look?.props) ? look.props : {},
    drawn: stored.filter(
      (section) =>
        section !== look && typeof section.type === 'string' && Object.hasOwn(sectionRenderers, section.type),
    ),
  }
}

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== ''

/** A section's settings, with the page's width and gutter where it has none of its own. */
export function sectionSettings({ props }: SiteSection, style: PageStyle): Record<string, unknown> {
  const settings = { ...props }
  if (!isGiven(settings.maxWidth) && isGiven(style.contentMaxWidth)) settings.maxWidth = style.contentMaxWidth
  if (!isGiven(settings.gutterX) && isGiven(style.gutterX)) settings.gutterX = style.gutterX
  return settings
}
