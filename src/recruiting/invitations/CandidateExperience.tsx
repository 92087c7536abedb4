/*
 * Lets an employee settle which form and which document upload a candidate meets, and sums up the
 * result in a preview. The state lives in the composer: the controls call its functions, and the
 * preview reads the same values, so the two cannot drift apart. When loading ends with no form
 * selected, the form select gives way to a notice that offers to create one or go without.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { documentUploadModes, visibleRequiredFields } from './invitation'
import type { Composer } from './useInvitationComposer'

interface Props {
  composer: Composer
}

const FORM_HELP =
  'This controls the intake form fields and questionnaires shown after the candidate clicks the invite link. It does not change the email content unless you choose to override it.'

/** What the candidate finds behind the link. */
export function CandidateExperience({ composer }: Props) {
  // The select is also drawn while the forms load, disabled and with an empty value, so the notice
  // does not flash up before the answer is known. That empty value is part of the select's type,
  // hence the `Number` before `choose`. A form named "Intake" at version 3 is listed as "Intake
  // (v3)"; without a version it is just "Intake".
  const { forms, uploadMode, setUploadMode } = composer
  return (
    <Section title="Candidate experience" description={<HelpLabel label="Candidate form" help={FORM_HELP} />}>
      <AutoGrid min={260} keepEmpty>
        {forms.isLoading || forms.selected ? (
          <SelectField<number | ''>
            label={forms.isLoading ? 'Loading candidate forms' : 'Select candidate form'}
            disabled={forms.isLoading}
            options={forms.eligible.map(({ id, name, version }) => ({
              value: id,
              label: version ? `${name} (v${version})` : name,
            }))}
            value={forms.selected?.id ?? ''}
            onChange={(id) => forms.choose(Number(id))}
          />
        ) : (
          <NoFormNotice composer={composer} />
        )}
        <SelectField
          label="Candidate document upload"
          options={documentUploadModes}
          value={uploadMode}
          onChange={setUploadMode}
        />
      </AutoGrid>
      <CandidatePreview composer={composer} />
    </Section>
  )
}

/**
 * A failed load and an empty result get different alerts, and only the failure offers a retry. The
 * buttons below are drawn in both cases, so an employee can still carry on when the templates
 * could not be loaded.
 */
function NoFormNotice({ composer }: Props) {
  // `isCreatingForm` marks only the default form's button as loading; the other two stay usable
  // meanwhile.
  const { forms, professionLabel, isCreatingForm, createDefaultForm, createCustomForm } = composer
  return (
    <div data-wide>
      {forms.error ? (
        <FailureAlert of={forms} fallback="Unable to load templates for this profession." onRetry={forms.retry} />
      ) : (
        <Alert severity="info">{`No active ${professionLabel} candidate form yet.`}</Alert>
      )}
      <Row sx={{ my: 1.5 }}>
        <Button
          size="small"
          variant="outlined"
          loading={isCreatingForm}
          loadingPosition="start"
          onClick={createDefaultForm}
        >
          {isCreatingForm ? 'Creating...' : `Create ${professionLabel} default form`}
        </Button>
        <Button size="small" variant="outlined" onClick={createCustomForm}>
          Create custom form
        </Button>
        <Button
          size="small"
          variant={forms.isWithoutForm ? 'contained' : 'outlined'}
          aria-pressed={forms.isWithoutForm}
          onClick={() => forms.setIsWithoutForm(true)}
        >
          Send without form
        </Button>
      </Row>
    </div>
  )
}

/**
 * A Material UI chip has a fixed height and keeps its label on one line, cutting off what does not
 * fit. These styles let a long list of required fields wrap and the chip grow with it.
 */
const wrapping = { height: 'auto', minHeight: 24, '& .MuiChip-label': { whiteSpace: 'normal' } }

function CandidatePreview({ composer: { forms, professionLabel, uploadMode, questionnaires } }: Props) {
  // Looked up in the same options that the select offers, so both show the same words. A mode that
  // is not among them reads "Optional".
  const mode = documentUploadModes.find(({ value }) => value === uploadMode)?.label ?? 'Optional'
  // When this list is empty, its chip is left out rather than shown with nothing after the colon.
  const required = visibleRequiredFields(forms.record)
  // Wraps each label in the same small chip; filled instead of outlined makes the choice to send
  // no form stand out.
  const chip = (label: string, variant: 'outlined' | 'filled' = 'outlined') => (
    <Chip size="small" variant={variant} label={label} sx={wrapping} />
  )
  // Completes the sentence in the folded section's description. Without a form and with the
  // fallback mode it reads "Candidate form not attached · Document upload optional".
  const attached = forms.isWithoutForm ? 'not attached' : 'selected'
  return (
    <FoldedSection
      title="Candidate preview"
      description={`Candidate form ${attached} · Document upload ${mode.toLowerCase()}`}
    >
      <Row>
        {chip(`Profession: ${professionLabel}`)}
        {chip(`Candidate form: ${forms.record?.name ?? 'None'}`, forms.isWithoutForm ? 'filled' : 'outlined')}
        {chip(`Document upload: ${mode}`)}
        {chip('Booking link: Yes')}
        {chip('Email includes booking/profile link: Yes')}
        {questionnaires.length > 0 && chip(`Questionnaires: ${questionnaires.length}`)}
        {required.length > 0 && chip(`Required fields: ${required.join(', ')}`)}
      </Row>
    </FoldedSection>
  )
}
