/*
 * Holds the agreement that reps must accept and remembers who accepted which version. The stored
 * version is compared with the current one, so acceptance lapses when the version changes.
 */
import type { SalesRepAgreement } from '@/sales/portal/sign_in/repAuthApi'
import type { Account } from '../../business/companies'
import type { Backend } from '../../core/backend'

declare module '../../core/store' {
  interface Tables {
    /** The version that a rep's account accepted; it has the account's id. */
    accepted_agreements: { id: number; version: SalesRepAgreement['version'] }
  }
}

/**
 * Editing the text alone asks nobody again; only a new version does.
 */
export const AGREEMENT: SalesRepAgreement = {
  title: 'Sales Rep Agreement',
  version: '2026-01',
  content_markdown: `This is the sandbox's sample text. It binds nobody.

1. Your work
You offer Korvanta honestly, and promise no price or feature that it does not have.

2. Leads
Leads and their numbers belong to Korvanta. You call only the lead that is locked to you, copy no contact data, and respect every request not to be called again.

3. Commission
Commission is earned when an invoice of a customer who came through your link is paid, under the rule that is active then. Refunds and disputes are set against it.

4. Payment
Payable commission is paid once a month.`,
}

/**
 * An account without a row yields undefined, which equals no version, and so has not accepted.
 */
export const hasAccepted = ({ store }: Backend, account: Account) =>
  store.table('accepted_agreements').get(account.id)?.version === AGREEMENT.version

/**
 * The row takes the account's id, which is how hasAccepted finds it.
 */
export const acceptAgreement = ({ store }: Backend, account: Account) =>
  void store.table('accepted_agreements').insert({ id: account.id, version: AGREEMENT.version })
