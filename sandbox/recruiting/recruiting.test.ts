/*
 * Runs the sandbox backend from end to end: requests go in through its fetch, and the tests check
 * the answers, the stored rows and the outbox. Each test calls start() for a sandbox of its own
 * and builds on the demo data, whose tokens and accounts it names. Steps within a test depend on
 * their order, because many rows are picked by position, such as the last two applications.
 */
import { expect, test } from 'vitest'
import { recommendedTemplatePayload } from '@/recruiting/forms/recommendedTemplates'
import { issueToken } from '../core/session'
import { createSandbox } from '../createSandbox'
import { demoTokens } from './demo/tokens'

/**
 * Takes the method and path as one line, 'GET /path', and signs in as the account with the address
 * `as`.
 */
function start() {
  const sandbox = createSandbox()
  async function send(line: string, body?: object, as?: string) {
    const [method, path] = line.split(' ')
    // Without `as` no account is found, and the request goes out with no Authorization header, as
    // a guest's would.
    const account = sandbox.store.table('accounts').find(({ email }) => email === as)
    const isForm = body instanceof FormData
    // A form gets no Content-Type from here, because Request has to write that header itself, with
    // the boundary that separates the form's parts.
    const headers = {
      ...(account && { Authorization: `Bearer ${issueToken(account, sandbox)}` }),
      ...(body && !isForm && { 'Content-Type': 'application/json' }),
    }
    // Without a body JSON.stringify returns undefined, which keeps GET requests valid: Request
    // throws on a GET that has a body.
    const answer = await sandbox.fetch(
      new Request(`${sandbox.apiOrigin}${path}`, { method, headers, body: isForm ? body : JSON.stringify(body) }),
    )
    // The answer is always parsed as JSON, so a route that answers with a file, such as the CSV
    // export, can't be tested through send.
    return { status: answer.status, body: await answer.json() }
  }
  return { sandbox, send }
}

function booking(invitation_token: string, availability_id: number) {
  const guest = { candidate_name: 'A', candidate_email: 'a@a.test', candidate_phone: '1', candidate_position: 'B' }
  const form = new FormData()
  for (const [name, value] of Object.entries({ ...guest, invitation_token, availability_id }))
    form.append(name, String(value))
  return form
}

test('two guests never get one slot, and an invitation books once', async () => {
  const { send } = start()
  const [one, other] = (await send('GET /public/availability/9')).body.available_slots.slice(-2)
  const book = async (token: string, id: number) => (await send('POST /public/book-slot', booking(token, id))).status
  // Both requests start before either is awaited, so they compete for the same slot. The first
  // takes it, and the second invitation gets 409.
  expect(await Promise.all([book(demoTokens.interview, one.id), book(demoTokens.secondInterview, one.id)])).toEqual([
    200, 409,
  ])
  // The slot `other` is still open, so these refusals come from the invitations: one has already
  // booked, one has expired, and one does not exist.
  const tokens = [demoTokens.interview, demoTokens.expiredInterview, 'made-up']
  expect(await Promise.all(tokens.map((token) => book(token, other.id)))).toEqual([409, 410, 404])
})

test('an interview that is moved onto an open hour takes it, and gives back its own', async () => {
  const { sandbox, send } = start()
  const openSlots = async () => (await send('GET /public/availability/9')).body.available_slots
  // The interview will move to exactly the hours of this open slot, so the edit should take that
  // slot and not add a new one.
  const [{ id, date, start_time, end_time }] = await openSlots()
  const interviews = sandbox.store.table('interview_bookings')
  // Reads the store directly, as the edit needs the whole booking and the slot id that it holds
  // before the move.
  const moved = interviews.list((row) => row.recruiter_id === 9 && row.status === 'booked').at(-1)
  const edit = { ...moved, date, start_time, end_time }
  expect((await send(`PUT /api/candidate/bookings/${moved?.id}`, edit, 'manager@demo.test')).status).toBe(200)
  const left = (await openSlots()).map((slot: { id: number }) => slot.id)
  // The old slot is offered again, and the slot that was taken is gone from the list.
  expect(left).toContain(moved?.availability_id)
  expect(left).not.toContain(id)
})

test('a login link works once', async () => {
  const { send } = start()
  const open = async () => (await send(`GET /api/public/candidate-login/${demoTokens.login}`)).status
  // The array is filled in order, so the second opening starts after the first has spent the link.
  expect([await open(), await open()]).toEqual([200, 410])
})

test('applying under a known address opens nobody’s earlier form', async () => {
  const { sandbox, send } = start()
  const email = 'lena.moreau@example.test'
  // The challenge is 1 + 1, so '2' is the answer that gets the form past it.
  const application = { name: 'Not Lena', email, consent: true, challenge_a: 1, challenge_b: 1, challenge_answer: '2' }
  const { status, body } = await send('POST /public/sunrise-studio/jobs/senior-stylist/apply', application)
  // The caller gets 409 and no intake_url. The link to the earlier form goes to the mailbox of the
  // known address instead.
  expect([status, body.intake_url]).toEqual([409, undefined])
  expect(sandbox.outbox.to(email)[0]?.links[0]?.href).toContain(demoTokens.submittedIntake)
})

