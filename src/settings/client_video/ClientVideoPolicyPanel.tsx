/*
 * Shows the company's policy for client video meetings as one form card. `SettingsCard` gets the
 * policy query, the function that posts the policy and the texts for each outcome, and hands a
 * form `control` to the fields inside it. Each field binds to a key of the policy through its
 * `name`, so the panel keeps no state and copies no values itself.
 */
import { useQuery } from '@tanstack/react-query'
import { clientVideoTexts } from '@/core/i18n/resources/en/settings.clientVideo'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { settingsHubTexts } from '@/core/i18n/resources/en/settings.hub'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { StatusChip } from '@/core/ui/StatusChip'
import { clientVideoPolicyQuery, defaultClientVideoPolicy, saveClientVideoPolicy } from './clientVideoPolicy'

export function ClientVideoPolicyPanel() {
  const texts = useTexts(clientVideoTexts)
  const common = useTexts(settingsCommonTexts)
  const { saved } = useTexts(settingsHubTexts)
  const policy = useQuery(clientVideoPolicyQuery)
  // The `name` of each field has to be a key of `ClientVideoPolicy`, because that is the shape
  // `saveClientVideoPolicy` posts. The domain's helper text quotes the default domain, not the one
  // in the form, so it stays the same while the manager types.
  return (
    <SettingsCard
      title={texts.title}
      description={texts.description}
      actions={<StatusChip color="info" label={texts.beta} />}
      query={policy}
      loadFailureText={texts.loadFailed}
      loadWords="fixed"
      save={{ mutationFn: saveClientVideoPolicy, successText: saved }}
      saveFailureText={common.saveFailed}
      busyLabel={common.saving}
    >
      {({ control }) => (
        <>
          <FormSwitch control={control} name="enable_jitsi_for_clients" label={texts.enabled} />
          <AutoGrid min={280}>
            <FormText
              control={control}
              name="jitsi_domain"
              label={texts.domain.label}
              helperText={fill(texts.domain.helperText, { domain: defaultClientVideoPolicy.jitsi_domain })}
            />
            <FormText control={control} name="room_prefix" {...texts.prefix} />
          </AutoGrid>
          <div>
            <FormSwitch control={control} name="stable_room_per_appointment" label={texts.stableRoom} />
            <FormSwitch control={control} name="group_share_meeting_link" label={texts.sharedLink} />
            <FormSwitch control={control} name="include_in_emails" label={texts.inEmails} />
          </div>
        </>
      )}
    </SettingsCard>
  )
}
