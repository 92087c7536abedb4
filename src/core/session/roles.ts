export type AppRole = 'manager' | 'recruiter' | 'client'
export type Audience = 'manager' | 'employee' | 'client' | ''

interface RoleOption {
  value: 'owner' | 'employee' | 'customer'
  label: string
  description: string
  apiValue: AppRole
}

const customer: RoleOption = {
  value: 'customer',
  label: 'Customer',
  description: 'Book services or shop with your business',
  apiValue: 'client',
}
const employee: RoleOption = {
  value: 'employee',
  label: 'Employee',
  description: 'Access your schedule, shifts, or payroll',
  apiValue: 'recruiter',
}
const owner: RoleOption = {
  value: 'owner',
  label: 'Business Owner',
  description: 'Manage your company, team, and online bookings',
  apiValue: 'manager',
}

export const LOGIN_ROLE_OPTIONS = [customer, employee, owner]
export const REGISTER_ROLE_OPTIONS = [customer, owner]

export const loginRoleOption = (value: string) =>
  LOGIN_ROLE_OPTIONS.find((option) => option.value === value) ?? employee

const AUDIENCES: Record<string, Audience> = {
  manager: 'manager',
  owner: 'manager',
  employee: 'employee',
  recruiter: 'employee',
  client: 'client',
  customer: 'client',
}

/** One of three audiences for any of the names that a role goes by. */
export const roleAudience = (role: unknown): Audience => AUDIENCES[String(role ?? '').toLowerCase()] ?? ''

/** The role that is chosen at first: a client's for whoever comes from a tenant's site, else that of the last session. */
export function startRole(isVisitor: boolean, lastRole?: unknown): RoleOption['value'] {
  const last = LOGIN_ROLE_OPTIONS.find(({ value }) => roleAudience(value) === roleAudience(lastRole))
  return isVisitor ? 'customer' : (last?.value ?? 'owner')
}

/** Where a signed-in user of this role is at home in the application. */
export function roleHomePath(role: unknown): string {
  const name = String(role ?? '').toLowerCase()
  if (name === 'employee' || name === 'recruiter') return '/employee/my-time'
  return name === 'client' ? '/dashboard' : '/manager/dashboard'
}
