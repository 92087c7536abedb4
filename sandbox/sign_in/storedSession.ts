import type { Account } from '../business/companies'
import type { Backend } from '../core/backend'
import { issueToken } from '../core/session'
import { acceptAgreement } from '../sales/portal/agreement'

/** What the browser's storage holds once this account has signed in. */
export function storedSession(account: Account, backend: Backend): Record<string, string> {
  const { role, company_id } = account
  const token = issueToken(account, backend)
  if (role === 'admin') return { platformAdminToken: token }
  if (role === 'rep') {
    // Whoever skips the portal's sign-in skips the agreement that follows it.
    acceptAgreement(backend, account)
    return { salesRepToken: token }
  }
  return { token, role, ...(company_id && { company_id: String(company_id) }) }
}
