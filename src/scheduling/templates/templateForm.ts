// The form of the shift page's template editor.
import { UserError } from '@/core/http/errorMessage'
import { latinDigits } from '@/core/latinDigits'
import { type BreakForm, breakFormDefaults, buildBreakPolicy, readBreakPolicyForm } from '../shared/breakPolicy'
import { type ShiftTemplate, type TemplateListEntry, templateDayNumbers } from '../shared/shiftTemplate'
import type { ShiftTemplateBody } from '../shared/shiftTemplatesApi'

export interface TemplateForm extends BreakForm {
  /** Null for a new template. */
  id: number | null
  label: string
  start: string
  end: string
  /**
   * Day names as the form shows them; `templateBody` turns them into numbers when it builds the
   * request.
   */
  days: string[]
}

/**
 * The explicit fields follow the spread and so win over `breakFormDefaults`. The object is shared
 * by every new form, so updates must copy it, not write into it.
 */
export const newTemplateForm: TemplateForm = {
  ...breakFormDefaults,
  id: null,
  label: '',
  start: '',
  end: '',
  days: [],
  breakStart: '',
  breakEnd: '',
  breakMinutes: '',
  breakPaid: false,
}

export function breakFormOfTemplate({
  breakPolicy,
  breakStart,
  breakEnd,
  breakMinutes,
  breakPaid,
}: TemplateListEntry): BreakForm {
  const rule = readBreakPolicyForm(breakPolicy)
  // The template's own break fields override those read from the policy. Only the minutes fall
  // back: empty or 0 gives way to the policy's `breakLength`.
  return { ...rule, breakStart, breakEnd, breakPaid, breakMinutes: breakMinutes || rule.breakLength }
}

export function formOfTemplate(entry: TemplateListEntry): TemplateForm {
  const { id, label, start, end, days } = entry
  return { ...breakFormOfTemplate(entry), id, label, start, end, days }
}

/** The type and the role, which this form does not show, stay those of the stored template. */
export function templateBody(form: TemplateForm, stored?: ShiftTemplate): ShiftTemplateBody {
  // Label, both times and at least one day are required; a label of spaces alone counts as empty.
  // The break fields may stay blank.
  if (!form.label.trim() || !form.start || !form.end || !form.days.length)
    throw new UserError('Please fill all template fields.')
  // `parseInt` reads only Latin digits, hence the conversion first. "30" gives 30, while an empty
  // field gives NaN, which is sent as null; a typed 0 stays 0.
  const minutes = Number.parseInt(latinDigits(String(form.breakMinutes)), 10)
  const policy = buildBreakPolicy(form, form.breakPaid)
  // Without a stored template the type is "private". Empty break times go out as null, and
  // `break_policy` is left out altogether when no policy was built.
  return {
    name: form.label,
    start_time: form.start,
    end_time: form.end,
    days: templateDayNumbers(form.days),
    template_type: stored?.template_type ?? 'private',
    role: stored?.role,
    break_start: form.breakStart || null,
    break_end: form.breakEnd || null,
    break_minutes: Number.isNaN(minutes) ? null : minutes,
    break_paid: form.breakPaid,
    ...(policy && { break_policy: policy }),
  }
}

/** "Opening (08:00 - 16:00 on Mon, Tue) • Break 12:00–12:30 (unpaid)" */
export function describeTemplate({
  label,
  start,
  end,
  days,
  breakStart,
  breakEnd,
  breakMinutes,
  breakPaid,
}: TemplateListEntry) {
  const pattern = `${label} (${start} - ${end} on ${days.join(', ')})`
  if (!breakStart && !breakMinutes) return pattern
  // A start time takes precedence over the minutes. With no start and 30 minutes the text reads
  // "Break 30 min (unpaid)".
  const pause = breakStart ? `${breakStart}–${breakEnd}` : `${breakMinutes} min`
  return `${pattern} • Break ${pause} (${breakPaid ? 'paid' : 'unpaid'})`
}
