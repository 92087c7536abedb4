import type { PageStyle } from '@/public_site/shared/pageStyle'
import type { SiteSection } from '@/public_site/shared/siteRecords'

export { currentGesture } from '../fields/editing/gesture'
export { flushPendingEdits } from '../fields/editing/pendingEdits'
export { isAnythingUploading, uploadsEnded } from '../fields/media/runningUploads'

/** Takes a pure function from the value as it is by then to the next one. */
export type Update<Value> = (change: (current: Value) => Value) => void

/** What every editor of one section takes. */
export interface SectionEditorProps {
  section: SiteSection
  /**
   * Changes this section of this page, and must stay bound to both: delayed texts and uploads call it later, when another
   * section or page may be open. The change is dropped when the section is gone, and returns its argument when there is
   * nothing to change. The advanced editor may change the section's `id`, or remove it. While this is the same function,
   * a change draws only its own control anew.
   */
  onChange: Update<SiteSection>
  /** The ids of the page's other sections, which this one cannot take. */
  otherSectionIds?: readonly string[]
  /** Gives a section without a width or gutter of its own the page's. */
  pageStyle?: PageStyle | null
  /** `shape.borderRadius` of the site's theme, in which the renderers count bare corner radii. */
  themeRadius?: number
  /** The page's layout, on which the room beside a section depends. */
  layout?: string | null
}
