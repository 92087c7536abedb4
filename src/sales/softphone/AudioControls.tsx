/*
 * Shows a phone's microphone level and lets the user pick the audio devices. The level comes
 * straight from the phone through its subscription, while the device lists and selections come in
 * as diagnostics from the parent. A choice goes to the phone, which switches the hardware and
 * publishes new diagnostics, and these bring the new selection back here.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useSyncExternalStore } from 'react'
import { Meter } from '@/core/ui/figures/BarList'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import type { AudioDeviceOption, AudioDiagnostics } from './audioDiagnostics'
import type { BrowserPhone } from './BrowserPhone'

/**
 * A missing device wins over the level. With a device, 6 percent counts as activity, while 5 still
 * asks the user to speak.
 */
function levelHint(percent: number, hasDevice: boolean) {
  if (!hasDevice) return 'Enable calling first to start the microphone test and show the live level meter.'
  return percent > 5
    ? 'Microphone activity detected.'
    : 'Speak into the microphone to verify the browser is hearing you.'
}

/** The only part of a screen that follows the microphone's level. */
export function InputLevel({ phone, withHint }: { phone: BrowserPhone; withHint?: boolean }) {
  // The phone calls its listeners for each level report, but React compares the returned number,
  // so a report that rounds to the same percent renders nothing.
  const percent = useSyncExternalStore(phone.subscribe, () => phone.inputPercent)
  const hasDevice = useSyncExternalStore(phone.subscribe, () => phone.state.diagnostics.initialized)
  return (
    <Stack spacing={0.75}>
      <Typography variant="body2">Microphone input level</Typography>
      {/* biome-ignore lint/a11y/useSemanticElements: the browser's own meter takes no colors from the palette */}
      <div
        role="meter"
        aria-label="Microphone input level"
        aria-valuenow={percent}
        aria-valuemin={0}
        aria-valuemax={100}
      >
        <Meter share={percent / 100} tone={percent > 15 ? 'success' : 'default'} />
      </div>
      {withHint && <Muted variant="caption">{levelHint(percent, hasDevice)}</Muted>}
    </Stack>
  )
}

const asChoices = (devices: AudioDeviceOption[]) => devices.map(({ id, label }) => ({ value: id, label }))

/**
 * The selects hold no choice of their own: if switching fails, the diagnostics stay as they were
 * and so does the shown device. The output select also needs a browser that supports choosing one.
 */
export const AudioDeviceSelects = ({ phone, diagnostics }: { phone: BrowserPhone; diagnostics: AudioDiagnostics }) => (
  <AutoGrid min={200}>
    <SelectField
      label="Input device"
      value={diagnostics.selectedInputId}
      options={asChoices(diagnostics.inputDevices)}
      disabled={!diagnostics.inputDevices.length}
      onChange={(id) => id && phone.chooseInput(id)}
    />
    <SelectField
      label="Output device"
      value={diagnostics.selectedOutputId}
      options={asChoices(diagnostics.outputDevices)}
      disabled={!diagnostics.supportsOutputSelection || !diagnostics.outputDevices.length}
      onChange={(id) => id && phone.chooseOutput(id)}
    />
  </AutoGrid>
)
