/*
 * Shows the public address of a site in a read-only field, with one button to open it and one to
 * copy it. Everything follows from the slug: an empty one puts a placeholder in the field and
 * disables both buttons.
 */
import OpenInNew from '@mui/icons-material/OpenInNew'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Tooltip from '@mui/material/Tooltip'
import { linkOrigin } from '@/core/hosts/origins'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { useTexts } from '@/core/i18n/useTexts'
import { CopyButton } from '@/core/ui/CopyButton'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'

export function PublicAddress({ slug }: { slug: string }) {
  const { fields, buttons, tooltips, messages } = useTexts(websiteManagerTexts)
  // Encoding keeps the slug within one path segment: `my site` becomes `/my%20site`. An empty slug
  // stays an empty string here and in `url`, and the checks below rely on that being falsy.
  const path = slug && `/${encodeURIComponent(slug)}`
  // Only the field and the copy button need the origin in front; the open button works from the
  // path alone.
  const url = path && `${linkOrigin()}${path}`
  // The address runs left to right in any language, while the placeholder keeps the direction of
  // the page. Each button sits in a span because a disabled button sends no pointer events, and
  // the tooltip would not show.
  return (
    <SectionCard>
      <Row>
        <TextField
          label={fields.publicUrl}
          value={url || fields.publicUrlPlaceholder}
          slotProps={{ htmlInput: { readOnly: true, dir: url ? 'ltr' : undefined } }}
          sx={{ flex: '1 1 280px' }}
        />
        <Tooltip describeChild title={tooltips.openPublic}>
          <span>
            <Button variant="outlined" startIcon={<OpenInNew />} disabled={!path} {...(path ? inNewTab(path) : {})}>
              {buttons.open}
            </Button>
          </span>
        </Tooltip>
        <Tooltip describeChild title={tooltips.copyLink}>
          <span>
            <CopyButton size="medium" text={url} copiedText={messages.urlCopied} disabled={!url} />
          </span>
        </Tooltip>
      </Row>
    </SectionCard>
  )
}
