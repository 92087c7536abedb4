import type { Account } from '../business/companies'
import type { Backend } from '../core/backend'
import { issueToken } from '../core/session'

/** What the browser's storage holds once this account has signed in. */
export function storedSession(account: Account, backend: Backend): Record<string, string> {
  const { role, company_id } = account
  return { token: issueToken(account, backend), role, ...(company_id && { company_id: String(company_id) }) }
}
