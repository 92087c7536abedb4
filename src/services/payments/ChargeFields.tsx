import Button from '@mui/material/Button'
import FormControlLabel from '@mui/material/FormControlLabel'
import Radio from '@mui/material/Radio'
import RadioGroup from '@mui/material/RadioGroup'
import TextField from '@mui/material/TextField'
import { formatMoney } from '@/core/money/formatMoney'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { MoneyField } from '@/core/ui/form/NumberField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type ChargePrefill, cardLabel, type SavedCard } from './charge'

export interface ChargeValues {
  cardId?: string
  amount: number | null
  note: string
}

interface Props {
  cards: SavedCard[]
  values: ChargeValues
  prefill: ChargePrefill
  currency: string
  noShowFee: number
  onChange: (changes: Partial<ChargeValues>) => void
}

const taxHelp = (
  <HelpTip about="tax on saved-card charges">
    <strong>Tax on saved-card charges</strong>
    <div>
      Tax isn’t calculated automatically for saved-card charges. If you charge tax, include it in the amount (e.g., $50
      + 13% = $56.50). For automatic tax, use Payment link / Invoice or Pay during checkout.
    </div>
  </HelpTip>
)

export const ChargeFields = ({ cards, values, prefill, currency, noShowFee, onChange }: Props) => (
  <>
    <Section title="Select card">
      <RadioGroup
        aria-label="Select card"
        value={values.cardId}
        onChange={(_event, cardId) => onChange({ cardId })}
        sx={{ mt: -1, whiteSpace: 'pre-wrap' }}
      >
        {cards.map((card) => (
          <FormControlLabel key={card.id} value={card.id} label={cardLabel(card)} control={<Radio />} />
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
        Quick-fill No-Show Fee ({formatMoney(noShowFee, currency)})
      </Button>
    )}
    {prefill.intent === 'collect' && (
      <StatGrid>
        <StatCard label="Extra" value={formatMoney(prefill.extra, currency)} />
        <StatCard label="Tip" value={formatMoney(prefill.tip, currency)} />
      </StatGrid>
    )}
    <Section title="Charge amount" actions={taxHelp}>
      <AutoGrid>
        <MoneyField
          label={`Amount (${currency})`}
          digits={2}
          currency={currency}
          value={values.amount}
          onChange={(amount) => onChange({ amount })}
        />
        <TextField
          label="Note / Reason (optional)"
          helperText="The client reads this."
          value={values.note}
          onChange={({ target }) => onChange({ note: target.value })}
        />
      </AutoGrid>
      <Muted>Saved-card charges are amount-only. If tax applies, include it in the amount.</Muted>
    </Section>
  </>
)
