/*
 * Gives a frame its toolbar and its three spacing handles, and turns clicks and drags into
 * operations on the builder. The buttons select, move, duplicate or delete the section by its key.
 * A handle remembers the section as it was when pressed, and each pointer move computes a value
 * from that and sends it as an edit. Nothing is kept in React state here: the draft changes, and
 * the frame is drawn anew from it.
 */
import ArrowDownward from '@mui/icons-material/ArrowDownward'
import ArrowUpward from '@mui/icons-material/ArrowUpward'
import ContentCopy from '@mui/icons-material/ContentCopy'
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import { type MouseEvent, memo, type PointerEvent, useRef } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { announce } from '@/core/ui/announce'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { type Direction, mergingProps, visibleSections } from '../draft/sectionChanges'
import { keyOf, type SectionKey, sectionOf } from '../draft/sectionKeys'
import { deleteSection, duplicateSection, editSection, moveSection } from '../operations/editing'
import { selectSection } from '../operations/view'
import { draftOf } from '../state/selectors'
import { useBuilder } from '../state/useBuilder'
import { scrollToCanvasSection } from './canvasScrolling'
import { draggedSpacing, type SpacingProp, spacingHandles } from './spacingDrag'

interface Props {
  sectionKey: SectionKey
  name: string
  isSelected: boolean
}

/** A frame's name, buttons and handles. They are plain elements, since a long page has hundreds of them. */
export const FrameControls = memo(function FrameControls({ sectionKey, name, isSelected }: Props) {
  const builder = useBuilder()
  const texts = useTexts(builderTexts).canvas
  const kit = useReadyTexts(kitTexts)

  function move(direction: Direction) {
    moveSection(builder, sectionKey, direction)
    // Read from the builder after the move, since values from the render would still show the old
    // order. If the second of three visible sections goes up, indexOf gives 0 and the announcement
    // says place 1 of 3.
    const keys = visibleSections(draftOf(builder.get())).map(keyOf)
    announce(fill(texts.place, { place: keys.indexOf(sectionKey) + 1, count: keys.length }))
    scrollToCanvasSection(builder, sectionKey, 'nearest')
  }

  function remove() {
    // The focus would go with the button.
    builder.viewport.current?.focus({ preventScroll: true })
    deleteSection(builder, sectionKey)
  }

  // The titles serve as React keys too, so they have to differ from each other.
  const tools = [
    { title: texts.moveUp, Icon: ArrowUpward, run: () => move('up') },
    { title: texts.moveDown, Icon: ArrowDownward, run: () => move('down') },
    { title: texts.duplicate, Icon: ContentCopy, run: () => duplicateSection(builder, sectionKey) },
    { title: kit.delete, Icon: DeleteOutlined, run: remove },
  ]
  // The frame around the buttons selects its section on click. Without stopping the event, a click
  // on delete or duplicate would also run that selection.
  const alone = (run: () => void) => (event: MouseEvent) => {
    event.stopPropagation()
    run()
  }

  return (
    <>
      <div className="frame-tools">
        <button type="button" aria-pressed={isSelected} onClick={alone(() => selectSection(builder, sectionKey))}>
          {name}
        </button>
        {tools.map(({ title, Icon, run }) => (
          <button key={title} type="button" title={title} aria-label={title} onClick={alone(run)}>
            <Icon />
          </button>
        ))}
      </div>
      {Object.keys(spacingHandles).map((prop) => (
        <SpacingHandle key={prop} sectionKey={sectionKey} prop={prop as SpacingProp} />
      ))}
    </>
  )
})

/** For the pointer alone; by keyboard the same values are set in the section's editor. */
function SpacingHandle({ sectionKey, prop }: { sectionKey: SectionKey; prop: SpacingProp }) {
  const builder = useBuilder()
  const hints = useTexts(builderTexts).canvas.spacing
  // Null while no drag is going on. A ref is enough, as nothing drawn depends on it.
  const drag = useRef<{ from: SiteSection; x: number; y: number; gesture: symbol }>(null)

  function begin(event: PointerEvent) {
    const from = sectionOf(draftOf(builder.get()), sectionKey)
    // Only the main button starts a drag, and only while the section is still in the draft.
    if (!from || event.button !== 0) return
    event.preventDefault()
    // The handle is a strip 8 pixels thick, which the pointer soon leaves; capture keeps the moves
    // coming to it. The drag ends when capture is lost, be it by release or by cancellation.
    event.currentTarget.setPointerCapture(event.pointerId)
    // A new symbol for each press, equal to no other even for the same prop, so that editSection
    // can tell the moves of one drag from those of the next.
    drag.current = { from, x: event.clientX, y: event.clientY, gesture: Symbol(prop) }
  }

  function follow({ clientX, clientY }: PointerEvent) {
    if (!drag.current) return
    const { from, x, y, gesture } = drag.current
    // Measured from the start of the drag, so rounding does not add up from move to move. With
    // spaceAbove at 2, dragging down 20 pixels gives round(20 / 8) = 3 steps and the value 5; the
    // result is held between 0 and 40.
    const value = draggedSpacing(from, prop, { x: clientX - x, y: clientY - y })
    editSection(builder, sectionKey, mergingProps({ [prop]: value }), gesture)
  }

  return (
    <div
      className="frame-handle"
      data-prop={prop}
      title={hints[prop]}
      onPointerDown={begin}
      onPointerMove={follow}
      onLostPointerCapture={() => {
        drag.current = null
      }}
    />
  )
}
