/** The state of the tenant's card-payment account. Card payments are blocked while `charges_enabled` is false. */
export interface StripeConnectStatus {
  connected: boolean
  charges_enabled: boolean
  payouts_enabled: boolean
  details_submitted: boolean
  /** The codes of what the provider still asks for. */
  requirements_due: string[]
  disabled_reason: string | null
  error: string | null
  updated_at: string | null
}

export const stripeConnectStatusDefaults: StripeConnectStatus = {
  connected: false,
  charges_enabled: false,
  payouts_enabled: false,
  details_submitted: false,
  requirements_due: [],
  disabled_reason: null,
  error: null,
  updated_at: null,
}

export type StripeConnectAnswer = { [Field in keyof StripeConnectStatus]?: StripeConnectStatus[Field] | null }

/** An account that can charge is connected, unless the answer says otherwise. */
export function readStripeConnectStatus(answer: StripeConnectAnswer | null | undefined): StripeConnectStatus {
  const told = Object.fromEntries(Object.entries(answer ?? {}).filter(([, value]) => value !== null))
  return { ...stripeConnectStatusDefaults, connected: Boolean(told.charges_enabled), ...told }
}

const LINK_FIELDS = ['url', 'onboarding_url', 'refresh_url', 'account_link', 'account_link_url', 'login_url'] as const

export type ConnectLinkAnswer = { [Field in (typeof LINK_FIELDS)[number]]?: unknown }

/** The provider's page that an answer names; empty when it names none, or something that is no web address. */
export function connectLinkOf(answer: ConnectLinkAnswer | null | undefined): string {
  const link = String(LINK_FIELDS.map((field) => answer?.[field]).find(Boolean) ?? '')
  return /^https?:\/\//i.test(link) ? link : ''
}
