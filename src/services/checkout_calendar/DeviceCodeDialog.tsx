import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { chooseDeviceCode } from '@/core/session/handedOver'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'

/** Before a device is first handed to a client. */
export function DeviceCodeDialog({ onChosen, onClose }: { onChosen: () => void; onClose: () => void }) {
  const [code, setCode] = useState('')
  const choosing = useAction({ mutationFn: chooseDeviceCode, isRepeatable: true })
  return (
    <FormDialog
      title="Choose a code for this device"
      subtitle="The client sees nothing but the payment. Afterwards you go on with this code, until you log out."
      maxWidth="xs"
      action={choosing}
      failureText="The code could not be kept."
      submitLabel="Start"
      submitDisabled={code.length < 4}
      onSubmit={() => choosing.run(code, { onSuccess: onChosen })}
      onClose={onClose}
    >
      <TextField
        label="Code"
        helperText="4 digits or more"
        autoFocus
        autoComplete="off"
        value={code}
        onChange={({ target }) => setCode(target.value)}
        slotProps={{ htmlInput: { inputMode: 'numeric' } }}
      />
    </FormDialog>
  )
}
