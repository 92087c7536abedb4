import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { Row } from './Row'

const barSx = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'flex-start',
  gap: 1.5,
  '& > .MuiFormControl-root, & > .MuiAutocomplete-root': { flex: '1 1 150px', maxWidth: { sm: 240 } },
  '& > .MuiFormControlLabel-root': { minHeight: 40 },
}

/** A list's filters in one row that wraps; `actions` stand at its far end. */
export const FilterBar = ({ children, actions }: { children?: ReactNode; actions?: ReactNode }) => (
  <Box sx={barSx}>
    {children}
    {actions && <Row sx={{ marginInlineStart: 'auto' }}>{actions}</Row>}
  </Box>
)
