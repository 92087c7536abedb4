import { alpha, styled } from '@mui/material/styles'
import { marketingTokens } from '@/core/theme/marketingTokens'
import { brandColor } from '../shared/blocks/looks'

/** A rounded ground in a tint of the primary color; its children stand one below the other. */
export const TintedPanel = styled('div')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: theme.spacing(3),
  padding: theme.spacing(4, 2.5),
  borderRadius: marketingTokens.radius.lg,
  backgroundColor: alpha(brandColor(theme), 0.09),
  [theme.breakpoints.up('md')]: { padding: theme.spacing(6) },
}))
