import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQueryClient } from '@tanstack/react-query'
import type { Dispatch, FormEvent, SetStateAction } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { changedFields } from '@/core/ui/form/changedFields'
import { NumberField } from '@/core/ui/form/NumberField'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { embedSnippetsQuery } from '../embed/embedSnippetsQuery'
import { companySettingsApi, companySettingsQuery, type StoredCompanySettings } from '../shared/companySettingsApi'
import {
  cancellationPolicyFields,
  type TypedPolicy,
  workspaceSettingsBody,
  workspaceSettingsOf,
} from './cancellationPolicy'

interface Props {
  settings: Load<StoredCompanySettings>
  typed: TypedPolicy
  onType: Dispatch<SetStateAction<TypedPolicy>>
}

export function CancellationPolicyCard({ settings, typed, onType }: Props) {
  const queryClient = useQueryClient()
  const saving = useAction({
    // The back end takes the workspace's preferences along with the policy.
    async mutationFn(policy: TypedPolicy) {
      const body = workspaceSettingsBody(await companySettingsApi.get(), policy)
      await companySettingsApi.update(body)
      return body
    },
    // The back end builds the snippets from the saved settings.
    invalidates: [companySettingsQuery, embedSnippetsQuery],
    isRepeatable: true,
    successText: 'Workspace settings saved.',
    onSuccess(saved, policy) {
      queryClient.setQueryData(companySettingsQuery.queryKey, (stored) => ({ ...stored, ...saved }))
      // Kept as typed, they would undo with the next save what somebody else has changed by then.
      onType((now) => changedFields<TypedPolicy>(policy, now))
    },
  })

  function save(event: FormEvent) {
    event.preventDefault()
    if (!Object.values(typed).some(Number.isNaN)) saving.run(typed)
  }

  return (
    <SectionCard title="Cancellation & Reschedule Policy" description="These limits help reduce last-minute no-shows">
      <Loaded query={settings} what="settings">
        {(stored) => (
          <Stack component="form" useFlexGap spacing={2} onSubmit={save}>
            <AutoGrid>
              {cancellationPolicyFields.map(({ name, label }) => (
                <NumberField
                  key={name}
                  label={label}
                  value={{ ...workspaceSettingsOf(stored), ...typed }[name]}
                  onChange={(value) => onType({ ...typed, [name]: value })}
                />
              ))}
            </AutoGrid>
            <FailureAlert of={saving} fallback="Save failed" />
            <Button type="submit" variant="contained" disabled={saving.isPending} sx={{ alignSelf: 'start' }}>
              {saving.isPending ? 'Saving...' : 'Save changes'}
            </Button>
          </Stack>
        )}
      </Loaded>
    </SectionCard>
  )
}