test('a profile names the job that its status belongs to', async () => {
  const { sandbox, send } = start()
  const application = { name: 'Ada', email: 'ada@a.test', consent: true, challenge_a: 1, challenge_b: 1 }
  const apply = (job: string) =>
    send(`POST /public/sunrise-studio/jobs/${job}/apply`, { ...application, challenge_answer: '2' })
  await apply('senior-stylist')
  const { intake_url } = (await apply('front-desk-coordinator')).body
  // Two applications were just added, so the last but one is the first of them, for Senior
  // Stylist.
  const id = sandbox.store.table('job_applications').list().at(-2)?.id
  await send(`PATCH /manager/job-applications/${id}`, { stage: 'Offered' }, 'hr@demo.test')
  // The answers name the other job on purpose: they may change the name on the profile, but not
  // the job that goes with its status.
  const responses = { full_name: 'Ada L.', candidate_position: 'Front Desk Coordinator' }
  await send(`PATCH /api/candidate-forms/intake/${intake_url.split('/').at(-1)}`, { responses })
  const ada = sandbox.store.table('candidates').find(({ email }) => email === 'ada@a.test')
  expect(ada).toMatchObject({ name: 'Ada L.', job_applied: 'Senior Stylist', status: 'Offered' })
})

test('a rejection on the profile is that of the application shown there, though its job was renamed', async () => {
  const { sandbox, send } = start()
  const application = { name: 'Ada', email: 'a@a.test', consent: true, challenge_a: 1, challenge_b: 1 }
  for (const job of ['senior-stylist', 'front-desk-coordinator'])
    await send(`POST /public/sunrise-studio/jobs/${job}/apply`, { ...application, challenge_answer: '2' })
  const jobs = sandbox.store.table('job_openings')
  // After the rename the job's title differs from the one Ada applied under, so matching the
  // profile to its application by title would fail. The fallback 0 only satisfies the type of
  // update.
  jobs.update(jobs.find(({ slug }) => slug === 'senior-stylist')?.id ?? 0, { title: 'Senior Hair Stylist' })
  await send('PUT /api/candidates/a@a.test', { name: 'Ada', status: 'Rejected' }, 'hr@demo.test')
  // Reads the stages anew at each call, in the order in which the two applications were made.
  const stages = () =>
    sandbox.store
      .table('job_applications')
      .list()
      .slice(-2)
      .map(({ stage }) => stage)
  // The profile still showed the first application, so only that one is rejected.
  expect(stages()).toEqual(['Rejected', 'Applied'])

  const [slot] = (await send('GET /public/availability/9')).body.available_slots
  // The first application is out of the running, so the interview counts for the second, and the
  // profile moves on to that job with it.
  await send('POST /public/book-slot', booking(demoTokens.interview, slot.id))
  const status = 'Interview Scheduled'
  expect(stages()).toEqual(['Rejected', status])
  const ada = sandbox.store.table('candidates').find(({ email }) => email === 'a@a.test')
  expect(ada).toMatchObject({ status, job_applied: 'Front Desk Coordinator' })
})

test('an applicant who corrects their address is found by both, and each application keeps its resume', async () => {
  const { sandbox, send } = start()
  const application = { name: 'Ada', email: 'ada@typo.test', consent: true, challenge_a: 1, challenge_b: 1 }
  // The capital letter in the address checks that it is stored in lower case, as the profile below
  // expects.
  const responses = {
    full_name: 'Ada',
    email: 'Ada@a.test',
    years_experience: 1,
    primary_skills: 'x',
    availability: 'y',
  }
  const jobs = ['senior-stylist', 'front-desk-coordinator']
  for (const job of jobs) {
    const line = `POST /public/sunrise-studio/jobs/${job}/apply`
    const { intake_url } = (await send(line, { ...application, challenge_answer: '2' })).body
    const form = new FormData()
    form.append('responses', JSON.stringify(responses))
    // Each resume is named after its job, so that the file name in resume_url tells later which of
    // the two was served.
    form.append('resume', new File(['x'], `${job}.pdf`))
    await send(`POST /api/candidate-forms/intake/${intake_url.split('/').at(-1)}/submit`, form)
  }
  const profile = async (email: string) => (await send(`GET /api/candidates/${email}`, undefined, 'hr@demo.test')).body
  // The old address still leads to the profile, which now carries the corrected one.
  expect((await profile('ada@typo.test')).email).toBe('ada@a.test')
  expect((await profile('ada@a.test')).submission_history).toHaveLength(2)

  const files = sandbox.store.table('stored_files')
  // The application list gives a resume_url only once the scan status is 'clean', so both uploads
  // get a scan date that lies far in the past.
  for (const { id } of files.list().slice(-2)) files.update(id, { scanned_at: '2020-01-01' })
  for (const job of jobs) {
    const id = sandbox.store.table('job_openings').find(({ slug }) => slug === job)?.id
    const line = `GET /manager/job-openings/${id}/applications?q=ada`
    const [row] = (await send(line, undefined, 'hr@demo.test')).body.results
    // Were the profile's first resume used for both rows, one of the two jobs would fail here.
    expect(row.resume_url).toContain(job)
  }
})

