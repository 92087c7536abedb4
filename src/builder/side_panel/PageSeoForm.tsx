/*
 * Edits the search and social fields of the open page and shows below them how a search result and
 * a shared card would look. The fields write to the draft, and the previews are worked out from
 * that same draft, so they follow the typing without a save. Only the button at the end stores the
 * page.
 */
import SaveOutlined from '@mui/icons-material/SaveOutlined'
import Stack from '@mui/material/Stack'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { builderPageTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pages'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SearchResultPreview, SocialCardPreview } from '@/website/shared/SeoPreviews'
import { settingOf } from '../draft/chrome'
import { savePage } from '../operations/saving'
import { draftOf } from '../state/selectors'
import { previewSlug } from '../state/siteAddresses'
import { useBuilder, useBuilderState } from '../state/useBuilder'
import { OperationButton } from '../workspace/OperationButton'
import { editsOpenPage } from '../workspace/useShortcuts'
import { PageSwitch, PageText } from './PageFields'
import { seoPreview } from './seoPreview'
import { WebsiteManagerNote } from './WebsiteManagerNote'

export function PageSeoForm() {
  const { companyId } = useBuilder()
  const { advancedPrompt } = useTexts(builderPageTexts).seo
  const { fields, helpers } = useTexts(websiteManagerTexts)
  const texts = useTexts(builderTexts).seo
  // One selector works out both previews from the draft, the site's own SEO settings and the
  // preview slug. A site without such settings counts as an empty object, so seoPreview need not
  // handle a missing one.
  const { hasAddress, search, social } = useBuilderState((state) =>
    seoPreview(draftOf(state), settingOf(state.settings, 'seo') ?? {}, previewSlug(state, companyId), texts),
  )
  // The canonical path is the one box here marked isCode, so its digits pass through latinDigits
  // before they reach the draft. Its hint depends on hasAddress: when that is false, helperText is
  // false too and no hint is drawn.
  return (
    <Stack useFlexGap spacing={2} {...editsOpenPage}>
      <WebsiteManagerNote text={advancedPrompt} />
      <PageText name="seo_title" label={texts.title} helperText={texts.titleHint} />
      <PageText
        name="seo_description"
        label={texts.description}
        helperText={texts.descriptionHint}
        multiline
        minRows={2}
      />
      <PageText name="seo_keywords" label={texts.keywords} helperText={helpers.seoKeywords} />
      <AutoGrid min={210}>
        <PageText name="og_title" label={texts.ogTitle} />
        <PageText name="og_description" label={texts.ogDescription} />
      </AutoGrid>
      <PageText name="og_image_url" label={texts.ogImage} />
      <PageText
        isCode
        name="canonical_path"
        label={texts.canonicalPath}
        helperText={hasAddress && texts.canonicalPathHint}
      />
      <PageSwitch name="noindex" label={fields.noindex} />
      <SearchResultPreview {...search} />
      <SocialCardPreview {...social} />
      <Row justify="end">
        <OperationButton run={savePage} variant="contained" startIcon={<SaveOutlined />}>
          {texts.save}
        </OperationButton>
      </Row>
    </Stack>
  )
}
