/*
 * Keeps follow-up reminders for candidates and mails them when they fall due. The routes schedule,
 * snooze and cancel, while a separate function, called when a profile is opened, sends what is due
 * and marks it. Status carries the state between the two: only scheduled rows are sent, and a new
 * time makes a row scheduled again.
 */
import type { ReminderBody } from '@/recruiting/candidate_profile/candidateApi'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { isEmail } from '../candidates'
import type { HiringRoutes } from './access'

const REMINDERS = '/manager/candidates/:id/reminders'

/** The sandbox has no timers: reminders go out when somebody next opens a profile. */
export function sendDueReminders({ outbox }: Backend, { rows, find, change, now }: StaffRequest) {
  // A reminder due at this very moment is included. A time that does not parse gives NaN, compares
  // as false and is not sent.
  const due = rows(
    'candidate_reminders',
    ({ status, notify_at }) => status === 'scheduled' && Date.parse(notify_at) <= Date.parse(now),
  )
  for (const { id, candidate_id, title, message, recipients } of due) {
    const { name, recruiter_id } = find('candidates', candidate_id)
    const staff = rows('staff', (member) => member.is_manager || member.id === recruiter_id).map(({ email }) => email)
    // The set mails an address once, even if a manager is also the candidate's recruiter and was
    // typed in as well.
    for (const to of new Set([...staff, ...recipients]))
      outbox.send({ to, subject: title || `Follow up with ${name}`, text: message })
    // Without this mark the next opened profile would send the same reminder again.
    change('candidate_reminders', id, { status: 'sent', sent_at: now })
  }
}

/**
 * The comparison is negated so that an unreadable date is refused too: NaN > now is false, whereas
 * a test for NaN <= now would let it through.
 */
function scheduleIn({ body: { notify_at }, now }: StaffRequest<ReminderBody>) {
  if (!notify_at || !(Date.parse(notify_at) > Date.parse(now))) refuse(400, 'Choose a time in the future.')
  return { notify_at, status: 'scheduled', sent_at: null } as const
}

/**
 * Checks that the reminder belongs to the candidate in the path before its id is used for a
 * change.
 */
function reminderIdIn({ find, params }: StaffRequest<unknown>) {
  const { id, candidate_id } = find('candidate_reminders', params.reminderId)
  return candidate_id === Number(params.id) ? id : refuse(404, 'Not found.')
}

export function reminderRoutes({ fullHr }: HiringRoutes) {
  // A candidate has one reminder through this route: a second save overwrites the earlier row,
  // even one sent or cancelled, and schedules it anew. Recipients are split at commas and line
  // breaks, and all the invalid ones are reported together.
  fullHr.post<ReminderBody>(REMINDERS, (request) => {
    const { title = '', message = '', recipients: typed = '' } = request.body
    const candidate_id = request.find('candidates', request.params.id).id
    const recipients = typed
      .split(/[,\n]/)
      .map((address) => address.trim())
      .filter(Boolean)
    const invalid_emails = recipients.filter((address) => !isEmail(address))
    if (invalid_emails.length > 0) refuse(400, { error: 'invalid_recipients', invalid_emails })

    const fields = { candidate_id, title, message, recipients, ...scheduleIn(request) }
    const [earlier] = request.rows('candidate_reminders', (row) => row.candidate_id === candidate_id)
    return {
      reminder: earlier
        ? request.change('candidate_reminders', earlier.id, fields)
        : request.add('candidate_reminders', fields),
    }
  })
  // Moves only the time and state. A reminder already sent becomes scheduled again and will be
  // mailed once more.
  fullHr.post<ReminderBody>(`${REMINDERS}/:reminderId/snooze`, (request) => ({
    reminder: request.change('candidate_reminders', reminderIdIn(request), scheduleIn(request)),
  }))
  // The row stays as cancelled, so the profile can still show it and a later save reuses it.
  fullHr.delete(`${REMINDERS}/:reminderId`, (request) => {
    request.change('candidate_reminders', reminderIdIn(request), { status: 'cancelled' })
  })
}
