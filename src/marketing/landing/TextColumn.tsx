import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { ButtonRow } from '../shared/blocks/ButtonRow'
import { CheckList } from '../shared/blocks/CheckListItem'
import { Columns } from '../shared/blocks/Columns'
import { CtaButton } from '../shared/blocks/CtaButton'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { inAppCta, type LinkRecord } from '../shared/blocks/marketingCta'
import { ProductPicture } from '../shared/blocks/ProductPicture'
import type { Picture } from '../shared/blocks/productPictures'
import { SectionHeader } from '../shared/blocks/SectionHeader'
import type { TextBlock } from './landingRecords'

/** A row of buttons with arrows, outlined unless a link says otherwise. */
function LinkButtons({ links }: { links?: readonly LinkRecord[] }) {
  if (!links?.length) return null
  return (
    <ButtonRow>
      {links.map((link) => (
        <CtaButton key={link.label} cta={inAppCta(link)} variant="outlined" arrow />
      ))}
    </ButtonRow>
  )
}

/** `children` stand between the block's points and its buttons. */
export const TextColumn = ({ block, children }: { block: TextBlock; children?: ReactNode }) => (
  <Stack sx={{ gap: 2.5 }}>
    <SectionHeader eyebrow={block.overline} title={block.title} subtitle={block.body} align="start" small />
    <CheckList items={block.points} />
    {children}
    <LinkButtons links={block.links} />
  </Stack>
)

interface RowProps {
  id?: string
  block: TextBlock
  image: Picture
  /** "left" is so on wide screens only, with the text above it on narrow ones; "first" is so on both. */
  picture?: 'right' | 'left' | 'first'
  children?: ReactNode
}

/** A section of one text block beside its picture. */
export function PictureRow({ id, block, image, picture = 'right', children }: RowProps) {
  const text = <TextColumn block={block}>{children}</TextColumn>
  return (
    <MarketingSection id={id} sx={{ py: { xs: 4, md: 6 } }}>
      <Columns swapped={picture === 'left'}>
        {picture !== 'first' && text}
        <ProductPicture {...image} />
        {picture === 'first' && text}
      </Columns>
    </MarketingSection>
  )
}
