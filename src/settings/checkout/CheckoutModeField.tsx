/*
 * Lets the user choose how the public checkout collects money, as radio buttons bound to the
 * form's `mode`. One notice stands below them, picked from the selected mode and the state of the
 * card-payment account. That state comes from the shared query, so the parent passes only the
 * form's control.
 */
import Alert from '@mui/material/Alert'
import FormControl from '@mui/material/FormControl'
import FormControlLabel from '@mui/material/FormControlLabel'
import FormLabel from '@mui/material/FormLabel'
import Radio from '@mui/material/Radio'
import RadioGroup from '@mui/material/RadioGroup'
import { type Control, useController } from 'react-hook-form'
import { checkoutSettingsTexts } from '@/core/i18n/resources/en/settings.checkout'
import { paymentSettingsTexts } from '@/core/i18n/resources/en/settings.payments'
import { useTexts } from '@/core/i18n/useTexts'
import { WithHelp } from '@/core/ui/HelpLabel'
import { Muted } from '@/core/ui/Muted'
import { useStripeConnectStatus } from '@/services/shared/stripeConnectStatus'
import { TabAlert } from '../shared/NoPaymentsAlert'
import { type CheckoutForm, checkoutModes } from './checkoutSettings'
import { TaxNote } from './TaxNote'

export function CheckoutModeField({ control }: { control: Control<CheckoutForm> }) {
  const { modeLabel, modes, alerts, goodsNeedPayment, noCards } = useTexts(checkoutSettingsTexts)
  const { taxInfo } = useTexts(paymentSettingsTexts)
  const { field } = useController({ control, name: 'mode' })
  // Stays false until the account has been read once, so the notice about missing cards does not
  // flash up during the first load.
  const { needsOnboarding } = useStripeConnectStatus()
  // The two notices exclude each other. 'offline' needs no card account, so it keeps its own
  // warning even when onboarding is unfinished. 'pay_now' with a ready account gives an info alert
  // without the line on goods, which the other two modes add.
  return (
    <>
      <FormControl component="fieldset">
        <FormLabel component="legend">{modeLabel}</FormLabel>
        <RadioGroup value={field.value} onChange={(_event, mode) => field.onChange(mode)} sx={{ gap: 0.5, mt: 0.5 }}>
          {checkoutModes.map((mode) => (
            <div key={mode}>
              <WithHelp about={modes[mode].title} label={taxInfo} help={<TaxNote topic={mode} />}>
                <FormControlLabel value={mode} control={<Radio />} label={modes[mode].title} />
              </WithHelp>
              <Muted sx={{ mt: -0.75, marginInlineStart: '31px' }}>{modes[mode].caption}</Muted>
            </div>
          ))}
        </RadioGroup>
      </FormControl>
      {needsOnboarding && field.value !== 'offline' ? (
        <TabAlert tab="stripe" text={noCards} />
      ) : (
        <Alert severity={field.value === 'pay_now' ? 'info' : 'warning'}>
          {alerts[field.value]} {field.value !== 'pay_now' && goodsNeedPayment}
        </Alert>
      )}
    </>
  )
}
