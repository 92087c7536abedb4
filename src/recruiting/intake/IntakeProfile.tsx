/*
 * Puts the template's questions on the page, section by section. Each answer is read from
 * `form.answers` under its field's key and goes back through `form.setAnswer`, while errors are
 * looked up under the same key. Once the intake is read-only, the inputs are disabled and a line
 * of thanks stands where the buttons were, provided there are questions at all.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { Heading } from '@/core/ui/layout/Heading'
import { column, Subheading } from '../portal/pageParts'
import { RevealedAlert } from '../portal/RevealedAlert'
import { describeBookedSlot } from './bookedSlot'
import { IntakeFieldInput } from './IntakeFieldInput'
import type { Intake } from './useIntake'

/** The template's own questions, with the page's messages above them and its buttons below. */
export function IntakeProfile({ intake }: { intake: Intake }) {
  const { sections, form, fieldErrors, hasSlotStep, needsBooking, bookedSlot, isReadOnly } = intake
  // Without template questions, the heading, both booking notes, the save button and the line of
  // thanks all drop out; a notice still shows.
  const hasFields = sections.length > 0
  // The notice belongs here only while the form is open, since `SubmittedSummary` shows it for a
  // read-only intake. Titles can serve as keys because `buildIntakeSections` makes one section per
  // title.
  return (
    <Box sx={column(2.5)}>
      {hasFields && (
        <>
          <Heading>{`Step ${hasSlotStep ? 2 : 1} — Complete your profile`}</Heading>
          {needsBooking && (
            <Alert severity="info" role="note">
              Please confirm an interview slot above before submitting this form.
            </Alert>
          )}
          {bookedSlot && (
            <Alert severity="success" role="note">
              {describeBookedSlot(bookedSlot)}
            </Alert>
          )}
        </>
      )}
      {!isReadOnly && <RevealedAlert notice={intake.notice} onClose={intake.dismissNotice} />}
      {sections.map(({ title, fields }) => (
        <Box key={title} sx={column(2)}>
          <Subheading>{title}</Subheading>
          {fields.map((field) => (
            <IntakeFieldInput
              key={field.key}
              field={field}
              value={form.answers[field.key]}
              error={fieldErrors?.byField[field.key]}
              disabled={isReadOnly}
              onChange={form.setAnswer}
            />
          ))}
        </Box>
      ))}
      {isReadOnly ? (
        hasFields && (
          <Typography sx={{ color: 'success.text' }}>This intake has already been submitted. Thank you!</Typography>
        )
      ) : (
        <IntakeButtons intake={intake} hasFields={hasFields} />
      )}
    </Box>
  )
}

/**
 * An intake without questions, questionnaires or a slot step still gets its submit button, for the
 * identity fields. If the slot step is all there is, no button shows until a document is chosen.
 */
function IntakeButtons({ intake, hasFields }: { intake: Intake; hasFields: boolean }) {
  const { documents, questionnaires, hasSlotStep, isBusy, isBooking, isSubmitting } = intake
  // Without anything to fill in, the booking is the whole intake, unless a document still has to travel.
  if (!hasFields && !questionnaires.length && hasSlotStep && !documents.resume) return null
  // Saving is held back by `isBusy` alone, whereas submitting also waits for a booking and for
  // running uploads.
  return (
    <Box sx={{ display: 'flex', flexDirection: { xs: 'column', sm: 'row' }, justifyContent: 'end', gap: 1.5 }}>
      {hasFields && (
        <Button variant="outlined" size="large" disabled={isBusy} onClick={intake.save}>
          Save for later
        </Button>
      )}
      <Button
        variant="contained"
        size="large"
        // A submit closes the intake, and would shut out a file or a booking that is still on its way.
        disabled={isBusy || isBooking || documents.uploads.isAnyRunning}
        onClick={intake.submit}
      >
        {isSubmitting ? 'Submitting...' : 'Submit'}
      </Button>
    </Box>
  )
}
