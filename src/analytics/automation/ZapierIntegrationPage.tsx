import HelpOutlined from '@mui/icons-material/HelpOutlineOutlined'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { IconAction } from '@/core/ui/IconAction'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { ZapierApiKeysCard } from './ZapierApiKeysCard'
import { ZapierEventHooksCard } from './ZapierEventHooksCard'
import { zapierGuide } from './zapierGuide'

export function ZapierIntegrationPage() {
  const [isGuideOpen, setIsGuideOpen] = useState(false)
  const toggle = { 'aria-expanded': isGuideOpen, onClick: () => setIsGuideOpen(!isGuideOpen) }
  return (
    <Section
      title="Zapier integration"
      description="Connect Korvanta with Zapier to automate your workflows. Create an API key, add Event hooks, and you’re live."
      actions={
        <>
          <IconAction label="Zapier help" hint="Open Zapier setup guide" {...toggle}>
            <HelpOutlined />
          </IconAction>
          <Button size="small" {...toggle}>
            Zapier setup guide
          </Button>
        </>
      }
    >
      {isGuideOpen && (
        <FoldedSection title="Zapier setup guide & examples">
          <Guide sections={zapierGuide} />
        </FoldedSection>
      )}
      <SectionCard
        title="Zapier API keys (start here)"
        description="Create or copy your Zapier API key first. Zapier uses this key only when calling Korvanta actions or callbacks (for example, payment-status). Keep it secret; rotate if needed."
      >
        <ZapierApiKeysCard />
      </SectionCard>
      <SectionCard
        title="Event hooks"
        description="Paste your Zapier Catch Hook URL here and choose the events you want Korvanta to send. You can point multiple events to the same hook URL. Tip: For payroll automation (QuickBooks/Xero via Zapier), select “When a payroll payment is requested”."
      >
        <ZapierEventHooksCard />
      </SectionCard>
    </Section>
  )
}
