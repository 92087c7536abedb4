import { randomUUID } from 'node:crypto'
import { type StripeConnectStatus, stripeConnectStatusDefaults } from '@/services/shared/stripeConnect'
import type { Backend } from '../../core/backend'

/** A tenant's account with the payment provider. Its row has the company's id. */
export interface ConnectAccount extends StripeConnectStatus {
  id: number
  /** Opens the provider's pages for this account, without a session. */
  token: string
  /** The application to which the onboarding returns. */
  return_origin: string
}

declare module '../../core/store' {
  interface Tables {
    connect_accounts: ConnectAccount
  }
}

/** What the provider says of an account at each stage of its life. */
export const accountStages = {
  started: {
    connected: true,
    requirements_due: ['business_profile.url', 'external_account', 'tos_acceptance.date'],
    disabled_reason: 'requirements.past_due',
  },
  payoutsPending: {
    connected: true,
    charges_enabled: true,
    details_submitted: true,
    requirements_due: ['external_account'],
  },
  ready: { connected: true, charges_enabled: true, payouts_enabled: true, details_submitted: true },
  closed: { error: 'No such account: it was closed, or access to it was revoked.' },
} satisfies Record<string, Partial<StripeConnectStatus>>

export function setAccountStage(
  { store, now, appOrigin }: Backend,
  companyId: number,
  stage: keyof typeof accountStages,
): ConnectAccount {
  const accounts = store.table('connect_accounts')
  const { token = randomUUID(), return_origin = appOrigin } = accounts.get(companyId) ?? {}
  const status = { ...stripeConnectStatusDefaults, ...accountStages[stage], updated_at: now().toISO() }
  return accounts.insert({ ...status, id: companyId, token, return_origin })
}

/** Whether cards can be charged for a tenant. */
export const canChargeCards = ({ store }: Backend, companyId: number) =>
  Boolean(store.table('connect_accounts').get(companyId)?.charges_enabled)
