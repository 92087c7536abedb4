/*
 * Pairs a free text box for a CSS color with a small swatch that holds the browser's color input.
 * Both report through the same `onChange`: the box passes on text as typed, the swatch a picked
 * hex color. The swatch is painted from the stored value, so it follows edits made in either
 * place.
 */
import Box from '@mui/material/Box'
import InputAdornment from '@mui/material/InputAdornment'
import TextField from '@mui/material/TextField'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { cssValue } from '@/core/safety/css'
import { normalizeHexColor } from '@/public_site/shared/colorOpacity'
import { readColor } from './css/readColor'
import { useGesture } from './editing/gesture'
import { useDebouncedField } from './editing/useDebouncedField'

interface Props {
  label: string
  value: string | null | undefined
  /** Gets every keystroke's text unchecked, and a picked color as #rrggbb. */
  onChange: (color: string) => void
  helperText?: string
  placeholder?: string
  disabled?: boolean
}

/**
 * Any CSS color as text, with a swatch that opens the system's picker. The caller may normalize what it gets, or show a
 * default for an empty text: the box keeps what is being typed until it is left.
 */
export function ColorField({ label, value, onChange, disabled, ...look }: Props) {
  // Null and undefined become an empty text, which keeps the box controlled.
  const color = typeof value === 'string' ? value : ''
  const swatch = (
    <InputAdornment position="start">
      <ColorSwatch label={label} color={color} onPick={onChange} disabled={disabled} />
    </InputAdornment>
  )
  // A delay of 0 reports every keystroke, while the hook keeps the typed text apart from the value
  // that the caller hands back.
  const box = useDebouncedField(color, onChange, 0)

  return (
    <TextField
      {...look}
      {...box}
      fullWidth
      size="small"
      label={label}
      disabled={disabled}
      slotProps={{
        input: { startAdornment: swatch, sx: { pl: 0.75 } },
        htmlInput: { dir: 'ltr', spellCheck: false, autoComplete: 'off' },
      }}
    />
  )
}

interface SwatchProps {
  label: string
  color: string
  onPick: (color: string) => void
  disabled: boolean | undefined
}

function ColorSwatch({ label, color, onPick, disabled }: SwatchProps) {
  // A click on the input ends the previous gesture, and the picks that follow run inside a new
  // one. Without the click handler, two separate uses of the picker could count as one change.
  const gesture = useGesture()
  const texts = useTexts(inspectorTexts)
  // The real input fills the box but is fully transparent, so the box has to show the color, the
  // disabled look and the focus ring in its place. A native color input takes only #rrggbb, hence
  // `readColor` for its value, with black when the text is no readable color. The background may
  // show any CSS color that passes `cssValue`.
  return (
    <Box
      style={{ background: cssValue(normalizeHexColor(color)) ?? '#000000' }}
      sx={{
        width: 28,
        height: 28,
        border: 1,
        borderColor: 'action.disabled',
        borderRadius: '4px',
        opacity: disabled ? 0.5 : 1,
        '&:has(:focus-visible)': { outline: '2px solid', outlineColor: 'primary.main', outlineOffset: 1 },
      }}
    >
      <Box
        component="input"
        type="color"
        aria-label={fill(texts.colorPicker, { field: label })}
        value={readColor(color)?.hex ?? '#000000'}
        disabled={disabled}
        onClick={gesture.end}
        onChange={({ target }) => gesture.during(() => onPick(target.value))}
        sx={{
          display: 'block',
          width: '100%',
          height: '100%',
          opacity: 0,
          cursor: disabled ? 'not-allowed' : 'pointer',
        }}
      />
    </Box>
  )
}
