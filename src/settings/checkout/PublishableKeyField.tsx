/*
 * Shows the publishable key read-only, masked until the eye button is pressed, and tells whether
 * it suits the checkout mode. It has no way to change the key; the form around it applies the same
 * check to decide whether saving is possible.
 */
import VisibilityOffOutlined from '@mui/icons-material/VisibilityOffOutlined'
import VisibilityOutlined from '@mui/icons-material/VisibilityOutlined'
import Alert from '@mui/material/Alert'
import IconButton from '@mui/material/IconButton'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { checkoutSettingsTexts } from '@/core/i18n/resources/en/settings.checkout'
import { paymentSettingsTexts } from '@/core/i18n/resources/en/settings.payments'
import { useTexts } from '@/core/i18n/useTexts'
import type { CheckoutMode } from './checkoutSettings'
import { isTestKey, publishableKeyError } from './publishableKey'

export function PublishableKeyField({ value, mode }: { value: string; mode: CheckoutMode }) {
  const { label, toggle } = useTexts(checkoutSettingsTexts).publishableKey
  const [isShown, setIsShown] = useState(false)
  const { managed, testKey, errors } = useTexts(paymentSettingsTexts).publishableKey
  const error = publishableKeyError(value, mode)
  // Holds the text itself or false, so it serves as condition and content alike, and false falls
  // through to `managed` in the helper text.
  const warning = isTestKey(value, mode) && testKey
  // The label stays the same in both states, so `aria-pressed` is what tells a screen reader
  // whether the key is shown.
  const eye = (
    <IconButton size="small" edge="end" aria-label={toggle} aria-pressed={isShown} onClick={() => setIsShown(!isShown)}>
      {isShown ? <VisibilityOffOutlined fontSize="small" /> : <VisibilityOutlined fontSize="small" />}
    </IconButton>
  )
  // In the helper text an error outranks the test-key warning; the alert below depends on the
  // warning alone.
  return (
    <Stack spacing={1}>
      <TextField
        label={label}
        type={isShown ? 'text' : 'password'}
        autoComplete="off"
        value={value}
        placeholder="pk_live_xxxxxxxxxxxxxxxx"
        error={Boolean(error)}
        helperText={error ? errors[error] : warning || managed}
        slotProps={{ input: { readOnly: true, endAdornment: eye } }}
      />
      {warning && <Alert severity="warning">{warning}</Alert>}
    </Stack>
  )
}
