/*
 * Frames the two halves of the Zapier settings, the API keys and the event hooks, and puts a guide
 * above them on demand. The page holds only whether the guide is open; each card fetches and
 * changes its own data, so opening the guide does not disturb a half-filled form below.
 */
import HelpOutlined from '@mui/icons-material/HelpOutlineOutlined'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { zapierTexts } from '@/core/i18n/resources/en/settings.zapier'
import { useTexts } from '@/core/i18n/useTexts'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { IconAction } from '@/core/ui/IconAction'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { ZapierApiKeysCard } from './ZapierApiKeysCard'
import { ZapierEventHooksCard } from './ZapierEventHooksCard'

export function ZapierIntegrationPage() {
  const texts = useTexts(zapierTexts)
  const [isGuideOpen, setIsGuideOpen] = useState(false)
  // Spread onto both the icon and the button, so that the two toggle the same guide and report the
  // same `aria-expanded` state to screen readers.
  const toggle = { 'aria-expanded': isGuideOpen, onClick: () => setIsGuideOpen(!isGuideOpen) }
  return (
    <Section
      title={texts.title}
      description={texts.description}
      actions={
        <>
          <IconAction label={texts.help} hint={texts.openGuide} {...toggle}>
            <HelpOutlined />
          </IconAction>
          <Button size="small" {...toggle}>
            {texts.guideButton}
          </Button>
        </>
      }
    >
      {isGuideOpen && (
        <FoldedSection title={texts.guideTitle}>
          <Guide sections={texts.guide} />
        </FoldedSection>
      )}
      <SectionCard title={texts.keys.title} description={texts.keys.description}>
        <ZapierApiKeysCard />
      </SectionCard>
      <SectionCard title={texts.hooks.title} description={texts.hooks.description}>
        <ZapierEventHooksCard />
      </SectionCard>
    </Section>
  )
}
