import Box from '@mui/material/Box'
import Slider from '@mui/material/Slider'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { useGesture } from './editing/gesture'
import { FieldCaption, FieldHint } from './FieldCaption'
import { NumberBox, type NumberBoxProps } from './NumberBox'

interface Props {
  label: string
  value: number
  /** Called on every movement; those of one drag share their `currentGesture`. */
  onChange: (value: number) => void
  min?: number
  max?: number
  step?: number
  /** Stands above the slider in place of the label. */
  caption?: string
  /** At the end of the caption's line: the value in words, or a button. */
  aside?: ReactNode
  /** Values that get a labeled mark. */
  marks?: readonly number[]
  valueLabelFormat?: (value: number) => string
  /** Puts a number box beside the slider, which has the slider's range unless told otherwise. */
  box?: boolean | Pick<NumberBoxProps, 'emptyAs' | 'min' | 'max'>
  helperText?: string
  disabled?: boolean
}

/** A slider under its caption; from 0 to 1 in hundredths unless told otherwise. */
export function SliderField(props: Props) {
  const { label, value, onChange, min = 0, max = 1, step = 0.01, caption = label, aside, marks, box } = props
  const gesture = useGesture()
  const range = { min, max, step }

  return (
    <Box sx={{ minWidth: 0 }}>
      <Stack direction="row" spacing={1} sx={{ alignItems: 'center', justifyContent: 'space-between' }}>
        <FieldCaption>{caption}</FieldCaption>
        {typeof aside === 'string' ? <FieldHint>{aside}</FieldHint> : aside}
      </Stack>
      <Stack direction="row" spacing={1.5} useFlexGap sx={{ alignItems: 'center' }}>
        <Box sx={{ display: 'flex', flex: 1, px: 1 }}>
          <Slider
            {...range}
            size="small"
            aria-label={label}
            value={value}
            disabled={props.disabled}
            marks={marks?.map((mark) => ({ value: mark, label: mark }))}
            valueLabelDisplay="auto"
            valueLabelFormat={props.valueLabelFormat}
            onChange={(_, moved) => gesture.during(() => onChange(moved))}
            onChangeCommitted={gesture.end}
            sx={{ '& .MuiSlider-markLabel': { fontSize: 11 } }}
          />
        </Box>
        {box && (
          <Box sx={{ flex: 'none', width: 90 }}>
            <NumberBox
              {...range}
              {...(box === true ? {} : box)}
              hidesLabel
              label={label}
              value={value}
              onChange={onChange}
            />
          </Box>
        )}
      </Stack>
      <FieldHint>{props.helperText}</FieldHint>
    </Box>
  )
}
