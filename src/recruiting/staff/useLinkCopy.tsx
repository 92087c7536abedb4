import Alert from '@mui/material/Alert'
import { useState } from 'react'
import { copyText } from '@/core/ui/copyText'

/** Copies a link; when the browser refuses, `fallback` shows it until it is dismissed. */
export function useLinkCopy(copied: string) {
  const [uncopied, setUncopied] = useState('')

  async function copy(link: string) {
    setUncopied((await copyText(link, { copied, failed: '' })) ? '' : link)
  }

  const fallback = uncopied && (
    <Alert severity="warning" onClose={() => setUncopied('')}>
      The link could not be copied. Copy it by hand:{' '}
      <strong style={{ userSelect: 'all', overflowWrap: 'anywhere' }}>{uncopied}</strong>
    </Alert>
  )
  return { copy, fallback }
}
