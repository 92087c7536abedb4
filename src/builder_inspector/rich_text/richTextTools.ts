/*
 * Lists the toolbar's buttons as data: what each is called, how it looks, what it does and when it
 * is pressed or disabled. The toolbar draws the groups in the order of the array and calls the
 * functions with its own editor, so nothing here holds an editor or any state. Most tools are
 * built with `command` and `has`; alignments and links go through the helpers of the setup module
 * instead.
 */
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
import type { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { alignText, askForLink } from './richTextSetup'

type RichTextTexts = typeof inspectorTexts.english.richText

export interface RichTextTool {
  /**
   * Also the key of the button's label, and so not always the editor's word: `numberedList`
   * toggles what the editor calls `orderedList`. `sides` is excluded because it holds a set of
   * texts, not a single one.
   */
  name: Exclude<keyof RichTextTexts, 'sides'>
  Icon: SvgIconComponent
  run: (editor: Editor, isInline: boolean, texts: RichTextTexts) => void
  isActive?: (editor: Editor) => boolean
  /**
   * Undo and redo use it to go grey when the history has no step for them.
   */
  isDisabled?: (editor: Editor) => boolean
}

/**
 * The chain is started at the click, since it works on the editor's state of that moment. Focus
 * comes first, so that typing can go on in the text after a button is pressed.
 */
const command = (add: (chain: ChainedCommands) => ChainedCommands) => (editor: Editor) =>
  add(editor.chain().focus()).run()
const has = (format: string) => (editor: Editor) => editor.isActive(format)

/**
 * `as const` keeps the values as literal types, so that they can serve as tool names and as keys
 * of the texts. The toolbar's third group and the toggle below the text both draw from this list.
 */
export const alignments = [
  { value: 'left', Icon: FormatAlignLeft },
  { value: 'center', Icon: FormatAlignCenter },
  { value: 'right', Icon: FormatAlignRight },
  { value: 'justify', Icon: FormatAlignJustify },
] as const

/** The toolbar, group by group. */
export const richTextTools: RichTextTool[][] = [
  [
    { name: 'bold', Icon: FormatBold, run: command((chain) => chain.toggleBold()), isActive: has('bold') },
    { name: 'italic', Icon: FormatItalic, run: command((chain) => chain.toggleItalic()), isActive: has('italic') },
    {
      name: 'underline',
      Icon: FormatUnderlined,
      run: command((chain) => chain.toggleUnderline()),
      isActive: has('underline'),
    },
    {
      name: 'strike',
      Icon: StrikethroughS,
      run: command((chain) => chain.toggleStrike()),
      isActive: has('strike'),
    },
  ],
  [
    {
      name: 'bulletList',
      Icon: FormatListBulleted,
      run: command((chain) => chain.toggleBulletList()),
      isActive: has('bulletList'),
    },
    {
      name: 'numberedList',
      Icon: FormatListNumbered,
      run: command((chain) => chain.toggleOrderedList()),
      isActive: has('orderedList'),
    },
  ],
  alignments.map(({ value, Icon }) => ({
    name: value,
    Icon,
    // Goes through `alignText` rather than `command`, because an inline text has to be aligned as
    // a whole, whatever is selected.
    run: (editor, isInline) => alignText(editor, value, isInline),
    // Asks for the alignment set at the selection. A text that merely follows its section has
    // none, so no button is pressed here, while `AlignmentToggle` falls back to the section's.
    isActive: (editor) => editor.isActive({ textAlign: value }),
  })),
  [
    {
      name: 'link',
      Icon: Link,
      // Needs the texts for the warning that `askForLink` shows when it refuses an address.
      run: (editor, _isInline, texts) => askForLink(editor, texts.badLink),
      isActive: has('link'),
    },
    { name: 'removeLink', Icon: LinkOff, run: command((chain) => chain.unsetLink()) },
  ],
  [
    { name: 'undo', Icon: Undo, run: command((chain) => chain.undo()), isDisabled: (editor) => !editor.can().undo() },
    { name: 'redo', Icon: Redo, run: command((chain) => chain.redo()), isDisabled: (editor) => !editor.can().redo() },
  ],
]
