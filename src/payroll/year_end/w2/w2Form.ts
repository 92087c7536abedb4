/*
 * Describes a W-2 as it is stored and as it is edited, and converts between the two. A draft
 * begins in `newW2Of` from payroll's summary or in `w2DraftOf` from a stored form. `w2Body` later
 * compares the edited draft with the loaded one to settle the box values that go back.
 */
import type { Boxes, TaxForm } from '../yearEndForms'

/**
 * `as const` keeps the keys as literal types, and W2StateLocality is derived from them: an entry
 * added here also becomes a required key of each state row.
 */
export const STATE_FIELDS = [
  { key: 'state_code', label: 'State' },
  { key: 'box15', label: 'Box 15' },
  { key: 'box16', label: 'Box 16' },
  { key: 'box17', label: 'Box 17' },
  { key: 'box18', label: 'Box 18' },
  { key: 'box19', label: 'Box 19' },
  { key: 'box20', label: 'Box 20 – Locality' },
] as const

export type W2StateLocality = Record<(typeof STATE_FIELDS)[number]['key'], string>

/** What the form dialog edits. */
export interface W2Draft {
  employee_id: number
  year: number
  json_boxes: Boxes
  state_localities: W2StateLocality[]
}

export interface W2Form extends TaxForm {
  year: number
  state_localities?: W2StateLocality[] | null
}

export interface W2EmployeeSummary {
  employee: { id: number; name?: string; ssn?: string | null; address?: string | null }
  company?: { name?: string; employer_ein?: string | null; address?: string | null }
  box_summary?: Boxes
}

export const BOX_NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 14, 16, 17]
/**
 * True for 9, 10 and 11; the neighbours 8 and 14 in BOX_NUMBERS are not text boxes.
 */
export const isTextBox = (number: number) => number >= 9 && number <= 11

export const BOX_13 = [
  { key: 'box13_statutory_employee', label: 'Statutory Employee' },
  { key: 'box13_retirement_plan', label: 'Retirement Plan' },
  { key: 'box13_sick_pay', label: 'Third-party Sick Pay' },
]

/**
 * The boxes are copied, so edits to the draft's boxes leave the summary alone; a missing box
 * summary gives an empty object.
 */
export const newW2Of = ({ employee, box_summary }: W2EmployeeSummary, year: number): W2Draft => ({
  employee_id: employee.id,
  year,
  json_boxes: { ...box_summary },
  state_localities: [],
})

/**
 * Spreads the whole form, so fields beyond W2Draft, such as `id` and `status`, travel along in the
 * object. Null or absent boxes and state rows become empty ones, which later code can read without
 * checks.
 */
export const w2DraftOf = (form: W2Form): W2Draft => ({
  ...form,
  json_boxes: form.json_boxes ?? {},
  state_localities: form.state_localities ?? [],
})

/** An amount that was emptied or set to zero is stored as the empty text; untouched boxes go back as they came. */
export function w2Body(draft: W2Draft, loaded: W2Draft): W2Draft {
  // With box1 loaded as 500 and box2 as 0, clearing box1 gives '' while an untouched box2 stays 0.
  // The comparison is strict, so a typed '500' counts as changed and is returned as text.
  const stored = ([key, value]: [string, Boxes[string]]) => [
    key,
    value === loaded.json_boxes[key] ? value : value || '',
  ]
  return { ...draft, json_boxes: Object.fromEntries(Object.entries(draft.json_boxes).map(stored)) }
}

/**
 * State CA with box15 "12", box16 "5000" and no locality reads "CA-No loc: 12 /5000".
 */
export const stateLine = ({ state_code, box15, box16, box20 }: Partial<W2StateLocality>) =>
  `${state_code ?? ''}-${box20 || 'No loc'}: ${box15 ?? ''} /${box16 ?? ''}`
