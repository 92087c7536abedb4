/*
 * Lays out the client export and one folded section for each campaign type, with a button that
 * opens the guide. The types are made here and handed down to the cards.
 */
import HelpOutlined from '@mui/icons-material/HelpOutlineOutlined'
import { Suspense, useMemo, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { campaignTexts } from '@/core/i18n/resources/en/campaigns'
import { useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Section } from '@/core/ui/layout/SectionCard'
import { CampaignCard } from './CampaignCard'
import { CampaignGuideDrawer } from './CampaignGuideDrawer'
import { campaignTypes } from './campaignTypes'
import { ExportClientsCard } from './ExportClientsCard'

/** The client export and the eight campaigns. A card opens on a click: together they have seventy fields. */
export function EmailCampaigns() {
  const texts = useTexts(campaignTexts)
  // Worked out once for each mount, so the default dates don't move while somebody is editing. A
  // page left open past midnight keeps the day on which it was opened.
  const types = useMemo(() => campaignTypes(todayIn()), [])
  const [isGuideOpen, setIsGuideOpen] = useState(false)
  // The guide is mounted only while open. Its own Suspense keeps the cards in place should the
  // drawer suspend.
  return (
    <Section
      title={texts.title}
      actions={
        <IconAction label={texts.guideTooltip} onClick={() => setIsGuideOpen(true)}>
          <HelpOutlined />
        </IconAction>
      }
    >
      <ExportClientsCard />
      {types.map((type) => (
        <FoldedSection
          key={type.key}
          title={texts.cards[type.card].title}
          description={texts.cards[type.card].subtitle}
        >
          <CampaignCard type={type} />
        </FoldedSection>
      ))}
      <Suspense>{isGuideOpen && <CampaignGuideDrawer onClose={() => setIsGuideOpen(false)} />}</Suspense>
    </Section>
  )
}
