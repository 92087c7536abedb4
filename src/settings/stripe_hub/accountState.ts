import type { StripeConnectStatus } from '@/services/shared/stripeConnect'

export const accountStateSeverities = {
  ready: 'success',
  payoutsPending: 'success',
  chargesDisabled: 'warning',
  notConnected: 'info',
} as const

export function accountStateOf(status: StripeConnectStatus): keyof typeof accountStateSeverities {
  if (!status.connected) return 'notConnected'
  if (!status.charges_enabled) return 'chargesDisabled'
  return status.payouts_enabled ? 'ready' : 'payoutsPending'
}

const LOST = /no such account|does not have access to account|application access may have been revoked|account_closed/i

/** The account was closed, or the platform's access to it revoked: only a new one helps. */
export const isAccountLost = ({ error }: StripeConnectStatus) => LOST.test(error ?? '')
