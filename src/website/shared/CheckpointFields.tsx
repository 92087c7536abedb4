import TextField from '@mui/material/TextField'
import type { CheckpointLabels } from './checkpointsApi'

export const NO_LABELS: CheckpointLabels = { name: '', note: '' }

interface Props {
  value: CheckpointLabels
  onChange: (labels: CheckpointLabels) => void
}

/** The name and the note of a new checkpoint. */
export const CheckpointFields = ({ value, onChange }: Props) => (
  <>
    <TextField
      label="Checkpoint name"
      placeholder="Before homepage redesign"
      value={value.name}
      onChange={({ target }) => onChange({ ...value, name: target.value })}
    />
    <TextField
      label="Note (optional)"
      multiline
      minRows={2}
      value={value.note}
      onChange={({ target }) => onChange({ ...value, note: target.value })}
    />
  </>
)
