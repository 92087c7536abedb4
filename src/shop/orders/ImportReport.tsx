/*
 * Shows the result of an order import as a dismissible alert, with the count of updates and a list
 * of the rows that failed.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import { countOf } from '@/core/format'
import type { ImportOutcome } from './ordersCsv'

/** What an import did, with every row that it could not take. */
export function ImportReport({ updated, problems, onClose }: ImportOutcome & { onClose: () => void }) {
  // Success needs at least one update and no problems, so an import that changed nothing warns as
  // well. Rows serve as list keys, so each may appear only once.
  return (
    <Alert severity={updated && !problems.length ? 'success' : 'warning'} onClose={onClose}>
      Imported {countOf(updated, 'fulfillment update')}.
      {problems.length > 0 && (
        <Box
          component="ul"
          tabIndex={0}
          aria-label="Rows that were not imported"
          sx={{ m: 0, mt: 0.5, paddingInlineStart: 2.5, maxHeight: 160, overflow: 'auto' }}
        >
          {problems.map(({ row, text }) => (
            <li key={row}>
              Row {row}: {text}
            </li>
          ))}
        </Box>
      )}
    </Alert>
  )
}
