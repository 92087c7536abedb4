import type { Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'

export interface Question {
  title: string
  /** A text keeps its lines. */
  text: ReactNode
  confirmLabel: string
  cancelLabel?: string
  /** A deletion or another step that cannot be taken back. */
  isDangerous?: boolean
}

export interface OpenQuestion extends Question {
  answer: (isWanted: boolean) => void
  /** The page's own colours, where they are not the platform's. */
  theme?: Theme | undefined
}

let pageTheme: Theme | undefined
let asked: OpenQuestion | null = null
const listeners = new Set<() => void>()

function show(next: OpenQuestion | null) {
  asked = next
  for (const listener of listeners) listener()
}

/** Asks before a step that matters. A change of page, or another question, counts as a no. */
export function ask(question: Question): Promise<boolean> {
  asked?.answer(false)
  return new Promise((resolve) =>
    show({
      ...question,
      theme: pageTheme,
      answer(isWanted) {
        show(null)
        resolve(isWanted)
      },
    }),
  )
}

/** What the page's one place for questions reads. */
export const openQuestion = {
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  get: () => asked,
}

/** Questions wear these colours until the page that set them has gone. */
export function dressQuestions(theme: Theme) {
  pageTheme = theme
  return () => {
    if (pageTheme === theme) pageTheme = undefined
  }
}
