import Box from '@mui/material/Box'
import { SwitchField as KitSwitchField, type SwitchFieldProps } from '@/core/ui/form/SwitchField'
import { stopEventPropagation } from './editing/stopEventPropagation'

/** The kit's switch in the inspector's size, keeping its keys from the builder. */
export const SwitchField = (props: SwitchFieldProps) => (
  <Box onKeyDown={stopEventPropagation} sx={{ my: -0.5, '& .MuiFormControlLabel-label': { typography: 'body2' } }}>
    <KitSwitchField {...props} />
  </Box>
)
