/*
 * Shows where a lead stands in the queue and offers the four actions that change this. What is
 * typed and what is asked both go up to the caller: inputs come in as props and each keystroke
 * goes back through onChange, while a button only hands the name of its action to onAsk. Nothing
 * here calls the back end.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { Chips } from '@/core/ui/Chips'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { FactList } from '@/platform_admin/shared/FactList'
import { prefixed } from '../../common/prefixed'
import type { LeadActionState, LeadActionType, QueueInput } from '../actions/leadActions'
import { QUEUE_INPUT_LABELS } from '../actions/leadActions'
import { standingChips } from '../records/leadFlags'
import type { SalesLead } from '../records/salesLead'
import { useLeadWords } from './useLeadWords'

interface Props {
  lead: SalesLead
  inputs: LeadActionState
  /**
   * Receives just the one input that changed, so the holder of the state must merge it into the
   * rest.
   */
  onChange: (changes: Partial<LeadActionState>) => void
  onAsk: (type: LeadActionType) => void
}

/**
 * The label map decides which inputs appear and in what order. Object.keys is typed as plain
 * strings, hence the cast.
 */
const INPUTS = Object.keys(QUEUE_INPUT_LABELS) as QueueInput[]

/** What stands in place of each of the standing chips. */
const OPPOSITES = ['Not subscribed', 'Unique', 'Callable']

/**
 * Chips and their opposites are paired by position: where the second standing chip is falsy, the
 * second opposite, "Unique", takes its place. The list must therefore keep its empty slots and its
 * order, or a lead would be given the wrong opposite.
 */
export function LeadQueueState({ lead, inputs, onChange, onAsk }: Props) {
  const { zone, time } = useLeadWords()
  return (
    <Section
      title="Queue and conversion state"
      description="Manage queue eligibility, duplicate state, callback timing, and conversion linkage."
    >
      <FactList
        facts={{
          'Last outcome': lead.last_outcome,
          [`Callback at (${zone})`]: time(lead.callback_at),
          'Linked sales deal': prefixed('Deal #', lead.sales_deal_id),
          'Converted company': prefixed('Company #', lead.converted_company_id),
        }}
      />
      <Chips chips={standingChips(lead).map((chip, index) => chip || OPPOSITES[index])} />
      <AutoGrid min={240}>
        {INPUTS.map((name) => (
          <TextField
            key={name}
            label={QUEUE_INPUT_LABELS[name]}
            value={inputs[name]}
            onChange={({ target }) => onChange({ [name]: target.value })}
          />
        ))}
      </AutoGrid>
      <Row>
        <Button variant="outlined" color="warning" onClick={() => onAsk('suppress')}>
          Suppress
        </Button>
        <Button variant="outlined" onClick={() => onAsk('restore')}>
          Restore
        </Button>
        <Button variant="outlined" color="warning" onClick={() => onAsk('duplicate')}>
          Mark duplicate
        </Button>
        <Button variant="contained" color="success" onClick={() => onAsk('convert')}>
          Convert lead
        </Button>
      </Row>
    </Section>
  )
}
