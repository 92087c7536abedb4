import type { StaffAccessFlags } from '@/core/session/useCurrentUser'
import type { Backend } from '../core/backend'
import type { OfTenant } from '../core/store'
import type { Account } from './companies'

/** One person who works for a tenant: the account's owner, the public site's provider and the manager's "recruiter". */
export interface StaffMember extends OfTenant, StaffAccessFlags {
  account_id: number | null
  first_name: string
  last_name: string
  full_name: string
  email: string
  phone: string
  timezone: string
  status: 'active' | 'inactive'
  department_id: number | null
  /** The public title, such as "Senior stylist". */
  role: string
  bio: string
  specialties: string[]
  profile_image_url: string
  service_ids: number[]
  allow_public_booking: boolean
  public_meet_token: string | null
  hire_date: string
  hourly_rate: number
  country: 'Canada' | 'USA'
  province: string
  /** What else the profile editor keeps: address, insurance numbers, recurring deductions. */
  profile: Record<string, unknown>
}

declare module '../core/store' {
  interface Tables {
    staff: StaffMember
  }
}

type NewStaffMember = Pick<StaffMember, 'company_id' | 'first_name' | 'last_name' | 'email'> & Partial<StaffMember>

const nameOf = ({ first_name, last_name }: Pick<StaffMember, 'first_name' | 'last_name'>) =>
  `${first_name} ${last_name}`.trim()

function accountFields({ email, first_name, last_name, phone, timezone, company_id, is_manager, status }: StaffMember) {
  const role: Account['role'] = is_manager ? 'manager' : 'recruiter'
  return { email, first_name, last_name, phone, timezone, company_id, role, disabled: status !== 'active' }
}

/** Adds somebody to a team; with a password they can sign in. */
export function hire({ store, now }: Backend, fields: NewStaffMember, password?: string): StaffMember {
  const staff = store.table('staff')
  const { timezone = 'UTC', country_code } = store.table('companies').get(fields.company_id) ?? {}
  const hired = staff.insert({
    account_id: null,
    phone: '',
    timezone,
    status: 'active',
    department_id: null,
    role: '',
    bio: '',
    specialties: [],
    profile_image_url: '',
    service_ids: [],
    allow_public_booking: false,
    public_meet_token: null,
    hire_date: fields.hire_date ?? now().setZone(timezone).toISODate() ?? '',
    hourly_rate: 0,
    country: country_code === 'US' ? 'USA' : 'Canada',
    province: 'ON',
    profile: {},
    is_manager: false,
    can_manage_onboarding: false,
    can_manage_onboarding_limited: false,
    can_manage_shifts: false,
    can_collect_payments_self: false,
    can_manage_payroll: false,
    ...fields,
    full_name: nameOf(fields),
  })
  if (!password) return hired
  const account = store.table('accounts').insert({ ...accountFields(hired), password })
  return staff.update(hired.id, { account_id: account.id }) as StaffMember
}

/** Changes a staff record, and with it the account: its address, its role, whether it may sign in. */
export function updateStaff({ store }: Backend, member: StaffMember, changes: Partial<StaffMember>): StaffMember {
  const saved = store
    .table('staff')
    .update(member.id, { ...changes, full_name: nameOf({ ...member, ...changes }) }) as StaffMember
  // The platform may have disabled the account: that outlasts every change but a new status.
  const { disabled, ...fields } = accountFields(saved)
  if (saved.account_id)
    store.table('accounts').update(saved.account_id, { ...fields, ...(changes.status && { disabled }) })
  return saved
}

export const staffOfAccount = ({ store }: Backend, account: Account) =>
  store.table('staff').find(({ account_id }) => account_id === account.id)

export const isActive = ({ status }: StaffMember) => status === 'active'

/** Those whom a tenant's site shows. */
export const isProvider = (member: StaffMember) =>
  isActive(member) && (member.service_ids.length > 0 || member.allow_public_booking)

/** The `Employee` that lists answer with; the private `profile` stays behind. */
export function employeeView({ account_id: _, profile: __, role: ___, bio, ...member }: StaffMember) {
  return { ...member, name: member.full_name, role: member.is_manager ? 'manager' : 'recruiter', public_bio: bio }
}

/** An employee as other records embed them. */
export const staffBrief = ({
  id,
  first_name,
  last_name,
  full_name,
  email,
  profile_image_url,
  department_id,
  timezone,
}: StaffMember) => ({
  id,
  first_name,
  last_name,
  full_name,
  name: full_name,
  email,
  profile_image_url,
  department_id,
  timezone,
})
