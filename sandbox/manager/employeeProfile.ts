/*
 * Handles an employee's profile, documents, onboarding mark and retirement elections. Saving a
 * profile splits the request body between the staff record and a nested profile object, and
 * returns both merged into one view. Profile saves and document requests first pass through the
 * same lookup, which decides whether the signed-in person may look after the employee in the path.
 * Some routes are open to managers, others to those who manage onboarding, and that lookup narrows
 * the latter further.
 */
import type { EmployeeDocument, RetirementElection } from '@/manager/employee_profile/profileApi'
import { amountNames, MAX_DOCUMENTS } from '@/manager/employee_profile/profileForm'
import type { Employee } from '@/manager/shared/employee'
import { SUNRISE_ID } from '../business/companies'
import { fileUrl, seedFile, storeUpload, uploadedFile } from '../business/files'
import { employeeView, type StaffMember, updateStaff } from '../business/staff'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { SandboxArea } from '../core/area'
import type { Backend } from '../core/backend'
import { only } from '../core/lists'
import { refuse } from '../core/session'

declare module '../core/store' {
  interface Tables {
    employee_documents: OfTenant & Omit<EmployeeDocument, 'id'> & { employee_id: number }
  }
}

declare module '../business/staff' {
  interface StaffMember {
    onboarding_started_at?: string
  }
}

/**
 * These fields are kept on the staff record itself, while those in the next two lists go into its
 * nested profile. A new field has to join one of the lists to be saved.
 */
const COLUMNS = [
  'first_name',
  'last_name',
  'email',
  'phone',
  'role',
  'department_id',
  'hire_date',
  'hourly_rate',
  'country',
  'province',
  'allow_public_booking',
  'profile_image_url',
] as const
const DETAILS = ['insurance_number', 'sin', 'public_video_url', 'rrsp_percent', 'rrsp_employer_percent'] as const
/** Only managers change these. */
const PAY = [...amountNames, 'cpp_exempt', 'ei_exempt', 'union_member', 'retirement_employer_percent'] as const

/**
 * Later spreads win, so a staff field replaces a profile detail of the same name.
 */
export const profileView = (member: StaffMember, company_slug: string) => ({
  ...member.profile,
  ...employeeView(member),
  role: member.role,
  company_slug,
})

/** The employee of the path. Those with HR access look after everybody but managers. */
function editedMember({ find, params, me }: Pick<StaffRequest, 'find' | 'params' | 'me'>) {
  const member = find('staff', params.id)
  const mayEdit = me.is_manager || (me.can_manage_onboarding && !member.is_manager)
  return mayEdit ? member : refuse(403, 'You are not allowed to do this.')
}

/** Access flags and status ride along in the body, and are never taken from it. */
export function saveProfile(backend: Backend, request: StaffRequest<Employee>) {
  const { body, find, me, company } = request
  const member = editedMember(request)
  // Brought to one form before the comparison with other accounts, so a change in capitals does
  // not pass as a new address.
  const email = body.email?.trim().toLowerCase() ?? ''
  if (!body.first_name?.trim() || !/^\S+@\S+\.\S+$/.test(email)) refuse(400, 'A name and a valid email are required.')
  // The lookup serves only as a check on the department; its result is not needed.
  if (body.department_id) find('departments', body.department_id)
  // Reads the table directly, across all companies, because an address may belong to one account
  // only. The employee's own account is left out so that an unchanged address can be saved.
  if (backend.store.table('accounts').find((account) => account.email === email && account.id !== member.account_id))
    refuse(409, 'This email address is in use.')
  const address = {
    street: body.address_street,
    city: body.address_city,
    state: body.address_state,
    zip: body.address_zip,
  }
  // Starts from the stored profile so that details missing from the lists survive. For anyone but
  // a manager the pay part spreads false, which adds nothing. The address comes last and replaces
  // the stored one as a whole.
  const profile = { ...member.profile, ...only(body, DETAILS), ...(me.is_manager && only(body, PAY)), address }
  // The cleaned email follows the picked columns and so replaces the one from the body. A missing
  // hourly rate is stored as 0.
  const columns = { ...only(body, COLUMNS), email, hourly_rate: body.hourly_rate ?? 0 } as Partial<StaffMember>
  return profileView(
    updateStaff(backend, member, { ...columns, bio: body.public_bio ?? member.bio, profile }),
    company.slug,
  )
}

