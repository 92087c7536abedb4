/*
 * Lets the client choose a tip by a preset percentage, a percentage of their own or an amount. The
 * tip itself lives on the line: each choice builds a new line with withPercentTip or withTipAmount
 * and passes it to onChange. Only whether the input field is open is kept here, and tip_mode
 * decides which of the two fields that is. TipField keeps the text being typed apart from the
 * line, so an unfinished entry does not reach the price.
 */
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { toCents } from '@/core/money/cents'
import { currencySign } from '@/core/money/formatMoney'
import { NumberField } from '@/core/ui/form/NumberField'
import type { ServiceLine } from '../basket/cartLine'
import { withPercentTip, withTipAmount } from './pricing'

/**
 * These values make the chips and also decide whether a stored percentage opens the custom field.
 */
const PERCENTAGES = [0, 10, 15, 20]

interface Props {
  line: ServiceLine
  onChange: (line: ServiceLine) => void
}

/** A tip for the provider of one appointment, in percent or as an amount. */
export function TipChoice({ line, onChange }: Props) {
  const isPercent = line.tip_mode === 'percent'
  // Read from the line only at the first render: 15 percent starts with its chip chosen, while 12
  // percent or an amount starts with the field open.
  const [isTyped, setIsTyped] = useState(!isPercent || !PERCENTAGES.includes(line.tip_value))
  const chip = (label: string, isChosen: boolean, next: ServiceLine, opensField = false) => (
    <Chip
      key={label}
      label={label}
      color={isChosen ? 'primary' : 'default'}
      variant={isChosen ? 'filled' : 'outlined'}
      aria-pressed={isChosen}
      onClick={() => {
        // The line alone cannot tell a preset from a custom percentage: with 15 chosen, "Custom %"
        // hands on 15 again. This flag makes the difference, and keeps the field open when
        // somebody types 15 into it.
        setIsTyped(opensField)
        onChange(next)
      }}
    />
  )
  const sign = currencySign()
  return (
    <Stack component="fieldset" spacing={2} sx={{ border: 0, p: 0, m: 0, minWidth: 0 }}>
      <Typography component="legend" variant="body2" sx={{ mb: 1, p: 0 }}>
        Tip for {line.artist_name}
      </Typography>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
        {PERCENTAGES.map((percent) =>
          chip(`${percent}%`, !isTyped && line.tip_value === percent, withPercentTip(line, percent)),
        )}
        {chip('Custom %', isTyped && isPercent, withPercentTip(line, line.tip_value || 0), true)}
        {chip(`Custom ${sign}`, isTyped && !isPercent, withTipAmount(line, toCents(line.tip_amount) / 100), true)}
      </Stack>
      {isTyped && isPercent && (
        <TipField
          key="percent"
          label="Custom %"
          value={line.tip_value}
          onChange={(percent) => onChange(withPercentTip(line, percent))}
        />
      )}
      {isTyped && !isPercent && (
        <TipField
          key="amount"
          label={`Custom tip (${sign})`}
          value={line.tip_amount}
          onChange={(amount) => onChange(withTipAmount(line, amount))}
        />
      )}
    </Stack>
  )
}

interface FieldProps {
  label: string
  value: number
  onChange: (value: number) => void
}

/** What is no number changes nothing; the checkout waits until it is corrected. */
function TipField({ label, value, onChange }: FieldProps) {
  // Taken from the value once, when the field appears; later changes of the line do not overwrite
  // what is being typed. A tip of 0 starts as an empty field.
  const [typed, setTyped] = useState<number | null>(value || null)
  return (
    <NumberField
      size="small"
      label={label}
      value={typed}
      onChange={(next) => {
        // The field keeps every entry, also NaN, but the line then stays at its last number. An
        // emptied field gives null, which counts as a tip of 0.
        setTyped(next)
        if (!Number.isNaN(next)) onChange(next ?? 0)
      }}
      sx={{ maxWidth: 180 }}
    />
  )
}
