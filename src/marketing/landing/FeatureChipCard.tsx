/*
 * Turns a feature record into a marketing card led by a chip, whose icon is looked up by key in a
 * table that the calling page supplies.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import type SvgIcon from '@mui/material/SvgIcon'
import type { SxProps, Theme } from '@mui/material/styles'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { inAppCta } from '../shared/blocks/marketingCta'
import { Tag } from '../shared/blocks/Tag'
import type { FeatureRecord } from './landingRecords'

/**
 * `undefined` in the value type makes the compiler demand a fallback for unknown keys.
 */
export type IconTable = Record<string, typeof SvgIcon | undefined>

/** A chip with the icon of a key; a key that the table lacks gets the information sign. */
export function IconChip({ icons, icon = '', label }: { icons: IconTable; icon?: string; label: string }) {
  const Icon = icons[icon] ?? InfoOutlined
  return <Tag icon={<Icon />}>{label}</Tag>
}

interface Props {
  feature: FeatureRecord
  icons: IconTable
  sx?: SxProps<Theme>
}

/**
 * Without a link, `links` is `undefined` rather than a list holding an empty entry.
 */
export const FeatureChipCard = ({ feature, icons, sx }: Props) => (
  <MarketingCard
    lead={<IconChip icons={icons} icon={feature.icon} label={feature.label} />}
    title={feature.title}
    body={feature.description}
    points={feature.points}
    links={feature.link && [inAppCta(feature.link)]}
    sx={sx}
  />
)
