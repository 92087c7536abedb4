/*
 * Turns a picked reference into changes of the form, the form into the body that is sent, and a
 * saved lock date into a warning. Keys in the body are those of the form with `default_` in front.
 */
import { daysBetween } from '@/core/dates/formatDate'
import { localizedTime } from '@/core/i18n/localizedTime'
import type { ExportDefaults } from '../accountingRecords'
import { entryOf, type Reference } from './accountingService'

const WARNING_DAYS = 7

/**
 * Stores the entry's own id, which may be a number, instead of the select's text. An id that is
 * not listed, such as the empty one, is kept with an empty name.
 */
export function referenceChanges({ key, entries, clears }: Reference, id: string): ExportDefaults {
  const entry = entryOf(entries, id)
  return {
    [`${key}_id`]: entry?.id ?? id,
    [`${key}_name`]: entry?.name ?? '',
    ...(clears && { [`${clears}_id`]: '', [`${clears}_name`]: '' }),
  }
}

export const defaultsBody = (
  form: ExportDefaults,
  references: readonly Reference[],
  unset: null | '',
): ExportDefaults => ({
  ...Object.fromEntries(
    references.flatMap(({ key }) => [
      [`default_${key}_id`, form[`${key}_id`] || unset],
      [`default_${key}_name`, form[`${key}_name`] || ''],
    ]),
  ),
  lock_exports_before: form.lock_exports_before || unset,
  allow_backdated_exports: Boolean(form.allow_backdated_exports),
})

/** Of the saved defaults: a lock date that has passed, or that comes within a week. */
export function lockExportsWarning(
  { lock_exports_before: lockDate, allow_backdated_exports }: ExportDefaults,
  today: string,
) {
  if (!lockDate || allow_backdated_exports) return null
  const days = daysBetween(today, String(lockDate))
  // A lock date two days ago gives -2 and an error; today gives 0 and seven days ahead gives 7,
  // both warnings; 8 gives none.
  if (Number.isNaN(days) || days > WARNING_DAYS) return null
  return { severity: days < 0 ? 'error' : 'warning', date: localizedTime(lockDate) } as const
}
