/*
 * Edits an analytics range through fields and preset buttons. Both hand partial changes to
 * `onChange`, so the owner has to merge them into the filters that it holds rather than replace
 * them.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { todayIn } from '@/core/dates/formatDate'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import { type AnalyticsRange, type AnalyticsRangePreset, applyRangePreset, presetLabel } from './analyticsRange'

interface Props {
  value: Omit<AnalyticsRange, 'group'>
  onChange: (changes: Partial<AnalyticsRange>) => void
}

/** "From", "To" and "Timezone", for a `FilterBar`. */
export const RangeFields = ({ value: { from, to, tz }, onChange }: Props) => (
  <>
    <DateRangeField value={{ from, to }} onChange={onChange} />
    <TextField label="Timezone" value={tz} onChange={({ target }) => onChange({ tz: target.value })} />
  </>
)

interface PresetProps extends Pick<Props, 'onChange'> {
  presets: readonly AnalyticsRangePreset[]
  /** In place of the short labels. */
  labels?: Partial<Record<AnalyticsRangePreset, string>>
}

export function PresetButtons({ presets, labels, onChange }: PresetProps) {
  const zone = useBusinessZone()
  // The day is read at the click, so a page left open past midnight still gets the current one. It
  // is the business's day, whatever `tz` the filters name, and the preset leaves that `tz` as it
  // was.
  const apply = (preset: AnalyticsRangePreset) => onChange(applyRangePreset(preset, todayIn(zone)))
  return presets.map((preset) => (
    <Button key={preset} size="small" sx={{ minWidth: 0 }} onClick={() => apply(preset)}>
      {labels?.[preset] ?? presetLabel(preset)}
    </Button>
  ))
}
