import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { UseFormReturn } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { stageOptions } from '../common/candidateStages'
import { useHiringAccess } from '../staff/useHiringAccess'
import { OutcomeAlert, type Outcomes } from '../staff/useOutcome'
import { type CandidateDetailsUpdate, type ProfileProps, withScheme } from './candidate'
import { candidateApi, useCandidatePatch } from './candidateApi'

const LINE_FIELDS = [
  ['name', 'Full Name'],
  ['phone', 'Phone Number'],
  ['linkedin', 'LinkedIn URL'],
  ['other_link', 'Other Link (e.g., portfolio)'],
  ['job_applied', 'Position / Job Applied For'],
  ['address', 'Address (Optional)'],
] as const

const statusOptions = (current?: string | null) =>
  !current || stageOptions.some(({ value }) => value === current)
    ? stageOptions
    : [{ value: current, label: current }, ...stageOptions]

interface Props extends ProfileProps {
  form: UseFormReturn<CandidateDetailsUpdate>
  outcomes: Outcomes
}

export function DetailsForm({ candidate, email, form, outcomes }: Props) {
  const { hasFullAccess, isViewOnly } = useHiringAccess()
  const patch = useCandidatePatch(email)
  const saving = useAction({
    mutationFn: (details: CandidateDetailsUpdate) => candidateApi.saveDetails(email, details),
    ...outcomes.reporting({
      success: 'Candidate updated successfully.',
      failure: 'Failed to update candidate.',
      words: 'fixed',
    }),
  })
  const field = { control: form.control, disabled: isViewOnly }

  function save(typed: CandidateDetailsUpdate) {
    if (!hasFullAccess) return outcomes.fail('You have read-only access to this candidate profile.')
    const details = { ...typed, other_link: withScheme(typed.other_link) }
    saving.run(details, { onSuccess: () => patch(details) })
  }

  return (
    <Stack component="form" aria-label="Update Details" noValidate spacing={2} onSubmit={form.handleSubmit(save)}>
      {isViewOnly && <Alert severity="info">Read-only access: updates require full HR onboarding permissions.</Alert>}
      <AutoGrid min={360}>
        {LINE_FIELDS.map(([name, label]) => (
          <FormText key={name} {...field} name={name} label={label} />
        ))}
        <FormText {...field} name="notes" label="Explanation / Notes" multiline minRows={3} data-wide />
        <FormSelect {...field} name="status" label="Status" options={statusOptions(candidate.status)} />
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
