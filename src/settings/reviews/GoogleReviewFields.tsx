/*
 * Edits the link to the business's review page, the two switches for invitations to it and the
 * text of their button. The link is watched as it is typed, and its tidied form decides both what
 * the status chip says and whether the button can open it. The values live in the caller's form,
 * reached through `control`, and nothing is saved here.
 */
import OpenInNew from '@mui/icons-material/OpenInNew'
import Button from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { type Control, useWatch } from 'react-hook-form'
import { googleReviewTexts } from '@/core/i18n/resources/en/settings.googleReviews'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { isSafeLink, withScheme } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { DEFAULT_CTA_TEXT, type ReviewTipForm } from './reviewTipSettings'

/**
 * These are names of form fields and also keys of their texts; `as const` keeps them literal,
 * which a plain array of strings would not.
 */
const CARDS = ['google_review_cta_enabled', 'google_review_page_cta_enabled'] as const

/**
 * A non-empty link is enough for the chip to say configured, while the button also needs
 * isSafeLink to accept it. The span around the button gives the tooltip something to listen to, as
 * a disabled button fires no pointer events.
 */
export function GoogleReviewFields({ control }: { control: Control<ReviewTipForm> }) {
  const texts = useTexts(googleReviewTexts)
  const link = withScheme(useWatch({ control, name: 'review_redirect_url' })?.trim() ?? '')
  return (
    <>
      <Row justify="between">
        <Row>
          <Heading variant="subtitle1">{texts.title}</Heading>
          {link ? <StatusChip color="success" label={texts.configured} /> : <StatusChip label={texts.notConfigured} />}
        </Row>
        <Tooltip describeChild title={texts.openHelp}>
          <span>
            <Button
              size="small"
              variant="outlined"
              startIcon={<OpenInNew />}
              {...(isSafeLink(link) ? inNewTab(link) : { disabled: true })}
            >
              {texts.open}
            </Button>
          </span>
        </Tooltip>
      </Row>
      <WithHelp about={texts.link.about} help={texts.link.help}>
        <FormText control={control} name="review_redirect_url" label={texts.link.label} />
      </WithHelp>
      <AutoGrid min={400}>
        {CARDS.map((name) => (
          <WithHelp key={name} about={texts.cards[name].label} help={texts.cards[name].help}>
            <FormSwitch control={control} name={name} label={texts.cards[name].label} />
          </WithHelp>
        ))}
        <WithHelp about={texts.button.about} help={fill(texts.button.help, { text: DEFAULT_CTA_TEXT })}>
          <FormText
            control={control}
            name="google_review_cta_text"
            label={texts.button.label}
            slotProps={{ htmlInput: { maxLength: 80 } }}
          />
        </WithHelp>
      </AutoGrid>
    </>
  )
}
