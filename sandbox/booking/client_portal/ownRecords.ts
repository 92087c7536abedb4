import type { Context } from 'hono'
import type { Backend } from '../../core/backend'
import { requireAccount } from '../../core/session'
import type { OfTenant } from '../../core/store'

/** Tells the records of the signed-in client, also as the guest they were before, with one tenant when the request names it. */
export function ownRecords(context: Context, backend: Backend) {
  const account = requireAccount(context, backend)
  const slug = context.req.param('slug') ?? context.req.query('slug')
  const company = slug ? backend.store.table('companies').find((row) => row.slug === slug) : undefined
  const email = account.email.toLowerCase()
  const isOwn = ({
    account_id,
    client_email,
    company_id,
  }: OfTenant & { account_id: number | null; client_email?: string }) =>
    (account_id ? account_id === account.id : client_email?.toLowerCase() === email) &&
    (!slug || company_id === company?.id)
  return { account, company, isOwn }
}
