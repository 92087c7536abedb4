import { type RefObject, useEffect, useEffectEvent } from 'react'
import { type ChosenTime, isProductLine, isServiceLine, movedServiceLine, serviceCartLine } from '../basket/cartLine'
import { addServiceToCart, readCart, wasBought } from '../basket/cartStore'
import type { PublicProvider, PublicService } from '../shared/publicService'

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

/** Puts the wizard's choice into the basket; `onRefused` hears why it cannot join what is there. */
export function useChosenTime(
  slug: string,
  { service, artist, slot, choiceId, addedLine }: WizardChoice,
  onRefused: (text: string) => void,
  onBought?: () => void,
) {
  const add = useEffectEvent(() => {
    if (!service || !slot) return
    if (choiceId && wasBought(choiceId)) return onBought?.()
    const chosen = serviceCartLine(service, artist, slot)
    const lines = readCart(slug)
    // The checkout itself has moved it to another time, after somebody else took the chosen one.
    if (choiceId && lines.some((line) => isServiceLine(line) && line.choice_id === choiceId && line.id !== chosen.id))
      return
    const earlier = lines
      .filter(isServiceLine)
      .find(({ id, service_id }) => service_id === service.id && [chosen.id, addedLine?.current].includes(id))
    const line = earlier ? movedServiceLine(earlier, chosen) : chosen
    try {
      addServiceToCart(slug, { ...line, choice_id: choiceId }, addedLine?.current)
      if (addedLine) addedLine.current = chosen.id
    } catch (refusal) {
      onRefused(lines.some(isProductLine) ? PRODUCTS_FIRST : (refusal as Error).message)
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice is taken up once
  useEffect(add, [slug, service?.id, artist?.id, slot?.date, slot?.start_time])
}
