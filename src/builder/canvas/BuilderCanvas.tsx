import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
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

const heights: Record<CanvasHeight, { letter: string; name: string; limit?: string }> = {
  short: { letter: 'S', name: 'Short height', limit: '40vh' },
  medium: { letter: 'M', name: 'Medium height', limit: '60vh' },
  tall: { letter: 'L', name: 'Tall height', limit: '80vh' },
  auto: { letter: 'Auto', name: 'Auto height' },
}

const heightOptions = Object.entries(heights).map(([value, { letter, name }]) => ({
  value: value as CanvasHeight,
  label: <span title={name}>{letter}</span>,
}))

const scrolling = { overflowY: 'auto', borderBottom: '1px solid rgba(148,163,184,0.5)' } as const
const canvasSx = { border: 1, borderColor: 'divider', borderRadius: '8px', overflow: 'clip' }

export function BuilderCanvas() {
  const builder = useBuilder()
  const isFullPage = useBuilderState((state) => state.isFullPage)
  const height = useBuilderState((state) => state.canvasHeight)
  const maxHeight = isFullPage ? undefined : heights[height].limit

  return (
    <SectionCard
      title="Canvas"
      description={isFullPage ? 'Full page preview' : 'Block-by-block preview'}
      actions={
        <>
          <SwitchField label="Full page" value={isFullPage} onChange={(isOn) => builder.set({ isFullPage: isOn })} />
          <SegmentedControl
            label="Canvas height"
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
            aria-label="Page"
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
  const site = useBuilderState((state) => buildPreviewSite(state, builder.companyId))
  const pageStyle = useBuilderState(shownPageStyle)
  const slug = useBuilderState((state) => draftOf(state).slug)
  // Between frames the header never lies over the page: it would cover the first one's controls.
  const opensWith = useBuilderState((state) => (state.isFullPage ? visibleSections(draftOf(state))[0] : undefined))
  const layout = useBuilderState((state) => draftOf(state).layout)
  return (
    <SitePreview
      site={site}
      slug={site.company?.slug ?? ''}
      activeKey={slug}
      pageStyle={pageStyle}
      opensWith={opensWith}
      layout={layout}
      onTogglePageMenu={(id) => removeFromMenu(builder, id)}
      onRemoveFooterItem={(item) => removeFooterItem(builder, item)}
    >
      {children}
    </SitePreview>
  )
}
