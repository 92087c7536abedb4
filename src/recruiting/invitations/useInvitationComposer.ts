/*
 * Holds the state of an invitation while it is written, and the actions on it. The setup seeds
 * that state once, on mounting, so the composer has to be mounted after `useComposerSetup` has an
 * answer. The profession drives the form choice, whose picked id and record in turn drive the
 * e-mail; `send` checks all of it and hands over a single draft. Outcomes come back through
 * `notice`, and a successful sending clears what belonged to that invitee.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { notify } from '@/core/ui/notify'
import { professionName, useCompanyProfession } from '../form_templates/companyProfession'
import { announceTemplatesUpdated } from '../form_templates/templateSignals'
import type { DocumentUploadMode } from '../forms/formSubmission'
import { formTemplateQueries, formTemplatesApi } from '../forms/formTemplatesApi'
import { recommendedTemplatePayload } from '../forms/recommendedTemplates'
import type { PageNotice } from '../portal/RevealedAlert'
import { submissionLists } from '../submissions/submissionQueries'
import { emailPreviewOf, openEmailPreview, previewVariables } from './emailPreview'
import { type AttachedQuestionnaire, isUsableTemplate } from './invitation'
import {
  DIRECT_PROFESSION,
  emptyInvitationFields,
  emptyInvitee,
  type InvitationFormFields,
  missingFieldsText,
} from './invitationFields'
import { saveInvitationDefaults, saveProfessionEmail, storedInvitationDefaults } from './invitationStorage'
import { senderProfileQuery } from './invitationsApi'
import { noTimesQuestion } from './noTimesQuestion'
import { sendInvitation } from './sendInvitation'
import { useFormChoice } from './useFormChoice'
import { useInvitationEmail } from './useInvitationEmail'

export interface ComposerSetup {
  profession: string
  sender?: Partial<InvitationFormFields>
}

/** What the composer starts from; nothing until both requests have ended. It can do without either. */
export function useComposerSetup(): ComposerSetup | undefined {
  const company = useCompanyProfession()
  const sender = useQuery(senderProfileQuery)
  // `isFetched` also turns true after a failure, so a failed sender request leads to `sender:
  // undefined` and does not hold the composer back.
  if (!company.isSettled || !sender.isFetched) return undefined
  return { profession: company.startKey || 'recruiter', sender: sender.data }
}

const NO_TEMPLATE =
  'No active template is available for this profession. Create one, choose Send without form, or switch to Custom.'
const NOT_STORED = 'This browser does not allow saving.'

