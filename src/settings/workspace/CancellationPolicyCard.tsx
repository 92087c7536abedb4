import { useQuery } from '@tanstack/react-query'
import { FormNumber } from '@/core/ui/form/FormFields'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { embedSnippetsQuery } from '../embed/embedSnippetsQuery'
import { companySettingsApi, companySettingsQuery } from '../shared/companySettingsApi'
import {
  cancellationPolicyFields,
  type WorkspaceSettings,
  workspaceSettingsBody,
  workspaceSettingsOf,
} from './cancellationPolicy'

async function savePolicy(form: WorkspaceSettings) {
  const settings = workspaceSettingsBody(form)
  await companySettingsApi.update(settings)
  return settings
}

export function CancellationPolicyCard() {
  const settings = useQuery({ ...companySettingsQuery, select: workspaceSettingsOf })
  return (
    <SettingsCard
      title="Cancellation & Reschedule Policy"
      description="These limits help reduce last-minute no-shows"
      query={settings}
      loadFailureText="Could not load settings."
      save={{
        mutationFn: savePolicy,
        // The back end builds the snippets from the saved settings.
        invalidates: [companySettingsQuery, embedSnippetsQuery],
        successText: 'Workspace settings saved.',
      }}
      storedValues={workspaceSettingsOf}
      saveFailureText="Save failed"
      saveLabel="Save changes"
      busyLabel="Saving..."
    >
      {({ control }) => (
        <AutoGrid>
          {cancellationPolicyFields.map(({ name, label }) => (
            <FormNumber key={name} control={control} name={name} label={label} />
          ))}
        </AutoGrid>
      )}
    </SettingsCard>
  )
}
