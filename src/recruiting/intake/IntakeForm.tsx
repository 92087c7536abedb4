/*
 * Lays out the intake page from the header down to the template's questions. `useIntake` is called
 * once, here, and its result is passed to the sections, so that they share the same answers,
 * documents and booking. A read-only intake gets a summary under the header, and the slot step
 * appears only for an intake that has one.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'
import Divider from '@mui/material/Divider'
import { lazy, Suspense } from 'react'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import type { IntakeRecord } from '../forms/formSubmission'
import { column, PageColumn, PageTitle, Sheet, SoftText } from '../portal/pageParts'
import { IdentityFields } from './IdentityFields'
import { IntakeProfile } from './IntakeProfile'
import { IntakeQuestionnaires } from './IntakeQuestionnaires'
import { SubmittedSummary } from './SubmittedSummary'
import { useIntake } from './useIntake'

// The calendar and the time zones weigh more than the rest of the form, and an application needs neither.
const InterviewSlotStep = lazy(async () => ({
  default: (await import('./slot_step/InterviewSlotStep')).InterviewSlotStep,
}))

/** Answers that can no longer be changed are still there to be read. */
const readableWhenDisabled = {
  '&& .Mui-disabled:is(.MuiInputBase-input, .MuiFormLabel-root, .MuiFormHelperText-root, .MuiFormControlLabel-label)': {
    color: 'text.secondary',
    WebkitTextFillColor: 'currentcolor',
  },
}

export function IntakeForm({ token, record }: { token: string; record: IntakeRecord }) {
  const intake = useIntake(token, record)
  const { form, documents, isReadOnly } = intake
  // Leaving is held up while something could be lost: unsaved answers, a chosen document that has
  // not been sent yet, or an upload under way. A read-only intake has nothing left to lose.
  useUnsavedGuard(() => !isReadOnly && (form.hasUnsaved || Boolean(documents.resume) || documents.uploads.isAnyRunning))

  // A read-only intake without a booking shows a note in place of the slot step, so the lazy
  // calendar is not loaded for it. `Suspense` sits inside that step to keep the rest of the form
  // usable while the calendar loads.
  return (
    <PageColumn maxWidth="md">
      <Sheet gap={3} sx={readableWhenDisabled}>
        <IntakeHeader record={record} />
        {isReadOnly && <SubmittedSummary intake={intake} />}
        {intake.hasSlotStep && (
          <Box sx={column(2)}>
            <Heading>Step 1 — Pick an interview slot</Heading>
            {isReadOnly && !intake.bookedSlot ? (
              <Alert severity="info" role="note">
                No interview is booked. To choose a time, ask for a new invitation.
              </Alert>
            ) : (
              <Suspense fallback={<LoadingRows label="Loading interview slots" rows={4} height={140} />}>
                <InterviewSlotStep intake={intake} />
              </Suspense>
            )}
          </Box>
        )}
        <IdentityFields intake={intake} />
        <IntakeQuestionnaires intake={intake} />
        <Divider />
        <IntakeProfile intake={intake} />
      </Sheet>
    </PageColumn>
  )
}

function IntakeHeader({ record: { template, submission } }: { record: IntakeRecord }) {
  const { name, description, version_major, version_minor } = template
  // `??` lets a version of 0 count. Major 0 with minor 3 gives `v0.3`, minor 2 alone gives `v1.2`,
  // major 2 alone gives `v2.0`, and with neither there is no version chip.
  const hasVersion = (version_major ?? version_minor ?? null) !== null
  return (
    <Box sx={column(1)}>
      <PageTitle>{submission.invite_name || name || 'Candidate intake'}</PageTitle>
      <SoftText variant="body1">{description || 'Please complete the following information.'}</SoftText>
      {name && (
        <Row>
          <Chip size="small" label={name} />
          {hasVersion && (
            <Chip size="small" variant="outlined" label={`v${version_major ?? 1}.${version_minor ?? 0}`} />
          )}
        </Row>
      )}
    </Box>
  )
}
