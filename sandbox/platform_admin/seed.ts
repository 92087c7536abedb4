/*
 * Fills the sandbox with the platform's staff, one tenant's support tickets and the traces of that
 * tenant's people. `seedPlatformStaff` comes first, since the tickets are assigned to accounts
 * that it creates. Times are given as ages and counted back from the backend's clock, so the data
 * looks equally fresh whenever the sandbox starts. The tickets go through the same helpers that
 * the routes use, and their audit entries are written along with them.
 */
import { BLANK_ID, CHAIN_ID, NIGHTJAR_ID, SUNRISE_ID } from '../business/companies'
import type { Backend } from '../core/backend'
import { OWNER_ID, type StoredTicket, writeAudit } from './data'
import { accountByEmail, addPlatformAccount } from './platformAccounts'
import { aboutTicket, addMessage, addSession, openTicket } from './tickets'

/** The owner for whom the bench's thousands of records are made. */
export const BULK_OWNER = 'fleet@demo.test'

/**
 * `role` is left out here because `seedPlatformStaff` gives each of them 'admin'; `platform_role`
 * is what tells them apart. The disabled agent is there to show that such an account is refused.
 */
const STAFF = [
  { email: 'agent@demo.test', platform_role: 'platform_support', coverage: ['website', 'general'] },
  { email: 'operations@demo.test', platform_role: 'platform_admin' },
  { email: 'former-agent@demo.test', platform_role: 'platform_support', coverage: ['billing'], disabled: true },
  { email: BULK_OWNER, platform_role: 'platform_owner' },
] satisfies Omit<Parameters<typeof addPlatformAccount>[1], 'role'>[]

/**
 * Ages in days. `Object.entries` turns the company ids into text, and `update` is called with them
 * in that form.
 */
const TENANT_AGES = { [SUNRISE_ID]: 410, [BLANK_ID]: 1, [NIGHTJAR_ID]: 190, [CHAIN_ID]: 820 }

const hoursAgo = ({ now }: Backend, hours: number) => now().minus({ hours }).toISO() ?? ''
/**
 * Gives 0 when there is no such account, so a misspelt name does not stop the seeding but leaves a
 * record that points at nobody.
 */
const idOf = (backend: Backend, name: string) => accountByEmail(backend, `${name}@demo.test`)?.id ?? 0

export function seedPlatformStaff(backend: Backend) {
  // The owner's account exists already and only gains its platform role, whereas the other staff
  // are added as new accounts.
  backend.store.table('accounts').update(OWNER_ID, { platform_role: 'platform_owner' })
  for (const member of STAFF) addPlatformAccount(backend, { ...member, role: 'admin', password: backend.password })
  for (const [id, days] of Object.entries(TENANT_AGES))
    backend.store.table('companies').update(id, { created_at: hoursAgo(backend, days * 24) })
}

/** Each conversation begins with the tenant and then takes turns. */
const TICKETS: (Pick<StoredTicket, 'subject' | 'sub_subject' | 'status'> & {
  /**
   * `type` marks a ticket that also gets a support session. `age` is in hours and should exceed
   * twice the number of answers, or the last answers would lie in the future. The order of the
   * entries matters too, as the tests reach the design ticket by its place, the third.
   */
  type?: string
  age: number
  says: string[]
})[] = [
  {
    subject: 'billing',
    sub_subject: 'Invoice address',
    status: 'closed',
    age: 600,
    says: [
      'Our invoices still show the old address.',
      'Corrected, and the last invoice was sent again.',
      'Got it, thank you!',
    ],
  },
  {
    subject: 'payroll',
    sub_subject: 'Vacation pay on tips',
    status: 'needs_engineering',
    age: 140,
    says: [
      'Is vacation pay computed on tips too? Two payslips look different.',
      'I have passed both payslips to our engineers.',
    ],
  },
  {
    subject: 'website',
    sub_subject: 'Website Design',
    type: 'website_design',
    status: 'in_design',
    age: 50,
    says: [
      'We would like a warmer home page, with the team further up.',
      'Happy to. Shall the booking button stay at the top?',
      'Yes, please. Most of our clients book from their phones.',
      'Understood. I have asked for access to your builder; approve it when it suits you.',
    ],
  },
  { subject: 'booking', sub_subject: null, status: 'new', age: 3, says: ['Can a class have a waiting list?'] },
]

