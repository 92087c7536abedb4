import type { EmployeeDocument, RetirementElection } from '@/manager/employee_profile/profileApi'
import { amountNames } from '@/manager/employee_profile/profileForm'
import type { Employee } from '@/manager/shared/employee'
import { fileUrl, storeUpload, uploadedFile } from '../business/files'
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
const DETAILS = ['insurance_number', 'sin', 'public_video_url'] as const
const PAY = [
  ...amountNames,
  'cpp_exempt',
  'ei_exempt',
  'union_member',
  'rrsp_percent',
  'rrsp_employer_percent',
  'retirement_employer_percent',
] as const

export const profileView = (member: StaffMember, company_slug: string) => ({
  ...member.profile,
  ...employeeView(member),
  role: member.role,
  company_slug,
})

/** Access flags and status ride along in the body, and are never taken from it. */
export function saveProfile(backend: Backend, { body, find, params, me, company }: StaffRequest<Employee>) {
  const member = find('staff', params.id)
  if (!me.is_manager && (!me.can_manage_onboarding || member.is_manager)) refuse(403, 'You are not allowed to do this.')
  const email = body.email?.toLowerCase()
  if (backend.store.table('accounts').find((account) => account.email === email && account.id !== member.account_id))
    refuse(409, 'This email address is in use.')
  const address = {
    street: body.address_street,
    city: body.address_city,
    state: body.address_state,
    zip: body.address_zip,
  }
  const profile = { ...member.profile, ...only(body, DETAILS), ...only(body, PAY), address }
  const columns = { ...only(body, COLUMNS), hourly_rate: body.hourly_rate ?? 0 } as Partial<StaffMember>
  return profileView(
    updateStaff(backend, member, { ...columns, bio: body.public_bio ?? member.bio, profile }),
    company.slug,
  )
}

export const employeeProfile: SandboxArea = {
  routes(app, backend) {
    const [manager, hr] = [staffRoutes(app, backend), staffRoutes(app, backend, 'can_manage_onboarding')]
    hr.post('/api/website/media/upload', async ({ company, context }) => ({
      items: [{ url_public: fileUrl(backend, await storeUpload(backend, company.id, await uploadedFile(context), 0)) }],
    }))

    const documents = '/manager/employees/:id/documents'
    hr.get(documents, ({ rows, params }) => ({
      documents: rows('employee_documents', ({ employee_id }) => employee_id === Number(params.id)),
    }))
    hr.post<EmployeeDocument>(documents, ({ add, find, params, now, body: { name = '', file_url = '', provider } }) =>
      add('employee_documents', {
        employee_id: find('staff', params.id).id,
        name,
        file_url,
        provider,
        created_at: now,
      }),
    )
    hr.delete(`${documents}/:documentId`, ({ remove, params }) => void remove('employee_documents', params.documentId))
    // The sandbox calls no outside address.
    manager.post('/manager/employees/:id/onboarding/zapier', ({ find, params }) => void find('staff', params.id))

    const elections = '/automation/retirement/elections'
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
      if (Number(contrib_percent) < 0 || Number(contrib_percent) > 100 || Number(contrib_flat) < 0)
        refuse(400, 'The contribution is out of range.')
      const ids = {
        employee_id: find('staff', body.employee_id).id,
        plan_id: find('retirement_plans', body.plan_id).id,
      }
      return add('retirement_elections', { ...ids, contrib_percent, contrib_flat, contrib_type, effective_start_date })
    })
  },
}
