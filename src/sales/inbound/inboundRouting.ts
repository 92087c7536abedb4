/*
 * Defines the settings of inbound departments and rep mappings, and converts them in both
 * directions between stored record, form values and request body. A record goes through the form
 * function for editing and comes back through the body function for sending. The form side has no
 * gaps, which gives inputs a defined value, and the body side restores numbers, nulls and parsed
 * JSON. The joining of edits relies on both directions treating missing values alike.
 */
import { UserError } from '@/core/http/errorMessage'

export const RING_STRATEGIES = {
  first_available: 'First available',
  ordered_list: 'Ordered list',
  fixed_rep: 'Fixed rep',
} as const

/** What a department's save sends. */
export interface DepartmentSettings {
  label: string
  ivr_digit: string
  is_active: boolean
  greeting_text: string
  queue_enabled: boolean
  queue_timeout_seconds: number
  ring_strategy: keyof typeof RING_STRATEGIES
  fixed_rep_id: number | null
  fallback_department_key: string | null
  fallback_to_voicemail: boolean
  voicemail_enabled: boolean
  voicemail_text: string
  after_hours_text: string
  /** Any JSON value: its shape is the back end's. */
  business_hours_json: unknown
  sort_order: number
}

/**
 * Any setting may be absent from a stored department; `departmentForm` fills the gaps.
 */
export interface InboundDepartment extends Partial<DepartmentSettings> {
  id: number
  department_key: string
}

interface MappingSettings {
  /** Lower rings first. */
  priority: number
  is_primary: boolean
  is_active: boolean
}

/** A rep's place in a department. */
export interface InboundMapping extends Partial<MappingSettings> {
  id: number
  sales_rep_id: number
  sales_rep_name?: string | null
  department_key: string
}

/**
 * Missing hours become "{}", which `parseBusinessHours` reads back as an empty object.
 */
const formatBusinessHoursJson = (hours: unknown) => JSON.stringify(hours ?? {}, null, 2)

/**
 * Blank text counts as an empty object. Only the syntax is checked, so a list or a number passes
 * as well. Broken JSON throws, and because `departmentBody` calls this, no body is built from it.
 */
function parseBusinessHours(text: string): unknown {
  try {
    return JSON.parse(text.trim() || '{}')
  } catch {
    throw new UserError('Business hours JSON must be valid JSON.')
  }
}

/**
 * Ids become strings for the selects, with '' for none. The casts to `number | null` widen the
 * type because a number field can be empty while someone edits it. A missing timeout starts at 25,
 * and missing flags read as false.
 */
export const departmentForm = (department: InboundDepartment) => ({
  label: department.label ?? '',
  ivr_digit: department.ivr_digit ?? '',
  is_active: Boolean(department.is_active),
  greeting_text: department.greeting_text ?? '',
  queue_enabled: Boolean(department.queue_enabled),
  queue_timeout_seconds: (department.queue_timeout_seconds ?? 25) as number | null,
  ring_strategy: department.ring_strategy || 'first_available',
  fixed_rep_id: String(department.fixed_rep_id ?? ''),
  fallback_department_key: department.fallback_department_key ?? '',
  fallback_to_voicemail: Boolean(department.fallback_to_voicemail),
  voicemail_enabled: Boolean(department.voicemail_enabled),
  voicemail_text: department.voicemail_text ?? '',
  after_hours_text: department.after_hours_text ?? '',
  business_hours_json: formatBusinessHoursJson(department.business_hours_json),
  sort_order: (department.sort_order ?? 0) as number | null,
})

export type DepartmentForm = ReturnType<typeof departmentForm>

/**
 * The later keys override the spread form values. A rep id of '12' becomes 12, while '' becomes 0
 * and then null. An emptied timeout is sent as 0, not as the 25 that the form shows for a missing
 * one.
 */
export const departmentBody = (form: DepartmentForm): DepartmentSettings => ({
  ...form,
  queue_timeout_seconds: form.queue_timeout_seconds ?? 0,
  fixed_rep_id: Number(form.fixed_rep_id) || null,
  fallback_department_key: form.fallback_department_key || null,
  business_hours_json: parseBusinessHours(form.business_hours_json),
  sort_order: form.sort_order ?? 0,
})

export const mappingForm = ({ priority, is_primary, is_active }: InboundMapping) => ({
  priority: (priority ?? 0) as number | null,
  is_primary: Boolean(is_primary),
  is_active: Boolean(is_active),
})

export type MappingForm = ReturnType<typeof mappingForm>

/**
 * Picks its fields by name, so further values in a larger form, such as the rep id of a new
 * mapping, stay out of the result.
 */
export const mappingBody = ({ priority, is_primary, is_active }: MappingForm): MappingSettings => ({
  priority: priority ?? 0,
  is_primary,
  is_active,
})

/**
 * `filter` makes a new array, so the in-place sort leaves the caller's list, which may be cached
 * query data, untouched. A missing priority counts as 0: priorities 2, none and 1 come out as
 * none, 1, 2. Equal ones keep their given order.
 */
export const mappingsOf = (key: string, mappings: readonly InboundMapping[]) =>
  mappings.filter(({ department_key }) => department_key === key).sort((a, b) => (a.priority ?? 0) - (b.priority ?? 0))
