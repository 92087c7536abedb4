import OpenInNew from '@mui/icons-material/OpenInNew'
import Button from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { type Control, useWatch } from 'react-hook-form'
import { isSafeLink, withScheme } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { DEFAULT_CTA_TEXT, type ReviewTipForm } from './reviewTipSettings'

const CARDS = [
  {
    name: 'google_review_cta_enabled',
    label: 'Show Google review CTA on website',
    help: 'Shows a subtle, dismissible floating Google review card on public website pages when a Google review link is configured.',
  },
  {
    name: 'google_review_page_cta_enabled',
    label: 'Show Google review card on Reviews page',
    help: 'Shows the static Google review card above internal Korvanta reviews when a Google review link is configured.',
  },
] as const

export function GoogleReviewFields({ control }: { control: Control<ReviewTipForm> }) {
  const link = withScheme(useWatch({ control, name: 'review_redirect_url' })?.trim() ?? '')
  return (
    <>
      <Row justify="between">
        <Row>
          <Heading variant="subtitle1">Google Reviews</Heading>
          {link ? <StatusChip color="success" label="Configured" /> : <StatusChip label="Not configured" />}
        </Row>
        <Tooltip
          describeChild
          title="No Google API is required. This opens the tenant's public Google review destination."
        >
          <span>
            <Button
              size="small"
              variant="outlined"
              startIcon={<OpenInNew />}
              {...(isSafeLink(link) ? inNewTab(link) : { disabled: true })}
            >
              Open link
            </Button>
          </span>
        </Tooltip>
      </Row>
      <WithHelp
        about="the review link"
        help="Paste the Google review link from your Google Business Profile. Visitors and clients can use this to leave a public review on Google."
      >
        <FormText control={control} name="review_redirect_url" label="Google review link" />
      </WithHelp>
      <AutoGrid min={400}>
        {CARDS.map(({ name, label, help }) => (
          <WithHelp key={name} about={label} help={help}>
            <FormSwitch control={control} name={name} label={label} />
          </WithHelp>
        ))}
        <WithHelp about="the button text" help={`Default: ${DEFAULT_CTA_TEXT}`}>
          <FormText
            control={control}
            name="google_review_cta_text"
            label="Google CTA button text"
            slotProps={{ htmlInput: { maxLength: 80 } }}
          />
        </WithHelp>
      </AutoGrid>
    </>
  )
}
