/*
 * Draws the two tabs of the shipping settings: the delivery methods with their labels, and the
 * link to EasyPost with the address that parcels start from. Neither tab keeps state of its own;
 * values come from the settings, and changes go back through the editor as an object with just the
 * changed field. The flag easypost_enabled decides which tab can be edited, and the tabs read it
 * in opposite ways, so exactly one is open for input at a time.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { shippingTexts } from '@/core/i18n/resources/en/manager.shipping'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { DELIVERY_METHODS, type ShippingSettings } from './shippingSettings'
import type { ShippingEditor } from './useShippingSettings'

/**
 * The keys of the English texts serve as the list of fields, and their order is the order on the
 * screen. Each key must also be a field of the settings, because the inputs read and write
 * settings under the same name. The cast is needed since Object.keys returns plain strings.
 */
const ORIGIN_FIELDS = Object.keys(shippingTexts.english.origin) as (keyof typeof shippingTexts.english.origin)[]

interface Props {
  settings: ShippingSettings
  editor: ShippingEditor
}

/**
 * The names of the settings are put together from the method: 'pickup' reads and writes
 * allow_pickup and shipping_label_pickup. A method added to DELIVERY_METHODS thus needs both
 * settings and a text for each of its two fields.
 */
export function DeliveryMethodsTab({ settings, editor: { edit } }: Props) {
  const { allow, methods: texts } = useTexts(shippingTexts)
  // Manual methods are locked while EasyPost is on, but their values stay visible.
  const disabled = settings.easypost_enabled
  return (
    <Stack useFlexGap spacing={2}>
      <Alert severity="info">{texts.about}</Alert>
      {disabled && <Alert severity="warning">{texts.readOnly}</Alert>}
      <SwitchField
        label={texts.enabled}
        disabled={disabled}
        value={settings.enabled}
        onChange={(enabled) => edit({ enabled })}
      />
      <AutoGrid min={190}>
        {DELIVERY_METHODS.map((method) => (
          <Stack key={method} spacing={1}>
            <SwitchField
              label={allow[method]}
              disabled={disabled}
              value={settings[`allow_${method}`]}
              onChange={(isAllowed) => edit({ [`allow_${method}`]: isAllowed })}
            />
            <TextField
              label={texts.labels[method]}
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

/**
 * The API key is handled apart from the settings. The stored key is not put in the field: a chip
 * shows its last characters and the placeholder tells whether there is one, while the field holds
 * only what was typed. Typed text and the wish to clear the stored key share one object, so each
 * change spreads the old object first; otherwise typing would drop the tick, and ticking would
 * drop the text.
 */
export function AutomationTab({ settings, editor: { edit, key, setKey, testing, isTested } }: Props) {
  const { automation: texts, origin } = useTexts(shippingTexts)
  // The reverse of the other tab: this one is locked until the mode is EasyPost. The lock also
  // covers the test button.
  const disabled = !settings.easypost_enabled
  // Two separate facts: a key can be stored while the connection is not established, so the status
  // chip and the key chip are shown independently.
  const { easypost_connected: isConnected, easypost_has_api_key: hasKey } = settings
  return (
    <Stack useFlexGap spacing={2}>
      <Alert severity="info">{texts.about}</Alert>
      {disabled && <Alert severity="warning">{texts.readOnly}</Alert>}
      <Row>
        <StatusChip
          color={isConnected ? 'success' : 'default'}
          label={isConnected ? texts.connected : texts.notConnected}
        />
        {hasKey && (
          <Chip size="small" variant="outlined" label={fill(texts.key, { end: settings.easypost_api_key_last4 })} />
        )}
      </Row>
      <WithHelp about={texts.clearKey} help={texts.clearKeyHelp}>
        <SwitchField
          label={texts.clearKey}
          disabled={disabled}
          value={key.clearStored}
          onChange={(clearStored) => setKey({ ...key, clearStored })}
        />
      </WithHelp>
      <AutoGrid min={280}>
        <WithHelp about={texts.apiKey} help={texts.apiKeyHelp}>
          <TextField
            fullWidth
            type="password"
            // Keeps the browser from filling in the manager's own password.
            autoComplete="new-password"
            label={texts.apiKey}
            placeholder={hasKey ? texts.hasKey : texts.noKey}
            slotProps={{ inputLabel: { shrink: true } }}
            disabled={disabled}
            value={key.typed}
            onChange={({ target }) => setKey({ ...key, typed: target.value })}
          />
        </WithHelp>
        <Row>
          <Button variant="outlined" disabled={disabled} loading={testing.isPending} onClick={() => testing.run()}>
            {texts.test}
          </Button>
          <FailureAlert of={testing} fallback={texts.testFailed} />
          {isTested && <Alert severity="success">{testing.data?.message || texts.tested}</Alert>}
        </Row>
      </AutoGrid>
      <AutoGrid min={280}>
        {ORIGIN_FIELDS.map((field) => (
          <WithHelp key={field} about={origin[field].label} help={origin[field].help}>
            <TextField
              fullWidth
              label={origin[field].label}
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
