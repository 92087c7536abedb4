/*
 * Translates an employee record between the server's shape and the form's, and checks what is
 * typed or attached. profileBody fills the payroll fields, profileFormOf builds on it and adds
 * flat address fields, and withAnswer runs the answer of a save through profileFormOf again. The
 * remaining functions are pure checks that give back texts or cleaned input.
 */
import type { employeeRecordTexts } from '@/core/i18n/resources/en/manager.employeeRecord'
import { fill } from '@/core/i18n/useTexts'
import { staffFileUrl } from '../shared/absoluteMediaUrl'
import type { Employee } from '../shared/employee'

export const amountNames = [
  'default_garnishment',
  'default_union_dues',
  'default_medical_insurance',
  'default_dental_insurance',
  'default_life_insurance',
  'default_retirement_amount',
  'default_deduction',
  'default_parental_insurance',
] as const

/** The whole record, with what payroll reads of it never left empty. */
export const profileBody = (record: Employee): Employee => ({
  ...record,
  ...Object.fromEntries(amountNames.map((name) => [name, Number(record[name]) || 0])),
  cpp_exempt: Boolean(record.cpp_exempt),
  ei_exempt: Boolean(record.ei_exempt),
  union_member: Boolean(record.union_member),
  default_pay_frequency: record.default_pay_frequency ?? '',
  default_pay_cycle: record.default_pay_cycle ?? '',
})

/** The address is edited, and sent back, in flat fields. */
export const profileFormOf = (record: Employee): Employee => ({
  ...profileBody(record),
  address_street: record.address?.street ?? '',
  address_city: record.address?.city ?? '',
  address_state: record.address?.state ?? '',
  address_zip: record.address?.zip ?? '',
  public_bio: record.public_bio ?? '',
  public_video_url: record.public_video_url ?? '',
  public_meet_token: record.public_meet_token ?? '',
  role: record.role ?? '',
  profile_image_url: staffFileUrl(record.profile_image_url),
})

/** The edited record under a save's answer, which may leave out any field. */
export function withAnswer(edited: Employee, answer: Partial<Employee>): Employee {
  // profileFormOf fills the flat fields from the nested address and overwrites whatever they held.
  // The edited flat values are therefore wrapped into an address when the answer has none;
  // otherwise the typed street would be lost.
  const { address_street: street, address_city: city, address_state: state, address_zip: zip } = edited
  const merged = profileFormOf({
    ...edited,
    ...answer,
    address: answer.address ?? { street, city, state, zip },
    default_pay_frequency: answer.default_pay_frequency ?? edited.default_pay_frequency,
    default_pay_cycle: answer.default_pay_cycle ?? edited.default_pay_cycle,
  })
  // The nested address made up above served only to fill the flat fields, so the answer's or the
  // record's own one is put back.
  return { ...merged, address: answer.address ?? edited.address }
}

/**
 * Matches only "us" and "usa" in any case; "United States" or a missing country gives false.
 */
export const isAmerican = (country?: string) => /^usa?$/i.test(country ?? '')

/**
 * For Canada, "k1a-0b1" is stripped to "K1A0B1" and becomes "K1A 0B1"; a half-typed "k1a" stays
 * "K1A", because trim removes the space after it. More than six characters are left without a
 * space. For other countries only the case changes.
 */
export function postalCodeOf(typed: string, country?: string) {
  if (country !== 'Canada') return typed.toUpperCase()
  const code = typed.toUpperCase().replace(/[^A-Z0-9]/g, '')
  return code.length > 6 ? code : `${code.slice(0, 3)} ${code.slice(3)}`.trim()
}

type Texts = typeof employeeRecordTexts.english

/**
 * A condition that does not hold leaves false or undefined in the list, and the filter keeps the
 * strings alone. The order here decides which three the snapshot shows as chips.
 */
export const attentionItems = (record: Employee, hasNoDocuments: boolean, missing: Texts['missing']) =>
  [
    !record.department_id && missing.department,
    !record.hire_date && missing.hireDate,
    !record.sin && missing.sin,
    !record.insurance_number && missing.insuranceNumber,
    record.allow_public_booking && !record.profile_image_url && missing.image,
    hasNoDocuments && missing.documents,
  ].filter((item) => typeof item === 'string')

export const DOCUMENT_EXTENSIONS = ['doc', 'docx', 'csv', 'xls', 'xlsx', 'png', 'jpg', 'jpeg']

export const MAX_DOCUMENTS = 7

/**
 * Gives the first problem found, in the order count, type, size, or undefined when the file may be
 * added. stored is the number before this file, so a seventh is accepted at 6 and refused at 7. A
 * file of exactly 2,097,152 bytes still passes.
 */
export function documentProblem(
  { name, size }: Pick<File, 'name' | 'size'>,
  stored: number,
  problems: Texts['documents']['problems'],
) {
  if (stored >= MAX_DOCUMENTS) return fill(problems.tooMany, { count: MAX_DOCUMENTS })
  if (!['pdf', ...DOCUMENT_EXTENSIONS].some((extension) => name.toLowerCase().endsWith(`.${extension}`)))
    return problems.type
  return size > 2 * 1024 * 1024 ? problems.tooLarge : undefined
}
