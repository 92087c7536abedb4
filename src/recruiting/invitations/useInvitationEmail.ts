import { useState } from 'react'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import type { FormTemplate } from '../forms/formTemplate'
import { type InvitationEmail, joinEmailText, templateEmail } from './emailText'
import { professionEmail } from './invitationStorage'

/**
 * The e-mail in the editor: the selected form's own, else the profession's. What the user has typed gives way only
 * to the e-mail of a form that they then choose, never to one that a late answer or a reload has selected for them.
 */
export function useInvitationEmail(profession: string, chosenId?: number | null, form?: FormTemplate) {
  const [typed, setTyped] = useState<{ email: InvitationEmail; chosenId?: number | null }>()
  const formEmail = templateEmail(form)
  const isTypedShown = typed && (typed.chosenId === chosenId || !formEmail)
  const stored = formEmail ?? professionEmail(profession)
  const email = isTypedShown ? typed.email : stored
  useUnsavedGuard(() => joinEmailText(email) !== joinEmailText(stored))
  return {
    email,
    editEmail: (changes: Partial<InvitationEmail>) => setTyped({ email: { ...email, ...changes }, chosenId }),
    resetEmail: () => setTyped(undefined),
  }
}
