import { Suspense, useEffect, useSyncExternalStore } from 'react'
import { useLocation } from 'react-router'
import { type OpenQuestion as Asked, openQuestion } from './ask'
import { preloadable } from './preloadable'

/** The browser's own question, for a line too bad to load ours. */
function PlainQuestion({ question: { title, text, answer } }: { question: Asked }) {
  useEffect(
    () => answer(window.confirm([title, typeof text === 'string' && text].filter(Boolean).join('\n\n'))),
    [title, text, answer],
  )
  return null
}

export const QuestionDialog = preloadable(async () => (await import('./QuestionDialog')).QuestionDialog, PlainQuestion)

/** Where `ask` is answered. */
export function OpenQuestion() {
  const question = useSyncExternalStore(openQuestion.subscribe, openQuestion.get)
  const { pathname } = useLocation()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a question belongs to the page that asked it
  useEffect(() => openQuestion.dismiss, [pathname])
  return <Suspense>{question && <QuestionDialog question={question} />}</Suspense>
}
