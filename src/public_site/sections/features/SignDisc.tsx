import Box from '@mui/material/Box'

interface Props {
  sign: string
  /** In px. */
  size: number
  fontSize: number
  background: string
  color: string
}

/** A letter or symbol in a circle, at the top of a card; nothing without one. */
export const SignDisc = ({ sign, size, fontSize, background, color }: Props) =>
  sign && (
    <Box
      aria-hidden
      sx={{
        display: 'grid',
        placeItems: 'center',
        flex: 'none',
        width: size,
        height: size,
        borderRadius: '50%',
        background,
        color,
        fontWeight: 600,
        fontSize,
        textTransform: 'uppercase',
        letterSpacing: '.06em',
      }}
    >
      {sign}
    </Box>
  )
