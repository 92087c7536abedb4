import { type ComponentType, useEffect, useState, useSyncExternalStore } from 'react'
import { watchClosingDialogs } from './lostFocus'
import { type Notice, waitingNotices } from './notify'
import { OpenQuestion, QuestionDialog } from './OpenQuestion'

/** After the page's own first reads and files, so that it stands before the line breaks. */
const WHEN_PAGE_STANDS_MS = 5000

/**
 * The page's notifications, and the one question that the whole application asks. Their code comes once the page stands or
 * with the first notice, and is asked for again with each notice until it has come.
 */
export function Notifications() {
  const waiting = useSyncExternalStore(waitingNotices.subscribe, waitingNotices.get)
  const [Queue, setQueue] = useState<ComponentType<{ waiting: Notice[] }>>()
  useEffect(watchClosingDialogs, [])
  useEffect(() => {
    if (Queue) return
    const load = () =>
      import('./NotificationQueue').then(
        ({ NotificationQueue }) => setQueue(() => NotificationQueue),
        () => undefined,
      )
    if (waiting.length > 0) return void load()
    const timer = setTimeout(
      () => void Promise.all([load(), QuestionDialog.preload().catch(() => undefined)]),
      WHEN_PAGE_STANDS_MS,
    )
    return () => clearTimeout(timer)
  }, [Queue, waiting])
  return (
    <>
      {Queue && <Queue waiting={waiting} />}
      <OpenQuestion />
    </>
  )
}
