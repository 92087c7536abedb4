import type { SxProps, Theme } from '@mui/material/styles'
import Typography, { type TypographyProps } from '@mui/material/Typography'
import { mergeSx } from '@/core/ui/layout/mergeSx'

interface Props extends Pick<TypographyProps, 'variant' | 'children'> {
  label: string
  sx?: SxProps<Theme>
}

/** One row of a bill: what it is for, and the money at the end of the line. */
export const Amount = ({ label, variant, children, sx }: Props) => (
  <Typography
    variant={variant}
    component="p"
    sx={mergeSx({ display: 'flex', justifyContent: 'space-between', gap: 2 }, sx)}
  >
    {label}
    <span dir="ltr">{children}</span>
  </Typography>
)
