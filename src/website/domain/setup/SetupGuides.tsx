/*
 * Chooses between the manual setup alone and a strip with two tabs, depending on whether the card
 * offers the automatic way. The chosen tab lives in the card and not here, because commands and a
 * resumed session switch it too.
 */
import { fill } from '@/core/i18n/useTexts'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import type { DomainCardProps } from '../useDomainCard'
import { ConnectDomainSetup } from './ConnectDomainSetup'
import { ManualDomainSetup } from './ManualDomainSetup'

/** The manual setup, and beside it the automatic one where the registrar offers it. */
export function SetupGuides({ card }: DomainCardProps) {
  const { tabs } = card.texts
  const isNarrow = useIsNarrow()
  if (!card.isConnectOffered)
    return (
      <SectionCard title={tabs.manual}>
        <ManualDomainSetup card={card} />
      </SectionCard>
    )
  // Only the chosen tab's content is mounted. What is typed survives a switch, as the card holds
  // it, but local state such as an open removal dialog does not.
  return (
    <SectionCard sx={{ pt: { xs: 1, sm: 1 } }}>
      <TabStrip
        label={tabs.label}
        tabs={[
          { key: 'manual', label: tabs.manual },
          { key: 'connect', label: fill(tabs.connect, { registrar: 'GoDaddy' }) },
        ]}
        value={card.tab}
        onChange={card.setTab}
        tabsProps={isNarrow ? { variant: 'fullWidth' } : undefined}
      >
        {card.tab === 'manual' ? <ManualDomainSetup card={card} /> : <ConnectDomainSetup card={card} />}
      </TabStrip>
    </SectionCard>
  )
}
