/*
 * Edits one rich text in a tiptap editor that keeps its own document between reports. Typing goes
 * out through `toStoredHtml` and a delayed commit, while a value from outside comes in through
 * `toEditorHtml` and an effect. The `shown` ref links the two ways, so that a text the editor has
 * just reported is not loaded into it again.
 */
import Box from '@mui/material/Box'
import { EditorContent, useEditor } from '@tiptap/react'
import { type CSSProperties, useEffect, useMemo, useRef, useState } from 'react'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { useDelayedCommit } from '../fields/editing/pendingEdits'
import { EditorPlaceholder } from './EditorPlaceholder'
import { AlignmentToggle, RichTextToolbar } from './RichTextToolbar'
import { toEditorHtml, toStoredHtml } from './richTextFormats'
import { RICH_TEXT_PAUSE_MS, type RichTextProps, textAreaHeight } from './richTextProps'
import { openClickedLink, richTextExtensions } from './richTextSetup'

const frame = {
  border: 1,
  borderColor: 'divider',
  borderRadius: 1,
  '&:focus-within': { borderColor: 'primary.main' },
  '& .tiptap': { p: 1.5, outline: 'none', fontSize: '0.95rem', lineHeight: 1.7, minHeight: 'inherit' },
  '& .tiptap :is(p, h1, h2, h3, ul, ol, blockquote)': { my: 0 },
  '& .tiptap > * + *': { mt: 0.75 },
  '& .tiptap a': { color: 'primary.text', cursor: 'pointer' },
  '& .is-editor-empty:first-of-type::before': {
    content: 'var(--type-here)',
    position: 'absolute',
    insetInline: 12,
    color: 'text.disabled',
    opacity: 0.8,
    pointerEvents: 'none',
  },
}

/** The editor with its toolbar. It holds the text while it is typed, and reports it in the stored form after a pause. */
export function RichTextEditor({ label, value, onChange, isInline, align }: RichTextProps) {
  const { schedule, flush } = useDelayedCommit(RICH_TEXT_PAUSE_MS)
  const texts = useTexts(inspectorTexts).richText
  // Converted once, for the first document only. Later values come in through the effect below.
  const [content] = useState(() => toEditorHtml(value, isInline))
  /** The stored text that the editor's document stands for. */
  const shown = useRef(value)
  // Memoized so that a render with the same label hands the editor the same props object.
  const editorProps = useMemo(
    () => ({
      attributes: { role: 'textbox', 'aria-multiline': 'true', 'aria-label': label, dir: 'auto' },
      handleClick: (_view: unknown, _position: number, event: MouseEvent) => openClickedLink(event),
    }),
    [label],
  )

  const editor = useEditor({
    // An editor made during a render is destroyed again when that render takes a moment.
    immediatelyRender: false,
    extensions: richTextExtensions,
    content,
    editorProps,
    onBlur: flush,
    // The stored form is worked out at once, with the alignment of this moment; only the report
    // waits. `shown` is set before `onChange`, so when the same text comes back as `value`, the
    // effect finds them equal and leaves the document and its caret alone.
    onUpdate({ editor: changed }) {
      const html = toStoredHtml(changed.getHTML(), isInline, align)
      schedule(() => {
        shown.current = html
        onChange(html)
      })
    },
  })

  useEffect(() => {
    // While the editor is still null, `shown` keeps the old text. The effect runs again once the
    // editor exists, and a value that changed meanwhile is loaded then.
    if (value === shown.current || !editor || editor.isDestroyed) return
    shown.current = value
    // Kept out of the undo history, so undo does not step back over a text that came from outside.
    // Without an update event, `onUpdate` does not run and the loaded text is not reported as an
    // edit.
    editor.chain().setMeta('addToHistory', false).setContent(toEditorHtml(value, isInline), { emitUpdate: false }).run()
  }, [editor, value, isInline])

  if (!editor) return <EditorPlaceholder isInline={isInline} />
  return (
    <>
      <Box style={{ '--type-here': JSON.stringify(texts.typeHere) } as CSSProperties} sx={frame}>
        <RichTextToolbar editor={editor} isInline={isInline} />
        <EditorContent editor={editor} style={{ textAlign: align, minHeight: textAreaHeight(isInline) }} />
      </Box>
      <AlignmentToggle editor={editor} isInline={isInline} align={align} />
    </>
  )
}
