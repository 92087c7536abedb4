/*
 * Holds what the steps of one intake form share and carries out its two requests, saving and
 * submitting. Both work on a freshly read record: what the candidate typed is laid over the stored
 * answers, and sections and booked slot are renewed on the way. The reply then flows back into the
 * answers, the documents and the notice. Booking itself happens in the slot step, which reports
 * back through setBookedSlot and is noticed here by its mutation key.
 */
import { useIsMutating } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { candidateIntakeApi } from '../forms/candidateIntakeApi'
import { type IntakeAnswers, type IntakeRecord, isBookingRequired, isIntakeReadOnly } from '../forms/formSubmission'
import type { PageNotice } from '../portal/RevealedAlert'
import { readBookedSlot } from './bookedSlot'
import { type FieldErrors, readFieldErrors, submitObstacle, submitObstacles } from './intakeChecks'
import { buildIntakeSections } from './intakeFields'
import { type IntakeIdentity, withIdentity } from './intakeIdentity'
import { useIntakeAnswers } from './useIntakeAnswers'
import { useIntakeDocuments } from './useIntakeDocuments'

/** The slot step books under this key, by which the rest of the form knows that it has to wait. */
export const intakeBookingKey = ['intake-booking']

/**
 * What was on the page when the request began. The handlers compare against it afterwards, so that
 * anything changed in the meantime is kept.
 */
interface Submission {
  typed: IntakeAnswers
  identity: IntakeIdentity
  resume: File | null
}

/** The state of one intake form, from the record as it was loaded until it is handed in. */
export function useIntake(token: string, record: IntakeRecord) {
  const [sections, setSections] = useState(() => buildIntakeSections(record.template.fields))
  /** A refusal may come before the page has been drawn with what was just read. */
  const latestSections = useRef(sections)
  const [submission, setSubmission] = useState(record.submission)
  const [questionnaires, setQuestionnaires] = useState(record.questionnaires)
  const [bookedSlot, setBookedSlot] = useState(() => readBookedSlot(record.submission))
  const [notice, setNotice] = useState<PageNotice | null>(null)
  const [fieldErrors, setFieldErrors] = useState<FieldErrors | null>(null)
  const form = useIntakeAnswers(record.submission)
  const documents = useIntakeDocuments(token, record, setNotice)
  // The booking runs in a hook of another component, so its state is found by the key and not
  // passed along.
  const isBooking = useIsMutating({ mutationKey: intakeBookingKey }) > 0

  const isReadOnly = isIntakeReadOnly(submission)
  // Read from the record as loaded and not from the current submission, so the step does not
  // vanish when the form is handed in.
  const hasSlotStep = isBookingRequired(record.submission)
  const needsBooking = hasSlotStep && !bookedSlot && !isReadOnly

  /**
   * The link may be open on a phone and on a laptop, the interview may have been moved or cancelled since, and the form may
   * ask for something else.
   */
  function overStored(typed: IntakeAnswers, { submission: stored, template }: IntakeRecord): IntakeAnswers {
    setBookedSlot(readBookedSlot(stored))
    // The ref changes at once, the state only with the next render. A refusal is sorted by the
    // ref, so it has to be set before the request goes out.
    latestSections.current = buildIntakeSections(template.fields)
    setSections(latestSections.current)
    // Typed answers win, the rest stays as stored: {a: 1, b: 2} under {b: 3} gives {a: 1, b: 3}.
    return { ...stored.responses, ...typed }
  }

  const read = () => candidateIntakeApi.get(token)

  const saving = useAction({
    read,
    async mutationFn(typed: IntakeAnswers, latest) {
      const answers = overStored(typed, latest)
      // If the reply carries no answers, those that were sent count as stored.
      return (await candidateIntakeApi.save(token, answers))?.responses ?? answers
    },
    onMutate: () => setNotice(null),
    onSuccess(stored, typed) {
      // An answer leaves the unsaved ones only if it still equals what was sent, so typing during
      // the request is not lost.
      form.takeStored(stored, typed)
      const { resume } = documents
      setNotice(
        resume
          ? { severity: 'warning', text: `Progress saved, but for “${resume.name}”: it is sent when you submit.` }
          : { severity: 'info', text: 'Progress saved.' },
      )
    },
    onError: (error) => setNotice({ severity: 'error', text: errorMessage(error, 'Failed to save progress') }),
  })

  // Throws before anything is sent, and the message ends up in the notice through onError. The
  // fresh scan results are put on the page first, so a refusal shows them as well. Files are
  // matched by id: one that is pending here and ready in the record counts as ready, and one that
  // the record lacks stays as it was.
  function refuseIfNotReady({ files: stored }: IntakeRecord['submission']) {
    const { resume, isResumeMissing } = documents
    const facts = { needsBooking, needsDocument: isResumeMissing, hasChosenDocument: Boolean(resume), questionnaires }
    // The page does not poll, so a scan may have ended long ago.
    const files = documents.files.map((file) => stored.find(({ id }) => id === file.id) ?? file)
    documents.setFiles(files)
    const obstacle = submitObstacle({ ...facts, files })
    if (obstacle) throw new UserError(submitObstacles[obstacle])
  }

  const submitting = useAction({
    read,
    async mutationFn({ typed, identity, resume }: Submission, latest) {
      refuseIfNotReady(latest.submission)
      setFieldErrors(null)
      return candidateIntakeApi.submit(token, withIdentity(overStored(typed, latest), identity), resume)
    },
    // Recognizes a form that has already been handed in. It gives back the record itself and not
    // just true, as that has the submission and questionnaires which onSuccess looks for in a
    // reply.
    findDone: (_, stored) => isIntakeReadOnly(stored.submission) && stored,
    isRepeatable: true,
    onMutate: () => setNotice(null),
    onSuccess(reply, { typed, resume }) {
      const { files, responses } = reply.submission
      // The read-only state is derived from this, so the merge is what locks the form.
      setSubmission((before) => ({ ...before, ...reply.submission }))
      form.takeStored(responses, typed)
      documents.resumeWasSent(resume)
      // Has to follow resumeWasSent, which filters the old list; the list in the reply then
      // replaces the result.
      if (Array.isArray(files)) documents.setFiles(files)
      if (Array.isArray(reply.questionnaires)) setQuestionnaires(reply.questionnaires)
      setNotice({ severity: 'success', text: 'Thank you! Your information has been submitted.' })
    },
    // Errors that belong to fields are matched with the sections read for this very request. Those
    // without a place there are added to the notice, one to a line, so that none goes unseen.
    onError(error) {
      const errors = readFieldErrors(error, latestSections.current)
      setFieldErrors(errors)
      const text = errors
        ? ['Please review the highlighted fields.', ...errors.unplaced].join('\n')
        : errorMessage(error, 'Submission failed')
      setNotice({ severity: 'error', text })
    },
  })

  return {
    token,
    record,
    sections,
    submission,
    questionnaires,
    form,
    documents,
    fieldErrors,
    notice,
    dismissNotice: () => setNotice(null),
    isReadOnly,
    hasSlotStep,
    needsBooking,
    isBooking,
    bookedSlot,
    setBookedSlot,
    isBusy: saving.isPending || submitting.isPending,
    isSubmitting: submitting.isPending,
    // Only the unsaved answers are passed on. Passing all of them would overwrite newer answers
    // stored from another device.
    save: () => saving.run(form.typed),
    submit: () => submitting.run({ typed: form.typed, identity: form.identity, resume: documents.resume }),
  }
}

export type Intake = ReturnType<typeof useIntake>
