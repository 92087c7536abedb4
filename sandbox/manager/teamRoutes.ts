/*
 * Adds, changes and archives employees, and turns candidates into employees. Both ways in go
 * through hire and then grantToNewHire, but a manager's form brings a password along, while an
 * approved candidate is mailed a temporary one. Checks come before writes, since a refusal must
 * not leave a half-made employee behind. Edits and archiving share one function that keeps at
 * least one active manager in the company.
 */
import { randomBytes } from 'node:crypto'
import type { NewMemberBody } from '@/manager/add_member/newMember'
import { meetsTeamMemberPasswordRule, teamMemberPasswordRule } from '@/manager/common/teamMemberRules'
import { accessSwitches } from '@/manager/employees/accessSwitches'
import type { ConversionRequest } from '@/manager/employees/employeesApi'
import type { Employee } from '@/manager/shared/employee'
import { employeeView, hire, isActive, type StaffMember, updateStaff } from '../business/staff'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { only } from '../core/lists'
import { refuse } from '../core/session'
import { grantToNewHire } from '../leave/settings/entitlements'

/**
 * Takes "K1A 0B6" with or without the space and in either case, or five digits with an optional
 * four more, as in "12345-6789".
 */
const POSTAL_CODE = /^([A-Z]\d[A-Z] ?\d[A-Z]\d|\d{5}(-\d{4})?)$/i
const ONE = '/manager/recruiters/:id{[0-9]+}'

/**
 * Searches the accounts of all tenants, because an email can sign in to one account only. The
 * comparison is exact, so case matters.
 */
const hasAccount = ({ store }: Backend, email: string) =>
  Boolean(store.table('accounts').find((account) => account.email === email))

function fieldErrors(backend: Backend, { body, rows }: StaffRequest<NewMemberBody>, email: string) {
  const isTaken = hasAccount(backend, email) || rows('staff', (member) => member.email === email).length > 0
  // Each entry is either a message or something falsy, and the last line keeps the messages. The
  // optional phone, department and postal code are checked only when filled in. For the email, a
  // malformed address is reported before one that is taken.
  const errors = {
    first_name: !body.first_name && 'Required',
    last_name: !body.last_name && 'Required',
    email: (!email.includes('@') && 'Invalid email') || (isTaken && 'This email is already in use.'),
    phone: body.phone && !/^[\d\s()+.-]{7,20}$/.test(body.phone) && 'Enter a phone number.',
    role: body.role !== 'recruiter' && body.role !== 'manager' && 'Choose a role.',
    department_id:
      body.department_id &&
      !rows('departments', ({ id }) => id === body.department_id).length &&
      'There is no such department.',
    address_zip: body.address_zip && !POSTAL_CODE.test(body.address_zip) && 'Enter a Canadian or US postal code.',
    password: !meetsTeamMemberPasswordRule(body.password ?? '') && teamMemberPasswordRule,
    password_confirm: body.password !== body.password_confirm && 'Passwords must match',
    agreed_to_terms: !body.agreed_to_terms && 'The terms must be accepted.',
  }
  return Object.entries(errors).filter(([, message]) => message)
}

/** Gives somebody an account if they have none, and mails them a password that they must replace. */
function sendTemporaryPassword(backend: Backend, member: StaffMember) {
  const accounts = backend.store.table('accounts')
  // Five random bytes give ten hex digits, so the password has 15 characters. The fixed parts make
  // sure of a capital, a small letter, a hyphen and a digit, whatever the bytes are.
  const password = `Tmp-${randomBytes(5).toString('hex')}7`
  // Has to run before the insert below, which would otherwise make a second account with the same
  // email. A member who is already linked to an account skips it, as the match would be their own.
  if (!member.account_id && hasAccount(backend, member.email)) refuse(409, 'This email belongs to another account.')
  const { first_name, last_name, email, phone, timezone, company_id } = member
  const account_id =
    member.account_id ??
    accounts.insert({ first_name, last_name, email, phone, timezone, company_id, role: 'recruiter', password }).id
  // Runs for new and existing accounts alike: an existing one gets its password replaced here, and
  // both get the flag that forces a change.
  accounts.update(account_id, { password, must_change_password: true })
  updateStaff(backend, member, { account_id })
  // Mailed last, so that a refused request sends no password that does not work.
  backend.outbox.send({
    to: email,
    subject: 'Your temporary password',
    text: `Sign in with ${password} and choose a new password.`,
  })
}

