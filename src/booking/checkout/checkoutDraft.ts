import { useEffect, useLayoutEffect, useState } from 'react'
import { accountIn } from '@/core/session/pageSession'
import { sessionToken } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import { DRAFT_KEY } from '../basket/cartStore'
import { visitStore } from '../basket/visitStore'
import { usePageRestore } from '../common/usePageRestore'
import { type DeliveryDetailsForm, newDeliveryForm } from './delivery/delivery'
import { withRememberedDelivery } from './delivery/deliveryRules'
import type { CheckoutClient } from './useCheckoutClient'

/** What somebody types into the checkout. */
interface CheckoutDraft {
  name: string
  email: string
  delivery: DeliveryDetailsForm
}

const REMEMBERED = 'checkout_product_delivery_prefill'

const GUEST = accountIn('')

function parse(text: string | null): Partial<Record<keyof CheckoutDraft | 'owner', unknown>> {
  try {
    const value: unknown = JSON.parse(text ?? '{}')
    return value && typeof value === 'object' ? value : {}
  } catch {
    return {}
  }
}

/**
 * What was typed in this tab. A guest who signs in keeps it. What a client has typed is nobody else's, also when they have
 * signed out in another tab.
 */
function ownDraft() {
  const draft = parse(visitStore.get(DRAFT_KEY))
  const { owner = GUEST } = draft
  return owner === GUEST || owner === accountIn(sessionToken()) ? draft : {}
}

/** The last order's delivery form, under what has been typed during this visit. */
function openDraft(): CheckoutDraft {
  const draft = ownDraft()
  const remembered = withRememberedDelivery(newDeliveryForm, localStore.getJson(REMEMBERED))
  return {
    name: String(draft.name ?? ''),
    email: String(draft.email ?? ''),
    delivery: withRememberedDelivery(remembered, draft.delivery),
  }
}

/** The next order starts with this delivery form; signing out forgets it. */
export const rememberDeliveryForm = (form: DeliveryDetailsForm) => localStore.set(REMEMBERED, JSON.stringify(form))

/** Fills in what the client's account tells, never over what is there. */
function addressedTo({ name, phone }: CheckoutClient, form: DeliveryDetailsForm): DeliveryDetailsForm {
  const { shipping } = form
  return { ...form, shipping: { ...shipping, name: shipping.name || name, phone: shipping.phone || phone } }
}

/**
 * Typed text outlives a reload and the way to the payment page and back, but no basket that was given up: whoever goes on from
 * there may be somebody else.
 */
export function useCheckoutDraft(client: CheckoutClient | null | undefined, isGivenUp = false) {
  const [draft, setDraft] = useState(openDraft)
  useLayoutEffect(() => {
    if (!isGivenUp) return
    visitStore.remove(DRAFT_KEY)
    setDraft(openDraft())
  }, [isGivenUp])
  // Behind the page of a payment that was made, it would still show who has paid.
  usePageRestore(() => setDraft(openDraft()))
  useEffect(
    () => void visitStore.set(DRAFT_KEY, JSON.stringify({ ...draft, owner: accountIn(sessionToken()) })),
    [draft],
  )
  useEffect(() => {
    if (client) setDraft((present) => ({ ...present, delivery: addressedTo(client, present.delivery) }))
  }, [client])
  return {
    draft,
    change: (changed: Partial<CheckoutDraft>) => setDraft((present) => ({ ...present, ...changed })),
    changeDelivery: (change: (form: DeliveryDetailsForm) => DeliveryDetailsForm) =>
      setDraft((present) => ({ ...present, delivery: change(present.delivery) })),
  }
}
