import { useEffect } from 'react'
import { redo, undo } from '../operations/editing'
import { publishSite } from '../operations/publishing'
import { savePage } from '../operations/saving'
import { useBuilder } from '../state/useBuilder'

/** Marks a form whose text boxes edit the open page, so that the page's undo is theirs too. */
export const editsOpenPage = { 'data-edits-page': '' }

const TEXT_BOX =
  'textarea, [contenteditable]:not([contenteditable=false]), input:not([type=checkbox], [type=radio], [type=range], [type=color])'

const hasOwnUndo = (target: EventTarget | null) =>
  target instanceof Element && target.closest(TEXT_BOX) && !target.closest('[data-edits-page]')

function commandOf({ key, code, shiftKey, target }: KeyboardEvent) {
  // A keyboard with other letters than Latin ones has the commands in the same places.
  const letter = (key > '~' ? code.replace('Key', '') : key).toLowerCase()
  if (letter === 's') return savePage
  if (letter === 'p') return publishSite
  if (hasOwnUndo(target)) return null
  if (letter === 'z') return shiftKey ? redo : undo
  return letter === 'y' ? redo : null
}

/** Ctrl or Cmd with S, P, Z and Y. */
export function useShortcuts() {
  const builder = useBuilder()
  useEffect(() => {
    function run(event: KeyboardEvent) {
      // AltGr arrives as Ctrl with Alt, and types a letter.
      const command = (event.ctrlKey || event.metaKey) && !event.altKey && commandOf(event)
      if (!command) return
      event.preventDefault()
      void command(builder)
    }
    window.addEventListener('keydown', run)
    return () => window.removeEventListener('keydown', run)
  }, [builder])
}
