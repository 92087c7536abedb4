import { NO_VALUE } from '@/core/format'
import { matchesSearch } from '@/core/search'

/** One of the platform's salespeople, human or AI. */
export interface SalesRep {
  id: number
  full_name?: string | null
  email?: string | null
  phone?: string | null
  is_active?: boolean | null
  is_ai_agent?: boolean | null
  ai_sdr_paused?: boolean | null
}

/** Only an explicit false makes a rep inactive. */
export const isActiveRep = ({ is_active }: SalesRep) => is_active !== false

/** What an edit sends: always the whole of it. */
export const editableRep = (rep: Partial<SalesRep>) => ({
  full_name: rep.full_name ?? '',
  email: rep.email ?? '',
  phone: rep.phone ?? '',
  is_ai_agent: Boolean(rep.is_ai_agent),
  ai_sdr_paused: Boolean(rep.ai_sdr_paused),
})

export type EditableRep = ReturnType<typeof editableRep>

export const repMatches = ({ full_name, email }: SalesRep, search: string) => matchesSearch(search, full_name, email)

/** Tells two reps of the same name apart, where money is concerned. */
export const repLabel = ({ id, full_name, email }: SalesRep) =>
  `${full_name || 'Rep'} — ${email || 'no-email'} (id:${id})`

/** The same, for a record that holds only the rep's id. */
export function repOf(reps: readonly SalesRep[] | undefined, id: number) {
  const rep = reps?.find((one) => one.id === id)
  return rep ? repLabel(rep) : `Rep ${id}`
}

export const repContact = ({ email, phone }: SalesRep) => `${email} • ${phone || NO_VALUE}`

export const repProfilePath = (id: number) => `/admin/sales/reps/${id}`

/** The phone field's hint; the back end does the normalizing. */
export const REP_PHONE_HINT =
  'Use E.164 format like +14165550123. US/Canada 10-digit numbers are auto-normalized to +1.'
