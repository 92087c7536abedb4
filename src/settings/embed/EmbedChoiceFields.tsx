/*
 * Draws the controls for how the booking page is embedded: mode, color, text theme and whether the
 * dialog is forced. It is fully controlled: each value comes from `choices`, and each edit goes up
 * through `onChange` and returns as new `choices`.
 */
import Chip from '@mui/material/Chip'
import FormControl from '@mui/material/FormControl'
import FormControlLabel from '@mui/material/FormControlLabel'
import FormLabel from '@mui/material/FormLabel'
import Radio from '@mui/material/Radio'
import RadioGroup from '@mui/material/RadioGroup'
import TextField from '@mui/material/TextField'
import { embedTexts } from '@/core/i18n/resources/en/settings.embed'
import { useTexts } from '@/core/i18n/useTexts'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import type { EmbedChoices } from './embedSnippets'

interface Props {
  choices: EmbedChoices
  /**
   * Gets only the key that changed, such as `{ color: '#aa0055' }`, so the receiver has to merge
   * it into the choices it already holds.
   */
  onChange: (change: Partial<EmbedChoices>) => void
}

export function EmbedChoiceFields({ choices, onChange }: Props) {
  const texts = useTexts(embedTexts)
  // The radio group reports its value as a plain string, and the cast holds only while the radio
  // values are exactly the modes of `EmbedChoices`. The chip beside the color input spells out the
  // code, which the input shows just as a swatch.
  return (
    <>
      <FormControl component="fieldset">
        <FormLabel component="legend">{texts.mode}</FormLabel>
        <RadioGroup
          row
          value={choices.mode}
          onChange={(_event, mode) => onChange({ mode: mode as EmbedChoices['mode'] })}
        >
          <FormControlLabel value="popup" control={<Radio />} label={texts.modes.popup} />
          <FormControlLabel value="inline" control={<Radio />} label={texts.modes.inline} />
        </RadioGroup>
      </FormControl>
      <Row sx={{ gap: 2 }}>
        <Row>
          <TextField
            type="color"
            label={texts.color}
            value={choices.color}
            onChange={({ target }) => onChange({ color: target.value })}
            sx={{ width: 130 }}
          />
          <Chip size="small" dir="ltr" label={choices.color} />
        </Row>
        <SelectField
          label={texts.theme}
          options={optionsOf(texts.themes)}
          value={choices.text}
          onChange={(text) => onChange({ text })}
          sx={{ width: 130 }}
        />
        <SwitchField
          label={texts.forceDialog}
          value={choices.forceDialog}
          onChange={(forceDialog) => onChange({ forceDialog })}
        />
      </Row>
    </>
  )
}