/** Adding, changing and archiving employees. */
export function teamRoutes(manager: StaffRoutes, backend: Backend) {
  function change({ find, params, rows }: StaffRequest<unknown>, changes: Partial<StaffMember>) {
    const member = find('staff', params.id)
    const leads = (one: StaffMember) => one.is_manager && isActive(one)
    // Tests the member as they would be after the change. If they would not be an active manager,
    // somebody else has to be one: archiving or demoting the only manager is refused with 409,
    // while archiving one of two goes through.
    if (!leads({ ...member, ...changes }) && !rows('staff', (other) => other.id !== member.id && leads(other)).length)
      refuse(409, 'A company needs at least one manager.')
    return employeeView(updateStaff(backend, member, changes))
  }

  manager.post<NewMemberBody>('/manager/recruiters', (request) => {
    const { body, company } = request
    // Lowercased once, so that the check for a taken address and the stored employee use the same
    // spelling.
    const email = body.email?.toLowerCase() ?? ''
    const errors = fieldErrors(backend, request, email)
    if (errors.length) refuse(400, { error: 'validation_error', field_errors: Object.fromEntries(errors) })
    const address = {
      street: body.address_street,
      city: body.address_city,
      state: body.address_state,
      zip: body.address_zip,
    }
    // Copies only the named fields, so that nothing else in the body reaches the employee's
    // record. Email, role and address are set separately below.
    const fields = only(body as NewMemberBody, ['first_name', 'last_name', 'phone', 'department_id', 'timezone'])
    const hired = hire(
      backend,
      {
        ...fields,
        email,
        company_id: company.id,
        province: '',
        is_manager: body.role === 'manager',
        profile: { address },
      },
      body.password,
    )
    grantToNewHire(backend, hired, request.me)
    return Response.json({ id: hired.id, message: `${hired.full_name} was added to the team.` }, { status: 201 })
  })
  manager.patch<Employee>(ONE, (request) => {
    // Role and status are taken out because they are not stored as sent: they are translated
    // below.
    const { role, status, ...flags } = request.body
    // Only flags listed in accessSwitches get through. Switching on full onboarding access
    // switches off the limited one, and the other way round, which is why these spreads come after
    // the flags. Any role but "manager" clears is_manager, and a status other than the two known
    // ones is ignored.
    return change(request, {
      ...only(
        flags,
        accessSwitches.map(({ flag }) => flag),
      ),
      ...(flags.can_manage_onboarding && { can_manage_onboarding_limited: false }),
      ...(flags.can_manage_onboarding_limited && { can_manage_onboarding: false }),
      ...(role && { is_manager: role === 'manager' }),
      ...((status === 'active' || status === 'inactive') && { status }),
    })
  })
  // Archiving only changes the status, and goes through the same check for a remaining manager.
  manager.patch(`${ONE}/archive`, (request) => change(request, { status: 'inactive' }))
  manager.post(`${ONE}/reset-password`, ({ find, params }) => sendTemporaryPassword(backend, find('staff', params.id)))
}

/** Deciding which candidates become employees. */
export function conversionRoutes(manager: StaffRoutes, backend: Backend) {
  // Both decisions start here, so a candidate who was approved or rejected cannot be decided
  // again.
  function waiting({ find, params }: StaffRequest<unknown>) {
    const candidate = find('candidates', params.id)
    return candidate.conversion_status === 'pending' ? candidate : refuse(409, 'This request has already been decided.')
  }

  // Lists the pending requests unless the query names another status, with no more of a candidate
  // than the four fields shown.
  manager.get('/manager/candidates/conversion-requests', ({ rows, query }) => ({
    results: rows('candidates', ({ conversion_status }) => conversion_status === (query.status ?? 'pending')).map(
      (candidate): ConversionRequest => only(candidate, ['id', 'name', 'email', 'conversion_requested_at']),
    ),
  }))
  manager.post('/manager/candidates/:id/approve-conversion', (request) => {
    const { id, name, email, phone, company_id } = waiting(request)
    // Looked for before the account check, since an archived employee may well have an account and
    // the manager should read how to restore them instead.
    const [former] = request.rows('staff', (member) => member.email === email && !isActive(member))
    if (former)
      refuse(
        409,
        `${former.full_name} is archived. You can restore them in Employee Management, under “Show archived employees”.`,
      )
    if (hasAccount(backend, email))
      refuse(409, 'This email already belongs to an account. Add them as a team member with another email.')
    // The first word becomes the first name and the rest the last name: "Ana Maria Silva" gives
    // "Ana" and "Maria Silva". A single word leaves the last name empty.
    const [first_name = '', ...rest] = name.split(' ')
    const hired = hire(backend, { company_id, first_name, last_name: rest.join(' '), email, phone, province: '' })
    sendTemporaryPassword(backend, hired)
    grantToNewHire(backend, hired, request.me)
    // Marked as approved last, so a refusal in an earlier step leaves the request pending. The new
    // employee's id links the two records.
    request.change('candidates', id, {
      conversion_status: 'approved',
      conversion_reviewed_at: request.now,
      employee_recruiter_id: hired.id,
    })
  })
  // An empty reason is stored as null.
  manager.post<{ reason: string }>('/manager/candidates/:id/reject-conversion', (request) => {
    request.change('candidates', waiting(request).id, {
      conversion_status: 'rejected',
      conversion_reviewed_at: request.now,
      conversion_rejection_reason: request.body.reason || null,
    })
  })
}
