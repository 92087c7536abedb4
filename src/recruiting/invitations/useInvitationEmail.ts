import { useState } from 'react'
import type { FormTemplate } from '../forms/formTemplate'
import { type InvitationEmail, templateEmail } from './emailText'
import { professionEmail } from './invitationStorage'

/**
 * The e-mail in the editor: the selected form's own, else the profession's. What the user has typed gives way only
 * to another form's e-mail, never to the same form read again.
 */
export function useInvitationEmail(profession: string, formId?: number, form?: FormTemplate) {
  const [typed, setTyped] = useState<{ email: InvitationEmail; formId?: number }>()
  const formEmail = templateEmail(form)
  const isTypedShown = typed && (typed.formId === formId || !formEmail)
  const email = isTypedShown ? typed.email : (formEmail ?? professionEmail(profession))
  return {
    email,
    editEmail: (changes: Partial<InvitationEmail>) => setTyped({ email: { ...email, ...changes }, formId }),
    resetEmail: () => setTyped(undefined),
  }
}
