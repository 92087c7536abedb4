import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'

interface Props {
  price: string
  meta: string
  size?: 'small' | 'medium'
}

/** In the colour of the card's own text, be that light or dark. */
export const chipColors = {
  color: 'inherit',
  borderColor: 'color-mix(in srgb, currentColor 40%, transparent)',
  fontWeight: 600,
} as const

/** What an offer costs, and one more fact about it. */
export const OfferFacts = ({ price, meta, size = 'medium' }: Props) =>
  (price || meta) && (
    <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1, mt: 'auto' }}>
      {price && (
        <Chip
          size={size}
          label={price}
          sx={{ ...chipColors, bgcolor: 'color-mix(in srgb, currentColor 12%, transparent)' }}
        />
      )}
      {meta && <Chip size={size} variant="outlined" label={meta} sx={chipColors} />}
    </Box>
  )
