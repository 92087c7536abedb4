import { Suspense, useState, useSyncExternalStore } from 'react'
import { waitingNotices } from './notify'
import { optionalPart } from './optionalPart'
import { RepeatQuestion } from './RepeatQuestion'

const NotificationQueue = optionalPart(async () => (await import('./NotificationQueue')).NotificationQueue)

/** The page's notifications, and the one question that the whole application asks; their code loads with the first one. */
export function Notifications() {
  const waiting = useSyncExternalStore(waitingNotices.subscribe, waitingNotices.get)
  const [isWanted, setIsWanted] = useState(false)
  if (!isWanted && waiting.length > 0) setIsWanted(true)
  return (
    <>
      <Suspense>{isWanted && <NotificationQueue waiting={waiting} />}</Suspense>
      <RepeatQuestion />
    </>
  )
}
