import type { SvgIconComponent } from '@mui/icons-material'
import FormatAlignCenter from '@mui/icons-material/FormatAlignCenter'
import FormatAlignJustify from '@mui/icons-material/FormatAlignJustify'
import FormatAlignLeft from '@mui/icons-material/FormatAlignLeft'
import FormatAlignRight from '@mui/icons-material/FormatAlignRight'
import FormatBold from '@mui/icons-material/FormatBold'
import FormatItalic from '@mui/icons-material/FormatItalic'
import FormatListBulleted from '@mui/icons-material/FormatListBulleted'
import FormatListNumbered from '@mui/icons-material/FormatListNumbered'
import FormatUnderlined from '@mui/icons-material/FormatUnderlined'
import Link from '@mui/icons-material/Link'
import LinkOff from '@mui/icons-material/LinkOff'
import Redo from '@mui/icons-material/Redo'
import StrikethroughS from '@mui/icons-material/StrikethroughS'
import Undo from '@mui/icons-material/Undo'
import type { ChainedCommands, Editor } from '@tiptap/react'
import { alignText, askForLink } from './richTextSetup'

export interface RichTextTool {
  label: string
  Icon: SvgIconComponent
  run: (editor: Editor, isInline: boolean) => void
  isActive?: (editor: Editor) => boolean
  isDisabled?: (editor: Editor) => boolean
}

const command = (add: (chain: ChainedCommands) => ChainedCommands) => (editor: Editor) =>
  add(editor.chain().focus()).run()
const has = (format: string) => (editor: Editor) => editor.isActive(format)

export const alignments = [
  { value: 'left', label: 'Align left', Icon: FormatAlignLeft },
  { value: 'center', label: 'Align center', Icon: FormatAlignCenter },
  { value: 'right', label: 'Align right', Icon: FormatAlignRight },
  { value: 'justify', label: 'Justify', Icon: FormatAlignJustify },
]

/** The toolbar, group by group. */
export const richTextTools: RichTextTool[][] = [
  [
    { label: 'Bold', Icon: FormatBold, run: command((chain) => chain.toggleBold()), isActive: has('bold') },
    { label: 'Italic', Icon: FormatItalic, run: command((chain) => chain.toggleItalic()), isActive: has('italic') },
    {
      label: 'Underline',
      Icon: FormatUnderlined,
      run: command((chain) => chain.toggleUnderline()),
      isActive: has('underline'),
    },
    {
      label: 'Strikethrough',
      Icon: StrikethroughS,
      run: command((chain) => chain.toggleStrike()),
      isActive: has('strike'),
    },
  ],
  [
    {
      label: 'Bullet list',
      Icon: FormatListBulleted,
      run: command((chain) => chain.toggleBulletList()),
      isActive: has('bulletList'),
    },
    {
      label: 'Numbered list',
      Icon: FormatListNumbered,
      run: command((chain) => chain.toggleOrderedList()),
      isActive: has('orderedList'),
    },
  ],
  alignments.map(({ value, label, Icon }) => ({
    label,
    Icon,
    run: (editor, isInline) => alignText(editor, value, isInline),
    isActive: (editor) => editor.isActive({ textAlign: value }),
  })),
  [
    { label: 'Add/Update link', Icon: Link, run: askForLink, isActive: has('link') },
    { label: 'Remove link', Icon: LinkOff, run: command((chain) => chain.unsetLink()) },
  ],
  [
    { label: 'Undo', Icon: Undo, run: command((chain) => chain.undo()), isDisabled: (editor) => !editor.can().undo() },
    { label: 'Redo', Icon: Redo, run: command((chain) => chain.redo()), isDisabled: (editor) => !editor.can().redo() },
  ],
]
