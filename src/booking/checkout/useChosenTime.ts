import { type RefObject, useEffect, useEffectEvent } from 'react'
import { ask } from '@/core/ui/ask'
import {
  type ChosenTime,
  givesWayTo,
  isProductLine,
  isServiceLine,
  type ServiceLine,
  serviceCartLine,
  withFreeId,
} from '../basket/cartLine'
import { addServiceToCart, readCart, updateCart, useCart, wasBought } from '../basket/cartStore'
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
  const add = useEffectEvent(async () => {
    if (!service || !slot) return
    if (choiceId && wasBought(choiceId)) return onBought?.()
    const lines = readCart(slug)
    const services = lines.filter(isServiceLine)
    const others = services.filter(({ is_kept, choice_id }) => is_kept && choice_id !== choiceId)
    const chosen = withFreeId({ ...serviceCartLine(service, artist, slot), choice_id: choiceId }, others)
    // The checkout itself has moved it to another time, after somebody else took the chosen one.
    if (choiceId && services.some(({ id, choice_id }) => choice_id === choiceId && id !== chosen.id)) return
    const own = services.find(({ id, choice_id }) => id === addedLine?.current || (choiceId && choice_id === choiceId))
    const replaced = own ?? services.findLast(givesWayTo(chosen.service_id))
    const earlier = services.find(({ id }) => id === chosen.id) ?? replaced
    const line = earlier?.service_id === chosen.service_id ? movedServiceLine(earlier, chosen) : chosen
    try {
      addServiceToCart(slug, { ...line, choice_id: choiceId }, replaced?.id)
      if (addedLine) addedLine.current = chosen.id
      onAdded?.()
    } catch {
      const other = lines.some(isProductLine) ? 'product' : 'package'
      return onRefused(`Please complete or clear your ${other} purchase before booking a service.`)
    }
    // Whoever comes back through the site wants another time, or one for somebody else.
    const isSame = replaced?.id === chosen.id && replaced.artist_id === chosen.artist_id
    if (own || !replaced || (isSame && !(await isClass(slug, chosen))) || !(await isSecondWanted(replaced))) return
    const second = withFreeId(chosen, [replaced])
    // Its time may have run out before the question was answered.
    const first = { ...replaced, is_kept: true, hold_started_at: undefined }
    updateCart(slug, (lines) => [...lines.filter(({ id }) => id !== chosen.id), first, second])
    if (addedLine) addedLine.current = second.id
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice is taken up once
  useEffect(() => void add(), [slug, service?.id, artist?.id, slot?.date, slot?.start_time, isBlocked])
}
