import { resolveTimezone } from '@/core/dates/zones'
import { accountIn } from '@/core/session/pageSession'
import { tabMap } from '@/core/tabMap'
import { ask, type Question } from '@/core/ui/ask'
import { repToken } from '../salesRepApi'
import { EMPTY_OUTCOME_FORM, type OutcomeFormState, outcomeWords } from './outcome'
import type { RepLead } from './repQueue'

type DraftLead = Pick<RepLead, 'id' | 'company_name'>

interface Draft {
  rep: string
  lead: DraftLead
  form: OutcomeFormState
}

/** What was typed about leads, and neither submitted nor skipped. */
const drafts = tabMap<number, Draft>('sales_outcomes')

const ownDrafts = () => drafts.values().filter(({ rep }) => rep === accountIn(repToken.get()))

export const outcomeDrafts = {
  /** Its rep may have been on another page: a demo needs a deal, which is made there. */
  of: (lead: DraftLead | null) => ownDrafts().find((draft) => draft.lead.id === lead?.id)?.form ?? EMPTY_OUTCOME_FORM,
  /** Of leads that were taken away while their rep was writing. */
  ofOthers: (lead: DraftLead | null) => ownDrafts().filter((draft) => draft.lead.id !== lead?.id),
  keep: ({ id, company_name }: DraftLead, form: OutcomeFormState) =>
    drafts.set(id, { rep: accountIn(repToken.get()), lead: { id, company_name }, form }),
  clear: () => drafts.clear(),
}

/** Asks before a step drops what was typed about a lead, or about all of them. */
export async function mayDropOutcomes(question: Pick<Question, 'title' | 'confirmLabel'>, leadId?: number) {
  const typed = ownDrafts()
    .filter(({ lead }) => !leadId || lead.id === leadId)
    .map(({ lead, form }) => ({ lead, words: outcomeWords(form, resolveTimezone()) }))
    .filter(({ words }) => words)
    .map(
      ({ lead, words }) =>
        `What you wrote about ${lead.company_name || 'the lead'} was not submitted and will be lost: ${words}`,
    )
  return !typed.length || ask({ ...question, text: typed.join('\n'), isDangerous: true })
}
