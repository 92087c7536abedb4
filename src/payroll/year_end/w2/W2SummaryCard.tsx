/*
 * Shows one employee's payroll summary for a year and opens the dialog for a new W-2 that starts
 * from its amounts. The summary becomes a draft, which serves both as the form's default values
 * and as the `loaded` draft given to the dialog. The form is held here and not in the dialog, so
 * closing and reopening the dialog keeps its values.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { boxAmount } from '../yearEndForms'
import { W2FormDialog } from './W2FormDialog'
import { newW2Of, type W2EmployeeSummary } from './w2Form'

const Block = ({ label, text, address }: { label: string; text: string; address?: string }) => (
  <div>
    <Muted>{label}</Muted>
    <Typography>{text}</Typography>
    {address && <Muted>Address: {address}</Muted>}
  </div>
)

/** Key it by employee and year: it keeps what was typed into the new form. */
export function W2SummaryCard({ summary, year }: { summary: W2EmployeeSummary; year: number }) {
  const { employee, company, box_summary: boxes } = summary
  const [isCreating, setIsCreating] = useState(false)
  // Computed on each render, while useForm takes its defaults when the card mounts. Another
  // employee or year therefore needs a newly mounted card to get its own amounts.
  const prepared = newW2Of(summary, year)
  const form = useForm({ defaultValues: prepared })
  // Reads the keys box1, box2, box3 and box5. The number 1234.5 is shown as "1234.50" and a
  // missing box as "-", so without a box summary all four show "-".
  const prefilled = [1, 2, 3, 5].map((number) => `Box ${number}: ${boxAmount(boxes?.[`box${number}`])}`).join(' | ')

  return (
    <SectionCard>
      <AutoGrid min={260}>
        <Block
          label="Employee:"
          text={`${employee.name} (${employee.ssn || 'No SSN'})`}
          address={employee.address || '-'}
        />
        <Block
          label="Company:"
          text={`${company?.name ?? ''} (${company?.employer_ein || 'No EIN'})`}
          address={company?.address || '-'}
        />
        <Block label="Pre-Filled:" text={prefilled} />
      </AutoGrid>
      <Row>
        <Button variant="contained" onClick={() => setIsCreating(true)}>
          Create New W-2
        </Button>
      </Row>
      {isCreating && <W2FormDialog form={form} loaded={prepared} onClose={() => setIsCreating(false)} />}
    </SectionCard>
  )
}
