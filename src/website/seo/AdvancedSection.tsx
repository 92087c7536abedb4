import Card from '@mui/material/Card'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import Tooltip from '@mui/material/Tooltip'
import { useWatch } from 'react-hook-form'
import { primaryHost } from '@/core/hosts/hosts'
import { seoTexts } from '@/core/i18n/resources/en/management.domainSettings.seo'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { UnderHeading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { StructuredDataFields } from './StructuredDataFields'
import { Caption, HintedField, HintedHeading, LinkButton, SeoText } from './seoControls'
import { canonicalOf, seoLinks } from './seoLinks'
import type { SeoEditor } from './useSeoForm'
import { VERIFICATION, verificationToken } from './verificationToken'

export function AdvancedSection(editor: SeoEditor) {
  const { sections } = useTexts(seoTexts)
  return (
    <>
      <HintedHeading
        label={sections.advanced}
        hint="Control canonical URLs and structured data for search engines."
        badge={<StatusChip label="Search visibility" />}
        description={sections.advancedHint}
        example="Point crawlers at your custom domain and optionally embed JSON-LD Organization data."
      />
      <Card variant="outlined" sx={{ p: 2 }}>
        <UnderHeading>
          <Stack useFlexGap spacing={2} divider={<Divider />}>
            <AutoGrid min={380} sx={{ gap: 3 }}>
              <CanonicalFields {...editor} />
              <CrawlerFiles {...editor} />
            </AutoGrid>
            <SearchConsoleFields {...editor} />
            <StructuredDataFields {...editor} />
          </Stack>
        </UnderHeading>
      </Card>
    </>
  )
}

const withTooltip = (label: string, hint: string) => (
  <Tooltip describeChild title={hint}>
    <span>{label}</span>
  </Tooltip>
)

function CanonicalFields({ site, form: { control, setValue } }: SeoEditor) {
  const { fields, helpers, canonical, buttons } = useTexts(seoTexts)
  const [canonicalMode, canonicalHost] = useWatch({ control, name: ['canonicalMode', 'canonicalHost'] })
  const { mode, url } = canonicalOf({ canonicalMode, canonicalHost }, site)
  const isLocked = !site.verifiedDomain
  const slugLabel = fill(canonical.slug, { host: primaryHost })

  return (
    <Stack useFlexGap spacing={1.5}>
      <HintedHeading
        label={fields.canonicalHost}
        hint="Canonical tells search engines the preferred version of your pages."
      />
      <SegmentedControl<typeof mode>
        label={fields.canonicalHost}
        value={mode}
        onChange={(chosen) => setValue('canonicalMode', chosen)}
        options={[
          { value: 'slug', label: withTooltip(slugLabel, `Use your ${primaryHost}/slug URL as canonical.`) },
          {
            value: 'custom',
            label: withTooltip(canonical.custom, 'Use your verified custom domain as canonical.'),
            disabled: isLocked,
          },
        ]}
      />
      {mode === 'custom' && (
        <HintedField
          label={fields.customHost}
          hint="Use your verified domain as the preferred URL."
          helperText={helpers.customHost}
          value={canonicalHost ?? site.verifiedDomain}
          onChange={({ target }) => setValue('canonicalHost', target.value)}
          isCode
        />
      )}
      {isLocked && <Caption>{canonical.lockedMessage}</Caption>}
      <Row sx={{ flexWrap: 'nowrap', '& > a': { flex: 'none' } }}>
        <HintedField
          label={fields.previewTitle}
          hint="This is the URL search engines will treat as canonical."
          value={url}
          readOnly
          isCode
        />
        <LinkButton href={url}>{buttons.open}</LinkButton>
      </Row>
    </Stack>
  )
}

function CrawlerFiles({ site }: SeoEditor) {
  const { sitemap, robots } = seoLinks(site)
  return (
    <Stack useFlexGap spacing={1.5}>
      <HintedHeading label="Sitemap & robots" hint="These files help search engines discover your published pages." />
      <Row>
        <LinkButton href={sitemap}>Sitemap.xml</LinkButton>
        <LinkButton href={robots}>Robots.txt</LinkButton>
      </Row>
      <Caption>Search engines use these files to discover your published pages.</Caption>
    </Stack>
  )
}

function SearchConsoleFields({ form: { control } }: SeoEditor) {
  const [metaToken, dnsToken] = useWatch({ control, name: ['googleSiteVerification', 'googleDnsVerification'] })
  const metaTag = metaToken && `<meta name="${VERIFICATION}" content="${metaToken}">`
  const dnsRecord = dnsToken && `${VERIFICATION}=${dnsToken}`

  return (
    <Stack useFlexGap spacing={1.5}>
      <HintedHeading
        label="Google Search Console"
        hint="Verify your domain in Google Search Console so Google trusts your sitemap and canonical URLs."
      />
      <AutoGrid min={380}>
        <SeoText
          control={control}
          name="googleSiteVerification"
          label="Meta verification token"
          hint="Google Search Console → Verification → HTML tag. Copy the token only."
          placeholder="abc123XYZ"
          helperText="Paste the token, click Save, publish the site, then return to Google and press Verify."
          clean={verificationToken}
          isCode
        />
        <HintedField
          label="Meta tag preview"
          value={metaTag || 'Paste a token to generate the meta tag.'}
          multiline
          readOnly
          isCode
        />
        <SeoText
          control={control}
          name="googleDnsVerification"
          label="DNS TXT token (optional)"
          hint="Google Search Console → DNS method. Copy the TXT token only."
          placeholder="abc123XYZ"
          helperText="Add a TXT record at your domain registrar, then click Verify in Google."
          clean={verificationToken}
          isCode
        />
        <HintedField
          label="DNS TXT record preview"
          value={dnsRecord || 'Paste a DNS token to generate the TXT record.'}
          multiline
          readOnly
          isCode
        />
      </AutoGrid>
    </Stack>
  )
}
