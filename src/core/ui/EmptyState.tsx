/*
 * Centres an optional icon, title, explanation and action in a dashed box, in that order.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { Muted } from './Muted'

interface Props {
  title?: ReactNode
  icon?: ReactNode
  action?: ReactNode
  children?: ReactNode
}

/**
 * The icon gets its size and colour from here only as a direct child of the box: an svg wrapped in
 * another element is not matched.
 */
const boxSx = {
  alignItems: 'center',
  textAlign: 'center',
  px: 2,
  py: 4,
  border: '1px dashed',
  borderColor: 'divider',
  borderRadius: 1,
  '& > svg': { fontSize: 32, color: 'text.secondary' },
}

/** Stands where a list has nothing to show. */
export const EmptyState = ({ title, icon, action, children }: Props) => (
  <Stack spacing={1} sx={boxSx}>
    {icon}
    {title && <Typography sx={{ fontWeight: 600 }}>{title}</Typography>}
    {children && (
      <Muted component="div" sx={{ maxWidth: 520 }}>
        {children}
      </Muted>
    )}
    {action}
  </Stack>
)
