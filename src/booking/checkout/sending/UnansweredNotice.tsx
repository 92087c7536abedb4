import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { type CartLine, isServiceLine } from '../../basket/cartLine'
import { appointmentTime } from '../../basket/lineTexts'

/** Names a booking that was sent and never answered: it is settled before anything else can be bought. */
export const UnansweredNotice = ({ lines, onResend }: { lines: CartLine[]; onResend: () => void }) => (
  <Alert severity="warning">
    <AlertTitle>Your booking may already have been made</AlertTitle>
    {lines.filter(isServiceLine).map((line) => (
      <div key={line.id}>
        {line.service_name}, {appointmentTime(line)}
      </div>
    ))}
    <Box sx={{ mt: 1 }}>Its answer did not arrive. It is completed first, as it was sent, and never made twice.</Box>
    <Button variant="outlined" color="inherit" size="small" onClick={onResend} sx={{ mt: 1.5 }}>
      Complete this booking
    </Button>
  </Alert>
)
