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

/** What is wrong with a key, by the name of its text. */
export function publishableKeyError(key: string, mode: CheckoutMode): 'secret' | 'missing' | 'format' | undefined {
  if (SECRET.test(key)) return 'secret'
  if (mode === 'offline') return undefined
  if (!key) return 'missing'
  return /^pk_(test|live)_[a-z0-9]/i.test(key) ? undefined : 'format'
}

/** It works, but moves no real money. */
export const isTestKey = (key: string, mode: CheckoutMode) => mode !== 'offline' && key.startsWith('pk_test_')
