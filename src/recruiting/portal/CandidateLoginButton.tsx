import Button from '@mui/material/Button'
import { Suspense, useState } from 'react'
import { lazyDialog } from '@/core/ui/lazyDialog'

const CandidateLoginDialog = lazyDialog(async () => (await import('./CandidateLoginDialog')).CandidateLoginDialog)

export const candidateLoginHint = 'Already applied? Use candidate login to view your status.'

export function CandidateLoginButton({ companySlug }: { companySlug: string }) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Button variant="outlined" onClick={() => setIsOpen(true)} sx={{ flexShrink: 0, minHeight: 40 }}>
        Candidate login
      </Button>
      <Suspense>
        {isOpen && <CandidateLoginDialog companySlug={companySlug} onClose={() => setIsOpen(false)} />}
      </Suspense>
    </>
  )
}
