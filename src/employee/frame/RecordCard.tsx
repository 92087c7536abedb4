import Card, { type CardProps } from '@mui/material/Card'
import { mergeSx } from '@/core/ui/layout/mergeSx'

const cardSx = { display: 'grid', gap: 1, p: 1.5, minWidth: 0, overflowWrap: 'anywhere', flex: 'none' }

/** One shift, swap or leave request in a list: a few lines and its buttons. */
export const RecordCard = ({ sx, ...card }: CardProps) => (
  <Card component="article" variant="outlined" {...card} sx={mergeSx(cardSx, sx)} />
)
