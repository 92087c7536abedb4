/*
 * Draws the inputs of a card charge: the saved cards, the amount and a note. It holds no state of
 * its own: what it shows comes from values and prefill, and each edit goes out through onChange as
 * an object with just the changed field. The parent has to merge that into its values and pass
 * them back, or the inputs stay as they were. The no-show button and the amount field write the
 * same amount, so the later of the two wins.
 */
import Button from '@mui/material/Button'
import FormControlLabel from '@mui/material/FormControlLabel'
import Radio from '@mui/material/Radio'
import RadioGroup from '@mui/material/RadioGroup'
import TextField from '@mui/material/TextField'
import { localizedMoney } from '@/core/i18n/localizedMoney'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { MoneyField } from '@/core/ui/form/NumberField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type ChargePrefill, cardLabel, type SavedCard } from './charge'

export interface ChargeValues {
  cardId?: string
  /**
   * In whole currency units, not cents, as localizedMoney formats the fee that may be put here.
   * Null means that there is no amount, which is different from 0.
   */
  amount: number | null
  note: string
}

interface Props {
  cards: SavedCard[]
  values: ChargeValues
  prefill: ChargePrefill
  currency: string
  /**
   * In the same unit as the amount. At 0 or below the button for it is left out.
   */
  noShowFee: number
  onChange: (changes: Partial<ChargeValues>) => void
}

export function ChargeFields({ cards, values, prefill, currency, noShowFee, onChange }: Props) {
  const texts = useTexts(paymentTexts)
  // Takes charge whole and its taxHelp besides; texts itself is still needed below, as cardLabel
  // picks its own words from it.
  const {
    charge,
    charge: { taxHelp },
  } = texts
  // The fee replaces the amount and is not added to it: with 80 in the field and a fee of 25, a
  // press leaves 25. Extra and tip are shown for the collect intent alone and come from prefill,
  // so editing the amount does not change them.
  return (
    <>
      <Section title={charge.selectCard}>
        <RadioGroup
          aria-label={charge.selectCard}
          value={values.cardId}
          onChange={(_event, cardId) => onChange({ cardId })}
          sx={{ mt: -1, whiteSpace: 'pre-wrap' }}
        >
          {cards.map((card) => (
            <FormControlLabel key={card.id} value={card.id} label={cardLabel(card, texts)} control={<Radio />} />
          ))}
        </RadioGroup>
      </Section>
      {noShowFee > 0 && (
        <Button
          size="small"
          variant="outlined"
          sx={{ alignSelf: 'start' }}
          onClick={() => onChange({ amount: noShowFee })}
        >
          {fill(charge.noShowFee, { amount: localizedMoney(noShowFee, currency) })}
        </Button>
      )}
      {prefill.intent === 'collect' && (
        <StatGrid>
          <StatCard label={charge.extra} value={localizedMoney(prefill.extra, currency)} />
          <StatCard label={charge.tip} value={localizedMoney(prefill.tip, currency)} />
        </StatGrid>
      )}
      <Section
        title={charge.amountTitle}
        actions={
          <HelpTip about={taxHelp.about}>
            <strong>{taxHelp.title}</strong>
            <div>{taxHelp.text}</div>
          </HelpTip>
        }
      >
        <AutoGrid>
          <MoneyField
            label={fill(charge.amount, { currency })}
            digits={2}
            currency={currency}
            value={values.amount}
            onChange={(amount) => onChange({ amount })}
          />
          <TextField
            label={charge.note}
            helperText={charge.noteHint}
            value={values.note}
            onChange={({ target }) => onChange({ note: target.value })}
          />
        </AutoGrid>
        <Muted>{charge.taxNote}</Muted>
      </Section>
    </>
  )
}
