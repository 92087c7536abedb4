/*
 * Draws the picture that accompanies the account forms, either as a tall column with two cards or
 * as a low strip. Both take the same title and subtitle and get their background from picture,
 * differing in anchor and tint. Everything in the column is placed absolutely inside a box of
 * fixed minimum height, so the offsets of the cards and the text have to be kept in tune by hand.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { accent, pill } from './accountLook'

interface Hero {
  title: string
  /**
   * The column cuts this off after three lines. The strip draws no element for it when it is
   * empty.
   */
  subtitle: string
}

/**
 * Each look is spread last over the style the cards share, so it may override that style. Labels
 * serve as React keys and must stay different. The lower card starts 34 pixels from the bottom and
 * the title block 132, which leaves 98 pixels for the card's height before the two can overlap.
 */
const cards = [
  {
    label: 'Client booking',
    value: 'Secure sign-in',
    look: {
      top: 24,
      left: 24,
      minWidth: 190,
      color: '#fff',
      background: 'linear-gradient(135deg, #c2410c 0%, #9a3412 100%)',
    },
  },
  {
    label: 'Portal',
    value: 'My Bookings access',
    look: {
      bottom: 34,
      right: 28,
      minWidth: 214,
      color: '#fff7ed',
      background: '#17110d',
      border: '1px solid rgba(255, 255, 255, 0.18)',
    },
  },
]

/**
 * The tint comes first because CSS paints the first background layer on top; the other way round
 * the picture would cover it and white text would lose its dark ground. The anchor sets only the
 * vertical position: "24%" keeps a part near the top in view when cover crops the height.
 */
const picture = (anchor: string, tint: string) => ({
  backgroundImage: `${tint}, url("/images/auth/studio.svg")`,
  backgroundSize: 'cover',
  backgroundPositionX: 'center',
  backgroundPositionY: anchor,
})

/** The picture beside the form, with its cards. */
export const HeroColumn = ({ title, subtitle }: Hero) => (
  <Box sx={{ position: 'relative', minHeight: 760 }}>
    <Box
      sx={{
        position: 'absolute',
        inset: 20,
        borderRadius: '24px',
        ...picture(
          '24%',
          'linear-gradient(180deg, rgba(23, 17, 13, 0.14) 0%, rgba(23, 17, 13, 0.2) 44%, rgba(23, 17, 13, 0.86) 78%, rgba(23, 17, 13, 0.94) 100%)',
        ),
      }}
    />
    {cards.map(({ label, value, look }) => (
      <Box
        key={label}
        sx={{
          position: 'absolute',
          p: 2,
          borderRadius: '20px',
          boxShadow: '0 18px 40px rgba(0, 0, 0, 0.24)',
          ...look,
        }}
      >
        <Typography sx={{ fontSize: '0.8rem', lineHeight: 1.4 }}>{label}</Typography>
        <Typography sx={{ fontSize: '1rem', fontWeight: 700, lineHeight: 1.4 }}>{value}</Typography>
      </Box>
    ))}
    <Box sx={{ position: 'absolute', bottom: 132, left: 52, right: 52, color: '#fff' }}>
      <Typography sx={{ fontSize: '1.75rem', fontWeight: 800, lineHeight: 1.2 }}>{title}</Typography>
      <Typography
        sx={{
          mt: 1.5,
          fontSize: '1rem',
          lineHeight: 1.6,
          display: '-webkit-box',
          WebkitBoxOrient: 'vertical',
          WebkitLineClamp: 3,
          overflow: 'hidden',
        }}
      >
        {subtitle}
      </Typography>
    </Box>
  </Box>
)

/** The picture above the form on narrow screens; phones leave out the subtitle. */
export const HeroStrip = ({ title, subtitle }: Hero) => (
  <Box
    sx={{
      display: 'flex',
      flexDirection: 'column',
      alignItems: 'start',
      justifyContent: 'end',
      gap: 1,
      minHeight: { xs: 118, sm: 152 },
      mb: 3,
      p: 2,
      borderRadius: '20px',
      color: '#fff',
      ...picture('25%', 'linear-gradient(rgba(23, 17, 13, 0.66), rgba(23, 17, 13, 0.66))'),
    }}
  >
    <Box sx={{ ...pill, color: accent.onGradient, background: accent.gradient }}>Operations OS</Box>
    <Typography sx={{ fontWeight: 700, fontSize: { xs: '1rem', sm: '1.2rem' }, lineHeight: 1.35 }}>{title}</Typography>
    {subtitle && <Typography sx={{ fontSize: '0.95rem', lineHeight: 1.5 }}>{subtitle}</Typography>}
  </Box>
)
