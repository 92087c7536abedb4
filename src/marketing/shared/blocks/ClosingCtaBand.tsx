/*
 * Closes a page with one call to action, two buttons on a colored panel. The texts come from props
 * or their defaults, the two destinations are completed first, and `MarketingSection`,
 * `BrandPanel` and `ButtonRow` then lay everything out. It keeps no state.
 */
import Stack from '@mui/material/Stack'
import type { Theme } from '@mui/material/styles'
import { BrandPanel } from './BrandPanel'
import { ButtonRow } from './ButtonRow'
import { CtaButton } from './CtaButton'
import { deepGradient } from './looks'
import { MarketingSection } from './MarketingSection'
import { BodyText, SectionHeader } from './SectionHeader'

interface Destination {
  label?: string
  to?: string
}

interface Props {
  eyebrow?: string
  title?: string
  /** One paragraph, or one for each entry. */
  description?: string | readonly string[]
  primaryCTA?: Destination
  secondaryCTA?: Destination
}

/**
 * Stays within the primary color, because the filled button on it is secondary and the panel's own
 * default gradient would run into that color.
 */
const primaryGradient = ({ palette }: Theme) => deepGradient(palette.primary.main, palette.primary.light)

export function ClosingCtaBand({
  eyebrow,
  title = 'Ready to run booking, payroll and your website in one place?',
  description = 'Start a 14-day free trial, or talk to our team about a rollout that fits your business.',
  primaryCTA,
  secondaryCTA,
}: Props) {
  // Label and path fall back separately, and `||` also replaces empty strings: `{ label: 'Join' }`
  // becomes Join with `/register`.
  const primary = { label: primaryCTA?.label || 'Start Free Trial', to: primaryCTA?.to || '/register' }
  const secondary = { label: secondaryCTA?.label || 'Talk to Sales', to: secondaryCTA?.to || '/contact' }
  // `[description].flat()` turns a single string into a list of one and leaves a list as it is.
  // The text is the key, so paragraphs must differ.
  return (
    <MarketingSection>
      <BrandPanel background={primaryGradient}>
        <Stack sx={{ alignItems: 'center', gap: 3, textAlign: 'center' }}>
          <SectionHeader eyebrow={eyebrow} title={title} small />
          <Stack sx={{ gap: 0.5, maxWidth: 560 }}>
            {[description].flat().map((paragraph) => (
              <BodyText key={paragraph}>{paragraph}</BodyText>
            ))}
          </Stack>
          <ButtonRow centered>
            <CtaButton cta={primary} color="secondary" size="large" />
            <CtaButton cta={secondary} variant="outlined" size="large" />
          </ButtonRow>
        </Stack>
      </BrandPanel>
    </MarketingSection>
  )
}
