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
  /** Either answer does something: only its buttons give one. */
  isUnasked?: boolean
}

/** For a step that is asked about only where something has changed: what holds now, and what would be done all the same. */
export type Change = Partial<Question> & Pick<Question, 'confirmLabel'>

export interface OpenQuestion extends Question {
  answer: (isWanted: boolean) => void
  /** The page's own colours, where they are not the platform's. */
  theme?: Theme | undefined
}

let pageTheme: Theme | undefined
let asked: readonly OpenQuestion[] = []
const listeners = new Set<() => void>()

function show(next: readonly OpenQuestion[]) {
  asked = next
  for (const listener of listeners) listener()
}

/**
 * Asks before a step that matters, once the questions before it are answered. A change of page counts as a no, and so does
 * asking the very same again, as a second Back does.
 */
export const ask = (question: Question): Promise<boolean> =>
  new Promise((resolve) => {
    asked.find(({ title, text }) => title === question.title && text === question.text)?.answer(false)
    const waiting: OpenQuestion = {
      ...question,
      theme: pageTheme,
      answer(isWanted) {
        show(asked.filter((one) => one !== waiting))
        resolve(isWanted)
      },
    }
    show([...asked, waiting])
  })

/** What the page's one place for questions reads. */
export const openQuestion = {
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  get: () => asked[0] ?? null,
  /** The page that asked has gone. */
  dismiss() {
    for (const question of asked) question.answer(false)
  },
}

/** Questions wear these colours until the page that set them has gone. */
export function dressQuestions(theme: Theme) {
  pageTheme = theme
  return () => {
    if (pageTheme === theme) pageTheme = undefined
  }
}
