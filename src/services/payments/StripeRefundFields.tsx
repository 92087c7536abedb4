import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { formatCents, formatMoney } from '@/core/money/formatMoney'
import { MoneyField } from '@/core/ui/form/NumberField'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { FULL_BALANCE, fullRefundCents, includesTips, type RefundForm, serviceOnly, tipsOnly } from './refundForm'
import type { Refundable } from './transactions'

interface Props {
  form: RefundForm
  left: Refundable
  /** In major units. */
  lastTip: number
  currency: string
  onChange: (changes: Partial<RefundForm>) => void
}

/** How much of the service and of the tips goes back to the card. */
export function StripeRefundFields({ form, left, lastTip, currency, onChange }: Props) {
  const money = (cents: number) => formatCents(cents, currency)
  const withTips = includesTips(form, left)
  const isFull = form.scope === 'full'
  const amountField = { currency, digits: 2, placeholder: '0.00' }

  const preset = (label: string, isOn: boolean, changes: Partial<RefundForm>) => (
    <Button
      size="small"
      variant={isOn ? 'contained' : 'outlined'}
      aria-pressed={isOn}
      onClick={() => onChange(changes)}
    >
      {label}
    </Button>
  )

  return (
    <>
      <Row>
        {preset('Full Stripe balance', isFull, FULL_BALANCE)}
        {preset('Service only', !isFull && !withTips, serviceOnly(left))}
        {left.tips > 0 && preset('Tips only', !isFull && withTips, tipsOnly(left))}
      </Row>
      <SelectField<RefundForm['scope']>
        label="Stripe refund scope"
        options={[
          { value: 'full', label: `Full remaining balance (${money(fullRefundCents(form, left))})` },
          { value: 'custom', label: 'Custom amounts' },
        ]}
        value={form.scope}
        onChange={(scope) => onChange({ scope, service: null, tip: null })}
      />
      <SwitchField
        checkbox
        label={left.tips > 0 ? `Include captured tips (${money(left.tips)} available)` : 'No captured tips to refund'}
        disabled={!left.tips}
        value={withTips}
        onChange={(includeTips) => onChange({ includeTips, tip: null })}
      />
      {isFull ? (
        <Alert severity="info" role="note">
          {withTips
            ? `We'll refund ${money(left.service + left.tips)} (service ${money(left.service)} + tips ${money(left.tips)}).`
            : `We'll refund ${money(left.service)} and leave the ${money(left.tips)} tip captured.`}
        </Alert>
      ) : (
        <AutoGrid>
          <MoneyField
            {...amountField}
            label="Service amount"
            helperText={`Up to ${money(left.service)} available.`}
            value={form.service}
            onChange={(service) => onChange({ service })}
          />
          {withTips && (
            <MoneyField
              {...amountField}
              label="Tip amount"
              helperText="Set the tip portion to refund. Leave blank to keep the tip captured."
              value={form.tip}
              onChange={(tip) => onChange({ tip })}
            />
          )}
        </AutoGrid>
      )}
      {!isFull && withTips && (
        <Button size="small" sx={{ alignSelf: 'start' }} onClick={() => onChange({ tip: lastTip || left.tips / 100 })}>
          Quick-fill: {lastTip > 0 ? `Last tip (${formatMoney(lastTip, currency)})` : `All tips (${money(left.tips)})`}
        </Button>
      )}
    </>
  )
}
