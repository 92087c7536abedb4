/*
 * Edits a candidate's details and saves them without overwriting what someone else has changed
 * meanwhile. A save reads the candidate afresh, may ask for confirmation of a rejection, joins the
 * typed edits with the latest details and sends the result. What was saved then goes both to the
 * shown candidate and back into the form as its new starting point. The form itself belongs to the
 * parent, so fields outside this component are saved by the same button.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQueryClient } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import { holdsEdits, joinEdits } from '@/core/merge/joinEdits'
import { FormCode, FormSelect, FormText } from '@/core/ui/form/FormFields'
import type { StoredForm } from '@/core/ui/form/useStoredForm'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { stageOptions } from '../common/candidateStages'
import { useHiringAccess } from '../staff/useHiringAccess'
import { OutcomeAlert, type Outcomes } from '../staff/useOutcome'
import { type CandidateDetailsUpdate, detailsOf, type ProfileProps, withScheme } from './candidate'
import { candidateApi, candidateQuery, useCandidatePatch } from './candidateApi'
import { rejectionQuestion } from './rejectionQuestion'

const LINE_FIELDS = [
  ['name', 'Full Name'],
  ['phone', 'Phone Number'],
  ['linkedin', 'LinkedIn URL'],
  ['other_link', 'Other Link (e.g., portfolio)'],
  ['address', 'Address (Optional)'],
] as const

/**
 * Puts a status that stageOptions lacks in front of the list, so that the select can still show
 * it. If "On hold" were not among the options, a candidate with that status would get "On hold"
 * first and the usual stages after it.
 */
const statusOptions = (current?: string | null) =>
  !current || stageOptions.some(({ value }) => value === current)
    ? stageOptions
    : [{ value: current, label: current }, ...stageOptions]

/** Who has applied twice has a status for each job. */
const APPLICATION = { together: [['job_applied', 'status']] } as const

interface Props extends ProfileProps {
  details: StoredForm<CandidateDetailsUpdate>
  outcomes: Outcomes
  /** Its job and stage stand elsewhere on the page. */
  isAboutJob: boolean
}

export function DetailsForm({ candidate, email, details, outcomes, isAboutJob }: Props) {
  const { form, stored, takeSaved } = details
  const { hasFullAccess, isViewOnly } = useHiringAccess()
  const queryClient = useQueryClient()
  const patch = useCandidatePatch(email)
  // Fetches through the query client, so the answer also lands in the cache under the candidate's
  // query.
  const readLatest = () => queryClient.fetchQuery(candidateQuery(email))
  const saving = useAction({
    read: (_: CandidateDetailsUpdate) => readLatest(),
    // Asks only when this save turns the status into "Rejected". Going from "New" to "Rejected"
    // asks; editing the phone number of someone already rejected does not.
    questionBefore: ({ status }, latest) =>
      status === 'Rejected' && status !== stored.status ? rejectionQuestion(latest) : null,
    async mutationFn(typed, latest) {
      // Three versions meet here: what the form started from, what was typed, and what the server
      // holds now. APPLICATION ties job and status together, as a status means nothing without its
      // job.
      const details = await joinEdits(stored, typed, detailsOf(latest), APPLICATION)
      await candidateApi.saveDetails(email, details)
      // Another job that they have applied for may have another status.
      return details.job_applied === stored.job_applied ? details : readLatest().then(detailsOf, () => details)
    },
    // Gives the latest details if they already hold the typed edits, otherwise false. It uses the
    // same APPLICATION pairing as the join, so both judge job and status alike.
    findDone: (typed, latest) => holdsEdits(stored, typed, detailsOf(latest), APPLICATION) && detailsOf(latest),
    ...outcomes.reporting({
      success: 'Candidate updated successfully.',
      failure: 'Failed to update candidate.',
      words: 'fixed',
    }),
  })
  const field = { control: form.control, disabled: isViewOnly }
  const { isDirty } = form.formState
  // Warns about leaving only where there is something to lose: edits by a user who is able to save
  // them.
  useUnsavedGuard(() => isDirty && hasFullAccess)

  function save(typed: CandidateDetailsUpdate) {
    // The button is disabled by isViewOnly, while this check goes by hasFullAccess, so a user with
    // neither flag gets a message instead of a request.
    if (!hasFullAccess) return outcomes.fail('You have read-only access to this candidate profile.')
    saving.run(
      { ...typed, other_link: withScheme(typed.other_link) },
      {
        // Receives what mutationFn returned, which after a change of job may be details read again
        // from the server.
        onSuccess(saved) {
          patch(saved)
          // Gets the values as they were typed, before withScheme completed the other link, next
          // to the saved ones.
          takeSaved(saved, typed)
        },
      },
    )
  }

  return (
    <Stack component="form" aria-label="Update Details" noValidate spacing={2} onSubmit={form.handleSubmit(save)}>
      {isViewOnly && <Alert severity="info">Read-only access: updates require full HR onboarding permissions.</Alert>}
      <AutoGrid min={360}>
        {LINE_FIELDS.map(([name, label]) => {
          // The phone number is the one field of the list that uses FormCode.
          const Field = name === 'phone' ? FormCode : FormText
          return <Field key={name} {...field} name={name} label={label} />
        })}
        <FormText {...field} name="notes" label="Explanation / Notes" multiline minRows={3} data-wide />
        {!isAboutJob && (
          <>
            <FormText {...field} name="job_applied" label="Position / Job Applied For" />
            <FormSelect {...field} name="status" label="Status" options={statusOptions(candidate.status)} />
          </>
        )}
      </AutoGrid>
      <Row>
        <Button type="submit" variant="contained" disabled={isViewOnly} loading={saving.isPending}>
          Save Changes
        </Button>
      </Row>
      <OutcomeAlert outcome={outcomes.outcome} />
    </Stack>
  )
}
