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

/** The button that does the step. A dangerous one without a name says "Delete". */
export type Confirming =
  { confirmLabel: string; isDangerous?: boolean } | { confirmLabel?: undefined; isDangerous: true }

export type Asked = Omit<Question, keyof Confirming> & Confirming

/** Asked only where something has changed meanwhile, or the step costs something: what holds now, and a button that names it. */
export type StepQuestion = Partial<Question> & Pick<Question, 'confirmLabel'>

export type OpenQuestion = Asked & {
  /** Without a word: it was left, by a change of page, say. */
  answer: (isWanted?: boolean) => void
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

/** The user has decided otherwise, or not at all: nothing was sent, and nothing has failed. */
export class Declined extends Error {}

/**
 * Asks once the questions before it are answered. Undefined when the question was left: by a change of page, or by asking the
 * very same again, as a second Back does.
 */
export const choose = (question: Asked): Promise<boolean | undefined> =>
  new Promise((resolve) => {
    asked.find(({ title, text }) => title === question.title && text === question.text)?.answer()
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

/** Asks before a step that matters. Leaving the question counts as a no. */
export const ask = async (question: Asked): Promise<boolean> => (await choose(question)) === true

/** What the page's one place for questions reads. */
export const openQuestion = {
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  get: () => asked[0] ?? null,
  /** The page that asked has gone. */
  dismiss() {
    for (const question of asked) question.answer()
  },
}

/** Questions wear these colours until the page that set them has gone. */
export function dressQuestions(theme: Theme) {
  pageTheme = theme
  return () => {
    if (pageTheme === theme) pageTheme = undefined
  }
}
