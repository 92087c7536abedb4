/*
 * Fits a title, an icon and bullets to `MarketingCard`, with the icon set in a tile.
 */
import type SvgIcon from '@mui/material/SvgIcon'
import { IconTile } from '../shared/blocks/IconTile'
import { MarketingCard } from '../shared/blocks/MarketingCard'

interface Props {
  /**
   * The component itself, not an element; the card renders it.
   */
  icon: typeof SvgIcon
  title: string
  bullets: readonly string[]
  level?: 'h2' | 'h3'
}

/** A title beside its icon, over a check list. */
export const IconPointsCard = ({ icon: Icon, title, bullets, level }: Props) => (
  <MarketingCard
    icon={
      <IconTile>
        <Icon />
      </IconTile>
    }
    title={title}
    level={level}
    points={bullets}
  />
)
