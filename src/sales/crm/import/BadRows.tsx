import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useId } from 'react'
import { countOf } from '@/core/format'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'

const NAMED = 10

/** Names the rows of a chosen file that will not become leads; the back end's answer only counts the others. */
export function BadRows({ file }: { file: File }) {
  const id = useId()
  const { data: problems } = useQuery({
    queryKey: ['lead-file', id],
    async queryFn() {
      const { readLeadRows } = await import('./readLeadRows')
      return readLeadRows(await file.text()).flatMap(({ row, problem }) => (problem ? `Row ${row}: ${problem}` : []))
    },
  })
  if (!problems?.length) return null
  return (
    <Alert severity="warning">
      {countOf(problems.length, 'row')} of {file.name} cannot be imported:
      <TextList items={problems.slice(0, NAMED)} />
      {problems.length > NAMED && `and ${problems.length - NAMED} more.`}
    </Alert>
  )
}
