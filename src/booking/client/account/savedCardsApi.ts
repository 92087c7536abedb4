/*
 * Lists, adds and removes a client's saved cards. No card data passes through here when one is
 * added: a checkout session is created and the caller gets an address to send the client to.
 */
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { readCheckoutSession } from '../../checkout/sending/checkoutSession'
import { hostedCheckoutApi } from '../../checkout/sending/hostedCheckout'
import { publicPath } from '../../shared/publicPath'

export interface SavedCard {
  id: number | string
  last4?: string | null
  brand?: string | null
  exp_month?: number | string | null
  exp_year?: number | string | null
}

export const savedCardsApi = {
  async list(slug: string): Promise<SavedCard[]> {
    // An empty slug means that no tenant is known, and the list then comes from the general
    // /payments path.
    const path = slug ? publicPath(slug, 'me', 'payment-methods') : '/payments'
    return listIn(await bodyOf(apiClient.get(path)), 'payment_methods')
  },
  /** The address of the payment provider's page that stores a card without charging it. */
  async startSaving(slug: string): Promise<string> {
    if (!slug) throw new UserError("Open your provider's public site first so we know where to save the card.")
    // The item list is empty because nothing is bought in this session.
    const session = await hostedCheckoutApi.create(slug, { policy: { mode: 'capture' }, items: [] })
    const { url } = readCheckoutSession(session)
    // A session without an address becomes an error here, so callers can use the result without
    // checking it.
    if (!url) throw new UserError('Stripe did not return a redirect URL.')
    return url
  },
  async remove(id: SavedCard['id']) {
    await apiClient.delete(`/payments/${pathSegment(id)}`)
  },
}
