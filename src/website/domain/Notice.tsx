import Alert, { type AlertColor } from '@mui/material/Alert'
import type { ReactNode } from 'react'

interface Props {
  severity: AlertColor
  title?: string
  /** Those that are empty are left out. */
  lines?: readonly (string | false | null | undefined)[]
  children?: ReactNode
}

/** A standing remark in a color. No live region: a dozen of them would all be read out at every refresh. */
export const Notice = ({ severity, title, lines = [], children }: Props) => (
  <Alert
    role="note"
    severity={severity}
    sx={{ overflowWrap: 'anywhere', '& .MuiAlert-message': { display: 'grid', gap: 0.5, flex: 1 } }}
  >
    {title && <strong>{title}</strong>}
    {lines.map((line) => line && <div key={line}>{line}</div>)}
    {children}
  </Alert>
)
