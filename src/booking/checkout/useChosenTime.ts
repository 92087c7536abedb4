import { type RefObject, useEffect, useEffectEvent } from 'react'
import { type ChosenTime, givesWayTo, isProductLine, isServiceLine, serviceCartLine } from '../basket/cartLine'
import { addServiceToCart, readCart, useCart, wasBought } from '../basket/cartStore'
import type { PublicProvider, PublicService } from '../shared/publicService'
import { movedServiceLine } from './pricing'

/** What the booking wizard has let the client choose. */
export interface WizardChoice {
  service?: PublicService | null
  artist?: PublicProvider | null
  slot?: ChosenTime | null
  /** Names the choice in the browser's history, so that going back to it after it was bought adds nothing. */
  choiceId?: string
  /** The wizard's own, so that a changed choice takes the place of the one before, and no other appointment's. */
  addedLine?: RefObject<string | null>
}

const PRODUCTS_FIRST = 'Please complete or clear your product purchase before booking a service.'

interface Listeners {
  onAdded?: () => void
  /** Hears why it cannot join what is in the basket. */
  onRefused: (text: string) => void
  onBought?: () => void
}

/** Puts the wizard's choice into the basket, at the latest when what it cannot join has been taken out. */
export function useChosenTime(
  slug: string,
  { service, artist, slot, choiceId, addedLine }: WizardChoice,
  { onAdded, onRefused, onBought }: Listeners,
) {
  const isBlocked = !useCart(slug).every(isServiceLine)
  const add = useEffectEvent(() => {
    if (!service || !slot) return
    if (choiceId && wasBought(choiceId)) return onBought?.()
    const chosen = serviceCartLine(service, artist, slot)
    const lines = readCart(slug)
    const services = lines.filter(isServiceLine)
    // The checkout itself has moved it to another time, after somebody else took the chosen one.
    if (choiceId && services.some(({ id, choice_id }) => choice_id === choiceId && id !== chosen.id)) return
    const replaced =
      services.find(({ id }) => id === addedLine?.current) ?? services.findLast(givesWayTo(chosen.service_id))
    const earlier = services.find(({ id }) => id === chosen.id) ?? replaced
    const line = earlier?.service_id === chosen.service_id ? movedServiceLine(earlier, chosen) : chosen
    try {
      addServiceToCart(slug, { ...line, choice_id: choiceId }, replaced?.id)
      if (addedLine) addedLine.current = chosen.id
      onAdded?.()
    } catch (refusal) {
      onRefused(lines.some(isProductLine) ? PRODUCTS_FIRST : (refusal as Error).message)
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice is taken up once
  useEffect(add, [slug, service?.id, artist?.id, slot?.date, slot?.start_time, isBlocked])
}
