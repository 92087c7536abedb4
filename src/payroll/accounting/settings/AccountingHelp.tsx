/*
 * Supplies the explanatory cards of the accounting settings: what integrations do, how the
 * service's workflows run, and how to set up the mapping. The wording comes from the text
 * resources, partly through the service passed in, so the components hold only layout and links.
 * The mapping card also opens a longer step-by-step guide in a drawer.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { Link } from 'react-router'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { accountingGuideTexts } from '@/core/i18n/resources/en/settings.accountingGuides'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { Guide, HelpDrawer, TextList } from '@/core/ui/dialogs/HelpDrawer'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import type { AccountingService } from './accountingService'

/**
 * The title goes to the fold and is taken out of the section, so that the guide inside does not
 * repeat it as a heading.
 */
export function IntegrationsOverviewCard() {
  const { title, ...overview } = useTexts(accountingGuideTexts).overview
  return (
    <FoldedSection title={title}>
      <Guide sections={[overview]} />
    </FoldedSection>
  )
}

export function WorkflowsCard({ service: { name, provider } }: { service: AccountingService }) {
  const { title, text, points, events } = useTexts(accountingGuideTexts).workflows
  // Title, text and points share one filler, so the service's name and its list of events can be
  // used in any of them.
  const filled = (words: string) => fill(words, { service: name, events: events[provider] })
  return (
    <FoldedSection title={filled(title)}>
      <Guide sections={[{ text: filled(text), points: points.map(filled) }]} />
    </FoldedSection>
  )
}

/**
 * A service gets the onboarding button by having a text for it: without `help.onboardingGuide` the
 * link is left out. The link's target is the QuickBooks topic, so a text for another service would
 * need its own address.
 */
export function MappingHelpCard({ service }: { service: AccountingService }) {
  const { help } = service.texts
  // The drawer is mounted only while open, so its texts are not asked for before the guide is
  // first opened, and closing it discards its state.
  const [showsGuide, setShowsGuide] = useState(false)
  return (
    <FoldedSection title={help.title}>
      <Muted>{help.description}</Muted>
      <Row>
        <Button variant="outlined" size="small" onClick={() => setShowsGuide(true)}>
          {help.viewGuide}
        </Button>
        <Button size="small" component={Link} to="/manager/payroll">
          {help.goToPayroll}
        </Button>
        {help.onboardingGuide && (
          <Button size="small" component={Link} to="/docs?topic=quickbooks-onboarding">
            {help.onboardingGuide}
          </Button>
        )}
      </Row>
      <TextList items={help.reminders} />
      <Muted variant="caption">{help.footer}</Muted>
      {showsGuide && <SetupGuide service={service} onClose={() => setShowsGuide(false)} />}
    </FoldedSection>
  )
}

/**
 * Has no open flag of its own: rendering it shows it, and the parent has to unmount it on
 * `onClose`.
 */
function SetupGuide({ service, onClose }: { service: AccountingService; onClose: () => void }) {
  const texts = service.texts.guide
  const { close } = useReadyTexts(kitTexts)
  // Holds the guide sections under the provider's key, next to the texts of the other cards, so
  // each provider needs an entry here.
  const guides = useTexts(accountingGuideTexts)
  return (
    <HelpDrawer
      title={texts.title}
      width={520}
      closeLabel={close}
      onClose={onClose}
      actions={
        <>
          <Button component={Link} to="/manager/payroll">
            {texts.openPayroll}
          </Button>
          <Button component={Link} to="/analytics">
            {texts.openRevenue}
          </Button>
        </>
      }
    >
      <Typography>{texts.intro}</Typography>
      <Divider />
      <Guide sections={guides[service.provider]} />
    </HelpDrawer>
  )
}
