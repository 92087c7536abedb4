/*
 * Shows a record's values as JSON text and writes back what was edited in it when the manager
 * applies it. Until then the edit is kept locally, together with the values it started from, and
 * the record stays untouched.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import useEventCallback from '@mui/utils/useEventCallback'
import { memo, useDeferredValue, useState } from 'react'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import type { EditedRecord } from '../schema_form/boundField'
import { withValues } from '../schemas/fieldValues'
import type { Values } from '../schemas/sectionSchema'
import { changedMembers } from './rawProps'

/** A section's props as JSON text: the way to any prop that has no control. The text follows them until it is edited. */
export function RawPropsEditor({ record: { values, onUpdate } }: { record: EditedRecord }) {
  // A key in another field is painted before this long text is laid out again.
  return <JsonEditor values={useDeferredValue(values)} onUpdate={useEventCallback(onUpdate)} />
}

/**
 * The memo pays off because both props hold still: the deferred values stay the old ones during
 * the urgent render, and the callback keeps its identity. An inline function for onUpdate would
 * lay the text out again each time.
 */
const JsonEditor = memo(function JsonEditor({ values, onUpdate }: Omit<EditedRecord, 'scope'>) {
  // Null means that nothing is being edited, and the text is then made from the current values.
  const [edit, setEdit] = useState<{ text: string; startedFrom: Values } | null>(null)
  const [error, setError] = useState('')
  const texts = useTexts(inspectorTexts).json
  // The first keystroke fixes startedFrom, and later ones carry it along, even if the values
  // change meanwhile.
  const { text, startedFrom } = edit ?? { text: JSON.stringify(values, null, 2), startedFrom: values }

  function reset() {
    setEdit(null)
    setError('')
  }

  function apply() {
    // Compares with the values the edit started from, not the present ones, which may have been
    // changed in another field since.
    const result = changedMembers(text, startedFrom)
    // Leaves before anything is written and keeps the text for correction. The message stays
    // through further typing, until the next apply or a reset.
    if ('error' in result) return setError(result.error)
    // Merges the changes into the props as they are at this moment.
    onUpdate((props) => withValues(props, result.changes))
    reset()
  }

  return (
    <Stack spacing={1.5} useFlexGap>
      <TextField
        fullWidth
        multiline
        label={texts.title}
        minRows={8}
        maxRows={24}
        value={text}
        onChange={({ target }) => setEdit({ text: target.value, startedFrom })}
        slotProps={{
          input: { sx: { fontFamily: 'monospace', fontSize: 12 } },
          htmlInput: { dir: 'ltr', spellCheck: false },
        }}
      />
      {error && <Alert severity="error">{error}</Alert>}
      <Stack direction="row" spacing={1}>
        <Button size="small" variant="contained" onClick={apply}>
          {texts.apply}
        </Button>
        <Button size="small" variant="outlined" onClick={reset}>
          {texts.reset}
        </Button>
      </Stack>
    </Stack>
  )
})
