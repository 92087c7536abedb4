/*
 * Draws the inputs for one break rule and keeps no state of its own: the form comes in, and each
 * edit goes out as a partial change through `onChange`. The chosen mode decides which inputs
 * exist. With 'none' just the mode and the paid switch remain, 'fixed' asks for a start and an
 * end, and the other modes ask for a window instead. Values of inputs that are not drawn stay in
 * the form, since nothing here clears them.
 */
import Box from '@mui/material/Box'
import TextField from '@mui/material/TextField'
import { TimeField } from '@/core/dates/TimeField'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { type BreakForm, breakModeOptions } from '../shared/breakPolicy'
import { textField } from './textField'

interface Props {
  form: BreakForm
  /** Pass the change through `editBreakForm`. */
  onChange: (change: Partial<BreakForm>) => void
  /**
   * Helper texts worked out by the caller. One is seen only while its input is drawn, so
   * `latestStart` shows in 'window' mode alone.
   */
  hints: { breakStart?: string; breakMinutes?: string; latestStart?: string }
}

// The four modes stay in one row on a phone.
const modesSx = { '& .MuiToggleButton-root': { px: { xs: 0.75, sm: 1.5 } } }
/**
 * These numbers are edited as text, so a field may be empty while typing. `inputMode` asks a phone
 * for its digit keys but rejects no input.
 */
const wholeNumberInput = {
  slotProps: { htmlInput: { inputMode: 'numeric' } },
  // Selecting the old value lets the first key replace it, so typing 5 over 30 gives 5 and not
  // 305.
  onFocus: ({ target }: { target: HTMLInputElement | HTMLTextAreaElement }) => target.select(),
} as const

/** The break rule of a shift or a template: its mode, that mode's fields, and whether the break is paid. */
export function BreakStrategyFields({ form, onChange, hints }: Props) {
  const mode = form.breakMode
  // The type is read off the third parameter of `textField`, so a name whose form value is not a
  // string fails to compile.
  const field = (name: Parameters<typeof textField<BreakForm>>[2]) => textField(form, onChange, name)
  return (
    <>
      <Box sx={modesSx}>
        <SegmentedControl
          label="Break mode"
          options={breakModeOptions}
          value={mode}
          onChange={(breakMode) => onChange({ breakMode })}
        />
      </Box>
      {mode !== 'none' && (
        <AutoGrid min={150}>
          {mode === 'fixed' && (
            <>
              <TimeField label="Break start" helperText={hints.breakStart} {...field('breakStart')} />
              <TimeField label="Break end" {...field('breakEnd')} />
            </>
          )}
          <TextField
            {...wholeNumberInput}
            label="Break minutes"
            helperText={hints.breakMinutes}
            value={form.breakMinutes}
            onChange={({ target }) => onChange({ breakMinutes: target.value })}
          />
          {mode !== 'fixed' && (
            <>
              <TimeField label="Window start" {...field('breakWindowStart')} />
              <TimeField label="Window end" {...field('breakWindowEnd')} />
            </>
          )}
          {mode === 'window' && (
            <TimeField label="Must start by" helperText={hints.latestStart} {...field('breakLatestStart')} />
          )}
          {mode === 'stagger' && (
            <TextField {...wholeNumberInput} label="Max people on break" {...field('breakMaxSimultaneous')} />
          )}
        </AutoGrid>
      )}
      <div>
        {mode === 'stagger' && (
          <SwitchField
            checkbox
            label="Rotate assignments each time"
            value={form.breakRotate}
            onChange={(breakRotate) => onChange({ breakRotate })}
          />
        )}
        <SwitchField
          checkbox
          label="Break is paid"
          value={form.breakPaid}
          onChange={(breakPaid) => onChange({ breakPaid })}
        />
      </div>
    </>
  )
}
