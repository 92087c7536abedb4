/*
 * Draws the settings hub: a strip of tabs, two of which hold a strip of their own. The open place
 * comes from `useSettingsPlace`, and each tab change passes through `choose`, which asks about
 * unsaved input first. The workspace and embed tabs are built here, while the other panels come in
 * through `screens`. The company settings and embed snippets are queried at this level and handed
 * to the embed tab.
 */
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useState } from 'react'
import { settingsHubTexts } from '@/core/i18n/resources/en/settings.hub'
import { settingsTabTexts } from '@/core/i18n/resources/en/settings.tabs'
import { useTexts } from '@/core/i18n/useTexts'
import { type Hosted, HostedScreen } from '@/core/ui/hosted'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { mayLeavePage } from '@/core/ui/leaveQuestions'
import { Muted } from '@/core/ui/Muted'
import { EmbedTab } from '../embed/EmbedTab'
import type { EmbedChoices } from '../embed/embedSnippets'
import { embedSnippetsQuery } from '../embed/embedSnippetsQuery'
import { companySettingsQuery } from '../shared/companySettingsApi'
import { CancellationPolicyCard } from '../workspace/CancellationPolicyCard'
import { InterviewReminderPolicy } from '../workspace/InterviewReminderPolicy'
import { TimeTrackingPolicyPanel } from '../workspace/TimeTrackingPolicyPanel'
import { integrationTabs, paymentTabs, type SettingsPanelKey, type SettingsPlace, settingsTabs } from './settingsPlaces'
import { useSettingsPlace } from './useSettingsPlace'

export function SettingsHubPage({ screens }: { screens: Record<SettingsPanelKey, Hosted> }) {
  const texts = useTexts(settingsTabTexts)
  const { title, subtitle, integrations, integrationTabs: integrationTexts } = useTexts(settingsHubTexts)
  // Pairs keys with their labels in the order given. The type parameter keeps the exact keys, so
  // that `onChange` hands back a valid tab and not just any text.
  const named = <Key extends keyof typeof texts>(keys: readonly Key[]) =>
    keys.map((key) => ({ key, label: texts[key] }))
  const [{ tab, payment, integration }, setPlace] = useSettingsPlace()
  const settings = useQuery(companySettingsQuery)
  // Waits for the first loaded settings. The query keeps its data when a later reload fails, so
  // the snippets stay enabled then.
  const snippets = useQuery({ ...embedSnippetsQuery, enabled: settings.data !== undefined })
  // Held here, so that they outlast a look at another tab.
  const [embedChoices, setEmbedChoices] = useState<Partial<EmbedChoices>>({})

  /** A tab that is left drops what was typed into it. */
  async function choose(place: Partial<SettingsPlace>) {
    // A refusal leaves the place as it was, and the strip goes on showing the old tab.
    if (await mayLeavePage()) setPlace(place)
  }

  // The key makes React mount a new panel when another one is opened, so no state passes from one
  // to the next.
  const panel = (key: SettingsPanelKey) => <HostedScreen key={key} of={screens[key]} />

  function content(): ReactNode {
    // The open tab alone is rendered, so leaving a tab unmounts its fields. State that must
    // survive belongs in the page, as the embed choices do.
    switch (tab) {
      case 'workspace':
        return (
          <Stack spacing={2.5}>
            <CancellationPolicyCard />
            <TimeTrackingPolicyPanel />
            <InterviewReminderPolicy />
          </Stack>
        )
      case 'embed':
        return <EmbedTab settings={settings} snippets={snippets} chosen={embedChoices} onChoose={setEmbedChoices} />
      case 'billing':
        return (
          <TabStrip
            label={texts.billing}
            tabs={named(paymentTabs)}
            value={payment}
            onChange={(key) => choose({ payment: key })}
          >
            {panel(payment)}
          </TabStrip>
        )
      case 'integrations':
        return (
          <TabStrip
            label={integrations}
            tabs={integrationTabs.map((key) => ({ key, label: integrationTexts[key].label }))}
            value={integration}
            onChange={(key) => choose({ integration: key })}
          >
            <Muted sx={{ mb: 2 }}>{integrationTexts[integration].caption}</Muted>
            {panel(integration)}
          </TabStrip>
        )
      // With the cases above ruled out, the type of `tab` is narrowed to keys that `screens` must
      // hold. A new tab therefore needs either a screen or a case of its own together with an
      // entry in the `Exclude` of `SettingsPanelKey`.
      default:
        return panel(tab)
    }
  }

  return (
    <WorkspacePageHero title={title} subtitle={subtitle} disableContentCard>
      <TabStrip label={title} tabs={named(settingsTabs)} value={tab} onChange={(key) => choose({ tab: key })}>
        {content()}
      </TabStrip>
    </WorkspacePageHero>
  )
}
