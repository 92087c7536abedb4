/*
 * Shows the stored snapshot of an audit entry and its diff as indented JSON, and offers the
 * entry's PDF. The download belongs to the caller: the dialog starts it, and reads its pending
 * state and its failure from the same action.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import type { Action } from '@/core/http/useAction'
import { CodeBlock } from '@/core/ui/CodeBlock'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import type { PayrollAuditEntry } from './payrollAuditApi'

/**
 * The box scrolls beyond 300px and takes the focus, so that it can be scrolled by keyboard too.
 * Null or undefined gives the empty text, whereas an empty object still prints as "{}".
 */
const JsonSection = ({ title, value, emptyText }: { title: string; value?: object | null; emptyText: string }) => (
  <Section title={title}>
    {value ? (
      <Box role="region" aria-label={title} tabIndex={0} sx={{ maxHeight: 300, overflow: 'auto' }}>
        <CodeBlock>{JSON.stringify(value, null, 2)}</CodeBlock>
      </Box>
    ) : (
      <Muted>{emptyText}</Muted>
    )}
  </Section>
)

interface Props {
  entry: PayrollAuditEntry
  /**
   * Run with the id of the entry. As it is shared, a download started from a table row also
   * disables the button here.
   */
  download: Action<void, number>
  onClose: () => void
}

export const SnapshotDialog = ({ entry, download, onClose }: Props) => (
  <DetailDialog
    title="Snapshot / Diff"
    maxWidth="md"
    onClose={onClose}
    notice={<FailureAlert of={download} fallback="PDF download failed." />}
    actions={
      <>
        <Button variant="outlined" disabled={download.isPending} onClick={() => download.run(entry.id)}>
          {download.isPending ? 'Downloading…' : 'Open PDF'}
        </Button>
        <Button onClick={onClose}>Close</Button>
      </>
    }
  >
    <JsonSection title="Snapshot" value={entry.snapshot_json} emptyText="No snapshot" />
    <JsonSection title="Diff (old → new)" value={entry.diff_json} emptyText="No diff" />
  </DetailDialog>
)
