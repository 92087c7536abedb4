import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import type { ServiceLine } from '../basket/cartLine'
import { withPercentTip, withTipAmount } from './pricing'

const PERCENTAGES = [0, 10, 15, 20]

interface Props {
  line: ServiceLine
  onChange: (line: ServiceLine) => void
}

/** A tip for the provider of one appointment, in percent or as an amount. */
export function TipChoice({ line, onChange }: Props) {
  const isPercent = line.tip_mode === 'percent'
  const chip = (label: string, isChosen: boolean, next: () => ServiceLine) => (
    <Chip
      key={label}
      label={label}
      color={isChosen ? 'primary' : 'default'}
      variant={isChosen ? 'filled' : 'outlined'}
      aria-pressed={isChosen}
      onClick={() => onChange(next())}
    />
  )
  return (
    <Stack component="fieldset" spacing={2} sx={{ border: 0, p: 0, m: 0, minWidth: 0 }}>
      <Typography component="legend" variant="body2" sx={{ mb: 1, p: 0 }}>
        Tip for {line.artist_name}
      </Typography>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
        {PERCENTAGES.map((percent) =>
          chip(`${percent}%`, isPercent && line.tip_value === percent, () => withPercentTip(line, percent)),
        )}
        {chip('Custom %', isPercent, () => withPercentTip(line, line.tip_value || 0))}
        {chip('Custom $', !isPercent, () => withTipAmount(line, line.tip_amount || 0))}
      </Stack>
      {isPercent ? (
        <TextField
          type="number"
          size="small"
          label="Custom %"
          value={line.tip_value || ''}
          onChange={({ target }) => onChange(withPercentTip(line, Number(target.value)))}
          slotProps={{ htmlInput: { min: 0, max: 100 } }}
          sx={{ maxWidth: 180 }}
        />
      ) : (
        <TextField
          type="number"
          size="small"
          label="Custom tip ($)"
          value={line.tip_amount || ''}
          onChange={({ target }) => onChange(withTipAmount(line, Number(target.value)))}
          slotProps={{ htmlInput: { min: 0, step: 0.01 } }}
          sx={{ maxWidth: 180 }}
        />
      )}
    </Stack>
  )
}
