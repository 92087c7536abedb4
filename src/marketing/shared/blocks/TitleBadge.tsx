/*
 * Sets an icon tile beside a title and a subtitle. One optional color serves both: the tile
 * receives it as given, while the title first passes it through onPage, which finds a shade that
 * reads on the page.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { IconTile } from './IconTile'
import { brandColor, onPage } from './looks'

interface Props {
  icon: ReactNode
  title: string
  subtitle: string
  /** The primary color when absent. */
  color?: string
  /**
   * Handed on to IconTile; the two text lines don't depend on it.
   */
  round?: boolean
}

/** A tile beside two short lines: the `titleBadge` of a hero. */
export const TitleBadge = ({ icon, title, subtitle, color, round }: Props) => (
  <Stack direction="row" sx={{ alignItems: 'center', gap: 1.5 }}>
    <IconTile filled color={color} round={round}>
      {icon}
    </IconTile>
    <div>
      <Typography
        variant="overline"
        component="p"
        sx={{ color: (theme) => onPage(color ?? brandColor(theme), theme), fontWeight: 700, lineHeight: 1.6 }}
      >
        {title}
      </Typography>
      <Typography variant="body2" sx={{ color: 'text.secondary', fontWeight: 600, lineHeight: 1.4 }}>
        {subtitle}
      </Typography>
    </div>
  </Stack>
)
