import { isKnownTimezone, resolveTimezone } from '@/core/dates/zones'
import { REGISTER_ROLE_OPTIONS } from '@/core/session/roles'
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

export const newRegistration = (): Registration => ({
  firstName: '',
  lastName: '',
  email: '',
  phone: '',
  password: '',
  confirmation: '',
  timezone: resolveTimezone(),
  role: 'owner',
  hasAgreed: false,
})

const PASSWORD_RULES = [/^.{8,}$/s, /[A-Z]/, /[a-z]/, /[0-9]/, /[^A-Za-z0-9]/]

export const isStrongPassword = (password: string) => PASSWORD_RULES.every((rule) => rule.test(password))

export function isComplete({ password, confirmation, timezone, hasAgreed, ...texts }: Registration): boolean {
  const isFilled = Object.values(texts).every(Boolean)
  return isFilled && isStrongPassword(password) && password === confirmation && isKnownTimezone(timezone) && hasAgreed
}

export const registrationRole = (value: string) =>
  REGISTER_ROLE_OPTIONS.find((option) => option.value === value)?.apiValue ?? 'manager'

export function registrationRequest(registration: Registration, site: string): RegistrationRequest {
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
