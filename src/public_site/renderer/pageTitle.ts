import type { HeadingTags } from '../kit/headings'
import { parseRecords } from '../kit/lists'
import { htmlToPlainText } from '../shared/richText'
import type { SiteSection } from '../shared/siteRecords'

const hasTitle = ({ props }: SiteSection): boolean =>
  [props?.heading, props?.title, parseRecords(props?.slides)[0]?.heading].some(htmlToPlainText)

/** The section whose title is that of the page: the first opening banner, else the first section if it has a title. */
export function titleSection(sections: readonly SiteSection[]): SiteSection | undefined {
  const banner = sections.find((section) => section.type.startsWith('hero') && hasTitle(section))
  return banner ?? sections.slice(0, 1).find(hasTitle)
}

const pageTags: HeadingTags = { title: 'h1', card: 'h2' }
const usualTags: HeadingTags = { title: 'h2', card: 'h3' }
/** The cards of a section without a title stand directly below the page's. */
const untitledTags: HeadingTags = { title: 'h2', card: 'h2' }

export function headingTags(section: SiteSection, isPageTitle: boolean): HeadingTags {
  if (isPageTitle) return pageTags
  return hasTitle(section) ? usualTags : untitledTags
}
