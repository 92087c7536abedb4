import { type RefObject, useEffect, useEffectEvent } from 'react'
import { ask } from '@/core/ui/ask'
import { type ChosenTime, isServiceLine, type ServiceLine, serviceCartLine, withFreeId } from '../basket/cartLine'
import { addServiceToCart, readCart, useCart, wasBought } from '../basket/cartStore'
import { appointmentTime } from '../basket/lineTexts'
import { loadProviderSlots } from '../shared/providerSlots'
import type { PublicProvider, PublicService } from '../shared/publicService'
import { movedServiceLine } from './pricing'

/** What the booking wizard has let the client choose; absent elsewhere. */
export interface WizardChoice {
  service?: PublicService | null
  artist?: PublicProvider | null
  slot?: ChosenTime | null
  /** Names the choice in the browser's history, so that going back to it after it was bought adds nothing. */
  choiceId?: string
  /** The wizard's last one, so that a changed choice takes the place of the one before, and no other appointment's. */
  lastChoice?: RefObject<string | null>
}

/** Only in a class can somebody else have the same time with the same provider. */
async function isClass(slug: string, { service_id: serviceId, artist_id: providerId, date }: ServiceLine) {
  const slots = await loadProviderSlots({ slug, serviceId, providerId, date }).catch(() => [])
  return slots.some(({ mode }) => mode === 'group')
}

const isSameVisit = (one: ServiceLine, other: ServiceLine) =>
  (['service_id', 'artist_id', 'date', 'start_time'] as const).every((field) => one[field] === other[field])

/** Whoever comes back through the site for the same service wants another time, or one for somebody else. */
async function isSecond(slug: string, wanted: ServiceLine, earlier: ServiceLine): Promise<boolean> {
  if (isSameVisit(wanted, earlier) && !(await isClass(slug, wanted))) return false
  // Whoever has just gone on to add another service has said so: then all lines are kept.
  if (readCart(slug).every((line) => isServiceLine(line) && line.is_kept)) return true
  return ask({
    title: 'Is this a second appointment?',
    text: `You had already chosen ${[earlier.service_name, earlier.artist_name].filter(Boolean).join(' with ')}, ${appointmentTime(earlier)}.`,
    confirmLabel: 'Book both',
    cancelLabel: 'Only the new one',
    isUnasked: true,
  })
}

/** `lastChoice` names the one that the client has changed for this one, if any. */
async function putChoice(slug: string, wanted: ServiceLine, lastChoice: string | null, left: AbortSignal) {
  const services = readCart(slug).filter(isServiceLine)
  const own = services.find(({ choice_id }) => choice_id === wanted.choice_id || choice_id === lastChoice)
  // The checkout itself has moved it, after somebody else took the chosen time.
  if (own && own.choice_id === wanted.choice_id && !isSameVisit(own, wanted)) return
  const earlier =
    own ??
    services.find((line) => isSameVisit(line, wanted)) ??
    services.findLast(({ service_id }) => service_id === wanted.service_id)

  const isAdded = earlier && !own && (await isSecond(slug, wanted, earlier))
  if (left.aborted) return
  // Its time may have run out before the question was answered.
  if (isAdded) addServiceToCart(slug, { ...earlier, is_kept: true, hold_started_at: undefined })
  const replaced = isAdded ? undefined : earlier
  const others = readCart(slug).filter(({ id }) => id !== replaced?.id)
  const chosen = withFreeId(wanted, others)
  const line = replaced?.service_id === chosen.service_id ? movedServiceLine(replaced, chosen) : chosen
  addServiceToCart(slug, { ...line, choice_id: wanted.choice_id, is_kept: undefined }, replaced?.id)
}

interface Listeners {
  /** It can join what is in the basket. */
  onAccepted: () => void
  /** Hears why it cannot. */
  onRefused: (text: string) => void
  onBought: () => void
}

/** Puts the wizard's choice into the basket, at the latest when what it cannot join has been taken out. */
export function useChosenTime(
  slug: string,
  { service, artist, slot, choiceId, lastChoice }: WizardChoice,
  { onAccepted, onRefused, onBought }: Listeners,
) {
  const blocking = useCart(slug).find((line) => !isServiceLine(line))?.type
  const add = useEffectEvent((left: AbortSignal) => {
    if (!service || !slot || !choiceId) return
    if (wasBought(choiceId)) return onBought()
    if (blocking) return onRefused(`Please complete or clear your ${blocking} purchase before booking a service.`)
    onAccepted()
    const wanted = { ...serviceCartLine(service, artist, slot), choice_id: choiceId }
    void putChoice(slug, wanted, lastChoice?.current ?? null, left)
    if (lastChoice) lastChoice.current = choiceId
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice is taken up once
  useEffect(() => {
    const leaving = new AbortController()
    add(leaving.signal)
    return () => leaving.abort()
  }, [slug, service?.id, artist?.id, slot?.date, slot?.start_time, blocking])
}