/**
 * Goes through the access check before reading, so the routes that list and delete documents need
 * no check of their own.
 */
function documentsOf(request: Pick<StaffRequest, 'find' | 'params' | 'me' | 'rows'>) {
  const { id } = editedMember(request)
  return request.rows('employee_documents', ({ employee_id }) => employee_id === id)
}

const SOFIA = 3

function seedDocuments(backend: Backend) {
  const signedAt = backend.now().minus({ days: 40 }).toISO() ?? ''
  const file = seedFile(backend, SUNRISE_ID, 'Employment agreement.txt', 'Employment agreement of Sofia, signed.')
  backend.store.table('employee_documents').insert({
    company_id: SUNRISE_ID,
    employee_id: SOFIA,
    name: file.name,
    file_url: fileUrl(backend, file),
    provider: 'zapier',
    signed_at: signedAt,
    created_at: signedAt,
  })
}

export const employeeProfile: SandboxArea = {
  seed: (backend) => backend.store.seedOnUse(['employee_documents'], () => seedDocuments(backend)),
  routes(app, backend) {
    // Two sets of routes with different access: the second is also given the onboarding
    // permission.
    const [manager, hr] = [staffRoutes(app, backend), staffRoutes(app, backend, 'can_manage_onboarding')]
    hr.post('/api/website/media/upload', async ({ company, context }) => ({
      items: [{ url_public: fileUrl(backend, await storeUpload(backend, company.id, await uploadedFile(context), 0)) }],
    }))

    const documents = '/manager/employees/:id/documents'
    hr.get(documents, (request) => ({ documents: documentsOf(request) }))
    hr.post<EmployeeDocument>(documents, (request) => {
      const { name, file_url, provider } = request.body
      if (!name || !file_url) return refuse(400, 'A document needs a name and a file.')
      // Counts this employee's documents only, and refuses once the maximum is reached.
      if (documentsOf(request).length >= MAX_DOCUMENTS) refuse(409, 'The folder is full.')
      const employee_id = editedMember(request).id
      return request.add('employee_documents', { employee_id, name, file_url, provider, created_at: request.now })
    })
    hr.delete(`${documents}/:documentId`, (request) => {
      // The id is looked for among the documents of the employee in the path, so one that belongs
      // to somebody else is not found.
      const meant = documentsOf(request).find(({ id }) => id === Number(request.params.documentId))
      request.remove('employee_documents', meant?.id)
    })
    // The sandbox calls no outside address: the event hooks show the call by this time.
    manager.post('/manager/employees/:id/onboarding/zapier', ({ change, params, now }) => {
      change('staff', params.id, { onboarding_started_at: now })
    })

    const elections = '/automation/retirement/elections'
    // Elections are added and never overwritten here. The last one in the employee's list is
    // returned, or an empty object if there is none.
    manager.get(
      elections,
      ({ rows, query }) =>
        rows('retirement_elections', ({ employee_id }) => employee_id === Number(query.employee_id)).at(-1) ?? {},
    )
    manager.post<RetirementElection & { employee_id: number; plan_id: number }>(elections, ({ body, add, find }) => {
      const {
        contrib_percent = null,
        contrib_flat = null,
        contrib_type = 'traditional',
        effective_start_date = null,
      } = body
      // Null counts as 0 in these comparisons, so a contribution that was left out passes. Both 0
      // and 100 percent are allowed.
      if (Number(contrib_percent) < 0 || Number(contrib_percent) > 100 || Number(contrib_flat) < 0)
        refuse(400, 'The contribution is out of range.')
      // Employee and plan are both looked up, and the ids stored are those of the records found.
      const ids = {
        employee_id: find('staff', body.employee_id).id,
        plan_id: find('retirement_plans', body.plan_id).id,
      }
      return add('retirement_elections', { ...ids, contrib_percent, contrib_flat, contrib_type, effective_start_date })
    })
  },
}
