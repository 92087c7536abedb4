/*
 * Lets people choose a range by two date fields or by one press on a preset. It keeps no state:
 * the range comes in as `value`, and each change goes out through onChange as a whole new range,
 * with one end replaced by a field or both by a preset. A reversed range is still reported to the
 * parent and merely marked as an error under the second field, so the parent must be ready to
 * receive one.
 */
import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'
import { useReadyTexts } from '../i18n/readyTexts'
import { dateTexts } from '../i18n/resources/en/kit.dates'
import { DateField } from './DateField'
import { type DateRange, isReversed, type RangePreset } from './dateRange'
import { todayIn } from './formatDate'

interface Props {
  value: DateRange
  onChange: (range: DateRange) => void
  fromLabel?: string
  toLabel?: string
  /**
   * Labels are the React keys of the chips, so they must differ.
   */
  presets?: readonly RangePreset[]
  /** The zone whose today the presets count from; the user's by default. */
  zone?: string
}

/**
 * Fields grow from 140px and wrap when space runs out; from the sm breakpoint up they stop at
 * 170px.
 */
const fieldSx = { flex: '1 1 140px', maxWidth: { sm: 170 } }

/** Two date fields that say when they are reversed, and a chip for each preset. */
export function DateRangeField({ value, onChange, fromLabel, toLabel, presets = [], zone }: Props) {
  const texts = useReadyTexts(dateTexts)
  const today = todayIn(zone)
  const reversed = isReversed(value)
  return (
    <Box data-wide sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'flex-start', gap: 1.5 }}>
      <DateField
        size="small"
        label={fromLabel ?? texts.from}
        value={value.from}
        sx={fieldSx}
        onChange={({ target }) => onChange({ ...value, from: target.value })}
      />
      <DateField
        size="small"
        label={toLabel ?? texts.to}
        value={value.to}
        sx={fieldSx}
        error={reversed}
        helperText={reversed && texts.reversed}
        onChange={({ target }) => onChange({ ...value, to: target.value })}
      />
      {presets.length > 0 && (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 0.75, minHeight: 40 }}>
          {presets.map(({ label, range }) => {
            // Worked out on each render just to see whether the preset matches the current range;
            // a press works it out afresh.
            const { from, to } = range(today)
            // Both ends must match exactly, so editing either field by hand clears the mark, and
            // two presets that give the same range are marked together.
            const isChosen = from === value.from && to === value.to
            return (
              <Chip
                key={label}
                label={label}
                size="small"
                color={isChosen ? 'primary' : 'default'}
                aria-pressed={isChosen}
                sx={isChosen ? { borderColor: 'currentColor' } : undefined}
                // The page may stand open since yesterday.
                onClick={() => onChange(range(todayIn(zone)))}
              />
            )
          })}
        </Box>
      )}
    </Box>
  )
}
