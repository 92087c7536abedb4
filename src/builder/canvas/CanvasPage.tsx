/*
 * Decides what stands in the canvas for the open page: a notice, an invitation to add a first
 * block, the whole page, or one frame for each visible section. CanvasPage reads the draft's style
 * and layout, packs them into one look and passes it to whichever view is chosen. WholePage
 * renders all sections in one go, while SectionFrames only lists keys and leaves each frame to
 * read its own section.
 */
import Add from '@mui/icons-material/Add'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useDeferredValue, useMemo } from 'react'
import { InEnglish } from '@/core/i18n/InEnglish'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { PageRenderer } from '@/public_site/shared/PageRenderer'
import { labPageSections, screenSlugs } from '@/public_site/shared/sitePages'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { visibleSections } from '../draft/sectionChanges'
import { keyOf } from '../draft/sectionKeys'
import { appendLibraryBlock } from '../operations/editing'
import { draftOf, shownPageStyle } from '../state/selectors'
import { useBuilder, useBuilderState } from '../state/useBuilder'
import { CanvasSectionFrame, type PageLook } from './CanvasSectionFrame'

/** The open page: whole, as visitors get it, or a frame for each section. */
export function CanvasPage() {
  const texts = useTexts(builderTexts).canvas
  const isFullPage = useBuilderState((state) => state.isFullPage)
  // With suppressEmptyCanvas set, a page without sections still goes to the whole page or the
  // frames; the frames' box then keeps its minimum height.
  const isEmpty = useBuilderState((state) => !labPageSections(draftOf(state)).length && !state.suppressEmptyCanvas)
  const style = useBuilderState(shownPageStyle)
  const layout = useBuilderState((state) => draftOf(state).layout)
  // A change of the look draws every section anew, which must not hold up the slider that causes it.
  const look = useDeferredValue(
    useMemo<PageLook>(() => ({ styleSection: { type: 'pageStyle', props: { ...style } }, layout }), [style, layout]),
  )
  // Normalized before the comparison, so ' Services ' counts as 'services' and brings up the
  // notice with both of its sentences.
  const slug = useBuilderState((state) => draftOf(state).slug.trim().toLowerCase())
  // A page of this name is left out of the site, which has a catalog of its own there.
  const isLeftOut = slug === 'services'
  // An empty page with such a slug shows the notice alone, without the invitation to add a block.
  const hasOwnScreen = isLeftOut || screenSlugs.includes(slug)
  return (
    <>
      {hasOwnScreen && (
        <Alert severity="info" sx={{ m: 3 }}>
          {texts.ownScreen} {isLeftOut && texts.leftOut}
        </Alert>
      )}
      {isEmpty && !hasOwnScreen && <EmptyPage />}
      {!isEmpty && (isFullPage ? <WholePage look={look} /> : <SectionFrames look={look} />)}
    </>
  )
}

function WholePage({ look }: { look: PageLook }) {
  // Deferred like the look, so that input stays responsive while the full page is drawn again a
  // little later.
  const visible = useDeferredValue(useBuilderState((state) => visibleSections(draftOf(state))))
  // The style section goes in front of the visible ones, the same order that a single frame uses.
  const sections = useMemo<SiteSection[]>(() => [look.styleSection, ...visible], [look, visible])
  return (
    <InEnglish>
      <PageRenderer sections={sections} layout={look.layout} />
    </InEnglish>
  )
}

function SectionFrames({ look }: { look: PageLook }) {
  // Takes just the key and the footer flag, since the content of a section is read inside its
  // frame.
  const frames = useBuilderState((state) =>
    visibleSections(draftOf(state)).map((section) => ({ key: keyOf(section), isFooter: section.type === 'footer' })),
  )
  // A frame has a gap below unless a footer follows it. For hero, text and footer, the hero gets
  // one, the text does not, and the footer does, because there is no next entry to look at.
  return (
    <Box sx={{ p: 1.5, minHeight: 160 }}>
      {frames.map(({ key }, place) => (
        <CanvasSectionFrame
          key={key}
          sectionKey={key}
          number={place + 1}
          look={look}
          hasGapBelow={!frames[place + 1]?.isFooter}
        />
      ))}
    </Box>
  )
}

function EmptyPage() {
  const builder = useBuilder()
  const texts = useTexts(builderTexts).canvas.empty
  return (
    <SectionCard title={texts.title} description={texts.description} sx={{ m: 3 }}>
      <Typography>{texts.text}</Typography>
      <div>
        <Button variant="contained" startIcon={<Add />} onClick={() => appendLibraryBlock(builder, 'hero')}>
          {texts.add}
        </Button>
      </div>
    </SectionCard>
  )
}
