/*
 * Creates the three demo companies, the accounts that are not staff, and the people who work
 * there. Companies come first, then accounts, then staff, so that each record points to a company
 * that already exists. Staff go through hire, which is also handed the shared password and gives
 * back a record with an account id. The studio gets its whole team from sunriseTeam.ts, the other
 * two companies one manager each.
 */
import type { Backend } from '../../core/backend'
import { daysLater } from '../../core/zoneDay'
import { type Account, BLANK_ID, CHAIN_ID, SUNRISE_ID } from '../companies'
import { hire, type StaffMember } from '../staff'
import { departments, OFFICE_DEPARTMENT, office, providers } from './sunriseTeam'

const TORONTO = { city: 'Toronto', country_code: 'CA', currency: 'CAD', timezone: 'America/Toronto' }
/**
 * Spread before a company's own fields, so anything it does set wins over these blanks.
 */
const UNFILLED = { description: '', phone: '', address: '', custom_domain: null }

/** The demo accounts among the providers, by staff id; the others sign in under their first names. */
const ADDRESSES: Record<number, string> = { 1: 'manager@demo.test', 2: 'employee@demo.test', 3: 'colleague@demo.test' }

const names = (name: string) => {
  // Only the first two words count: a third would be dropped, and a single word leaves the last
  // name empty.
  const [first_name = '', last_name = ''] = name.split(' ')
  return { first_name, last_name }
}

export function seedTenants(backend: Backend) {
  const { store, password } = backend
  const companies = store.table('companies')
  companies.insert({
    ...TORONTO,
    id: SUNRISE_ID,
    slug: 'sunrise-studio',
    name: 'Sunrise Studio',
    description: 'Hair, skin and movement under one bright roof.',
    email: 'hello@sunrise-studio.test',
    phone: '+1 416 555 0134',
    address: '48 Harbour Lane',
    custom_domain: 'sunrise-studio.test',
  })
  companies.insert({
    ...TORONTO,
    ...UNFILLED,
    id: BLANK_ID,
    slug: 'blank-studio',
    name: 'Blank Studio',
    email: 'owner@blank-studio.test',
  })
  companies.insert({
    ...TORONTO,
    ...UNFILLED,
    id: CHAIN_ID,
    slug: 'harbor-chain',
    name: 'Harbor Chain',
    email: 'hello@harbor-chain.test',
    default_pay_frequency: 'monthly',
  })

  // For logins without a staff record; a null company belongs to no tenant, as with the admin and
  // the rep.
  const account = (id: number, email: string, name: string, role: Account['role'], company_id: number | null = null) =>
    store.table('accounts').insert({
      id,
      email,
      password,
      ...names(name),
      role,
      company_id,
      phone: '+1 416 555 0100',
      timezone: TORONTO.timezone,
    })
  account(3, 'client@demo.test', 'Clara Novak', 'client', SUNRISE_ID)
  account(4, 'admin@demo.test', 'Ada Lindqvist', 'admin')
  account(5, 'rep@demo.test', 'Remy Castillo', 'rep')

  seedSunriseTeam(backend)
  hire(backend, { company_id: BLANK_ID, ...names('Bruno Weiss'), email: 'blank@demo.test', is_manager: true }, password)
  hire(backend, { company_id: CHAIN_ID, ...names('Helen Marsh'), email: 'chain@demo.test', is_manager: true }, password)
}

function seedSunriseTeam(backend: Backend) {
  const { store, password, apiOrigin, now } = backend
  const company_id = SUNRISE_ID
  // Inserted in list order and without ids, because providers refer to their departments by
  // position, 1 to 4.
  for (const [name, description] of departments) store.table('departments').insert({ company_id, name, description })

  const today = now().toISODate() ?? ''
  // `fields` is spread last and may replace any default. Hire dates move 130 days per id: id 1
  // started 1770 days ago, id 13 only 210.
  const add = (id: number, name: string, email: string, fields: Partial<StaffMember>) => {
    const phone = `+1 416 555 01${String(id - 1).padStart(2, '0')}`
    return hire(
      backend,
      { id, company_id, ...names(name), email, phone, hire_date: daysLater(today, -1900 + id * 130), ...fields },
      password,
    )
  }

  providers.forEach(([name, role, drawing, department_id, bio], index) => {
    const id = index + 1
    // Ids missing from ADDRESSES get their lower-case first name as address, so two such providers
    // must not share one.
    add(id, name, ADDRESSES[id] ?? `${names(name).first_name.toLowerCase()}@sunrise-studio.test`, {
      role,
      bio,
      department_id,
      profile_image_url: `${apiOrigin}/pictures/${drawing}.svg`,
      hourly_rate: id === 1 ? 42 : 24 + id,
      is_manager: id === 1,
      allow_public_booking: id <= 2,
      public_meet_token: id === 1 ? 'meet-maya' : null,
    })
  })
  office.forEach(([name, email, role, more], index) => {
    // Ids carry on from the providers, 8 for the first entry, which is the numbering weeklyHours
    // uses.
    const { account_id } = add(providers.length + index + 1, name, email, {
      role,
      department_id: OFFICE_DEPARTMENT,
      ...more,
    })
    // Has to follow the hiring, since the account id is known only from its result.
    if (email === 'newcomer@demo.test') store.table('accounts').update(account_id ?? 0, { must_change_password: true })
  })
}
