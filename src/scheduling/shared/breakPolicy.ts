// The break rule of a shift or template, and its way to and from the break fields of their forms.
import { isRecord } from '@/core/isRecord'
import { latinDigits } from '@/core/latinDigits'

export const breakModeOptions = [
  { value: 'none', label: 'Manual' },
  { value: 'fixed', label: 'Fixed time' },
  { value: 'window', label: 'Window' },
  { value: 'stagger', label: 'Auto-stagger' },
] as const

type BreakMode = (typeof breakModeOptions)[number]['value']

/** Times are "HH:mm". */
export interface BreakPolicy {
  mode: Exclude<BreakMode, 'none'>
  length_minutes?: number | null
  start_time?: string
  end_time?: string
  window_start?: string
  window_end?: string
  latest_start?: string
  /** The most employees on break at once. */
  max_simultaneous?: number | null
  /** Rotates the slots each time. Stored policies may say so under one of the three other names. */
  shuffle?: boolean
  rotate_slots?: boolean
  rotate?: boolean
  rotate_employees?: boolean
  paid?: boolean
  /** The slot that the back end gave the employee. */
  generated_slot?: { start: string; end: string } | null
}

export const breakFormDefaults = {
  breakMode: 'none' as BreakMode,
  breakRotate: false,
  breakLength: '',
  breakFixedStart: '',
  breakFixedEnd: '',
  breakWindowStart: '',
  breakWindowEnd: '',
  breakLatestStart: '',
  breakMaxSimultaneous: '',
}

type BreakPolicyForm = typeof breakFormDefaults

export interface BreakForm extends BreakPolicyForm {
  breakStart: string
  breakEnd: string
  /** A number as it was loaded, a text once it is typed. */
  breakMinutes: string | number
  breakPaid: boolean
}

export interface BreakFields {
  /** Null takes a stored one away. */
  break_start?: string | null
  break_end?: string | null
  break_minutes?: number
  break_paid: boolean
  break_policy?: BreakPolicy
}

const wholeNumber = (typed: string | number) => Number.parseInt(latinDigits(String(typed)), 10)

/** Keeps the texts that are not empty and the numbers above 0. */
const filled = <Fields extends Record<string, string | number>>(fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).filter(([, value]) => (typeof value === 'number' ? value > 0 : value)),
  ) as Partial<Fields>

function fieldsOfMode(form: BreakForm): Partial<BreakPolicy> {
  const window = { window_start: form.breakWindowStart, window_end: form.breakWindowEnd }
  switch (form.breakMode) {
    case 'fixed':
      return filled({
        start_time: form.breakFixedStart || form.breakStart,
        end_time: form.breakFixedEnd || form.breakEnd,
      })
    case 'window':
      return filled({ ...window, latest_start: form.breakLatestStart })
    case 'stagger':
      return {
        ...filled({ ...window, max_simultaneous: wholeNumber(form.breakMaxSimultaneous) }),
        shuffle: form.breakRotate,
      }
    default:
      return {}
  }
}

/** Null for a manual break. */
export function buildBreakPolicy(form: BreakForm, paid?: boolean): BreakPolicy | null {
  if (!form.breakMode || form.breakMode === 'none') return null
  return {
    mode: form.breakMode,
    ...filled({ length_minutes: wholeNumber(form.breakLength || form.breakMinutes) }),
    ...fieldsOfMode(form),
    ...(paid !== undefined && { paid }),
  }
}

export function readBreakPolicyForm(stored: unknown): BreakPolicyForm {
  const policy: Partial<BreakPolicy> = isRecord(stored) ? stored : {}
  return {
    breakMode: policy.mode || 'none',
    breakRotate: Boolean(policy.rotate_slots || policy.shuffle || policy.rotate || policy.rotate_employees),
    breakLength: String(policy.length_minutes ?? ''),
    breakFixedStart: policy.start_time ?? '',
    breakFixedEnd: policy.end_time ?? '',
    breakWindowStart: policy.window_start ?? '',
    breakWindowEnd: policy.window_end ?? '',
    breakLatestStart: policy.latest_start ?? '',
    breakMaxSimultaneous: String(policy.max_simultaneous ?? ''),
  }
}

/** The shift or template form after the user changed a break field, with the fields that follow from it. */
export function editBreakForm<Form extends BreakForm>(form: Form, change: Partial<BreakForm>): Form {
  const edited = { ...form, ...(change.breakMode !== undefined && breakFormDefaults), ...change }
  if (change.breakMinutes !== undefined) edited.breakLength = String(change.breakMinutes)
  // A stored fixed policy holds times of its own, which would win over the ones just typed.
  if (edited.breakMode === 'fixed') {
    edited.breakFixedStart = change.breakStart ?? edited.breakFixedStart
    edited.breakFixedEnd = change.breakEnd ?? edited.breakFixedEnd
  }
  return edited
}

/** A shift's request body with the form's break added; the break is dated on the day on which the shift starts. */
export function applyBreakFields<Body extends object>(body: Body, date: string, form: BreakForm): Body & BreakFields {
  const dated = (time: string) => (!time || time.includes('T') ? time : `${date}T${time}`)
  // A loaded 0 means that no length was ever set, while a typed "0" is sent.
  const minutes = form.breakMinutes ? wholeNumber(form.breakMinutes) : Number.NaN
  const policy = buildBreakPolicy(form, form.breakPaid)
  return {
    ...body,
    ...filled({ break_start: dated(form.breakStart), break_end: dated(form.breakEnd) }),
    ...(!Number.isNaN(minutes) && { break_minutes: minutes }),
    break_paid: form.breakPaid,
    ...(policy && { break_policy: policy }),
  }
}
