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

const signIn = (sub: string) => storeSession({ token: `.${btoa(JSON.stringify({ sub }))}.`, role: 'manager' })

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
