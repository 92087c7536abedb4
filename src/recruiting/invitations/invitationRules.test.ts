/*
 * Checks the pure functions between the form and the finished e-mail: splitting and joining its
 * text, choosing the name of the invited person, building the variables, filling placeholders and
 * reporting missing fields. No browser storage or server is involved. Each case starts from an
 * empty form and sets only the fields that matter to it.
 */
import { expect, test } from 'vitest'
import { joinEmailText, splitEmailText } from './emailText'
import { emptyInvitationFields, type InvitationFormFields, missingFieldsText } from './invitationFields'
import { candidateDisplayName, fillPlaceholders, templateVariables } from './invitationVariables'

type Typed = Partial<InvitationFormFields>
const fields = (typed: Typed) => ({ ...emptyInvitationFields, ...typed })

// The subject line may come after other text, in any case and with Windows line breaks; what
// stands before it is dropped. Null gives two empty strings.
test.each([
  ['Hi\nsubject:  Come \r\n\r\nBody\n\nEnd ', 'Come', 'Body\n\nEnd'],
  ['Only a body', '', 'Only a body'],
  ['Subject: Alone', 'Alone', ''],
  [null, '', ''],
])('the e-mail %j splits, and joins again', (text, subject, body) => {
  expect(splitEmailText(text)).toEqual({ subject, body })
  // The added spaces must be gone after the round trip.
  expect(splitEmailText(joinEmailText({ subject: ` ${subject} `, body }))).toEqual({ subject, body })
})

// "Stored" plays a client name left over from elsewhere. Salon and general have no input for it,
// so it must not show up.
test.each<[string, Typed, string]>([
  ['teacher', { studentName: 'Kim', candidateName: 'Ada' }, 'Kim'],
  ['photographer', { clientName: ' Lou ', candidateName: 'Ada' }, 'Lou'],
  ['salon', { clientName: 'Stored', candidateName: 'Ada' }, 'Ada'],
  ['general', { clientName: 'Stored', parentName: 'Stored', recruiterName: 'Sender' }, ''],
])('for %s, %o invites "%s"', (profession, typed, name) => {
  expect(candidateDisplayName(fields(typed), profession)).toBe(name)
  expect(templateVariables(fields(typed), profession).client_name).not.toBe('Stored')
})

test('the variables carry every field, and the form names the profession', () => {
  const typed = fields({ jobTitle: ' Nurse ', patientName: 'Pia', candidateEmail: 'p@x.test' })
  // Without a candidate or client name, the patient's name fills both variables. The last
  // argument, the form's name, wins over the label "doctor".
  expect(templateVariables(typed, 'doctor', 'doctor', 'New patients')).toMatchObject({
    support_tech_name: '',
    profession_key: 'doctor',
    profession_label: 'New patients',
    job_title: 'Nurse',
    position: 'Nurse',
    candidate_name: 'Pia',
    client_name: 'Pia',
    client_email: 'p@x.test',
  })
})

test('placeholders are filled once, and stay where there is no value', () => {
  // The value of a contains "{b}" and "$&", and both must come out literally. The name
  // "constructor" is inherited by every object and must not count as a variable.
  expect(fillPlaceholders('{a} {b} {a b} {constructor}', { a: '{b}$&', b: '' })).toBe('{b}$& {b} {a b} {constructor}')
})

test.each<[string, Typed, string | undefined]>([
  ['salon', { stylistName: 'A', salonName: 'B' }, 'Please fill all required fields: candidateName, candidateEmail'],
  ['general', {}, 'Candidate Email is required to send an invitation.'],
  ['general', { candidateEmail: 'a@b.test' }, undefined],
])('what %s lacks with %o', (profession, typed, text) => {
  expect(missingFieldsText(fields(typed), profession)).toBe(text)
})
