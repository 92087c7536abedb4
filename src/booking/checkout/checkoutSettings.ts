import { useQuery } from '@tanstack/react-query'
import { errorStatus } from '@/core/http/errorMessage'
import { rememberDisplayCurrency } from '@/core/money/currency'
import { isBlankAnswer } from '../common/isBlankAnswer'
import {
  companyCurrency,
  companyInfoQuery,
  holdMinutes,
  type PaymentsPolicy,
  type PublicCompanyInfo,
  publicSettingsApi,
  type ReviewsSettings,
} from '../shared/publicSettings'

export type PolicyMode = 'pay' | 'deposit' | 'capture'

/** The tenant's settings as the checkout works with them. */
export interface CheckoutSettings {
  paymentsEnabled: boolean
  cardOnFileEnabled: boolean
  policyMode: PolicyMode
  holdMinutes: number | null
  /** Tips are shown, counted and sent only when this is set. */
  tipsOffered: boolean
  /** The client pays at the business, which then adds the tax. */
  isTaxOpen: boolean
  currency: string
}

function normalizePolicyMode(mode: unknown): PolicyMode {
  const text = String(mode ?? '').toLowerCase()
  return text === 'deposit' || text === 'capture' ? text : 'pay'
}

export function deriveCheckoutSettings(
  company: PublicCompanyInfo | null | undefined,
  policy: PaymentsPolicy | null | undefined,
  reviews: ReviewsSettings | null | undefined,
): CheckoutSettings {
  const info = company ?? {}
  const paymentsEnabled = Boolean(info.enable_stripe_payments)
  const policyMode = normalizePolicyMode(policy?.mode)
  const savesCards = Boolean(info.allow_card_on_file) || policyMode === 'capture'
  return {
    paymentsEnabled,
    cardOnFileEnabled: Boolean(info.stripe_publishable_key) && !paymentsEnabled && savesCards,
    policyMode,
    holdMinutes: holdMinutes(info),
    tipsOffered: paymentsEnabled && reviews?.include_tip_checkout !== false,
    isTaxOpen: !paymentsEnabled && info.prices_include_tax === false,
    currency: companyCurrency(info),
  }
}

/** A tenant may have no policy; one that could not be read is another matter: the client could be charged wrongly. */
const noneWhenMissing = (error: unknown) => {
  if (errorStatus(error) === 404) return null
  throw error
}

async function loadCheckoutSettings(slug: string): Promise<CheckoutSettings> {
  const [company, policy, reviews] = await Promise.all([
    publicSettingsApi.companyInfo(slug),
    publicSettingsApi.paymentsPolicy(slug).catch(noneWhenMissing),
    publicSettingsApi.reviewsSettings(slug, {}).catch(() => null),
  ])
  // Taken for a tenant without settings, it would offer an unpaid booking where payment is due.
  if (isBlankAnswer(company)) throw new Error('The answer holds no payment settings.')
  const settings = deriveCheckoutSettings(company, policy, reviews)
  rememberDisplayCurrency(settings.currency)
  return settings
}

export const checkoutSettingsKey = (slug: string) => ['checkout-settings', slug]

/** Without these settings nothing can be bought: while they are missing, show the failure and a retry. */
export const useCheckoutSettings = (slug: string) =>
  useQuery({ queryKey: checkoutSettingsKey(slug), queryFn: () => loadCheckoutSettings(slug), enabled: Boolean(slug) })

/** How long the tenant holds a chosen time; null when it does not, or when nobody could say. */
export const useHoldMinutes = (slug: string): number | null => holdMinutes(useQuery(companyInfoQuery(slug)).data)
