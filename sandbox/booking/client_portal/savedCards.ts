import type { Backend } from '../../core/backend'

/** The cards that are on file. A checkout that only saved a card leaves one behind. */
export function savedCards({ store, now }: Backend) {
  const cards = store.table('saved_cards')
  const savedIn = new Set(cards.list().map(({ checkout_id }) => checkout_id))
  const isDone = ({ status, confirmed_at }: { status: string; confirmed_at: string | null }) =>
    status === 'done' || (confirmed_at !== null && Date.parse(confirmed_at) <= now().toMillis())
  for (const checkout of store.table('pending_checkouts').list((row) => row.mode === 'capture' && isDone(row))) {
    const { id, company_id, account_id, client_email } = checkout
    if (savedIn.has(id)) continue
    const expiry = { exp_month: 8, exp_year: now().year + 3 }
    const card = { brand: 'visa', last4: String(1000 + ((id * 379) % 9000)), ...expiry }
    cards.insert({ company_id, account_id, client_email, ...card, checkout_id: id, is_removed: false })
  }
  return cards.list(({ is_removed }) => !is_removed)
}

/** Finds a client's cards with a tenant: by the account, or by a guest's address. */
export function cardHolders(backend: Backend, companyId: number) {
  const cards = savedCards(backend).filter(({ company_id }) => company_id === companyId)
  return ({ account_id, email }: { account_id: number | null; email: string }) =>
    cards.filter((card) =>
      card.account_id ? card.account_id === account_id : card.client_email?.toLowerCase() === email.toLowerCase(),
    )
}
