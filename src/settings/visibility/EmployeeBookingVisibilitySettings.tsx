import RestartAlt from '@mui/icons-material/RestartAlt'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { IconAction } from '@/core/ui/IconAction'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { defaultAvailabilityPermissions, defaultBookingVisibility } from './bookingVisibility'
import { VisibilityFlags } from './VisibilityFlags'
import { saveVisibility, type VisibilityRecords, visibilityQuery } from './visibilityApi'

export function EmployeeBookingVisibilitySettings() {
  const stored = useQuery(visibilityQuery)
  const [edited, setEdited] = useState<VisibilityRecords>()
  const saving = useAction({ mutationFn: saveVisibility, successText: 'Settings saved.' })
  const records = edited ?? stored.data

  const reset = {
    disabled: !records || saving.isPending,
    onClick: () =>
      setEdited({
        visibility: { ...stored.data?.visibility, ...defaultBookingVisibility },
        permissions: defaultAvailabilityPermissions,
      }),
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
              onChange={(flags) => setEdited({ permissions, visibility: { ...visibility, ...flags } })}
            />
            <SectionCard title="Employee Permissions (Availability Control)">
              <SwitchField
                label="Allow employees to Close/Truncate their availability for a day"
                helperText="Enables the Bulk ▸ Close rest of day / Truncate day to time actions in the availability calendar"
                value={permissions.can_close_slots}
                onChange={(can_close_slots) => setEdited({ visibility, permissions: { can_close_slots } })}
              />
            </SectionCard>
            <FailureAlert error={saving.error} fallback="Save failed" />
            <Row>
              <Button
                variant="contained"
                disabled={saving.isPending}
                onClick={() => saving.run({ visibility, permissions })}
              >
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
