/*
 * Holds one earlier state of a page, lists how the current page differs from it, and lets each
 * difference be undone singly. The list is computed anew on every render from the held page and
 * the `page` prop, so a reverted item goes away once the parent passes the changed page back in.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { LabPage } from '../screen/labPages'
import { computeLabChanges, revertLabChange } from './labChanges'

export function SnapshotGroup({ page, onChange }: { page: LabPage; onChange: (page: LabPage) => void }) {
  // This keeps the page object itself, not a copy. The comparison therefore relies on edits making
  // new page objects; a change made in place would alter the snapshot too. Unmounting the
  // component loses it.
  const [held, setHeld] = useState<LabPage>()
  // One page's values must never be "reverted" into another.
  const snapshot = held?.id === page.id ? held : undefined
  // While a page with another id is shown the list is empty, but the held page stays in state, so
  // going back to its page brings the snapshot and its changes back.
  const changes = snapshot ? computeLabChanges(snapshot, page) : []
  return (
    <Stack useFlexGap spacing={1.5}>
      <Button variant="outlined" onClick={() => setHeld(page)} sx={{ alignSelf: 'start' }}>
        Take snapshot
      </Button>
      <Muted>
        {snapshot
          ? 'Snapshot ready — make changes, then revert any item below.'
          : 'Take a snapshot before experimenting.'}
      </Muted>
      {changes.length > 0 && (
        <Box
          component="ul"
          sx={{ m: 0, p: 1, border: 1, borderColor: 'divider', borderRadius: 1, typography: 'body2' }}
        >
          {changes.map((change) => (
            <Row key={change.path} component="li" sx={{ overflowWrap: 'anywhere' }}>
              <StatusChip label={change.path} />→ <code>{JSON.stringify(change.after)}</code>
              <Button
                size="small"
                aria-label={`Revert ${change.path}`}
                onClick={() => onChange(revertLabChange(page, change))}
                sx={{ marginInlineStart: 'auto' }}
              >
                Revert
              </Button>
            </Row>
          ))}
        </Box>
      )}
    </Stack>
  )
}
