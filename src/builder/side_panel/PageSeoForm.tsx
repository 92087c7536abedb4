import SaveOutlined from '@mui/icons-material/SaveOutlined'
import Stack from '@mui/material/Stack'
import { builderPageTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pages'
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
  const texts = useTexts(builderPageTexts).seo
  const { hasAddress, search, social } = useBuilderState((state) =>
    seoPreview(draftOf(state), settingOf(state.settings, 'seo') ?? {}, previewSlug(state, companyId)),
  )
  return (
    <Stack useFlexGap spacing={2} {...editsOpenPage}>
      <WebsiteManagerNote text={texts.advancedPrompt} />
      <PageText name="seo_title" label="Meta title" helperText="Recommended under 60 characters" />
      <PageText
        name="seo_description"
        label="Meta description"
        helperText="Recommended under 155 characters"
        multiline
        minRows={2}
      />
      <PageText name="seo_keywords" label="Keywords" helperText="Comma separated keywords (optional)" />
      <AutoGrid min={210}>
        <PageText name="og_title" label="Open Graph title" />
        <PageText name="og_description" label="Open Graph description" />
      </AutoGrid>
      <PageText name="og_image_url" label="Open Graph image URL" />
      <PageText
        name="canonical_path"
        label="Canonical path or override"
        helperText={hasAddress && 'Start with /contact, ?page=contact, or paste a full URL'}
      />
      <PageSwitch name="noindex" label="Hide from search (noindex)" />
      <SearchResultPreview {...search} />
      <SocialCardPreview {...social} />
      <Row justify="end">
        <OperationButton run={savePage} variant="contained" startIcon={<SaveOutlined />}>
          Save SEO
        </OperationButton>
      </Row>
    </Stack>
  )
}
