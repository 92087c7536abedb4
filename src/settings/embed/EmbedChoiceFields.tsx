import Chip from '@mui/material/Chip'
import FormControl from '@mui/material/FormControl'
import FormControlLabel from '@mui/material/FormControlLabel'
import FormLabel from '@mui/material/FormLabel'
import Radio from '@mui/material/Radio'
import RadioGroup from '@mui/material/RadioGroup'
import TextField from '@mui/material/TextField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Row } from '@/core/ui/layout/Row'
import type { EmbedChoices } from './embedSnippets'

const themes = optionsOf({ light: 'Light', dark: 'Dark' })

interface Props {
  choices: EmbedChoices
  onChange: (change: Partial<EmbedChoices>) => void
}

export const EmbedChoiceFields = ({ choices, onChange }: Props) => (
  <>
    <FormControl component="fieldset">
      <FormLabel component="legend">Choose how it appears on your site:</FormLabel>
      <RadioGroup
        row
        value={choices.mode}
        onChange={(_event, mode) => onChange({ mode: mode as EmbedChoices['mode'] })}
      >
        <FormControlLabel value="popup" control={<Radio />} label="Popup button" />
        <FormControlLabel value="inline" control={<Radio />} label="Inline embed" />
      </RadioGroup>
    </FormControl>
    <Row sx={{ gap: 2 }}>
      <Row>
        <TextField
          type="color"
          label="Primary color"
          value={choices.color}
          onChange={({ target }) => onChange({ color: target.value })}
          sx={{ width: 130 }}
        />
        <Chip size="small" dir="ltr" label={choices.color} />
      </Row>
      <SelectField
        label="Theme"
        options={themes}
        value={choices.text}
        onChange={(text) => onChange({ text })}
        sx={{ width: 130 }}
      />
      <SwitchField
        label="Force open in modal/dialog"
        value={choices.forceDialog}
        onChange={(forceDialog) => onChange({ forceDialog })}
      />
    </Row>
  </>
)
