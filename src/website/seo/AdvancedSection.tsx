/*
 * Lays out the advanced part of the SEO form: the canonical address, links to the crawler files,
 * the Search Console tokens and the structured data. The same editor object is spread into each
 * part, so they all work on one react-hook-form and one `site`. Input goes into the form through
 * `setValue` or `control`, and `useWatch` brings it back to redraw the read-only previews beside
 * the fields. The parts written here only change form values and send nothing themselves.
 */
import Card from '@mui/material/Card'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import Tooltip from '@mui/material/Tooltip'
import { useWatch } from 'react-hook-form'
import { primaryHost } from '@/core/hosts/hosts'
import { seoTexts } from '@/core/i18n/resources/en/management.domainSettings.seo'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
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

/**
 * The stack draws a divider between its direct children. The grid counts as one child, so the
 * canonical fields and the crawler links share a block without a line between them, while the two
 * parts below are set apart.
 */
export function AdvancedSection(editor: SeoEditor) {
  const { sections } = useTexts(seoTexts)
  const { advanced } = useTexts(seoCardTexts)
  return (
    <>
      <HintedHeading
        label={sections.advanced}
        hint={advanced.hint}
        badge={<StatusChip label={advanced.badge} />}
        description={sections.advancedHint}
        example={advanced.example}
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

/**
 * The tooltip needs a child element that can take a ref and listeners, hence the span around the
 * plain string. With `describeChild` the hint becomes the description of the label; without it the
 * hint would replace the label as accessible name.
 */
const withTooltip = (label: string, hint: string) => (
  <Tooltip describeChild title={hint}>
    <span>{label}</span>
  </Tooltip>
)

/**
 * `canonicalOf` turns the two form values and the site into the mode and the address shown, so the
 * control and the preview cannot disagree. The host field appears only in custom mode. It falls
 * back to the verified domain by `??`, that is, only while the form holds null or undefined: a
 * field the user has emptied stays empty instead of filling itself again.
 */
function CanonicalFields({ site, form: { control, setValue } }: SeoEditor) {
  const { fields, helpers, canonical, buttons } = useTexts(seoTexts)
  const hints = useTexts(seoCardTexts).advanced
  // Watching both names redraws the address preview and the open button with each keystroke,
  // before anything is saved.
  const [canonicalMode, canonicalHost] = useWatch({ control, name: ['canonicalMode', 'canonicalHost'] })
  // The control gets this resolved mode, not the raw `canonicalMode` of the form.
  const { mode, url } = canonicalOf({ canonicalMode, canonicalHost }, site)
  // Without a verified domain the custom option is disabled and a caption says why; the slug
  // option can still be chosen.
  const isLocked = !site.verifiedDomain
  const slugLabel = fill(canonical.slug, { host: primaryHost })

  return (
    <Stack useFlexGap spacing={1.5}>
      <HintedHeading label={fields.canonicalHost} hint={hints.canonical} />
      <SegmentedControl<typeof mode>
        label={fields.canonicalHost}
        value={mode}
        onChange={(chosen) => setValue('canonicalMode', chosen)}
        options={[
          { value: 'slug', label: withTooltip(slugLabel, fill(hints.slug, { host: primaryHost })) },
          { value: 'custom', label: withTooltip(canonical.custom, hints.custom), disabled: isLocked },
        ]}
      />
      {mode === 'custom' && (
        <HintedField
          label={fields.customHost}
          hint={hints.customHost}
          helperText={helpers.customHost}
          value={canonicalHost ?? site.verifiedDomain}
          onChange={({ target }) => setValue('canonicalHost', target.value)}
          isCode
        />
      )}
      {isLocked && <Caption>{canonical.lockedMessage}</Caption>}
      <Row sx={{ flexWrap: 'nowrap', '& > a': { flex: 'none' } }}>
        <HintedField label={fields.previewTitle} hint={hints.url} value={url} readOnly isCode />
        <LinkButton href={url}>{buttons.open}</LinkButton>
      </Row>
    </Stack>
  )
}

/**
 * Both addresses come from `site` alone. The form is not watched here, so unsaved edits, such as
 * another canonical host, do not move these links.
 */
function CrawlerFiles({ site }: SeoEditor) {
  const { crawlers } = useTexts(seoCardTexts)
  const { sitemap, robots } = seoLinks(site)
  return (
    <Stack useFlexGap spacing={1.5}>
      <HintedHeading label={crawlers.title} hint={crawlers.hint} />
      <Row>
        <LinkButton href={sitemap}>Sitemap.xml</LinkButton>
        <LinkButton href={robots}>Robots.txt</LinkButton>
      </Row>
      <Caption>{crawlers.note}</Caption>
    </Stack>
  )
}

/**
 * Pairs each token field with a read-only preview of what has to be placed: a meta tag for the
 * one, a DNS record for the other. Both fields pass `verificationToken` as `clean`, so a whole
 * pasted tag can be reduced to its token. The previews are values of text fields, so the tag is
 * shown as text and not rendered.
 */
function SearchConsoleFields({ form: { control } }: SeoEditor) {
  const { searchConsole } = useTexts(seoCardTexts)
  const { metaPreview, dnsPreview } = searchConsole
  const [metaToken, dnsToken] = useWatch({ control, name: ['googleSiteVerification', 'googleDnsVerification'] })
  // An empty or null token stays falsy here, so the preview shows its explanatory text in the
  // normal font instead of a tag with no content. A token `abc` gives a tag with `content="abc"`.
  const metaTag = metaToken && `<meta name="${VERIFICATION}" content="${metaToken}">`
  // The record joins the same name and the token by an equals sign. The guard keeps a missing
  // token from giving a record that ends at the sign.
  const dnsRecord = dnsToken && `${VERIFICATION}=${dnsToken}`

  return (
    <Stack useFlexGap spacing={1.5}>
      <HintedHeading label="Google Search Console" hint={searchConsole.hint} />
      <AutoGrid min={380}>
        <SeoText
          control={control}
          name="googleSiteVerification"
          {...searchConsole.meta}
          placeholder="abc123XYZ"
          clean={verificationToken}
          isCode
        />
        <HintedField
          label={metaPreview.label}
          value={metaTag || metaPreview.empty}
          multiline
          readOnly
          isCode={Boolean(metaTag)}
        />
        <SeoText
          control={control}
          name="googleDnsVerification"
          {...searchConsole.dns}
          placeholder="abc123XYZ"
          clean={verificationToken}
          isCode
        />
        <HintedField
          label={dnsPreview.label}
          value={dnsRecord || dnsPreview.empty}
          multiline
          readOnly
          isCode={Boolean(dnsRecord)}
        />
      </AutoGrid>
    </Stack>
  )
}
