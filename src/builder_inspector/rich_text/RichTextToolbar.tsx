/*
 * Draws the formatting buttons above a rich text and the alignment toggle that goes with it. Both
 * subscribe to the editor through `useEditorState`, so a button or the toggle renders again when
 * its own state changes, not with every keystroke. Clicks go to the tool's `run` or to
 * `alignText`, which change the editor's document; the new state then comes back through the
 * subscriptions.
 */
import Box from '@mui/material/Box'
import ToggleButton from '@mui/material/ToggleButton'
import ToggleButtonGroup from '@mui/material/ToggleButtonGroup'
import { type Editor, useEditorState } from '@tiptap/react'
import { memo } from 'react'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import { OneStop } from '@/core/ui/layout/OneStop'
import type { TextAlign } from '@/public_site/shared/sectionValues'
import { readTextAlign } from './richTextFormats'
import { alignText } from './richTextSetup'
import { alignments, type RichTextTool, richTextTools } from './richTextTools'

interface Props {
  editor: Editor
  isInline: boolean
}

const icon = { fontSize: 17 }

/**
 * The pressed look hangs on `aria-pressed`, so a tool without `isActive` does not get it. Each
 * group but the last draws the line that parts it from the next.
 */
const toolbar = {
  display: 'flex',
  flexWrap: 'wrap',
  p: 0.25,
  borderBottom: 1,
  borderColor: 'divider',
  '& > :not(:last-child)': { mr: 0.25, pr: 0.25, borderRight: 1, borderColor: 'divider' },
  '& button': { p: 0, width: 24, height: 26, borderRadius: '4px' },
  '& button[aria-pressed="true"]': { color: 'text.primary', bgcolor: 'action.selected' },
}

/** A form has several toolbars of many buttons, which follow their own editor and nothing else. */
export const RichTextToolbar = memo(function RichTextToolbar(props: Props) {
  const texts = useTexts(inspectorTexts).richText
  return (
    // The text keeps the focus, and with it its selection.
    <OneStop label={texts.formatting} onMouseDown={(event) => event.preventDefault()} sx={toolbar}>
      {richTextTools.map((group, index) => (
        <Box key={index} sx={{ display: 'flex' }}>
          {group.map((tool) => (
            <ToolButton key={tool.name} tool={tool} {...props} />
          ))}
        </Box>
      ))}
    </OneStop>
  )
})

/**
 * One subscription per button: moving the caret into bold text renders the bold button again and
 * leaves alone those whose state stays the same.
 */
function ToolButton({ tool, editor, isInline }: Props & { tool: RichTextTool }) {
  const texts = useTexts(inspectorTexts).richText
  const { isActive, isDisabled } = useEditorState({
    editor,
    // Both checks are optional in a tool. A missing one gives undefined, which leaves
    // `aria-pressed` off the button and the button enabled.
    selector: () => ({ isActive: tool.isActive?.(editor), isDisabled: tool.isDisabled?.(editor) }),
  })
  return (
    <IconAction
      label={texts[tool.name]}
      aria-pressed={isActive}
      tabIndex={-1}
      disabled={isDisabled}
      onClick={() => tool.run(editor, isInline, texts)}
    >
      <tool.Icon sx={icon} />
    </IconAction>
  )
}

/** Shows the alignment in which the text is drawn, be it the text's own or its section's. */
export const AlignmentToggle = memo(function AlignmentToggle({
  editor,
  isInline,
  align,
}: Props & { align: TextAlign }) {
  const texts = useTexts(inspectorTexts).richText
  // Reads the first alignment found in the whole text, not the one at the caret. If the first
  // aligned paragraph is centered and a later one is set to the right, the toggle shows center.
  const own = useEditorState({ editor, selector: () => readTextAlign(editor.getHTML()) })
  // Without an alignment of its own, a text in a centered section shows center; once it is set to
  // the right, it shows right. Pressing the selected side again makes the exclusive group report
  // null, which is ignored, so the toggle can change an alignment but not remove it.
  return (
    <OneStop label={texts.alignment}>
      <ToggleButtonGroup
        exclusive
        size="small"
        value={own ?? align}
        onChange={(_, picked: string | null) => picked && alignText(editor, picked, isInline)}
      >
        {alignments.map(({ value, Icon }) => (
          <ToggleButton
            key={value}
            value={value}
            aria-label={texts.sides[value]}
            tabIndex={-1}
            sx={{ px: 0.75, py: 0.5 }}
          >
            <Icon sx={icon} />
          </ToggleButton>
        ))}
      </ToggleButtonGroup>
    </OneStop>
  )
})
