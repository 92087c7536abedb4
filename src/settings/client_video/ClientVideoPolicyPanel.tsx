import { useQuery } from '@tanstack/react-query'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { StatusChip } from '@/core/ui/StatusChip'
import { clientVideoPolicyQuery, defaultClientVideoPolicy, saveClientVideoPolicy } from './clientVideoPolicy'

export function ClientVideoPolicyPanel() {
  const policy = useQuery(clientVideoPolicyQuery)
  return (
    <SettingsCard
      title="Client Video (Jitsi)"
      description="Automatically include a Jitsi video meeting link for client bookings"
      actions={<StatusChip color="info" label="Beta" />}
      query={policy}
      loadFailureText="Failed to load client video policy."
      loadWords="fixed"
      save={{ mutationFn: saveClientVideoPolicy, successText: 'Settings saved.' }}
      saveFailureText="Save failed"
      busyLabel="Saving..."
    >
      {({ control }) => (
        <>
          <FormSwitch control={control} name="enable_jitsi_for_clients" label="Enable Jitsi link for client bookings" />
          <AutoGrid min={280}>
            <FormText
              control={control}
              name="jitsi_domain"
              label="Jitsi domain"
              helperText={`e.g. ${defaultClientVideoPolicy.jitsi_domain}`}
            />
            <FormText control={control} name="room_prefix" label="Room prefix" helperText="Used in room name" />
          </AutoGrid>
          <div>
            <FormSwitch control={control} name="stable_room_per_appointment" label="Stable per appointment" />
            <FormSwitch
              control={control}
              name="group_share_meeting_link"
              label="Group sessions share one meeting link (recommended)"
            />
            <FormSwitch control={control} name="include_in_emails" label="Include video link in client emails" />
          </div>
        </>
      )}
    </SettingsCard>
  )
}
