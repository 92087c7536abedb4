import RestartAlt from '@mui/icons-material/RestartAlt'
import Button from '@mui/material/Button'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { hasChanges } from '@/core/ui/form/changedFields'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { IconAction } from '@/core/ui/IconAction'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { defaultAvailabilityPermissions, defaultBookingVisibility } from './bookingVisibility'
import { VisibilityFlags } from './VisibilityFlags'
import { saveVisibility, type VisibilityChanges, visibilityQuery, withChanges } from './visibilityApi'

export function EmployeeBookingVisibilitySettings() {
  const stored = useQuery(visibilityQuery)
  const queryClient = useQueryClient()
  const [changes, setChanges] = useState<VisibilityChanges>({})
  const saving = useAction({
    mutationFn: saveVisibility,
    isRepeatable: true,
    successText: 'Settings saved.',
    onSuccess(saved, sent) {
      queryClient.setQueryData(visibilityQuery.queryKey, saved)
      setChanges((now) => (now === sent ? {} : now))
    },
  })
  const records = stored.data && withChanges(stored.data, changes)
  useUnsavedGuard(() => Boolean(stored.data && records && hasChanges(stored.data, records)))

  const reset = {
    disabled: !records || saving.isPending,
    onClick: () => setChanges({ visibility: defaultBookingVisibility, permissions: defaultAvailabilityPermissions }),
  }

  return (
    <SectionCard
      title="Artist Visibility & Permissions"
      description="Control what booked slots reveal and what employees can do to availability"
      actions={
        <IconAction label="Restore recommended defaults" {...reset}>
          <RestartAlt />
        </IconAction>
      }
    >
      <Loaded query={{ ...stored, data: records }} what="settings" failureText="Could not load settings." words="fixed">
        {({ visibility, permissions }) => (
          <>
            <VisibilityFlags
              visibility={visibility}
              onChange={(flags) => setChanges({ ...changes, visibility: { ...changes.visibility, ...flags } })}
            />
            <SectionCard title="Employee Permissions (Availability Control)">
              <SwitchField
                label="Allow employees to Close/Truncate their availability for a day"
                helperText="Enables the Bulk ▸ Close rest of day / Truncate day to time actions in the availability calendar"
                value={permissions.can_close_slots}
                onChange={(can_close_slots) => setChanges({ ...changes, permissions: { can_close_slots } })}
              />
            </SectionCard>
            <FailureAlert of={saving} fallback="Save failed" />
            <Row>
              <Button variant="contained" disabled={saving.isPending} onClick={() => saving.run(changes)}>
                {saving.isPending ? 'Saving...' : 'Save all settings'}
              </Button>
              <Button {...reset}>Reset to defaults</Button>
            </Row>
          </>
        )}
      </Loaded>
    </SectionCard>
  )
}
