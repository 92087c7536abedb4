/*
 * Turns raw lead data into the texts the CRM screens show: names for ids, times in a zone, ages,
 * and the details of an activity entry. The functions are free of side effects and give a
 * placeholder or a blank for missing data instead of throwing. Names are looked up in a RepNames
 * map, which repNamesOf builds once from the list of reps, keyed by text so that numeric and
 * textual ids find the same rep.
 */
import { formatInZone, readTimestamp } from '@/core/dates/formatInZone'
import { formatDuration, NO_VALUE } from '@/core/format'
import { isRecord } from '@/core/isRecord'
import type { SalesRep } from '../../reps/salesRep'
import type { LeadActivity } from './salesLead'

type MaybeId = number | string | null | undefined

/** Reps' names by their ids as text. */
export type RepNames = Record<string, string | null | undefined>

export const repNamesOf = (reps: readonly SalesRep[]): RepNames =>
  Object.fromEntries(reps.map(({ id, full_name }) => [String(id), full_name]))

/**
 * A rep who is not in the map, or has no name there, is still told apart by number: id 7 gives
 * "Rep #7". A missing id gives NO_VALUE.
 */
export const repNameById = (id: MaybeId, names: RepNames) => (id ? names[String(id)] || `Rep #${id}` : NO_VALUE)

export const adminName = (name: string | null | undefined, id: MaybeId) => name || (id ? `Admin #${id}` : '')

/**
 * A value that formatInZone gives no text for is shown raw, so odd data stays visible.
 */
export const formatCrmTimestamp = (value: unknown, zone: string) =>
  value ? formatInZone(value, zone) || String(value) : NO_VALUE

/** The parts that are there, with a middle dot between them. */
export const dotted = (...parts: unknown[]) => parts.filter(Boolean).join(' · ')

/** How long ago, in its two largest units: "1d 1h", "2h 0m", "5m". */
export function formatAge(timestamp: string | null | undefined, now = Date.now()): string {
  const moment = readTimestamp(timestamp)
  if (!moment) return NO_VALUE
  const minutes = Math.floor((now - moment.getTime()) / 60_000)
  // A moment in the future, for instance from a clock that runs ahead, gives "0h" and not a
  // negative age. Rounding down makes even 10 seconds ahead count as -1 minute.
  if (minutes < 0) return '0h'
  // 1500 minutes are 1 day with 60 minutes left, so "1d 1h"; 125 minutes are "2h 5m". Once there
  // are days, the minutes are dropped.
  const days = Math.floor(minutes / 1440)
  const hours = Math.floor((minutes % 1440) / 60)
  if (days) return `${days}d ${hours}h`
  return hours ? `${hours}h ${minutes % 60}m` : `${minutes}m`
}

/** Who acted; empty when the entry names nobody. */
export function describeLeadActor(entry: LeadActivity, names: RepNames): string {
  // A rep goes before an admin: an entry with a rep id but no rep name is described by the rep
  // even if an admin is named too.
  if (entry.sales_rep_name) return entry.sales_rep_name
  return entry.sales_rep_id ? repNameById(entry.sales_rep_id, names) : adminName(entry.admin_name, entry.admin_id)
}

/**
 * A true match wins over a mismatch flag. Only real booleans count, so a check that was not made
 * gives a blank and no line in the list.
 */
function qaVerdict({ qa_outcome_match, qa_outcome_mismatch }: Record<string, unknown>) {
  if (qa_outcome_match === true) return 'match'
  return qa_outcome_mismatch === true || qa_outcome_match === false ? 'mismatch' : ''
}

export function describeLeadActivityMeta({ meta }: LeadActivity, names: RepNames, zone: string): string[] {
  if (!isRecord(meta) || Array.isArray(meta)) return []
  const { attempt_number: total, attempt_number_today: today, previous_state: before, qa_review_state: after } = meta
  // Each value is either a text or something falsy, and the last step drops the falsy ones, so the
  // order of the keys is the order of the lines. Where one half of a pair is missing it is filled
  // in: a total of 3 without a count for today gives "total 3 · today 0", and a first review gives
  // "none -> resolved".
  const values = {
    Attempts: (total || today) && `total ${total || 0} · today ${today || 0}`,
    'Reassignment reason': meta.reassignment_reason,
    'Previous rep': meta.previous_rep_id && repNameById(String(meta.previous_rep_id), names),
    'Suggested outcome': meta.suggested_outcome,
    'Twilio result': meta.twilio_status,
    'Rep outcome': meta.rep_outcome,
    'QA outcome check': qaVerdict(meta),
    'Call duration': meta.call_duration && formatDuration(meta.call_duration),
    'Call SID': meta.call_sid,
    'QA review state': (before || after) && `${before || 'none'} -> ${after || 'none'}`,
    'Stale reason': meta.stale_reason,
    'Strategy state': meta.strategy_state,
    'Throttle until': meta.throttle_until && formatCrmTimestamp(meta.throttle_until, zone),
  }
  return Object.entries(values).flatMap(([label, value]) => (value ? `${label}: ${value}` : []))
}
