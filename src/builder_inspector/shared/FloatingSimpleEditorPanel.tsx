/*
 * Shows the selected section's form in a panel that is fixed to the window and can be moved. The
 * host owns the offset: the move hook receives it with its callback, and the new value comes back
 * as a prop that shifts the panel. The form is built from the section's schema, with the general
 * section inspector as the fallback when there is none. The move hook's ref is shared with the
 * keyboard hook, so both work on the same element.
 */
import Close from '@mui/icons-material/Close'
import OpenWith from '@mui/icons-material/OpenWith'
import Box from '@mui/material/Box'
import Paper from '@mui/material/Paper'
import Stack from '@mui/material/Stack'
import { Suspense, useId } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Heading, UnderHeading } from '@/core/ui/layout/Heading'
import { SectionInspector } from '../advanced/SectionInspector'
import type { PanelOffset } from '../floating/keepInWindow'
import { useKeyboardVisit } from '../floating/useKeyboardVisit'
import { useMovablePanel } from '../floating/useMovablePanel'
import { SchemaFieldControl } from '../schema_form/SchemaFieldControl'
import type { SectionEditorProps } from './sectionEditor'
import { resolveSectionSchema } from './sectionSchemas'

export type { PanelOffset }

interface FloatingSimpleEditorPanelProps {
  editor: SectionEditorProps
  /** The section's place among those that the canvas shows, from 0. */
  index: number
  /**
   * Pixels added to the place that `sheet` gives. From the `md` breakpoint up, `{ x: 40, y: -20 }`
   * puts the left edge at 24 + 40 = 64 and the top at 140 - 20 = 120.
   */
  offset: PanelOffset
  onOffsetChange: (offset: PanelOffset) => void
  onClose: () => void
}

/**
 * The column is capped at 80vh and hides its overflow, so the title row stays put while the box
 * below it scrolls. The offset is left to the inline `style`, because each new value in `sx` would
 * produce another CSS class.
 */
const sheet = {
  position: 'fixed',
  top: { xs: 92, md: 140 },
  left: { xs: 10, md: 24 },
  zIndex: 'modal',
  display: 'flex',
  flexDirection: 'column',
  width: { xs: 320, md: 380 },
  maxWidth: '90vw',
  maxHeight: '80vh',
  overflow: 'hidden',
  borderRadius: 2,
  // The theme's sheets let some of their ground through, and this one lies over a page.
  backgroundColor: 'background.paper',
  boxShadow: 8,
}

/** The editor of the selected section in simple mode, floating over the builder. */
export function FloatingSimpleEditorPanel(props: FloatingSimpleEditorPanelProps) {
  const { editor, index, offset, onOffsetChange, onClose } = props
  const { panel, handle } = useMovablePanel(offset, onOffsetChange)
  // Undefined when the type is not known and the section carries no usable schema. Case and
  // punctuation in the type do not matter to the lookup.
  const schema = resolveSectionSchema(editor.section)
  const titleId = useId()
  const texts = useTexts(inspectorTexts).simple
  const { close } = useReadyTexts(kitTexts)
  // Attached to the panel's root, where key presses from the fields inside arrive by bubbling. The
  // root's `tabIndex` of -1 lets code focus it without adding a Tab stop.
  const closeOnEscape = useKeyboardVisit(panel, onClose)

  return (
    <Paper
      ref={panel}
      component="section"
      aria-labelledby={titleId}
      elevation={8}
      tabIndex={-1}
      onKeyDown={closeOnEscape}
      style={{ translate: `${offset.x}px ${offset.y}px` }}
      sx={sheet}
    >
      <Stack
        direction="row"
        sx={{ alignItems: 'center', py: 0.75, pl: 2, pr: 1, borderBottom: 1, borderColor: 'divider' }}
      >
        <Heading id={titleId} variant="subtitle2" sx={{ flex: 1, fontWeight: 700 }}>
          {fill(texts.title, { number: index + 1 })}
        </Heading>
        <IconAction label={texts.move} {...handle} sx={{ cursor: 'grab', touchAction: 'none' }}>
          <OpenWith fontSize="small" />
        </IconAction>
        <IconAction label={close} onClick={onClose}>
          <Close fontSize="small" />
        </IconAction>
      </Stack>
      {/* Another section's form starts at its top. */}
      <Box key={index} sx={{ position: 'relative', p: 2, overflow: 'hidden auto', overscrollBehavior: 'contain' }}>
        <UnderHeading atLeast={3}>
          <Suspense fallback={<LoadingRows />}>
            {schema ? <SchemaFieldControl {...editor} schema={schema} /> : <SectionInspector editor={editor} />}
          </Suspense>
        </UnderHeading>
      </Box>
    </Paper>
  )
}
