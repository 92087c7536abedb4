/*
 * Lays out the perks in a column on phones and in a wrapping row on wider screens, each with an
 * icon, a title and a subtitle. The icon comes from a free word that is matched against an ordered
 * list of patterns, with a star when none fits. It is hidden from screen readers, as the texts
 * carry the meaning.
 */
import AssignmentReturnOutlined from '@mui/icons-material/AssignmentReturnOutlined'
import DiamondOutlined from '@mui/icons-material/DiamondOutlined'
import LocalShippingOutlined from '@mui/icons-material/LocalShippingOutlined'
import Speed from '@mui/icons-material/Speed'
import StarBorder from '@mui/icons-material/StarBorder'
import SupportAgent from '@mui/icons-material/SupportAgent'
import Tune from '@mui/icons-material/Tune'
import VerifiedUserOutlined from '@mui/icons-material/VerifiedUserOutlined'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { bodyColor, headingColor } from '../parts/pageLook'

export interface Perk {
  icon: string
  title: string
  subtitle: string
}

/** The first one that the owner's word for the icon contains counts. */
const ICONS = [
  [/fast|speed/, Speed],
  [/flex/, Tune],
  [/support|help/, SupportAgent],
  [/ship|delivery/, LocalShippingOutlined],
  [/warranty|guarantee/, VerifiedUserOutlined],
  [/return|exchange/, AssignmentReturnOutlined],
  [/secure|diamond|quality/, DiamondOutlined],
] as const

/**
 * The patterns are lower case, hence the lowering of the word. They match anywhere in it, and
 * order decides: 'Quality guarantee' gets the warranty icon, because that row comes before the one
 * with quality. A g flag would make test remember its last position and give changing results.
 */
const iconFor = (word: string) => ICONS.find(([pattern]) => pattern.test(word.toLowerCase()))?.[1] ?? StarBorder

/** Why to buy here, in a few words each. */
export const ShowcasePerks = ({ perks }: { perks: Perk[] }) => (
  <Box
    sx={{
      display: 'flex',
      flexDirection: { xs: 'column', sm: 'row' },
      flexWrap: 'wrap',
      justifyContent: 'center',
      alignItems: { xs: 'center', sm: 'flex-start' },
      gap: { xs: 2, sm: 3 },
    }}
  >
    {perks.map(({ icon, title, subtitle }, index) => {
      // The capital letter matters: JSX would take a lower-case name for an HTML tag.
      const Icon = iconFor(icon)
      return (
        <Stack key={index} spacing={0.5} sx={{ alignItems: 'center', width: 180 }}>
          <Icon aria-hidden sx={{ fontSize: 28, color: 'var(--page-heading-color, #0f172a)' }} />
          {title && <Typography sx={{ fontWeight: 600, color: headingColor }}>{title}</Typography>}
          {subtitle && (
            <Typography variant="body2" sx={{ color: bodyColor }}>
              {subtitle}
            </Typography>
          )}
        </Stack>
      )
    })}
  </Box>
)
