import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { originFields } from './shippingHelp'
import { DELIVERY_METHODS, deliveryMethodLabels, type ShippingSettings } from './shippingSettings'
import type { ShippingEditor } from './useShippingSettings'

interface Props {
  settings: ShippingSettings
  editor: ShippingEditor
}

export function DeliveryMethodsTab({ settings, editor: { edit } }: Props) {
  const disabled = settings.easypost_enabled
  return (
    <Stack useFlexGap spacing={2}>
      <Alert severity="info">
        These controls decide checkout delivery choices for clients (pickup, shipping, local delivery), independent of
        EasyPost.
      </Alert>
      {disabled && (
        <Alert severity="warning">
          Delivery Methods controls are read-only while EasyPost automation is selected as default mode.
        </Alert>
      )}
      <SwitchField
        label="Shipping settings enabled"
        disabled={disabled}
        value={settings.enabled}
        onChange={(enabled) => edit({ enabled })}
      />
      <AutoGrid min={190}>
        {DELIVERY_METHODS.map((method) => (
          <Stack key={method} spacing={1}>
            <SwitchField
              label={`Allow ${deliveryMethodLabels[method].toLowerCase()}`}
              disabled={disabled}
              value={settings[`allow_${method}`]}
              onChange={(isAllowed) => edit({ [`allow_${method}`]: isAllowed })}
            />
            <TextField
              label={`${deliveryMethodLabels[method]} label`}
              disabled={disabled}
              value={settings[`shipping_label_${method}`]}
              onChange={({ target }) => edit({ [`shipping_label_${method}`]: target.value })}
            />
          </Stack>
        ))}
      </AutoGrid>
    </Stack>
  )
}

export function AutomationTab({ settings, editor: { edit, key, setKey, testing, isTested } }: Props) {
  const disabled = !settings.easypost_enabled
  const { easypost_connected: isConnected, easypost_has_api_key: hasKey } = settings
  return (
    <Stack useFlexGap spacing={2}>
      <Alert severity="info">
        EasyPost automates shipping rates and label purchase only. It does not decide which delivery method choices
        appear at checkout.
      </Alert>
      {disabled && (
        <Alert severity="warning">
          EasyPost controls are read-only while Manual shipping is selected as default mode.
        </Alert>
      )}
      <Row>
        <StatusChip color={isConnected ? 'success' : 'default'} label={isConnected ? 'Connected' : 'Not connected'} />
        {hasKey && <Chip size="small" variant="outlined" label={`Key ••••${settings.easypost_api_key_last4}`} />}
      </Row>
      <WithHelp
        about="Clear stored API key"
        help="Enable this only when rotating/removing the saved EasyPost key for this company."
      >
        <SwitchField
          label="Clear stored API key"
          disabled={disabled}
          value={key.clearStored}
          onChange={(clearStored) => setKey({ ...key, clearStored })}
        />
      </WithHelp>
      <AutoGrid min={280}>
        <WithHelp
          about="EasyPost API key"
          help="Paste your EasyPost API key. It is stored encrypted. Enter a new key to rotate the existing one."
        >
          <TextField
            fullWidth
            type="password"
            // Keeps the browser from filling in the manager's own password.
            autoComplete="new-password"
            label="EasyPost API key"
            placeholder={hasKey ? 'Stored key exists (enter new key to rotate)' : 'Enter EasyPost API key'}
            slotProps={{ inputLabel: { shrink: true } }}
            disabled={disabled}
            value={key.typed}
            onChange={({ target }) => setKey({ ...key, typed: target.value })}
          />
        </WithHelp>
        <Row>
          <Button variant="outlined" disabled={disabled} loading={testing.isPending} onClick={() => testing.run()}>
            Test connection
          </Button>
          <FailureAlert of={testing} fallback="EasyPost connection test failed." />
          {isTested && (
            <Alert severity="success">{testing.data?.message || 'EasyPost connection test completed.'}</Alert>
          )}
        </Row>
      </AutoGrid>
      <AutoGrid min={280}>
        {originFields.map(([field, label, help]) => (
          <WithHelp key={field} about={label} help={help}>
            <TextField
              fullWidth
              label={label}
              disabled={disabled}
              value={settings[field]}
              onChange={({ target }) => edit({ [field]: target.value })}
            />
          </WithHelp>
        ))}
      </AutoGrid>
    </Stack>
  )
}
