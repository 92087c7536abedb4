/*
 * Asks for a code of at least four characters and hands it to `chooseDeviceCode` through one
 * action, which the form dialog also gets so that it can tell a failure. `onChosen` runs only
 * after that action succeeds; closing chooses nothing.
 */
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { checkoutTexts } from '@/core/i18n/resources/en/manager.checkout'
import { useTexts } from '@/core/i18n/useTexts'
import { chooseDeviceCode } from '@/core/session/handedOver'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'

/** Before a device is first handed to a client. */
export function DeviceCodeDialog({ onChosen, onClose }: { onChosen: () => void; onClose: () => void }) {
  const { code: texts } = useTexts(checkoutTexts)
  // Kept as text, so leading zeros stay and the check counts characters: "0042" can be submitted,
  // "042" cannot. The numeric input mode merely suggests a keyboard, so letters still get in.
  const [code, setCode] = useState('')
  const choosing = useAction({ mutationFn: chooseDeviceCode, isRepeatable: true })
  return (
    <FormDialog
      title={texts.title}
      subtitle={texts.subtitle}
      maxWidth="xs"
      action={choosing}
      failureText={texts.failed}
      submitLabel={texts.start}
      submitDisabled={code.length < 4}
      onSubmit={() => choosing.run(code, { onSuccess: onChosen })}
      onClose={onClose}
    >
      <TextField
        label={texts.label}
        helperText={texts.hint}
        autoFocus
        autoComplete="off"
        value={code}
        onChange={({ target }) => setCode(target.value)}
        slotProps={{ htmlInput: { inputMode: 'numeric' } }}
      />
    </FormDialog>
  )
}
