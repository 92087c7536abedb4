import Typography, { type TypographyProps } from '@mui/material/Typography'
import { mergeSx } from './layout/mergeSx'

/** Text of the second rank: a hint, a date under a name. */
export const Muted = ({ sx, ...typography }: TypographyProps) => (
  <Typography variant="body2" {...typography} sx={mergeSx({ color: 'text.secondary' }, sx)} />
)