export function seedTickets(backend: Backend) {
  const agent = idOf(backend, 'agent')
  for (const { age, says, ...fields } of TICKETS) {
    // The first text becomes the ticket's description and only the rest become messages, so a
    // single text means a ticket that nobody has answered.
    const [description = '', ...answers] = says
    // Without answers the assignee is dropped again further down, so the new booking ticket stays
    // unassigned.
    const assignee = fields.subject === 'website' ? agent : OWNER_ID
    const created_at = hoursAgo(backend, age)
    const ticket = openTicket(
      backend,
      {
        ...fields,
        created_at,
        company_id: SUNRISE_ID,
        opened_by: idOf(backend, 'manager'),
        assigned_admin_id: answers.length ? assignee : null,
      },
      description,
    )
    // Even turns are the agent's, because the tenant's opening words are already the description.
    // Answers follow two hours apart: the website ticket, 50 hours old, gets them 48, 46 and 44
    // hours ago, from agent, tenant and agent.
    for (const [turn, text] of answers.entries())
      addMessage(backend, ticket, turn % 2 ? 'tenant' : 'agent', text, hoursAgo(backend, age - 2 * (turn + 1)))
    // The entry takes the ticket's own `created_at`, so that the log shows the ticket opened when
    // the ticket says it was.
    const opened = { ...aboutTicket(backend, ticket), manager_email: 'manager@demo.test', created_at }
    writeAudit(backend, 'ticket.create', 'ticket', ticket.id, opened)
    if (!ticket.type) continue
    // The session is created inside this call, and `aboutTicket` receives it so that the entry can
    // describe the session as well as the ticket.
    const requested = aboutTicket(backend, ticket, addSession(backend, ticket, agent))
    writeAudit(backend, 'support_session.request', 'ticket', ticket.id, {
      ...requested,
      admin_email: 'agent@demo.test',
    })
  }
}

const TORONTO = { country: 'CA', region: 'Ontario', city: 'Toronto', ip_masked: '203.0.x.x' }
const LISBON = { country: 'PT', region: 'Lisboa', city: 'Lisbon', ip_masked: '198.51.x.x' }
const LAPTOP = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Chrome/131.0 Safari/537.36'
const PHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_1 like Mac OS X) Mobile Safari/604.1'

/** One of the studio's people is at work, one is abroad, and one has not been seen for weeks. */
export function seedTenantHistory(backend: Backend) {
  // `hours` is the age of the last page view, and the login lies 48 hours before it.
  const seen = [
    { name: 'manager', hours: 2, from: TORONTO, user_agent: LAPTOP, page: '/manager/dashboard' },
    { name: 'employee', hours: 20, from: LISBON, user_agent: PHONE, page: '/employee/my-time' },
    { name: 'payroll', hours: 400, from: TORONTO, user_agent: LAPTOP, page: '/manager/payroll' },
  ]
  const traces = backend.store.table('user_traces')
  for (const { name, hours, from, user_agent, page } of seen) {
    const user = { company_id: SUNRISE_ID, account_id: idOf(backend, name), user_agent }
    // Every login comes from Toronto, whatever `from` says. So the employee logs in there 68 hours
    // ago and is seen in Lisbon 20 hours ago, which gives the console a change of country to show.
    traces.insert({
      ...user,
      ...TORONTO,
      kind: 'login',
      source: 'password',
      outcome: 'success',
      timestamp: hoursAgo(backend, hours + 48),
    })
    traces.insert({ ...user, ...from, kind: 'ping', source: 'route_change', page, timestamp: hoursAgo(backend, hours) })
  }
  const note = 'Maya prefers a call in the morning, before the studio opens.'
  backend.store.table('tenant_notes').insert({ company_id: SUNRISE_ID, note, created_at: hoursAgo(backend, 300) })
}
