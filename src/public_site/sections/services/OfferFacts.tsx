import Box from '@mui/material/Box'

interface PillProps {
  text: string
  isFilled?: boolean
  size?: 'small' | 'medium'
}

/** A short fact in the color of the card's own text, be that light or dark. */
export const OfferPill = ({ text, isFilled = false, size = 'medium' }: PillProps) => (
  <Box
    component="span"
    sx={{
      px: size === 'small' ? 1 : 1.5,
      py: size === 'small' ? 0.25 : 0.625,
      borderRadius: 999,
      border: `1px solid ${isFilled ? 'transparent' : 'color-mix(in srgb, currentColor 40%, transparent)'}`,
      bgcolor: isFilled ? 'color-mix(in srgb, currentColor 12%, transparent)' : undefined,
      fontSize: 13,
      lineHeight: 1.4,
      fontWeight: 600,
    }}
  >
    {text}
  </Box>
)

interface Props {
  price: string
  meta: string
  size?: PillProps['size']
}

/** What an offer costs, and one more fact about it. */
export const OfferFacts = ({ price, meta, size }: Props) =>
  (price || meta) && (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1, mt: 'auto' }}>
      {price && <OfferPill isFilled text={price} size={size} />}
      {meta && <OfferPill text={meta} size={size} />}
    </Box>
  )
