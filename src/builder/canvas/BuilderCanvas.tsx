/*
 * Draws the card that holds the canvas: two controls for the view, and inside them the previewed
 * site around the open page. The controls write isFullPage and canvasHeight to the builder's
 * state, and both come back from there as the box's height limit. CanvasSite turns the same state
 * into the header, menu and footer, and sends removals made in them back as operations on the
 * builder. The page itself comes from CanvasPage, inside the box that scrolls.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { InChosenLanguage } from '@/core/i18n/InEnglish'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { SitePreview } from '@/public_site/shared/SitePreview'
import { visibleSections } from '../draft/sectionChanges'
import { removeFooterItem } from '../operations/editing'
import { removeFromMenu } from '../operations/pageList'
import type { CanvasHeight } from '../state/builderState'
import { draftOf, shownPageStyle } from '../state/selectors'
import { useBuilder, useBuilderState } from '../state/useBuilder'
import { CanvasPage } from './CanvasPage'
import { buildPreviewSite } from './previewSite'

/**
 * The order of the keys is the order of the options in the control. An entry without a letter is
 * labelled with the translated text for auto, and one without a limit lets the box grow with its
 * content.
 */
const heights: Record<CanvasHeight, { letter?: string; limit?: string }> = {
  short: { letter: 'S', limit: '40vh' },
  medium: { letter: 'M', limit: '60vh' },
  tall: { letter: 'L', limit: '80vh' },
  auto: {},
}

/**
 * Applied only together with a height limit; without one the box has nothing to scroll.
 */
const scrolling = { overflowY: 'auto', borderBottom: '1px solid rgba(148,163,184,0.5)' } as const
const canvasSx = { border: 1, borderColor: 'divider', borderRadius: '8px', overflow: 'clip' }

export function BuilderCanvas() {
  // Its viewport ref is put on the scrolling box below. The scroll helpers move the canvas through
  // it, and FrameControls focuses it when a section is deleted, which is why the box has a
  // tabIndex.
  const builder = useBuilder()
  const texts = useTexts(builderTexts).canvas
  const isFullPage = useBuilderState((state) => state.isFullPage)
  const height = useBuilderState((state) => state.canvasHeight)
  // The full page ignores the chosen height but leaves it in the state, so with 'medium' the limit
  // goes from 60vh to none and back to 60vh when the switch is turned off.
  const maxHeight = isFullPage ? undefined : heights[height].limit
  const heightOptions = (Object.keys(heights) as CanvasHeight[]).map((value) => ({
    value,
    label: <span title={texts.heights[value]}>{heights[value].letter ?? texts.auto}</span>,
  }))

  return (
    <SectionCard
      title={texts.title}
      description={isFullPage ? texts.wholePage : texts.blocks}
      actions={
        <>
          <SwitchField
            label={texts.fullPage}
            value={isFullPage}
            onChange={(isOn) => builder.set({ isFullPage: isOn })}
          />
          <SegmentedControl
            label={texts.height}
            value={height}
            options={heightOptions}
            onChange={(canvasHeight) => builder.set({ canvasHeight })}
          />
        </>
      }
    >
      <Box id="visual-builder-canvas" sx={canvasSx}>
        <CanvasSite>
          <Box
            ref={builder.viewport}
            role="group"
            aria-label={texts.page}
            tabIndex={0}
            style={{ maxHeight, ...(maxHeight && scrolling) }}
            sx={{ transition: 'max-height 0.2s', outlineOffset: -2 }}
          >
            <CanvasPage />
          </Box>
        </CanvasSite>
      </Box>
    </SectionCard>
  )
}

/** The site's header, menu, footer and theme around the page. */
function CanvasSite({ children }: { children: ReactNode }) {
  const builder = useBuilder()
  // Built from the whole state. While the state holds no pages, the record carries a single one
  // made from the draft, so the menu still has an entry.
  const site = useBuilderState((state) => buildPreviewSite(state, builder.companyId))
  const pageStyle = useBuilderState(shownPageStyle)
  // This is the slug of the open page and marks it as active; the slug prop of SitePreview is the
  // company's.
  const slug = useBuilderState((state) => draftOf(state).slug)
  // Between frames the header never lies over the page: it would cover the first one's controls.
  const opensWith = useBuilderState((state) => (state.isFullPage ? visibleSections(draftOf(state))[0] : undefined))
  const layout = useBuilderState((state) => draftOf(state).layout)
  const texts = useTexts(builderTexts).canvas.frame
  return (
    <SitePreview
      site={site}
      slug={site.company?.slug ?? ''}
      activeKey={slug}
      pageStyle={pageStyle}
      opensWith={opensWith}
      layout={layout}
      texts={{
        ...texts,
        // The texts hold a placeholder for the name, while these two props are functions that get
        // the name when the control is drawn.
        remove: (name) => fill(texts.remove, { name }),
        removeFromMenu: (name) => fill(texts.removeFromMenu, { name }),
      }}
      onTogglePageMenu={(id) => removeFromMenu(builder, id)}
      onRemoveFooterItem={(item) => removeFooterItem(builder, item)}
    >
      <InChosenLanguage>{children}</InChosenLanguage>
    </SitePreview>
  )
}
