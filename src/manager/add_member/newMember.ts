/*
 * Defines what a new member consists of, when the values are acceptable, and what is sent. The
 * form starts from emptyMember, from which the types are derived; memberProblems checks the typed
 * values, and newMemberBody cleans them for the request. Checks trim for themselves and change
 * nothing, so the body must trim again.
 */
import { isKnownTimezone, resolveTimezone } from '@/core/dates/zones'
import { meetsTeamMemberPasswordRule, teamMemberPasswordRule } from '../common/teamMemberRules'

/** The form's values, under the back end's names. */
export const emptyMember = (role = 'recruiter') => ({
  first_name: '',
  last_name: '',
  email: '',
  phone: '',
  role,
  department_id: null as number | null,
  timezone: resolveTimezone(),
  address_street: '',
  address_city: '',
  address_state: '',
  address_zip: '',
  password: '',
  password_confirm: '',
  agreed_to_terms: false,
})

export type NewMember = ReturnType<typeof emptyMember>

type MemberProblems = Partial<Record<keyof NewMember, string>>

/**
 * One point for each kind of character and one for twelve characters or more. This is advice only:
 * "abcdefghijk1" scores 3 and reads "Medium", but the password rule refuses it for want of a
 * capital and a symbol.
 */
export function passwordStrength(password: string) {
  const merits = [/[A-Z]/, /[a-z]/, /\d/, /[^A-Za-z\d]/, /.{12}/].filter((merit) => merit.test(password)).length
  if (merits >= 4) return 'Strong'
  return merits === 3 ? 'Medium' : 'Weak'
}

/**
 * Returns an entry for each field with a problem, so an empty object means that the member can be
 * sent.
 */
export function memberProblems(member: NewMember): MemberProblems {
  const [email, zone] = [member.email.trim(), member.timezone.trim()]
  const problems: MemberProblems = {}
  if (!member.first_name.trim()) problems.first_name = 'Required'
  if (!member.last_name.trim()) problems.last_name = 'Required'
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) problems.email = email ? 'Invalid email' : 'Email required'
  // A blank zone passes, because newMemberBody replaces it with the default.
  if (zone && !isKnownTimezone(zone)) problems.timezone = 'This timezone is not known. Choose one from the list.'
  if (!meetsTeamMemberPasswordRule(member.password))
    problems.password = member.password ? teamMemberPasswordRule : 'Password required'
  if (member.password !== member.password_confirm) problems.password_confirm = 'Passwords must match'
  if (!member.agreed_to_terms) problems.agreed_to_terms = 'You must accept the terms'
  return problems
}

/**
 * The spread comes first so that the cleaned values replace the typed ones. What is not listed
 * below it goes as typed, above all the password, where a space may be meant.
 */
export const newMemberBody = (member: NewMember) => ({
  ...member,
  first_name: member.first_name.trim(),
  last_name: member.last_name.trim(),
  email: member.email.trim(),
  phone: member.phone.trim().slice(0, 20),
  timezone: member.timezone.trim() || resolveTimezone(),
  address_street: member.address_street.trim() || null,
  address_city: member.address_city.trim() || null,
  address_state: member.address_state.trim() || null,
  address_zip: member.address_zip.trim() || null,
  terms_version: '2025-11',
})

export type NewMemberBody = ReturnType<typeof newMemberBody>
