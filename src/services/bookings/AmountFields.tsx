/*
 * Renders the inputs for an amount to collect: base, extra, tip and, if chosen, a custom tip. It
 * keeps no state: each field calls `onChange` with a full copy of `input` in which one value is
 * replaced, and the parent hands the new object back. No total is computed here.
 */
import Typography from '@mui/material/Typography'
import { TIP_OPTIONS } from '@/booking/shared/tipChoices'
import { collectTexts } from '@/core/i18n/resources/en/manager.collectPayment'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { MoneyField } from '@/core/ui/form/NumberField'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import type { AmountInput } from './amountBuilder'

/**
 * The parent owns `input` and must store what `onChange` gives it, or the fields keep their old
 * values. `isBaseLocked` disables the base field alone; extra and tip stay open.
 */
interface Props {
  input: AmountInput
  onChange: (input: AmountInput) => void
  currency: string
  baseLabel: string
  isBaseLocked: boolean
}

/** A locked amount is still read out to the client. */
const readableSx = { '& input.Mui-disabled': { color: 'text.primary', WebkitTextFillColor: 'currentColor' } }

/** The fields of the amount builder, which both collect-payment dialogs have. */
export function AmountFields({ input, onChange, currency, baseLabel, isBaseLocked }: Props) {
  const texts = useTexts(collectTexts)
  // Only the label of "custom" is translated; the other choices keep theirs from TIP_OPTIONS.
  const tips = TIP_OPTIONS.map(({ value, label }) => ({ value, label: value === 'custom' ? texts.custom : label }))
  // A negative extra is a discount: -5 brings up the hint, while 0 or an empty field does not. The
  // custom tip field shows only for that choice, but its value stays in `input` when another is
  // picked, so a reader of `input` has to look at `tipChoice` first.
  return (
    <>
      <AutoGrid>
        <MoneyField
          label={baseLabel}
          currency={currency}
          digits={2}
          disabled={isBaseLocked}
          sx={readableSx}
          value={input.base}
          onChange={(base) => onChange({ ...input, base })}
        />
        <MoneyField
          label={texts.extra}
          currency={currency}
          value={input.extra}
          onChange={(extra) => onChange({ ...input, extra })}
          helperText={Number(input.extra) < 0 && texts.discountHint}
        />
      </AutoGrid>
      <Row sx={{ gap: 1.5 }}>
        <Typography variant="body2">{texts.tip}</Typography>
        <SegmentedControl
          label={texts.tip}
          options={tips}
          value={input.tipChoice}
          onChange={(tipChoice) => onChange({ ...input, tipChoice })}
        />
        {input.tipChoice === 'custom' && (
          <MoneyField
            label={texts.customTip}
            currency={currency}
            value={input.customTip}
            onChange={(customTip) => onChange({ ...input, customTip })}
            sx={{ flex: '1 1 140px', maxWidth: { sm: 240 } }}
          />
        )}
      </Row>
      <Row sx={{ columnGap: 3, rowGap: 0 }}>
        <Muted>{fill(texts.billedIn, { currency })}</Muted>
        <Muted>{fill(texts.paidIn, { currency })}</Muted>
      </Row>
    </>
  )
}
