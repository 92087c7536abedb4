import { TextAlign } from '@tiptap/extension-text-align'
import { TextStyle } from '@tiptap/extension-text-style'
import { Placeholder } from '@tiptap/extensions'
import type { Editor } from '@tiptap/react'
import { StarterKit } from '@tiptap/starter-kit'
import { isSafeLink, withScheme } from '@/core/safety/links'
import { notify } from '@/core/ui/notify'

/** Whatever these do not know, such as scripts, frames and event attributes, is dropped when a text is loaded or pasted. */
export const richTextExtensions = [
  StarterKit.configure({
    heading: { levels: [1, 2, 3] },
    codeBlock: false,
    // It would change a text that ends with a list as soon as that gets the focus.
    trailingNode: false,
    link: {
      openOnClick: false,
      isAllowedUri: isSafeLink,
      defaultProtocol: 'https',
      // "Book now.Today only" holds no address, although "now.today" is somebody's.
      shouldAutoLink: (text) => /^(https?:\/\/|www\.)/i.test(text),
      HTMLAttributes: { rel: 'noopener nofollow ugc', target: null },
    },
  }),
  // Without a default alignment, a text follows its section until one is picked.
  TextAlign.configure({ types: ['paragraph', 'heading'] }),
  TextStyle.configure({ mergeNestedSpanStyles: true }),
  // Marks an empty text. What it says there comes with the editor's style.
  Placeholder.configure({ includeChildren: true }),
]

/** Opens a clicked web address beside the builder. One inside the site would only open the builder once more. */
export function openClickedLink({ target, button }: MouseEvent) {
  const href = target instanceof Element ? target.closest('a')?.getAttribute('href') : undefined
  if (button === 0 && href && /^https?:/i.test(href)) window.open(href, '_blank', 'noopener')
}

export function askForLink(editor: Editor, badLinkText: string) {
  const typed = window.prompt('URL', editor.getAttributes('link').href ?? 'https://')?.trim()
  if (typed === undefined) return
  const href = withScheme(typed)
  if (href && !isSafeLink(href)) return notify(badLinkText, { variant: 'warning' })
  const link = editor.chain().focus().extendMarkRange('link')
  if (href) link.setLink({ href }).run()
  else link.unsetLink().run()
}

/** Aligns the selected paragraphs; of an inline text all, since it is stored with one alignment. */
export function alignText(editor: Editor, alignment: string, isInline: boolean) {
  const { from, to } = editor.state.selection
  const chain = editor.chain().focus()
  if (isInline) chain.selectAll().setTextAlign(alignment).setTextSelection({ from, to }).run()
  else chain.setTextAlign(alignment).run()
}
