import Button, { type ButtonProps } from '@mui/material/Button'
import { ACCENT, ON_ACCENT } from './calendarColors'

interface Props extends Pick<ButtonProps, 'children' | 'disabled' | 'fullWidth' | 'onClick'> {
  isChosen: boolean
}

const chosenSx = { '&, &:hover': { backgroundColor: ACCENT, borderColor: ACCENT, color: ON_ACCENT } }

/** A start time to choose, in the colors of the calendar beside it. */
export const TimeButton = ({ isChosen, ...button }: Props) => (
  <Button
    variant="outlined"
    color="inherit"
    aria-pressed={isChosen}
    sx={{ borderRadius: 999, minWidth: 84, ...(isChosen && chosenSx) }}
    {...button}
  />
)
