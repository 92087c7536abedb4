/*
 * Draws two text fields that keep no state: each change hands the host a new labels object, with
 * the other label carried over from `value`. The host must pass that object back for the typed
 * text to stay.
 */
import TextField from '@mui/material/TextField'
import { checkpointTexts } from '@/core/i18n/resources/en/management.checkpoints'
import { useTexts } from '@/core/i18n/useTexts'
import type { CheckpointLabels } from './checkpointsApi'

/**
 * Can be sent as it is, since `checkpointsApi.create` leaves blank labels out.
 */
export const NO_LABELS: CheckpointLabels = { name: '', note: '' }

interface Props {
  value: CheckpointLabels
  onChange: (labels: CheckpointLabels) => void
}

/** The name and the note of a new checkpoint. */
export function CheckpointFields({ value, onChange }: Props) {
  const texts = useTexts(checkpointTexts)
  return (
    <>
      <TextField
        label={texts.name}
        placeholder={texts.nameExample}
        value={value.name}
        onChange={({ target }) => onChange({ ...value, name: target.value })}
      />
      <TextField
        label={texts.note}
        multiline
        minRows={2}
        value={value.note}
        onChange={({ target }) => onChange({ ...value, note: target.value })}
      />
    </>
  )
}
