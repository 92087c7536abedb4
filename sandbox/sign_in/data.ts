import type { Backend } from '../core/backend'

export interface Company {
  id: number
  slug: string
  name: string
  description: string
  email: string
  phone: string
  address: string
  city: string
  country_code: string
  currency: string
  timezone: string
  /** The tenant's own domain, when it has one. */
  custom_domain: string | null
  disabled?: boolean
}

export interface Account {
  id: number
  email: string
  password: string
  first_name: string
  last_name: string
  phone: string
  /** `admin` and `rep` are the platform's own staff and belong to no company. */
  role: 'manager' | 'recruiter' | 'client' | 'admin' | 'rep'
  company_id: number | null
  timezone: string
  disabled?: boolean
  /** The password is temporary and must be replaced at the next sign-in. */
  must_change_password?: boolean
}

declare module '../core/store' {
  interface Tables {
    companies: Company
    accounts: Account
  }
}

export const SUNRISE_ID = 1
export const BLANK_ID = 2

export function seedCompanies({ store, password }: Backend) {
  const companies = store.table('companies')
  companies.insert({
    id: SUNRISE_ID,
    slug: 'sunrise-studio',
    name: 'Sunrise Studio',
    description: 'Hair, skin and movement under one bright roof.',
    email: 'hello@sunrise-studio.test',
    phone: '+1 416 555 0134',
    address: '48 Harbour Lane',
    city: 'Toronto',
    country_code: 'CA',
    currency: 'CAD',
    timezone: 'America/Toronto',
    custom_domain: 'sunrise-studio.test',
  })
  companies.insert({
    id: BLANK_ID,
    slug: 'blank-studio',
    name: 'Blank Studio',
    description: '',
    email: 'owner@blank-studio.test',
    phone: '',
    address: '',
    city: 'Toronto',
    country_code: 'CA',
    currency: 'CAD',
    timezone: 'America/Toronto',
    custom_domain: null,
  })

  const accounts = store.table('accounts')
  const add = (email: string, name: string, role: Account['role'], extra: Partial<Account> = {}) => {
    const [first_name = '', last_name = ''] = name.split(' ')
    const company_id = role === 'admin' || role === 'rep' ? null : SUNRISE_ID
    const contact = { phone: '+1 416 555 0100', timezone: 'America/Toronto' }
    accounts.insert({ email, password, first_name, last_name, role, company_id, ...contact, ...extra })
  }
  add('manager@demo.test', 'Maya Okafor', 'manager')
  add('employee@demo.test', 'Elias Berg', 'recruiter')
  add('client@demo.test', 'Clara Novak', 'client')
  add('admin@demo.test', 'Ada Lindqvist', 'admin')
  add('rep@demo.test', 'Remy Castillo', 'rep')
  add('newcomer@demo.test', 'Nora Feld', 'recruiter', { must_change_password: true })
  add('owner@blank-studio.test', 'Bruno Weiss', 'manager', { company_id: BLANK_ID })
}
