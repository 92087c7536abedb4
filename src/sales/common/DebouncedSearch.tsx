import useEventCallback from '@mui/utils/useEventCallback'
import { useEffect, useState } from 'react'
import { SearchField } from '@/core/ui/form/SearchField'
import { useDebouncedValue } from '@/core/useDebouncedValue'

/** A search field that holds its text itself, so that a key redraws nothing else, and tells it once the typing rests. */
export function DebouncedSearch({ label, onSearch }: { label: string; onSearch: (text: string) => void }) {
  const [text, setText] = useState('')
  const settled = useDebouncedValue(text)
  const search = useEventCallback(onSearch)
  useEffect(() => search(settled), [settled, search])
  return <SearchField label={label} value={text} onChange={setText} />
}
