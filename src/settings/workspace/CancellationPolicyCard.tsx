/*
 * Shows a settings card with the workspace's limits on cancelling and rescheduling. The company
 * settings are read through `workspaceSettingsOf`, which keeps the workspace's preferences beside
 * the limits, and `savePolicy` sends both back together even though only the limits have fields
 * here.
 */
import { useQuery } from '@tanstack/react-query'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { settingsHubTexts } from '@/core/i18n/resources/en/settings.hub'
import { workspaceSettingsTexts } from '@/core/i18n/resources/en/settings.workspace'
import { useTexts } from '@/core/i18n/useTexts'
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

/**
 * Resolves to the body that was sent, not to the back end's answer. It has the stored shape, which
 * is what `workspaceSettingsOf`, the card's `storedValues`, takes.
 */
async function savePolicy(form: WorkspaceSettings) {
  const settings = workspaceSettingsBody(form)
  await companySettingsApi.update(settings)
  return settings
}

export function CancellationPolicyCard() {
  const texts = useTexts(workspaceSettingsTexts).cancellation
  const common = useTexts(settingsCommonTexts)
  const { loadFailed } = useTexts(settingsHubTexts)
  // `select` shapes only what this card sees. The cache keeps the settings as they were loaded, so
  // other users of `companySettingsQuery` are not affected by the defaults filled in here.
  const settings = useQuery({ ...companySettingsQuery, select: workspaceSettingsOf })
  return (
    <SettingsCard
      title={texts.title}
      description={texts.description}
      query={settings}
      loadFailureText={loadFailed}
      save={{
        mutationFn: savePolicy,
        // The back end builds the snippets from the saved settings.
        invalidates: [companySettingsQuery, embedSnippetsQuery],
        successText: texts.saved,
      }}
      storedValues={workspaceSettingsOf}
      saveFailureText={common.saveFailed}
      saveLabel={texts.save}
      busyLabel={common.saving}
    >
      {({ control }) => (
        <AutoGrid>
          {cancellationPolicyFields.map((name) => (
            <FormNumber key={name} control={control} name={name} label={texts.fields[name]} />
          ))}
        </AutoGrid>
      )}
    </SettingsCard>
  )
}
