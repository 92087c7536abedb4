import Chip from '@mui/material/Chip'
import { Row } from '@/core/ui/layout/Row'

interface Props<Option> {
  options: readonly Option[]
  /** None when the style is no longer any of them. */
  chosen: Option | undefined
  labelOf: (option: Option) => string
  onChoose: (option: Option) => void
}

/** The palettes only tint a primary chip, which is too faint to find among a dozen others. */
const chosenSx = {
  '&&&[aria-pressed="true"]': { backgroundImage: 'none', bgcolor: 'primary.text', color: 'background.paper' },
}

export function ChipChoice<Option>({ options, chosen, labelOf, onChoose }: Props<Option>) {
  return (
    <Row sx={{ gap: 0.75 }}>
      {options.map((option) => (
        <Chip
          key={labelOf(option)}
          size="small"
          label={labelOf(option)}
          aria-pressed={option === chosen}
          color={option === chosen ? 'primary' : 'default'}
          variant={option === chosen ? 'filled' : 'outlined'}
          onClick={() => onChoose(option)}
          sx={chosenSx}
        />
      ))}
    </Row>
  )
}
