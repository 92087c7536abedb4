import { createContext, type ReactNode, useCallback, useContext, useState } from 'react'
import type { ComparisonRange, ComparisonRow } from '../comparison/comparison'

/** What was chosen in the employee list and in the comparison. It outlives the two views, but not the workspace. */
interface EmployeeChoices {
  departmentId: number | null
  showsArchived: boolean
  comparedIds: number[]
  timeRange: ComparisonRange
  comparison: ComparisonRow[]
  /** Of which days its figures are. */
  comparedDays: string
}

const firstChoices: EmployeeChoices = {
  departmentId: null,
  showsArchived: false,
  comparedIds: [],
  timeRange: '14',
  comparison: [],
  comparedDays: '',
}

type Choose = (changes: Partial<EmployeeChoices>) => void

const ChoicesContext = createContext<[EmployeeChoices, Choose]>([firstChoices, () => undefined])

export function EmployeeChoicesProvider({ children }: { children: ReactNode }) {
  const [choices, setChoices] = useState(firstChoices)
  const choose = useCallback<Choose>((changes) => setChoices((earlier) => ({ ...earlier, ...changes })), [])
  return <ChoicesContext value={[choices, choose]}>{children}</ChoicesContext>
}

export const useEmployeeChoices = () => useContext(ChoicesContext)
