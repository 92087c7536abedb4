import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { formTemplatesQuery } from '../forms/formTemplatesApi'
import { jobSteps } from './JobPostingSteps'
import { draftOf, draftProblem, type JobDraft, type JobStep, withForm } from './jobDraft'
import type { JobOpening } from './jobOpening'
import { saveJob } from './jobOpeningsApi'

const tabs = Object.entries(jobSteps).map(([key, { label }]) => ({ key: key as JobStep, label }))

interface Props {
  /** None for a new posting. */
  job?: JobOpening
  onSaved: () => void
  onClose: () => void
}

export function JobPostingFormDialog({ job, onSaved, onClose }: Props) {
  const forms = useQuery(formTemplatesQuery({ includeArchived: true })).data
  const [typed, setTyped] = useState(() => draftOf(job))
  const draft = withForm(typed, forms)
  const [step, setStep] = useState<JobStep>('basics')
  const [refusal, setRefusal] = useState<UserError>()
  const saving = useAction({ mutationFn: (posting: JobDraft) => saveJob(job, posting), once: true })

  function save() {
    const problem = draftProblem(draft, forms)
    setRefusal(problem && new UserError(problem.text))
    if (problem) setStep(problem.step)
    else saving.run(draft, { onSuccess: onSaved })
  }

  const { Fields } = jobSteps[step]
  return (
    <FormDialog
      title={job ? 'Edit Job Posting' : 'Create Job Posting'}
      maxWidth="md"
      action={{ isPending: saving.isPending, error: refusal ?? saving.error }}
      failureText="Save failed."
      submitLabel={job ? 'Save changes' : 'Create'}
      busyLabel="Saving..."
      onSubmit={save}
      onClose={onClose}
      // The steps differ in height, and their tabs must not move under the pointer.
      sx={{ '& .MuiDialog-paper': { height: { sm: 760 } } }}
    >
      <TabStrip
        label="Steps of the posting"
        tabs={tabs}
        value={step}
        // The next step takes the place of its field.
        onChange={(next) => focusHalfTyped() || setStep(next)}
        tabsProps={{ allowScrollButtonsMobile: true }}
      >
        <AutoGrid min={300}>
          <Fields draft={draft} onChange={(changes) => setTyped((last) => ({ ...last, ...changes }))} />
        </AutoGrid>
      </TabStrip>
    </FormDialog>
  )
}
