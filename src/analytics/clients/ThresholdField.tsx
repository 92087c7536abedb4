import { useState } from 'react'
import { NumberField } from '@/core/ui/form/NumberField'

export interface Threshold {
  label: string
  /** Its first value, and what an emptied field means. */
  initial: number
  min?: number
  max?: number
  helperText?: string
}

interface Props extends Threshold {
  value: number
  onChange: (value: number) => void
}

/** Keeps what is being typed, so that 30 can be typed past a minimum of 7; its bounds show when it is left. */
export function ThresholdField({
  value,
  onChange,
  initial,
  min = Number.NEGATIVE_INFINITY,
  max = Number.POSITIVE_INFINITY,
  ...field
}: Props) {
  const [typing, setTyping] = useState<{ typed: number | null }>()
  return (
    <NumberField
      {...field}
      value={typing ? typing.typed : value}
      onBlur={() => setTyping(undefined)}
      onChange={(typed) => {
        setTyping({ typed })
        if (!Number.isNaN(typed)) onChange(Math.min(max, Math.max(min, typed ?? initial)))
      }}
    />
  )
}
