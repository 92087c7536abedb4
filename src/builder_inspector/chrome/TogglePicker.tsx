/*
 * Draws a choice between a few options as one row of buttons, with a caption above and a hint
 * below.
 */
import Stack from '@mui/material/Stack'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import type { Option } from '@/core/ui/form/SelectField'
import { FieldCaption, FieldHint } from '../fields/FieldCaption'

interface Props<Value extends string> {
  label: string
  value: Value
  options: readonly Option<Value>[]
  onChange: (value: Value) => void
  helperText?: string
}

/** In one row however narrow the panel is: the labels break instead. */
const oneRow = {
  '& .MuiToggleButtonGroup-root': { flexWrap: 'nowrap' },
  '& .MuiToggleButton-root': { flex: '1 1 auto', px: 0.5, fontSize: 12, lineHeight: 1.25, whiteSpace: 'normal' },
}

/**
 * `helperText` is split off so that it does not reach `SegmentedControl`. The label goes both to
 * the caption and, with the rest of `control`, to the buttons.
 */
export function TogglePicker<Value extends string>({ helperText, ...control }: Props<Value>) {
  return (
    <Stack spacing={0.5} useFlexGap sx={oneRow}>
      <FieldCaption>{control.label}</FieldCaption>
      <SegmentedControl {...control} />
      <FieldHint>{helperText}</FieldHint>
    </Stack>
  )
}
