import { Suspense, useEffect, useSyncExternalStore } from 'react'
import { useLocation } from 'react-router'
import { type OpenQuestion as Asked, openQuestion } from './ask'
import { preloadable } from './preloadable'

/** A press must not seem to do nothing for longer. */
const PATIENCE_MS = 2000

/** The browser's own question, for a line too bad to load ours. */
function PlainQuestion({ question: { title, text, answer }, delay }: { question: Asked; delay?: number }) {
  useEffect(() => {
    const words = [title, typeof text === 'string' && text].filter(Boolean).join('\n\n')
    const timer = setTimeout(() => answer(window.confirm(words)), delay)
    return () => clearTimeout(timer)
  }, [title, text, answer, delay])
  return null
}

export const QuestionDialog = preloadable(async () => (await import('./QuestionDialog')).QuestionDialog, PlainQuestion)

/** Where `ask` is answered. */
export function OpenQuestion() {
  const question = useSyncExternalStore(openQuestion.subscribe, openQuestion.get)
  const { pathname } = useLocation()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a question belongs to the page that asked it
  useEffect(() => openQuestion.dismiss, [pathname])
  return (
    question && (
      <Suspense fallback={<PlainQuestion question={question} delay={PATIENCE_MS} />}>
        <QuestionDialog question={question} />
      </Suspense>
    )
  )
}
