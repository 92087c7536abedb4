/*
 * Draws the card on which a company's own domain is set up. CustomDomainCard settles which company
 * is meant, and CompanyDomain calls useDomainCard once for it. The resulting card object is handed
 * down to the parts, so they share one state, one set of verdicts and one set of actions instead
 * of loading their own. The sections appear only when the domain has been loaded.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Link from '@mui/material/Link'
import { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { useTexts } from '@/core/i18n/useTexts'
import { inNewTab } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useCompanyId } from '../shared/useCompanyId'
import { DomainStanding } from './DomainStanding'
import { AdvancedDiagnostics } from './diagnostics/AdvancedDiagnostics'
import { DomainDiagnostics } from './diagnostics/DomainDiagnostics'
import { EdgeRouting } from './diagnostics/EdgeRouting'
import { LiveWebsite } from './diagnostics/LiveWebsite'
import { RootRedirectAdvice } from './diagnostics/RootRedirectAdvice'
import { SetupProgress } from './diagnostics/SetupProgress'
import { SummaryBanner } from './diagnostics/SummaryBanner'
import { OutsideButton, RefreshDomainButton } from './domainButtons'
import { docsUrl, setupHelpUrl } from './domainLinks'
import { DomainHelpAccordion } from './help/DomainHelpAccordion'
import { DomainHelpButton } from './help/DomainHelpButton'
import { DnsRecordsToAdd } from './setup/DnsRecords'
import { PurchaseLinks } from './setup/PurchaseLinks'
import { SetupGuides } from './setup/SetupGuides'
import { SetupOverview } from './setup/SetupOverview'
import { type DomainCardProps, useDomainCard } from './useDomainCard'

/** Where a manager connects the business's own domain, follows its setup and repairs it. */
export function CustomDomainCard() {
  const texts = useTexts(domainSettingsTexts)
  const companyId = useCompanyId()
  // The key makes React mount a new CompanyDomain when the company changes, so nothing held for
  // one company is carried over to another. Without an id the hook is not mounted at all and a
  // warning stands in its place.
  if (companyId) return <CompanyDomain key={companyId} companyId={companyId} />
  return (
    <SectionCard title={texts.title}>
      <Alert severity="warning">{texts.noCompany}</Alert>
    </SectionCard>
  )
}

/**
 * Before the first successful load the body shows placeholder rows, but only while a refresh is
 * running. If that load fails, the alert and the header's refresh button remain, and no section
 * can pass off an unknown state as "no domain". A later failure appears above the sections as long
 * as isLoaded holds.
 */
function CompanyDomain({ companyId }: { companyId: number }) {
  const card = useDomainCard(companyId)
  const { texts, domain } = card
  return (
    <SectionCard
      role="region"
      aria-label={texts.title}
      title={texts.title}
      description={domain.isLoaded && <DomainStanding card={card} />}
      actions={
        <>
          <DomainHelpButton card={card} />
          <RefreshDomainButton card={card} size="small" />
        </>
      }
      sx={{ '& dl': { typography: 'body2' } }}
    >
      <FailureAlert of={domain} fallback={card.report.failed} onClose={domain.clearError} />
      {domain.isLoaded ? <Sections card={card} /> : domain.refreshing && <LoadingRows label={texts.loading} />}
    </SectionCard>
  )
}

/**
 * In the inner grid the diagnostics take the spare height and the purchase links keep their own.
 * The column's minimum of 0 lets it become narrower than its content, so long host names do not
 * widen the card.
 */
const Sections = ({ card }: DomainCardProps) => (
  <>
    <SummaryBanner card={card} />
    <SetupOverview card={card} />
    <AutoGrid min={400}>
      <SetupProgress card={card} />
      <Box sx={{ display: 'grid', gap: 2, gridTemplate: '1fr auto / minmax(0, 1fr)' }}>
        <DomainDiagnostics card={card} />
        <PurchaseLinks card={card} />
      </Box>
    </AutoGrid>
    <SetupGuides card={card} />
    <AutoGrid min={400}>
      <DnsRecordsToAdd card={card} />
      <EdgeRouting card={card} />
      <LiveWebsite card={card} />
      <RootRedirectAdvice card={card} />
    </AutoGrid>
    <AdvancedDiagnostics card={card} />
    <DomainHelpAccordion />
    <Row sx={{ gap: 2 }}>
      <Link variant="body2" {...inNewTab(docsUrl)}>
        {card.texts.buttons.setupGuide}
      </Link>
      <OutsideButton href={setupHelpUrl}>{card.texts.buttons.setupHelp}</OutsideButton>
    </Row>
  </>
)
