import type { Account } from '../business/companies'
import type { Backend } from '../core/backend'
import { issueToken } from '../core/session'

/** What the browser's storage holds once this account has signed in. */
export function storedSession(account: Account, backend: Backend): Record<string, string> {
  const { role, company_id } = account
  const token = issueToken(account, backend)
  if (role === 'admin') return { platformAdminToken: token }
  if (role === 'rep') return { salesRepToken: token }
  return { token, role, ...(company_id && { company_id: String(company_id) }) }
}
