import Alert from '@mui/material/Alert'
import Divider from '@mui/material/Divider'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import type { ComponentType } from 'react'
import { DateField } from '@/core/dates/DateField'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CodeField } from '@/core/ui/form/CodeField'
import { SelectField } from '@/core/ui/form/SelectField'
import { Muted } from '@/core/ui/Muted'
import {
  countryOptions,
  employmentTypeOptions,
  jobCategories,
  type PlaceOption,
  regionFieldLabel,
  regionOptionsOf,
  workArrangementOptions,
} from '../careers/jobOptions'
import { formTemplatesQuery } from '../forms/formTemplatesApi'
import { isUsableTemplate } from '../invitations/invitation'
import { type JobDraft, type JobDraftField, type JobStep, payRangeProblem } from './jobDraft'
import { payPeriodOptions } from './jobOpening'

interface StepProps {
  draft: JobDraft
  onChange: (changes: Partial<JobDraft>) => void
}

/** The props that tie a control to one field of the draft. */
function controlsOf({ draft, onChange }: StepProps) {
  const control = (field: JobDraftField, label: string) => ({
    label,
    value: draft[field],
    onChange: (value: string) => onChange({ [field]: value }),
  })
  const text = (field: JobDraftField, label: string) => ({
    label,
    value: draft[field],
    onChange: ({ target }: { target: { value: string } }) => onChange({ [field]: target.value }),
  })
  const lines = (field: JobDraftField, label: string, minRows: number) => ({
    ...text(field, label),
    multiline: true,
    minRows,
    'data-wide': true,
  })
  return { control, text, lines }
}

const placeOptions = (places: PlaceOption[]) => places.map(({ code, label }) => ({ value: code, label }))
const NONE = { value: '', label: 'Not specified' }
const categoryOptions = [NONE, ...jobCategories.map((value) => ({ value, label: value }))]
const yesNoOptions = ['No', 'Yes'].map((value) => ({ value, label: value }))

function Basics(props: StepProps) {
  const { text, control, lines } = controlsOf(props)
  const { country } = props.draft
  const regions = placeOptions(regionOptionsOf(country))
  return (
    <>
      <TextField {...text('title', 'Job title')} required />
      <CodeField
        {...control('slug', 'Slug (optional)')}
        helperText="If empty, we auto-generate from title. Max 160 chars."
      />
      <TextField {...lines('summary', 'Summary (optional)', 1)} />
      <SelectField
        label="Country"
        value={country}
        options={placeOptions(countryOptions)}
        onChange={(next) => props.onChange({ country: next, region: '' })}
      />
      <SelectField
        {...control('region', regionFieldLabel(country))}
        options={regions}
        required={regions.length > 0}
        disabled={regions.length === 0}
      />
      <TextField {...text('city', 'City')} />
      <CodeField {...control('postal_code', country === 'US' ? 'ZIP code' : 'Postal code')} />
      <TextField
        {...text('location', 'Location display (optional)')}
        helperText="Shown on public job cards; city/region are used for filtering."
        data-wide
      />
      <SelectField {...control('work_arrangement', 'Work arrangement')} options={workArrangementOptions} required />
      <SelectField {...control('employment_type', 'Employment type')} options={employmentTypeOptions} required />
      <SelectField {...control('job_category', 'Job category')} options={categoryOptions} />
      <TextField {...text('seniority', 'Seniority')} placeholder="junior / mid / senior" />
      <TextField {...text('department', 'Department')} />
    </>
  )
}

function Description(props: StepProps) {
  const { lines } = controlsOf(props)
  return (
    <>
      <TextField {...lines('description', 'Description', 4)} required />
      <TextField {...lines('responsibilities', 'Responsibilities', 4)} />
      <TextField {...lines('requirements', 'Requirements', 4)} />
      <TextField {...lines('role_details', 'Role-specific details', 4)} />
      <TextField {...lines('key_requirements', 'Key requirements', 4)} />
      <Divider data-wide />
      <Muted data-wide>AI rubric (optional)</Muted>
      <TextField {...lines('ai_must_have_skills', 'AI must-have skills', 2)} />
      <TextField {...lines('ai_nice_to_have_skills', 'AI nice-to-have skills', 2)} />
      <TextField {...lines('ai_notes', 'AI notes', 2)} />
      <TextField {...lines('benefits', 'Benefits', 3)} />
    </>
  )
}

function Compensation(props: StepProps) {
  const { text, control } = controlsOf(props)
  const warning = payRangeProblem(props.draft)
  return (
    <>
      {warning && (
        <Alert severity="warning" data-wide>
          {warning}
        </Alert>
      )}
      <TextField {...text('pay_min', 'Pay min')} />
      <TextField {...text('pay_max', 'Pay max')} />
      <TextField {...text('pay_currency', 'Currency')} placeholder="CAD / USD" />
      <SelectField {...control('pay_period', 'Pay period')} options={[NONE, ...payPeriodOptions]} />
      <SelectField
        label="Show recruiter publicly"
        options={yesNoOptions}
        value={props.draft.show_recruiter ? 'Yes' : 'No'}
        onChange={(answer) => props.onChange({ show_recruiter: answer === 'Yes' })}
      />
    </>
  )
}

function ApplySettings({ draft, onChange }: StepProps) {
  const load = useQuery(formTemplatesQuery({ includeArchived: true }))
  return (
    <>
      <Alert severity="info" data-wide>
        {'What applicants fill in, and until when they may.'}
      </Alert>
      <FailureAlert of={load} fallback="The forms could not be loaded." onRetry={load.refetch} />
      <SelectField
        label="Application form"
        required
        value={draft.apply_form_id}
        options={(load.data ?? [])
          .filter((form) => isUsableTemplate(form) || String(form.id) === draft.apply_form_id)
          .map((form) => ({
            value: String(form.id),
            label: isUsableTemplate(form) ? form.name : `${form.name} (${form.status})`,
          }))}
        onChange={(apply_form_id) => onChange({ apply_form_id })}
        helperText="Every applicant for this job fills in this form."
      />
      <DateField
        label="Apply deadline (optional)"
        value={draft.apply_deadline.slice(0, 10)}
        onChange={({ target }) => onChange({ apply_deadline: target.value && `${target.value}T23:59:00` })}
      />
    </>
  )
}

function Sharing(props: StepProps) {
  const { text, lines } = controlsOf(props)
  return (
    <>
      <TextField {...text('seo_title', 'SEO Title')} data-wide />
      <TextField {...lines('seo_description', 'SEO Description', 3)} />
      <TextField {...text('og_image', 'OG Image URL')} data-wide />
    </>
  )
}

export const jobSteps: Record<JobStep, { label: string; Fields: ComponentType<StepProps> }> = {
  basics: { label: 'Basics', Fields: Basics },
  description: { label: 'Description', Fields: Description },
  compensation: { label: 'Compensation', Fields: Compensation },
  apply: { label: 'Apply Settings', Fields: ApplySettings },
  seo: { label: 'SEO and Sharing', Fields: Sharing },
}
