import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'

interface Props {
  id?: string
  children: ReactNode
}

/** The name above a control that has no label of its own. */
export const FieldCaption = ({ id, children }: Props) => (
  <Typography id={id} variant="caption" component="div" sx={{ color: 'text.secondary', fontWeight: 600 }}>
    {children}
  </Typography>
)

/** A line of help under a control; nothing without one. */
export const FieldHint = ({ children }: Props) =>
  children ? (
    <Typography variant="caption" component="p" sx={{ color: 'text.secondary' }}>
      {children}
    </Typography>
  ) : null
