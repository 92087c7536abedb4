/*
 * Edits the card part of a refund form that its parent owns. Nothing is kept here: each control
 * sends a partial change through `onChange`, and the new form comes back as a prop. Full scope
 * shows a note with the sums, while custom scope shows amount fields, the one for tips only when
 * tips are included. Limits arrive in cents and the fields hold major units, so values crossing
 * between them must be converted.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { localizedCents, localizedMoney } from '@/core/i18n/localizedMoney'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { MoneyField } from '@/core/ui/form/NumberField'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { FULL_BALANCE, fullRefundCents, includesTips, type RefundForm, serviceOnly, tipsOnly } from './refundForm'
import type { Refundable } from './transactions'

interface Props {
  form: RefundForm
  /**
   * In cents, and only what the card can take back; the refund dialog passes its card share here,
   * not the whole remainder.
   */
  left: Refundable
  /** In major units. */
  lastTip: number
  currency: string
  /**
   * Takes only the fields that change; the parent must merge them into the form.
   */
  onChange: (changes: Partial<RefundForm>) => void
}

/** How much of the service and of the tips goes back to the card. */
export function StripeRefundFields({ form, left, lastTip, currency, onChange }: Props) {
  const { refund: texts } = useTexts(paymentTexts)
  const money = (cents: number) => localizedCents(cents, currency)
  const withSum = (text: string, cents: number) => fill(text, { amount: money(cents) })
  // Asked of form and limits together instead of reading `form.includeTips`, so the presets, the
  // checkbox and the tip field all follow one answer.
  const withTips = includesTips(form, left)
  const isFull = form.scope === 'full'
  const amountField = { currency, digits: 2, placeholder: '0.00' }

  // A preset remembers nothing: it is lit when the current form matches its condition. The service
  // preset therefore stays lit while another service amount is typed, as long as the scope is
  // custom and tips are left out.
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

  // Changing the scope clears both amounts, and toggling the tips clears the tip, so no figure
  // from an earlier choice lingers in the form. The button under the fields fills in the last tip,
  // or all tips when there is none: 2000 cents left become 20 in the field.
  return (
    <>
      <Row>
        {preset(texts.presets.full, isFull, FULL_BALANCE)}
        {preset(texts.presets.service, !isFull && !withTips, serviceOnly(left))}
        {left.tips > 0 && preset(texts.presets.tips, !isFull && withTips, tipsOnly(left))}
      </Row>
      <SelectField<RefundForm['scope']>
        label={texts.scope}
        options={[
          { value: 'full', label: withSum(texts.scopes.full, fullRefundCents(form, left)) },
          { value: 'custom', label: texts.scopes.custom },
        ]}
        value={form.scope}
        onChange={(scope) => onChange({ scope, service: null, tip: null })}
      />
      <SwitchField
        checkbox
        label={left.tips > 0 ? withSum(texts.includeTips, left.tips) : texts.noTips}
        disabled={!left.tips}
        value={withTips}
        onChange={(includeTips) => onChange({ includeTips, tip: null })}
      />
      {isFull ? (
        <Alert severity="info" role="note">
          {fill(withTips ? texts.withTips : texts.withoutTips, {
            total: money(left.service + left.tips),
            service: money(left.service),
            tips: money(left.tips),
          })}
        </Alert>
      ) : (
        <AutoGrid>
          <MoneyField
            {...amountField}
            label={texts.serviceAmount}
            helperText={withSum(texts.serviceHint, left.service)}
            value={form.service}
            onChange={(service) => onChange({ service })}
          />
          {withTips && (
            <MoneyField
              {...amountField}
              label={texts.tipAmount}
              helperText={texts.tipHint}
              value={form.tip}
              onChange={(tip) => onChange({ tip })}
            />
          )}
        </AutoGrid>
      )}
      {!isFull && withTips && (
        <Button size="small" sx={{ alignSelf: 'start' }} onClick={() => onChange({ tip: lastTip || left.tips / 100 })}>
          {lastTip > 0
            ? fill(texts.lastTip, { amount: localizedMoney(lastTip, currency) })
            : withSum(texts.allTips, left.tips)}
        </Button>
      )}
    </>
  )
}
