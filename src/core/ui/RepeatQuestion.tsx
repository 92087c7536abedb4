import { Suspense, useEffect, useSyncExternalStore } from 'react'
import { preloadable } from './preloadable'
import { repeatQuestion } from './repeatQuestion'

interface Props {
  answer: (isWanted: boolean) => void
}

/** The browser's own question, for a line too bad to load ours. */
function PlainQuestion({ answer }: Props) {
  useEffect(
    () => answer(window.confirm('No answer came the last time, so this may have been done already. Do it again?')),
    [answer],
  )
  return null
}

const RepeatDialog = preloadable(() =>
  import('./RepeatDialog').then(
    ({ RepeatDialog }) => RepeatDialog,
    () => PlainQuestion,
  ),
)

/** Where `askToRepeat` is answered. */
export function RepeatQuestion() {
  const answer = useSyncExternalStore(repeatQuestion.subscribe, repeatQuestion.get)
  return <Suspense>{answer && <RepeatDialog answer={answer} />}</Suspense>
}
