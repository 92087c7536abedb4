import { useQuery } from '@tanstack/react-query'
import { FormNumber, FormSwitch } from '@/core/ui/form/FormFields'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { reminderPolicyQuery, saveReminderPolicy } from './reminderPolicyApi'

export function InterviewReminderPolicy() {
  const policy = useQuery(reminderPolicyQuery)
  return (
    <SettingsCard
      title="Interview reminders"
      description="Control whether candidates receive interview reminders and how far ahead they are sent."
      query={policy}
      loadFailureText="Unable to load reminder settings."
      retryLabel="Retry loading settings"
      save={{ mutationFn: saveReminderPolicy, successText: 'Reminder settings saved.' }}
      storedValues={(stored) => stored}
      saveFailureText="Failed to save reminder settings."
      saveLabel="Save reminders"
      busyLabel="Saving..."
    >
      {({ control }) => (
        <>
          <FormSwitch control={control} name="enabled" label="Enable interview reminders" />
          <FormNumber
            control={control}
            name="minutes_before_start"
            label="Minutes before start"
            helperText="How long before the booking start time the reminder should be sent."
            sx={{ maxWidth: 480 }}
          />
        </>
      )}
    </SettingsCard>
  )
}
