import { accountIn } from '@/core/session/pageSession'
import { repToken } from '../salesRepApi'
import { EMPTY_OUTCOME_FORM, type OutcomeFormState } from './outcome'
import type { RepLead } from './repQueue'

type DraftLead = Pick<RepLead, 'id' | 'company_name'>

interface Draft {
  rep: string
  lead: DraftLead
  form: OutcomeFormState
}

/** What was typed about leads, and neither submitted nor skipped. */
const drafts = new Map<number, Draft>()

const ownDrafts = () => [...drafts.values()].filter(({ rep }) => rep === accountIn(repToken.get()))

export const outcomeDrafts = {
  /** Its rep may have been on another page: a demo needs a deal, which is made there. */
  of: (lead: DraftLead | null) => ownDrafts().find((draft) => draft.lead.id === lead?.id)?.form ?? EMPTY_OUTCOME_FORM,
  /** Of leads that were taken away while their rep was writing. */
  ofOthers: (lead: DraftLead | null) => ownDrafts().filter((draft) => draft.lead.id !== lead?.id),
  keep: (lead: DraftLead, form: OutcomeFormState) =>
    void drafts.set(lead.id, { rep: accountIn(repToken.get()), lead, form }),
  clear: () => drafts.clear(),
}