test('an interview is for the application that staff have marked, not for another', async () => {
  const { sandbox, send } = start()
  const application = { name: 'Ada', email: 'a@a.test', consent: true, challenge_a: 1, challenge_b: 1 }
  for (const job of ['senior-stylist', 'front-desk-coordinator'])
    await send(`POST /public/sunrise-studio/jobs/${job}/apply`, { ...application, challenge_answer: '2' })
  const applications = () => sandbox.store.table('job_applications').list().slice(-2)
  const stage = 'Interview Scheduled'
  // Staff mark the first application before the guest books. The booking must then leave the
  // second one at Applied.
  await send(`PATCH /manager/job-applications/${applications()[0]?.id}`, { stage }, 'hr@demo.test')
  const [slot] = (await send('GET /public/availability/9')).body.available_slots
  await send('POST /public/book-slot', booking(demoTokens.interview, slot.id))
  expect(applications().map((row) => row.stage)).toEqual([stage, 'Applied'])
})

test('an interview, and its cancellation, is for the job that the invitation names', async () => {
  const { sandbox, send } = start()
  const application = { name: 'Ada', email: 'a@a.test', consent: true, challenge_a: 1, challenge_b: 1 }
  for (const job of ['senior-stylist', 'front-desk-coordinator'])
    await send(`POST /public/sunrise-studio/jobs/${job}/apply`, { ...application, challenge_answer: '2' })
  // Invites Ada for the job with this title, books the first open slot with that invitation, and
  // returns its token for a later cancellation.
  async function interview(job_title: string) {
    const invitation = { template_id: 2, invite_email: 'a@a.test', template_variables: { job_title } }
    const { intake_url } = (await send('POST /api/candidate-forms/invite', invitation, 'hr@demo.test')).body
    // The open slots are read again for each interview, because the one before has taken its slot.
    const [slot] = (await send('GET /public/availability/9')).body.available_slots
    const token = intake_url.split('/').at(-1)
    await send(`POST /api/candidate-forms/intake/${token}/book-slot`, booking(token, slot.id))
    return token
  }
  const applications = sandbox.store.table('job_applications')
  const stages = () =>
    applications
      .list()
      .slice(-2)
      .map(({ stage }) => stage)
  const invitation_token = await interview('Senior Stylist')
  expect(stages()).toEqual(['Interview Scheduled', 'Applied'])
  await interview('Front Desk Coordinator')
  // Both bookings have the same address, so the token has to decide which is cancelled: the first
  // application falls back to Applied and the second keeps its interview.
  await send('POST /public/cancel-booking', { candidate_email: 'a@a.test', invitation_token })
  expect(stages()).toEqual(['Applied', 'Interview Scheduled'])
})

test('a token opens the files of its own intake only', async () => {
  const { send } = start()
  const [resume] = (await send(`GET /api/candidate-forms/intake/${demoTokens.submittedIntake}`)).body.submission.files
  const download = async (token: string) =>
    (await send(`GET /api/candidate-form-submissions/${token}/uploads/${resume.id}/download`)).status
  // The file id is the same in both downloads. Only the token differs, and one of another intake
  // gets 404.
  expect([await download(demoTokens.submittedIntake), await download(demoTokens.intake)]).toEqual([200, 404])
})

test('templates are versioned, archived, and belong to one tenant', async () => {
  const { send } = start()
  const hr = 'hr@demo.test'
  const body = recommendedTemplatePayload('notary')
  const { id } = (await send('POST /api/form-templates', body, hr)).body
  await send(`PUT /api/form-templates/${id}`, body, hr)
  // Saving the same body again is enough to raise the version to 1.1. toMatchObject also compares
  // the length of the array, so the older version must not be listed beside it.
  expect((await send('GET /api/form-templates?profession=notary', undefined, hr)).body).toMatchObject([
    { version: '1.1', fields: 10, submissions: 0 },
  ])
  // An account of another tenant gets 404, as if the template did not exist.
  expect((await send(`GET /api/form-templates/${id}`, undefined, 'blank@demo.test')).status).toBe(404)
  await send(`DELETE /api/form-templates/${id}`, undefined, hr)
  expect((await send('GET /api/form-templates?profession=notary', undefined, hr)).body).toEqual([])
})
