import type { PageStyle } from '../shared/pageStyle'
import type { SiteSection } from '../shared/siteRecords'

const lower = (value: unknown) =>
  String(value ?? '')
    .trim()
    .toLowerCase()

/** An older template's closing grid, which stands below the reviews. */
const isGuide = ({ type, props }: SiteSection) =>
  type === 'serviceGrid' && lower(props?.title) === 'guides to level up your team'

/** A page's sections as they stand around the site's reviews. Each group carries the page's look; an empty one is null. */
export function groupSections(sections: SiteSection[], style: PageStyle | null) {
  const end = sections.findIndex(({ type }) => lower(type) === 'footer')
  const upper = end < 0 ? sections : sections.slice(0, end)
  const look = sections.find(({ type }) => type === 'pageStyle')
  const dressed = (group: SiteSection[]): SiteSection[] | null => {
    const shown = group.filter((section) => section !== look)
    return shown.length ? [{ type: 'pageStyle', ...look, props: { ...style } }, ...shown] : null
  }
  return {
    body: dressed(upper.filter((section) => !isGuide(section))),
    afterReviews: dressed(upper.filter(isGuide)),
    footer: dressed(end < 0 ? [] : sections.slice(end)),
  }
}
