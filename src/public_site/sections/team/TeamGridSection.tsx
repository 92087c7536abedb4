/*
 * Lays out the members of a team as centred, wrapping cards under a header, with a column count
 * for each of three window sizes. The stored list is parsed, each entry is brought to record form
 * by readMember, and TeamMember draws it. The gap serves twice: as the space between the cards and
 * as what each card gives up of its width.
 */
import Box from '@mui/material/Box'
import { isRecord } from '@/core/isRecord'
import { columnCounts } from '../../kit/columns'
import { parseJsonArray } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { gapSx } from '../parts/CardGrid'
import { SectionHeader } from '../parts/SectionHeader'
import { TeamMember } from './TeamMember'

interface Props {
  title?: unknown
  subtitle?: unknown
  titleAlign?: unknown
  items?: unknown
  columnsXs?: unknown
  columnsSm?: unknown
  columnsMd?: unknown
  gap?: unknown
  maxWidth?: unknown
}

/** A member may be stored as the address of the photo alone. */
const readMember = (member: unknown) => (isRecord(member) ? member : { image: member })

export function TeamGridSection({ title, subtitle, titleAlign, items, gap = 18, maxWidth, ...columns }: Props) {
  const { xs, sm, md } = columnCounts(columns)
  // Three columns and a gap of 18 give calc(33.3333% - 18px). A gap that is not a number takes off
  // 0px, with the unit because calc cannot subtract a bare 0 from a percentage. The count must be
  // above zero, since it divides.
  const share = (count: number) => `calc(${(100 / count).toFixed(4)}% - ${typeof gap === 'number' ? gap : 0}px)`
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} text={subtitle} align={textAlign(titleAlign, 'center')} />
      <Box
        sx={{
          display: 'flex',
          flexWrap: 'wrap',
          justifyContent: 'center',
          ...gapSx(gap),
          '& > *': { flex: '0 1 auto', width: { xs: share(xs), sm: share(sm), md: share(md) }, minWidth: 0 },
        }}
      >
        {parseJsonArray(items).map((member, index) => (
          <TeamMember key={index} member={readMember(member)} />
        ))}
      </Box>
    </SectionContainer>
  )
}
