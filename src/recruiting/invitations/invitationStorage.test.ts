// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { clearSession, storeSession } from '@/core/session/storedSession'
import { emptyInvitationFields } from './invitationFields'
import {
  professionEmail,
  saveInvitationDefaults,
  saveProfessionEmail,
  storedInvitationDefaults,
} from './invitationStorage'

/**
 * A token of three parts, with only the middle one filled: base64 of JSON whose sub names the
 * account. The storage functions derive the owner of saved data from it.
 */
const signIn = (sub: string) => storeSession({ token: `.${btoa(JSON.stringify({ sub }))}.`, role: 'manager' })

// Empty texts are filtered out before comparing, because blank fields are stored too. studentName
// is a sender input of the tutor and would be saved if emptyInvitee did not blank it.
test('the inviting person and business are kept for every profession, the invited ones never', () => {
  signIn('ana')
  const own = { stylistName: 'Ana', salonName: 'Sunrise', lawFirmName: 'Lind & Co', customSignature: 'Yours, Ana' }
  saveInvitationDefaults({ ...emptyInvitationFields, ...own, studentName: 'Tim', candidateEmail: 'tim@example.test' })
  expect(Object.fromEntries(Object.entries(storedInvitationDefaults()).filter(([, text]) => text))).toEqual(own)
  clearSession()
})

// Ben's reading hides Ana's data but leaves it in place, so she finds it again. Only his saving
// removes it, which is why her defaults do not turn up under his name at the end.
test('saved invitations outlive a sign-out, and are nobody else’s', () => {
  signIn('ana')
  saveInvitationDefaults({ ...emptyInvitationFields, recruiterName: 'Ana' })
  saveProfessionEmail('salon', { subject: 'Come', body: 'Cut with us' })
  clearSession()

  signIn('ben')
  expect(storedInvitationDefaults()).toEqual({})
  expect(professionEmail('salon').subject).not.toBe('Come')
  clearSession()

  signIn('ana')
  expect(storedInvitationDefaults()).toMatchObject({ recruiterName: 'Ana' })
  expect(professionEmail('salon')).toEqual({ subject: 'Come', body: 'Cut with us' })
  clearSession()

  signIn('ben')
  saveProfessionEmail('spa', { subject: 'Rest', body: '' })
  expect(storedInvitationDefaults()).toEqual({})
})
