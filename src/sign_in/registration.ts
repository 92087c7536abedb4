/*
 * Holds the data of the registration form, tells what it still lacks and turns it into the back
 * end's request. registrationRequest does not run the checks itself and sends agreed_to_terms as
 * true whatever hasAgreed holds, so it may be called only once missingIn has returned an empty
 * list.
 */
import { isKnownTimezone, resolveTimezone } from '@/core/dates/zones'
import { REGISTER_ROLE_OPTIONS, startRole } from '@/core/session/roles'
import type { RegistrationRequest } from './shared/accountApi'

/** What a visitor fills in to open an account. */
export interface Registration {
  firstName: string
  lastName: string
  email: string
  phone: string
  password: string
  confirmation: string
  timezone: string
  role: string
  hasAgreed: boolean
}

export const newRegistration = (isVisitor: boolean): Registration => ({
  firstName: '',
  lastName: '',
  email: '',
  phone: '',
  password: '',
  confirmation: '',
  timezone: resolveTimezone(),
  role: startRole(isVisitor),
  hasAgreed: false,
})

/**
 * The s flag lets the dot match line breaks too, so any character counts toward the length. The
 * classes are plain ASCII, which makes every other character a symbol.
 */
const PASSWORD_RULES: [RegExp, string][] = [
  [/^.{8,}$/s, 'at least 8 characters'],
  [/[A-Z]/, 'a capital letter'],
  [/[a-z]/, 'a small letter'],
  [/[0-9]/, 'a number'],
  [/[^A-Za-z0-9]/, 'a symbol'],
]

/** What still keeps the account from being created, in the order of the form. */
export function missingIn(registration: Registration): string[] {
  const { password, confirmation } = registration
  // The order here is the order of the result. The rules are skipped for an empty password, which
  // is then named just once, whereas 'abc' fails four of them: length, capital letter, number and
  // symbol.
  const checks: [isMissing: boolean, name: string][] = [
    [!registration.firstName, 'first name'],
    [!registration.lastName, 'last name'],
    [!registration.email, 'email'],
    [!registration.phone, 'phone'],
    [!password, 'password'],
    ...PASSWORD_RULES.map(([rule, name]): [boolean, string] => [
      password !== '' && !rule.test(password),
      `${name} in the password`,
    ]),
    [password !== confirmation, 'the same password again'],
    [!isKnownTimezone(registration.timezone), 'timezone'],
    [!registration.role, 'role'],
    [!registration.hasAgreed, 'your agreement'],
  ]
  return checks.flatMap(([isMissing, name]) => (isMissing ? name : []))
}

/**
 * A value that matches none of the options is registered as 'manager'.
 */
export const registrationRole = (value: string) =>
  REGISTER_ROLE_OPTIONS.find((option) => option.value === value)?.apiValue ?? 'manager'

export function registrationRequest(registration: Registration, site: string): RegistrationRequest {
  // The role is compared in its API form, after the mapping. The site goes along for a client
  // only; another role or an empty site makes company_slug undefined.
  const role = registrationRole(registration.role)
  return {
    first_name: registration.firstName,
    last_name: registration.lastName,
    email: registration.email,
    phone: registration.phone,
    password: registration.password,
    password_confirm: registration.confirmation,
    timezone: registration.timezone,
    role,
    company_slug: (role === 'client' && site) || undefined,
    agreed_to_terms: true,
    terms_version: '2025-11',
    terms_agreed_at: new Date().toISOString(),
  }
}
