/*
 * Turns the flags of a lead into coloured chips. leadFlagChips puts the standing flags first and
 * the QA, callback and workload signs after them, and chipsAmong reduces the list to the chips
 * that apply. An entry whose flag is off is a falsy value.
 */
import { chipsAmong, type MaybeChip } from '@/core/ui/Chips'
import { prefixed } from '../../common/prefixed'
import type { SalesLead } from './salesLead'

/** The three flags that take a lead out of the queue. */
export const standingChips = (lead: SalesLead): MaybeChip[] => [
  lead.is_subscribed && { label: 'Subscribed', color: 'success' },
  lead.is_duplicate && { label: 'Duplicate', color: 'warning' },
  lead.is_do_not_call && { label: 'Do not call', color: 'error' },
]

/**
 * The first chip carries no condition, so this is to be called only for a lead with a mismatch;
 * leadFlagChips checks that.
 */
const mismatchChips = (lead: SalesLead): MaybeChip[] => [
  { label: 'QA mismatch', color: 'error' },
  prefixed('Twilio: ', lead.qa_twilio_status),
  prefixed('Rep: ', lead.qa_rep_outcome),
  prefixed('Suggested: ', lead.qa_suggested_outcome),
]

/**
 * The order here is the order on screen. The mismatch chips are spread in as a group, so the
 * details from Twilio and the rep stay next to the "QA mismatch" chip they explain and don't
 * appear without it.
 */
export const leadFlagChips = (lead: SalesLead) =>
  chipsAmong([
    ...standingChips(lead),
    lead.ai_sdr_excluded && { label: 'AI excluded', color: 'warning' },
    lead.is_attempt_limited && { label: 'Attempt limit', color: 'error' },
    lead.is_retry_cooldown_blocked && { label: 'Retry cooldown', color: 'warning' },
    lead.is_company_contact_throttle_active && { label: 'Company throttle', color: 'warning' },
    ...(lead.is_qa_outcome_mismatch ? mismatchChips(lead) : []),
    lead.is_callback_overdue && { label: 'Overdue callback', color: 'warning' },
    lead.is_stale_assigned && 'Stale assigned',
    lead.assigned_rep_workload?.is_overloaded && { label: 'Rep overloaded', color: 'info' },
    prefixed('Attempts today: ', lead.attempt_count_today),
    lead.first_meaningful_contact_at && { label: 'Meaningful contact set', color: 'success' },
  ])
