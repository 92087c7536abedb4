import { type ChangeEvent, type KeyboardEvent, useState } from 'react'
import { useDelayedCommit } from './pendingEdits'

export const TYPING_PAUSE_MS = 350

interface Typing {
  text: string
  /** The stored value that the text lies over. */
  over: string
  /** Whether the next change of the stored value is this text's own doing. */
  awaitsEcho: boolean
}

/**
 * The props of a box whose text is trimmed, clamped or completed on its way into the record. The box keeps what is typed
 * until it is left or the value changes from outside, and commits nothing when nothing was typed. A text goes to the
 * `onCommit` of the moment at which it was typed.
 */
export function useDebouncedField(stored: string, onCommit: (text: string) => void, delayMs = TYPING_PAUSE_MS) {
  const [typing, setTyping] = useState<Typing | null>(null)
  const { schedule, flush } = useDelayedCommit(delayMs)

  if (typing && typing.over !== stored)
    setTyping(typing.awaitsEcho ? { ...typing, over: stored, awaitsEcho: false } : null)

  return {
    value: typing?.text ?? stored,
    onChange({ target: { value: text } }: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) {
      setTyping({ text, over: stored, awaitsEcho: true })
      schedule(() => onCommit(text))
    },
    onBlur() {
      flush()
      setTyping(null)
    },
    /** A text that changed nothing has no echo, and what an undo key then changes must not be taken for one. */
    onKeyDown({ ctrlKey, metaKey }: KeyboardEvent) {
      if (delayMs === 0 && typing && (ctrlKey || metaKey)) setTyping({ ...typing, awaitsEcho: false })
    },
  }
}
