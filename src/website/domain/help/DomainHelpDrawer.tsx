/*
 * Lays out the domain guide in a drawer and mixes fixed help texts with the live state of the
 * domain card. The chips and the quick actions read the same `card` that the settings page uses,
 * so an action started here changes the state shown there. The guide keeps no state of its own:
 * whether it is open belongs to the parent, which it tells through onClose.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { domainHelpTexts } from '@/core/i18n/resources/en/management.domainHelp'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { HelpDrawer } from '@/core/ui/dialogs/HelpDrawer'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { OutsideButton } from '../domainButtons'
import { EXAMPLE_HOST, formatWait } from '../domainFormats'
import { docsUrl, setupHelpUrl } from '../domainLinks'
import { sslChip, statusChip } from '../domainStatusChips'
import type { DomainCardProps } from '../useDomainCard'
import { HelpBulletSections, HelpSectionCard, TroubleshootingRows } from './helpSections'

interface Props extends DomainCardProps {
  onClose: () => void
}

/** The long guide, with where the domain stands and the ways to act on it. */
export function DomainHelpDrawer({ card, open, onClose }: Props & { open: boolean }) {
  const texts = useTexts(domainHelpTexts)
  const { labels, buttons, summary } = texts
  // The chips and actions wait for isLoaded, while the help texts can be read before that. The
  // summary has `items` where the bullet sections want `bullets`, so it is reshaped to close the
  // last list.
  return (
    <HelpDrawer open={open} onClose={onClose} title={texts.title} subtitle={texts.subtitle} closeText={buttons.close}>
      <HelpSectionCard {...texts.quickSummary} isShaded />
      <HelpSectionCard {...texts.dnsInstructions} />
      <HelpSectionCard {...texts.dnsEntryClarification} />
      <HelpSectionCard {...texts.timing} />
      <HelpSectionCard {...texts.security} />
      {card.domain.isLoaded && (
        <>
          <StandingChips card={card} />
          <QuickActions card={card} onClose={onClose} />
          <Divider />
        </>
      )}
      <HelpBulletSections sections={texts.baseSections} />
      <Divider />
      <Section title={labels.registrarPlaybooks} description={labels.registrarPlaybooksSubtitle}>
        <HelpBulletSections sections={texts.connectSteps} />
      </Section>
      <Divider />
      <TroubleshootingRows {...texts.troubleshooting} />
      <HelpSectionCard {...texts.advanced} />
      <HelpSectionCard {...texts.ownership} />
      <HelpBulletSections sections={[...texts.supportSections, { title: summary.title, bullets: summary.items }]} />
      <Row>
        <OutsideButton href={docsUrl}>{buttons.openDocs}</OutsideButton>
        <OutsideButton href={setupHelpUrl} variant="contained">
          {buttons.contactSupport}
        </OutsideButton>
      </Row>
    </HelpDrawer>
  )
}

/**
 * A chip appears when its value is there, except for the status chip, which is always drawn
 * because statusChip has a fallback.
 */
function StandingChips({ card: { state, input, texts } }: DomainCardProps) {
  // `status` is the guide's table of labels here; the value to look up is state.status.
  const { status, ssl, chips } = useTexts(domainHelpTexts)
  const certificate = sslChip(state.sslStatus, ssl)
  // The waiting time is worded with the card's texts, though the chip around it takes the guide's.
  const wait = formatWait(texts.waits, state.nextRetrySeconds)
  // The example chip needs a domain, saved or still being typed, but names the constant
  // EXAMPLE_HOST and not that domain.
  return (
    <Row>
      <StatusChip {...statusChip(state.status, status)} />
      {certificate && <StatusChip {...certificate} />}
      {state.registrarHint && <StatusChip label={fill(chips.registrarDetected, { registrar: state.registrarHint })} />}
      {(state.domain || input.text) && <StatusChip label={fill(chips.exampleDomain, { host: EXAMPLE_HOST })} />}
      {wait && <StatusChip color="warning" label={fill(chips.retry, { time: wait })} />}
    </Row>
  )
}

/**
 * Generating and verifying lead to the 'manual' tab and connecting to 'connect'. Refreshing names
 * no tab, so the default keeps the one that is open. Verify and connect are offered on the card's
 * own conditions, and all the buttons are disabled while a request is being processed.
 */
function QuickActions({ card, onClose }: Props) {
  const { labels, buttons } = useTexts(domainHelpTexts)
  /** The outcome shows in the card, so the guide makes way for it. */
  const doing = (act: () => void, tab = card.tab) => ({
    disabled: card.domain.processing,
    // The action is called without arguments, so the click event never reaches a card method as a
    // parameter.
    onClick() {
      onClose()
      // The tab is chosen before the action starts, so its progress and its result appear where
      // the manager is then looking.
      card.setTab(tab)
      act()
    },
  })
  return (
    <Section title={labels.quickActions}>
      <Row>
        <Button variant="contained" {...doing(card.generate, 'manual')}>
          {buttons.generateDns}
        </Button>
        {card.canVerify && (
          <Button variant="outlined" {...doing(card.verify, 'manual')}>
            {buttons.verify}
          </Button>
        )}
        {card.isConnectOffered && (
          <Button variant="outlined" {...doing(card.connect, 'connect')}>
            {buttons.startConnect}
          </Button>
        )}
        <Button {...doing(card.refresh)}>{buttons.refreshStatus}</Button>
      </Row>
    </Section>
  )
}
