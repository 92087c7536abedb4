import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { TextInput } from '@/sign_in/shared/TextInput'
import type { ClientAccount } from './useClientAccount'

interface Props {
  account: ClientAccount
  code: string
  onChange: (code: string) => void
}

/** Takes the place of the fields when the back end wants to see that the address is the client's own. */
export const CodeFields = ({ account, code, onChange }: Props) => (
  <>
    <Alert severity="info" role="status">
      Enter the one-time code we emailed to {account.codeSentTo}.
    </Alert>
    <TextInput
      label="One-time Passcode"
      required
      autoFocus
      autoComplete="one-time-code"
      value={code}
      onChange={(event) => onChange(event.target.value)}
      slotProps={{ htmlInput: { inputMode: 'numeric' } }}
    />
    <Button size="small" sx={{ alignSelf: 'start' }} disabled={account.isBusy} onClick={() => void account.resend()}>
      Resend code
    </Button>
  </>
)
