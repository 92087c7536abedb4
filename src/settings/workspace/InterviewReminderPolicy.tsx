/*
 * Shows a settings card with a switch and a number of minutes for the booking reminders.
 * `reminderPolicyQuery` fills it and `saveReminderPolicy` stores it; the latter already resolves
 * to a complete policy, so `storedValues` hands its argument on unchanged.
 */
import { useQuery } from '@tanstack/react-query'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { workspaceSettingsTexts } from '@/core/i18n/resources/en/settings.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { FormNumber, FormSwitch } from '@/core/ui/form/FormFields'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { reminderPolicyQuery, saveReminderPolicy } from './reminderPolicyApi'

export function InterviewReminderPolicy() {
  const texts = useTexts(workspaceSettingsTexts).reminders
  const { saving } = useTexts(settingsCommonTexts)
  // Needs no `select`, because the query function itself fills missing fields with defaults before
  // the answer is cached.
  const policy = useQuery(reminderPolicyQuery)
  return (
    <SettingsCard
      title={texts.title}
      description={texts.description}
      query={policy}
      loadFailureText={texts.loadFailed}
      retryLabel={texts.retry}
      save={{ mutationFn: saveReminderPolicy, successText: texts.saved }}
      storedValues={(stored) => stored}
      saveFailureText={texts.saveFailed}
      saveLabel={texts.save}
      busyLabel={saving}
    >
      {({ control }) => (
        <>
          <FormSwitch control={control} name="enabled" label={texts.enabled} />
          <FormNumber control={control} name="minutes_before_start" {...texts.minutes} sx={{ maxWidth: 480 }} />
        </>
      )}
    </SettingsCard>
  )
}
