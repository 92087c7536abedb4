import { type SectionKey, sectionIndex } from '../draft/sectionKeys'
import type { Builder } from '../state/createBuilder'
import { draftOf } from '../state/selectors'

const behavior = 'smooth'

export function scrollCanvasToTop({ viewport }: Builder) {
  viewport.current?.scrollTo({ top: 0, behavior })
}

export function scrollCanvasToFooter({ viewport: { current } }: Builder) {
  current?.scrollTo({ top: current.scrollHeight, behavior })
  // The site's footer stands below the box that scrolls.
  current?.nextElementSibling?.scrollIntoView({ behavior, block: 'nearest' })
}

/** Waits a frame, so that it also finds a section that was just added or moved. */
export function scrollToCanvasSection(
  builder: Builder,
  key: SectionKey | null,
  block: ScrollLogicalPosition = 'center',
) {
  requestAnimationFrame(() => {
    const index = sectionIndex(draftOf(builder.get()), key)
    builder.viewport.current?.querySelector(`[data-canvas-section-idx="${index}"]`)?.scrollIntoView({ behavior, block })
  })
}
