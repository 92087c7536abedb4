import { buildSettings } from '@/core/settings'
import type { CompanyProfile } from '../shared/companyProfile'
import type { CheckoutMode } from './checkoutSettings'

const SECRET = /^(sk_|whsec_)/i

/** The field is public, so a secret that was stored in it by mistake is never shown, copied or sent back. */
export function storedPublishableKey({ stripe_publishable_key }: CompanyProfile): string {
  const key = stripe_publishable_key?.trim() ?? ''
  return SECRET.test(key) ? '' : key
}

/** The company's own, else the platform's. */
export const publishableKeyOf = (profile: CompanyProfile) =>
  storedPublishableKey(profile) || buildSettings.paymentPublishableKey

export const maskedKey = (key: string) => `${key.slice(0, 12)}…${key.slice(-4)}`

export function publishableKeyError(key: string, mode: CheckoutMode): string {
  if (SECRET.test(key)) return 'Use your Stripe publishable key (pk_test_… or pk_live_…), not a secret or webhook key.'
  if (mode === 'offline') return ''
  if (!key) return 'Publishable key is required when Stripe payments are enabled.'
  return /^pk_(test|live)_[a-z0-9]/i.test(key)
    ? ''
    : 'Invalid publishable key format. Expected a key that begins with pk_test_ or pk_live_.'
}

export const liveKeyWarning = (key: string, mode: CheckoutMode) =>
  mode !== 'offline' && key.startsWith('pk_test_') ? 'Production requires a live publishable key (pk_live_…).' : ''
