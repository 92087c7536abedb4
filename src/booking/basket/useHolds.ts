import { useEffect, useEffectEvent, useState } from 'react'
import { releasePendingCheckout } from '../checkout/sending/hostedCheckout'
import { isProductLine } from './cartLine'
import { removeFromCart, updateCart, useCart } from './cartStore'
import { type HoldCountdown, holdCountdown, withHolds } from './holds'

interface Options {
  /** While a submit is under way no hold runs out. */
  isPaused?: boolean
  /** Called after lines have left the basket because their time ran out. */
  onExpired: () => void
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
    const left = removeFromCart(slug, ...countdown.expired)
    if (left.every(isProductLine)) void releasePendingCheckout(slug)
    onExpired()
  })
  useEffect(() => {
    if (expired) drop()
  }, [expired])

  return countdown
}
