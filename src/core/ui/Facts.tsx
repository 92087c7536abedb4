import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

/** What a record says, line by line. */
export const Facts = ({ children }: { children: ReactNode }) => (
  <Box
    component="dl"
    sx={{
      display: 'grid',
      // On a phone a long label wraps, and leaves room for what is said.
      gridTemplateColumns: 'fit-content(50%) minmax(0, 1fr)',
      columnGap: 2,
      rowGap: 1,
      m: 0,
      overflowWrap: 'anywhere',
      '& dt': { color: 'text.secondary' },
      '& dd': { m: 0 },
    }}
  >
    {children}
  </Box>
)

/** One line of them; nothing when there is nothing to say. */
export const Fact = ({ label, children }: { label: string; children: ReactNode }) =>
  children ? (
    <>
      <dt>{label}</dt>
      <dd>{children}</dd>
    </>
  ) : null
