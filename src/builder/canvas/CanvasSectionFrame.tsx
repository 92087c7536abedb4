/*
 * Draws one section of the draft in a frame that can be clicked, named and selected. The frame
 * looks its section up by key and hands it to FrameContent, which renders it together with the
 * page's style section, while FrameControls lays the buttons and handles on top. A click on the
 * frame selects the section; edits to free text go from the renderer through PageEditingContext to
 * editSection and come back as a new draft.
 */
import { styled } from '@mui/material/styles'
import { type CSSProperties, memo, useMemo, useRef } from 'react'
import { InEnglish } from '@/core/i18n/InEnglish'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { type EditSection, PageEditingContext } from '@/public_site/shared/PageEditingContext'
import { PageRenderer } from '@/public_site/shared/PageRenderer'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { mergingProps } from '../draft/sectionChanges'
import { type SectionKey, sectionIndex, sectionOf } from '../draft/sectionKeys'
import { useSectionLabel } from '../library/useSectionLabel'
import { editSection } from '../operations/editing'
import { selectSection } from '../operations/view'
import { draftOf } from '../state/selectors'
import { useBuilder, useBuilderState } from '../state/useBuilder'
import { FrameControls } from './FrameControls'
import { frameSx } from './frameSx'
import { useDrawsNothing } from './useDrawsNothing'

/** What all sections of a page are drawn with. */
export interface PageLook {
  styleSection: SiteSection
  layout?: string | null
}

interface Props {
  sectionKey: SectionKey
  /** Its place among the visible sections, from 1. */
  number: number
  look: PageLook
  hasGapBelow: boolean
}

/**
 * unstable_sx resolves the shorthands in frameSx, such as p and mx, against the theme; plain
 * styled would not know them.
 */
const Frame = styled('div')(({ theme }) => theme.unstable_sx(frameSx))

/** One section on the canvas. It watches the draft itself, so that an edit draws only its own frame anew. */
export const CanvasSectionFrame = memo(function CanvasSectionFrame({ sectionKey, number, look, hasGapBelow }: Props) {
  const builder = useBuilder()
  const section = useBuilderState((state) => sectionOf(draftOf(state), sectionKey))
  // The position in the draft, not the number among the visible sections. scrollToCanvasSection
  // finds the frame by this value in the data attribute, so both must come from sectionIndex.
  const index = useBuilderState((state) => sectionIndex(draftOf(state), sectionKey))
  const isSelected = useBuilderState(({ selectedKey }) => selectedKey === sectionKey)
  const name = useSectionLabel()(number, section?.type ?? '')
  // The key may have no section in the draft. The return comes after the hooks, which must run on
  // each render.
  if (!section) return null

  return (
    <Frame
      role="group"
      aria-label={name}
      data-canvas-section-idx={index}
      data-selected={isSelected}
      style={{ marginBottom: hasGapBelow ? 16 : 0 }}
      onClick={() => selectSection(builder, sectionKey)}
    >
      <FrameContent sectionKey={sectionKey} section={section} look={look} />
      <FrameControls sectionKey={sectionKey} name={name} isSelected={isSelected} />
    </Frame>
  )
})

function FrameContent({ sectionKey, section, look }: Pick<Props, 'sectionKey' | 'look'> & { section: SiteSection }) {
  const builder = useBuilder()
  const content = useRef<HTMLDivElement>(null)
  const isEmpty = useDrawsNothing(content)
  const texts = useTexts(builderTexts).canvas
  // Memoized so that the renderer gets a new array only when the look or this section changes.
  const sections = useMemo(() => [look.styleSection, section], [look, section])
  const spaceAbove = section.props?.spaceAbove
  // One step is 8 pixels, so a spaceAbove of 3 becomes 24px; anything but a number counts as 0.
  // frameSx reads the variable as the section's top margin.
  const style = { '--space-above': `${typeof spaceAbove === 'number' ? spaceAbove * 8 : 0}px` } as CSSProperties
  // Free text is dragged and typed where it stands; everything else lets the click through to the frame.
  const edit: EditSection | null =
    section.type === 'textFree' ? (changes) => editSection(builder, sectionKey, mergingProps(changes)) : null

  return (
    <>
      <div ref={content} className="frame-content" inert={!edit} style={style}>
        <PageEditingContext value={edit}>
          <InEnglish>
            <PageRenderer isExcerpt sections={sections} layout={look.layout} />
          </InEnglish>
        </PageEditingContext>
      </div>
      {isEmpty && <div className="frame-note">{texts.nothingToShow}</div>}
    </>
  )
}
