import { useEffect, useEffectEvent, useState } from 'react'
import { releasePendingCheckout } from '../checkout/sending/hostedCheckout'
import { isProductLine, isServiceLine, type ServiceLine } from './cartLine'
import { readCart, removeFromCart, updateCart, useCart } from './cartStore'
import { type HoldCountdown, holdCountdown, withHolds } from './holds'

interface Options {
  /** While a submit is under way no hold runs out. */
  isPaused?: boolean
  /** Called with the lines that have left the basket because their time ran out. */
  onExpired: (lines: ServiceLine[]) => void
}

/** Counts the tenant's holds down, every second, and takes lines out of the basket when theirs has run out. */
export function useHolds(
  slug: string,
  holdMinutes: number | null,
  { isPaused = false, onExpired }: Options,
): HoldCountdown {
  const lines = useCart(slug)
  const [now, setNow] = useState(Date.now)
  const countdown = holdCountdown(lines, holdMinutes, now)
  const isRunning = countdown.overall !== null && !isPaused
  const expired = isRunning ? countdown.expired.join() : ''

  useEffect(() => {
    if (withHolds(lines) !== lines) updateCart(slug, withHolds)
  }, [slug, lines])

  useEffect(() => {
    if (!isRunning) return
    const tick = () => setNow(Date.now())
    tick()
    const timer = setInterval(tick, 1000)
    return () => clearInterval(timer)
  }, [isRunning])

  const drop = useEffectEvent(() => {
    // A time that was chosen again just now is held anew, also where it has the same id.
    const lines = readCart(slug)
    const ids = holdCountdown(lines, holdMinutes).expired
    if (!ids.length) return
    const left = removeFromCart(slug, ...ids)
    if (left.every(isProductLine)) void releasePendingCheckout(slug)
    onExpired(lines.filter(isServiceLine).filter(({ id }) => ids.includes(id)))
  })
  useEffect(() => {
    if (expired) drop()
  }, [expired])

  return countdown
}
