/*
 * Shows one outlined card for each person, and a click anywhere on a card hands that employee's id
 * to onChoose. Nothing is remembered here, so the parent has to hold the choice; an empty list
 * gives a grid without cards.
 */
import Card from '@mui/material/Card'
import CardActionArea from '@mui/material/CardActionArea'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { EmployeeCell } from '../shared/EmployeeAvatar'
import type { Employee } from '../shared/employee'

interface Props {
  people: readonly Employee[]
  onChoose: (id: number) => void
}

/** Stands in the profile's place until somebody is chosen. */
export const PeopleCards = ({ people, onChoose }: Props) => (
  <AutoGrid min={260} keepEmpty sx={{ gap: 1.5 }}>
    {people.map((employee) => (
      <Card key={employee.id} variant="outlined">
        <CardActionArea onClick={() => onChoose(employee.id)} sx={{ p: 1.5, height: '100%' }}>
          <EmployeeCell employee={employee} detail={employee.email} />
        </CardActionArea>
      </Card>
    ))}
  </AutoGrid>
)
