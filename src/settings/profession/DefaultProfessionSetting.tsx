import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { professionLabel, professionOptions } from '@/recruiting/shared/professions'
import { companySettingsApi, companySettingsQuery } from '../shared/companySettingsApi'

const options = [{ value: '', label: <em>Not set</em> }, ...professionOptions]

export function DefaultProfessionSetting() {
  const settings = useQuery(companySettingsQuery)
  const [chosen, setChosen] = useState<string>()
  const profession = chosen ?? settings.data?.default_profession ?? ''
  const isManager = Boolean(settings.data?.is_manager)
  useUnsavedGuard(() => profession !== (settings.data?.default_profession ?? ''))

  const saving = useAction({
    isRepeatable: true,
    mutationFn: async () => {
      if (!isManager) throw new UserError('Manager privileges are required to update the company default.')
      await companySettingsApi.update({ default_profession: profession || null })
    },
    successText: 'Default profession updated.',
    onSuccess: async () => {
      if ((await settings.refetch()).isSuccess) setChosen(undefined)
    },
  })
  const isLocked = !isManager || saving.isPending

  return (
    <SectionCard
      title="Company Default Industry"
      description="This controls the default profession/use case for invitations, candidate forms, and industry filtering."
    >
      <Loaded query={settings} what="settings" failureText="Unable to load profession settings.">
        {() => (
          <>
            {!isManager && <Alert severity="info">Only managers can change the company default.</Alert>}
            <SelectField<string>
              label="Default industry"
              options={options}
              value={profession}
              onChange={setChosen}
              disabled={isLocked}
              sx={{ maxWidth: 480 }}
            />
            <Muted>
              Current company default: <strong>{professionLabel(profession) ?? (profession || 'Not set')}</strong>
            </Muted>
            <FailureAlert of={saving} fallback="Unable to update the default profession." />
            <Button variant="contained" disabled={isLocked} onClick={() => saving.run()} sx={{ alignSelf: 'start' }}>
              {saving.isPending ? 'Saving...' : 'Save Company Default Industry'}
            </Button>
          </>
        )}
      </Loaded>
    </SectionCard>
  )
}
