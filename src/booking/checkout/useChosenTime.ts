import { type RefObject, useEffect, useEffectEvent } from 'react'
import { ask } from '@/core/ui/ask'
import {
  type ChosenTime,
  isProductLine,
  isServiceLine,
  type ServiceLine,
  serviceCartLine,
  withFreeId,
} from '../basket/cartLine'
import { addServiceToCart, readCart, useCart, wasBought } from '../basket/cartStore'
import { appointmentTime } from '../basket/lineTexts'
import { loadProviderSlots } from '../shared/providerSlots'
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

const isSecondWanted = (first: ServiceLine) =>
  ask({
    title: 'Is this a second appointment?',
    text: `You had already chosen ${[first.service_name, first.artist_name].filter(Boolean).join(' with ')}, ${appointmentTime(first)}.`,
    confirmLabel: 'Book both',
    cancelLabel: 'Only the new one',
  })

/** Only in a class can somebody else have the same time with the same provider. */
async function isClass(slug: string, { service_id: serviceId, artist_id: providerId, date }: ServiceLine) {
  const slots = await loadProviderSlots({ slug, serviceId, providerId, date }).catch(() => [])
  return slots.some(({ mode }) => mode === 'group')
}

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
  const add = useEffectEvent(async (left: AbortSignal) => {
    if (!service || !slot) return
    if (choiceId && wasBought(choiceId)) return onBought?.()
    const lines = readCart(slug)
    const services = lines.filter(isServiceLine)
    const wanted = { ...serviceCartLine(service, artist, slot), choice_id: choiceId }
    const own = services.find(({ id, choice_id }) => id === addedLine?.current || (choiceId && choice_id === choiceId))
    const earlier =
      own ??
      services.find(({ id }) => id === wanted.id) ??
      services.findLast(({ service_id }) => service_id === wanted.service_id)
    // Whoever comes back through the site wants another time, or one for somebody else.
    const isSame = earlier?.id === wanted.id && earlier.artist_id === wanted.artist_id
    const isSecond = earlier && !own && (!isSame || (await isClass(slug, wanted))) && (await isSecondWanted(earlier))
    if (left.aborted) return
    // Its time may have run out before the question was answered.
    if (isSecond) addServiceToCart(slug, { ...earlier, is_kept: true, hold_started_at: undefined })
    const replaced = isSecond ? undefined : earlier
    const others = readCart(slug).filter(({ id }) => id !== replaced?.id)
    const chosen = withFreeId(wanted, others)
    // The checkout itself has moved it to another time, after somebody else took the chosen one.
    if (choiceId && own?.choice_id === choiceId && own.id !== chosen.id) return
    const line = replaced?.service_id === chosen.service_id ? movedServiceLine(replaced, chosen) : chosen
    try {
      addServiceToCart(slug, { ...line, choice_id: choiceId, is_kept: own?.is_kept }, replaced?.id)
      if (addedLine) addedLine.current = chosen.id
      onAdded?.()
    } catch {
      const other = lines.some(isProductLine) ? 'product' : 'package'
      onRefused(`Please complete or clear your ${other} purchase before booking a service.`)
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice is taken up once
  useEffect(() => {
    const leaving = new AbortController()
    void add(leaving.signal)
    return () => leaving.abort()
  }, [slug, service?.id, artist?.id, slot?.date, slot?.start_time, isBlocked])
}
