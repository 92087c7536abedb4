import ArrowForward from '@mui/icons-material/ArrowForward'
import Button, { type ButtonProps } from '@mui/material/Button'
import { styled } from '@mui/material/styles'
import { ctaLinkProps, type MarketingCta } from './marketingCta'

interface Props extends Omit<ButtonProps, 'children'> {
  cta?: MarketingCta
  /** Ends the label with a forward arrow. */
  arrow?: boolean
}

const Pill = styled(Button)({
  borderRadius: 999,
  lineHeight: 1.35,
  '&.MuiButton-sizeLarge': { minHeight: 48, paddingInline: 26 },
  // The kit's soft halo is lost on tinted grounds.
  '&.Mui-focusVisible': { outline: '2px solid var(--focus-ring, currentColor)', outlineOffset: 2 },
  '&.MuiButton-contained.Mui-focusVisible': { outlineColor: 'var(--focus-ring, var(--variant-containedBg))' },
  '@media (prefers-reduced-motion: reduce)': { '&:hover': { transform: 'none' } },
})

const Arrow = styled(ArrowForward)(({ theme }) => (theme.direction === 'rtl' ? { transform: 'scaleX(-1)' } : {}))

/** The button of a call to action. The call's own `variant` wins over that of the place. */
export function CtaButton({ cta, arrow, variant = 'contained', ...button }: Props) {
  if (!cta?.label) return null
  return (
    <Pill variant={cta.variant ?? variant} endIcon={arrow && <Arrow />} {...ctaLinkProps(cta)} {...button}>
      {cta.label}
    </Pill>
  )
}
