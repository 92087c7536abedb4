/*
 * Renders the page that sets Korvanta against one vendor, either as a side-by-side comparison or
 * as an alternatives guide. The vendor slug from the address is resolved first; an unknown one
 * ends in a redirect or a not-found page before any texts are loaded. For a known vendor,
 * useComparison delivers the heading texts and the comparison data, variants supplies the wording
 * of the page type, and ComparisonBody draws the tables between the introduction and the
 * conclusion.
 */
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { Navigate, useParams } from 'react-router'
import { SeoHead } from '@/core/ui/SeoHead'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CtaButton } from '../shared/blocks/CtaButton'
import { EnglishOnly } from '../shared/blocks/EnglishOnly'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { PageMeta } from '../shared/blocks/PageMeta'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { TextLink } from '../shared/TextLink'
import { Paragraphs, TitledSection } from '../shared/TitledSection'
import { ComparisonBody } from './ComparisonBody'
import { ComparisonFrame } from './ComparisonFrame'
import { type ComparedVendor, type ComparisonPageType, comparisonPath, findComparedVendor } from './comparedVendors'
import { comparisonSchema, variants } from './comparisonFraming'
import { useComparison } from './useComparison'

/**
 * The page type comes from whoever renders the component, not from the address, and falls back to
 * the side-by-side page.
 */
export function VendorComparisonPage({ pageType = 'compare' }: { pageType?: ComparisonPageType }) {
  const vendor = findComparedVendor(useParams().vendor ?? '', pageType)
  // A component of its own, because useComparison needs a vendor that exists and hooks must not be
  // called conditionally.
  if (vendor) return <Comparison vendor={vendor} pageType={pageType} />
  // The redirect replaces the history entry, so the back button does not lead to the unknown
  // address again and bounce. Alternatives pages get a message instead.
  return pageType === 'compare' ? <Navigate replace to="/pricing" /> : <NoSuchAlternatives />
}

function Comparison({ vendor, pageType }: { vendor: ComparedVendor; pageType: ComparisonPageType }) {
  const { framing, subtitle, paragraphs, documentPath, comparison } = useComparison(vendor, pageType)
  const { overline, crossLink } = variants[pageType]
  const { contextBlock } = comparison
  // Built from the vendor's key and not from the address as typed, so different spellings share
  // one path. Both /alternatives/korvanta-vs-acuity-scheduling and /alternatives/Acuity-Scheduling
  // yield /alternatives/acuity-scheduling here, for the metadata as well as the structured data.
  const path = comparisonPath(vendor, pageType)
  return (
    <ComparisonFrame>
      <PageMeta
        title={framing.metaTitle}
        description={framing.metaDescription}
        path={path}
        image="/og/compare.jpg"
        schema={comparisonSchema(framing, pageType, path)}
      />
      <SectionHeader level="h1" eyebrow={overline} title={framing.heroTitle} subtitle={subtitle} />
      <Stack sx={{ gap: 2.5, alignItems: 'start', maxWidth: 840, mx: 'auto' }}>
        <Paragraphs texts={paragraphs} />
        {contextBlock && (
          <TitledSection title={contextBlock.title} sx={{ pt: 2, pb: { md: 0 } }}>
            <Paragraphs texts={contextBlock.paragraphs} />
          </TitledSection>
        )}
        <BodyText>
          {crossLink.lead} <TextLink to={comparisonPath(vendor, crossLink.pageType)}>{crossLink.label}</TextLink>
        </BodyText>
        {documentPath && (
          <CtaButton
            cta={{ label: 'Download comparison (DOC)', href: documentPath, rel: 'noopener noreferrer' }}
            variant="outlined"
          />
        )}
      </Stack>
      <ComparisonBody comparison={comparison} pageType={pageType} />
      <Divider />
      <TitledSection title="Conclusion">
        <Paragraphs texts={[comparison.conclusion]} />
        <ButtonRow>
          <CtaButton cta={{ label: 'Explore Korvanta features', to: '/features' }} />
          <CtaButton cta={{ label: 'View pricing', to: '/pricing' }} variant="outlined" />
          <CtaButton cta={{ label: 'Start free trial', to: '/register' }} variant="text" />
        </ButtonRow>
      </TitledSection>
      <Typography variant="body2" sx={{ color: 'text.secondary', textAlign: 'center' }}>
        Looking for more comparisons? Visit <TextLink to="/pricing">our pricing page</TextLink> for plan breakdowns or
        browse the footer links for legal and help documentation.
      </Typography>
    </ComparisonFrame>
  )
}

/**
 * The robots value asks search engines neither to list this page nor to follow its links, since
 * any mistyped vendor ends up here.
 */
const NoSuchAlternatives = () => (
  <EnglishOnly>
    <SeoHead title="Page not found | Korvanta" robots="noindex, nofollow" />
    <MarketingSection narrow>
      <SectionHeader level="h1" title="Page not found" subtitle="We could not find that alternatives page." />
      <ButtonRow centered>
        <CtaButton cta={{ label: 'View comparisons', to: '/compare' }} />
      </ButtonRow>
    </MarketingSection>
  </EnglishOnly>
)
