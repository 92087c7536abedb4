/*
 * Edits how shared links to the site look, with a live preview beside the fields. Preview and
 * fields meet only in the form: each watches the values it needs, so typing or an upload that sets
 * `ogImage` shows up in both. The test links at the bottom come from the site's settings instead
 * and do not follow unsaved edits.
 */
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { useWatch } from 'react-hook-form'
import { primaryHost } from '@/core/hosts/hosts'
import { seoTexts } from '@/core/i18n/resources/en/management.domainSettings.seo'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { parseUrl } from '@/core/parseUrl'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { SocialCardPreview } from '../shared/SeoPreviews'
import { FaviconFields } from './FaviconFields'
import { ImageRow, Thumbnail } from './ImageRow'
import { ImageUploadButton } from './ImageUploadButton'
import { useImageWarning } from './imageChecks'
import { Caption, HintedHeading, LinkButton, SeoText } from './seoControls'
import type { SeoFormValues } from './seoForm'
import { canonicalOf, seoLinks } from './seoLinks'
import type { SeoEditor } from './useSeoForm'
import { isInsecureImage } from './webAddresses'

/**
 * Takes `note` out and passes the remaining props on whole as the editor, so a new member of
 * `SeoEditor` reaches the parts below without a change here.
 */
export function SocialSection({ note, ...editor }: SeoEditor & { note: ReactNode }) {
  const { sections, fields, buttons } = useTexts(seoTexts)
  const { social } = useTexts(seoCardTexts)
  const { control } = editor.form
  // Without a verified domain `hostPreview` is empty, and `LinkButton` then disables itself.
  const links = seoLinks(editor.site)

  return (
    <>
      <HintedHeading
        label={sections.social}
        hint={social.hint}
        description={sections.socialHint}
        example={social.example}
      />
      <AutoGrid min={380} sx={{ alignItems: 'start' }}>
        <Stack useFlexGap spacing={1}>
          <SharedLink {...editor} />
          {note}
        </Stack>
        <Stack useFlexGap spacing={2}>
          <SeoText control={control} name="ogTitle" label={fields.ogTitle} hint={social.title} />
          <SeoText control={control} name="ogDescription" label={fields.ogDescription} hint={social.description} />
          <SharingImageFields {...editor} />
        </Stack>
      </AutoGrid>
      <FaviconFields {...editor} />
      <Row>
        <LinkButton href={links.hostPreview}>{buttons.testOgCurrent}</LinkButton>
        <LinkButton href={links.slugPreview}>{buttons.testOgSlug}</LinkButton>
      </Row>
      <FoldedSection title={sections.help}>
        <TextList items={social.notes} />
      </FoldedSection>
    </>
  )
}

/**
 * Watches the form here rather than in `SocialSection`, so that a keystroke renders the preview
 * again and not the whole section.
 */
function SharedLink({ site, form }: SeoEditor) {
  const { helpers } = useTexts(seoTexts)
  const { social } = useTexts(seoCardTexts)
  // The whole set is watched, because the preview mixes sharing and search texts and `canonicalOf`
  // needs the canonical choice too.
  const values = useWatch({ control: form.control, compute: (all: SeoFormValues) => all })
  // The choice is resolved against the site as the save does it: without a verified domain the
  // mode is 'slug' whatever was chosen, and with one, a blank host means that domain.
  const { mode, url } = canonicalOf(values, site)
  const slugAddress = fill(social.slug, { host: primaryHost })
  // Fields start as empty strings, not null, so the fallbacks need `||`: with an empty `ogTitle`
  // and a `metaTitle` of 'Acme' the preview says 'Acme'. The caption shows just the host of the
  // address, or the full text if it cannot be parsed.
  return (
    <>
      <SocialCardPreview
        title={values.ogTitle || values.metaTitle || site.title || site.slug || social.business}
        description={values.ogDescription || values.metaDescription}
        image={values.ogImage}
      />
      <div>
        <Caption>{fill(social.domain, { domain: parseUrl(url)?.host || url })}</Caption>
        <Caption>{fill(social.canonical, { address: mode === 'custom' ? social.ownDomain : slugAddress })}</Caption>
        {!values.ogImage && <Caption>{helpers.ogImageFallback}</Caption>}
      </div>
    </>
  )
}

/**
 * Two checks with different weight: an insecure address marks the field and also stops the save
 * through `addressProblem`, while the warning on size or loading is advice and blocks nothing.
 */
function SharingImageFields({ companyId, form: { control, setValue } }: SeoEditor) {
  const { fields, helpers, placeholders, buttons, notifications } = useTexts(seoTexts)
  const { social } = useTexts(seoCardTexts)
  // Typed and uploaded addresses both arrive through this watch, so the helper text, the thumbnail
  // and the warning follow either one.
  const image = useWatch({ control, name: 'ogImage' })
  const warning = useImageWarning(image, 'sharing')
  return (
    <>
      <SeoText
        control={control}
        name="ogImage"
        label={fields.ogImage}
        hint={social.image}
        placeholder={placeholders.ogImage}
        helperText={image ? helpers.ogImage : helpers.ogImageFallback}
        error={isInsecureImage(image)}
        isCode
      />
      <ImageRow>
        <Thumbnail kind="sharing" address={image} />
        <ImageUploadButton
          companyId={companyId}
          label={buttons.uploadOg}
          successText={notifications.uploadOgSuccess}
          failureText={notifications.uploadOgFailed}
          onUploaded={(address) => setValue('ogImage', address)}
        />
      </ImageRow>
      {warning && <Alert severity="warning">{warning}</Alert>}
    </>
  )
}
