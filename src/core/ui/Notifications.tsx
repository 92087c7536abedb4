import { type ComponentType, useEffect, useState, useSyncExternalStore } from 'react'
import { watchClosingDialogs } from './lostFocus'
import { type Notice, waitingNotices } from './notify'
import { OpenQuestion, QuestionDialog } from './OpenQuestion'

/** After the page's own first reads and files, so that it stands before the line breaks. */
const WHEN_PAGE_STANDS_MS = 5000
const LATE_MS = 1000
const PLAIN_NOTICE_MS = 8000

const plainLine = {
  position: 'fixed',
  insetInline: 16,
  bottom: 16,
  zIndex: 1400,
  padding: 12,
  borderRadius: 4,
  background: '#313131',
  color: '#fff',
  whiteSpace: 'pre-line',
} as const

/** Says what there is to say while the queue's own code does not come. */
function PlainNotices({ waiting }: { waiting: Notice[] }) {
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    if (waiting.length === 0) return
    const late = setTimeout(() => setIsLate(true), LATE_MS)
    const read = setTimeout(waitingNotices.take, PLAIN_NOTICE_MS)
    return () => {
      clearTimeout(late)
      clearTimeout(read)
    }
  }, [waiting])
  if (!isLate || waiting.length === 0) return null
  return (
    <div role="alert" style={plainLine}>
      {waiting.map(({ text }) => text).join('\n')}
    </div>
  )
}

/**
 * The page's notifications, and the one question that the whole application asks. Their code comes once the page stands or
 * with the first notice, and is asked for again with each notice until it has come.
 */
export function Notifications() {
  const waiting = useSyncExternalStore(waitingNotices.subscribe, waitingNotices.get)
  const [Queue, setQueue] = useState<ComponentType<{ waiting: Notice[] }>>(() => PlainNotices)
  const isLoaded = Queue !== PlainNotices
  useEffect(watchClosingDialogs, [])
  useEffect(() => {
    if (isLoaded) return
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
  }, [isLoaded, waiting])
  return (
    <>
      <Queue waiting={waiting} />
      <OpenQuestion />
    </>
  )
}