export function useInvitationComposer(setup: ComposerSetup, onOpenCreateTemplate: (profession: string) => void) {
  const queryClient = useQueryClient()
  const [profession, setProfession] = useState(setup.profession)
  // Later spreads win: the sender's profile replaces stored defaults, and the empty invitee comes
  // last so that no earlier candidate's details get in from the others.
  const [fields, setFields] = useState(() => ({
    ...emptyInvitationFields,
    ...storedInvitationDefaults(),
    ...setup.sender,
    ...emptyInvitee,
  }))
  const [uploadMode, setUploadMode] = useState<DocumentUploadMode>('optional')
  const [questionnaires, setQuestionnaires] = useState<AttachedQuestionnaire[]>([])
  const [notice, setNotice] = useState<PageNotice | null>(null)
  const [marksMissing, setMarksMissing] = useState(false)
  const forms = useFormChoice(profession)
  // Gets the picked id, not the selected one. If the user types before the list arrives and form 7
  // is then selected for them, `chosenId` is still undefined, as it was while typing, and the
  // typed text stays.
  const { email, editEmail, resetEmail } = useInvitationEmail(profession, forms.chosenId, forms.record)

  const professionLabel = professionName(profession)
  const isDirect = profession === DIRECT_PROFESSION
  // Derived on each render from the e-mail and fields as they stand, so the preview includes edits
  // that were never saved.
  const preview = emailPreviewOf(email, fields.candidateEmail, previewVariables(fields, profession, professionLabel))
  const editFields = (changes: Partial<InvitationFormFields>) => setFields((typed) => ({ ...typed, ...changes }))
  const succeed = (text: string) => setNotice({ severity: 'success', text })
  const fail = (text: string) => setNotice({ severity: 'error', text })

  function announce(severity: 'success' | 'error', text: string) {
    setNotice({ severity, text })
    notify(text, { variant: severity, autoHideDuration: 6000 })
  }

  /** What was made for one invitation never goes with another. */
  function startAfresh() {
    // The picked form id is left alone: where another profession's list lacks it, `useFormChoice`
    // falls back to a form that is there.
    forms.setIsWithoutForm(false)
    resetEmail()
    setQuestionnaires([])
  }

  function turnToNextInvitee() {
    startAfresh()
    // Fields outside `emptyInvitee` stay for the next invitation, except the message, which
    // returns to the stored default or to empty.
    editFields({ ...emptyInvitee, additionalMessage: storedInvitationDefaults().additionalMessage ?? '' })
  }

  const sending = useMoneyAction({
    subject: 'invitation',
    evidence: submissionLists,
    questionBefore: () => noTimesQuestion(queryClient),
    mutationFn: sendInvitation,
    invalidates: [submissionLists, formTemplateQueries],
    // The reset does not touch `notice`, so the success text stays above the emptied form.
    onSuccess(sent) {
      announce('success', sent.message)
      turnToNextInvitee()
    },
    // Calling an unknown outcome a failure would prompt a second invitation although the first may
    // have gone out, so that case raises no notice here.
    onError: (error) =>
      !isOutcomeUnknown(error) && announce('error', errorMessage(error, 'Failed to send invitation.')),
  })

  const creation = useAction({
    mutationFn: formTemplatesApi.create,
    async onSuccess(created, { profession_key }) {
      // Started before the announcement, so that a listener which reloads with `cancelRefetch:
      // false` joins this reload. The new form is chosen before the list holds it; the earlier
      // selection shows until the reload brings it in.
      const reloaded = queryClient.invalidateQueries(formTemplateQueries)
      announceTemplatesUpdated()
      forms.choose(created?.id)
      await reloaded
      succeed(`${professionName(profession_key)} candidate form created.`)
    },
    onError: (error) => fail(errorMessage(error, 'Failed to create template.')),
  })

  // After an unknown outcome of its own, this page moves on to the next invitee, as the invitation
  // may be out. Otherwise the typed invitation is kept.
  function markChecked() {
    // Where another page's invitation got no answer, this one has not been sent.
    if (isOutcomeUnknown(sending.error)) turnToNextInvitee()
    sending.markChecked()
  }

  function chooseProfession(next: string) {
    setProfession(next)
    startAfresh()
  }

  function createCustomForm() {
    forms.setIsWithoutForm(false)
    onOpenCreateTemplate(profession)
  }

  // A profession without a recommended template goes the same way as a custom form.
  function createDefaultForm() {
    const payload = recommendedTemplatePayload(profession)
    if (!payload) return onOpenCreateTemplate(profession)
    setNotice(null)
    creation.run(payload)
  }

  function send() {
    const missing = missingFieldsText(fields, profession)
    // Set on each attempt, so the marks also disappear once nothing is missing.
    setMarksMissing(Boolean(missing))
    if (missing) return fail(missing)
    if (!isDirect && !forms.selected && !forms.isWithoutForm) return fail(NO_TEMPLATE)
    // The record can be newer than the list, and shows when a listed form has been deactivated
    // since. A record that has not arrived does not hold the sending back.
    if (forms.record && !isUsableTemplate(forms.record)) return announce('error', 'Template must be active')
    setNotice(null)
    sending.run({ profession, professionLabel, fields, email, form: forms.selected, uploadMode, questionnaires })
  }

  return {
    profession,
    professionLabel,
    isDirect,
    chooseProfession,
    fields,
    editFields,
    /** Sending was refused for empty inputs, which now stand out. */
    marksMissing,
    forms,
    isCreatingForm: creation.isPending,
    createDefaultForm,
    createCustomForm,
    uploadMode,
    setUploadMode,
    questionnaires,
    setQuestionnaires,
    email,
    editEmail,
    preview,
    notice,
    candidateLink: sending.data?.link,
    sending: { ...sending, markChecked },
    send,
    saveDefaults: () => (saveInvitationDefaults(fields) ? succeed('Defaults saved successfully.') : fail(NOT_STORED)),
    saveEmail: () =>
      saveProfessionEmail(profession, email)
        ? succeed(`Email template saved for ${professionLabel}`)
        : fail(NOT_STORED),
    openPreview() {
      if (!openEmailPreview(preview)) fail('The browser did not allow the preview window to open.')
    },
  }
}

export type Composer = ReturnType<typeof useInvitationComposer>
