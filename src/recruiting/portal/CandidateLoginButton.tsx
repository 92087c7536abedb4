/*
 * Offers the candidate login: a button with its dialog for a known business, or a line of advice
 * otherwise.
 */
import Button from '@mui/material/Button'
import { Suspense, useState } from 'react'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { SoftText } from './pageParts'

const CandidateLoginDialog = lazyDialog(async () => (await import('./CandidateLoginDialog')).CandidateLoginDialog)

export const candidateLoginHint = 'Already applied? Use candidate login to view your status.'

/** While the business is not known, a line says where the button is. */
export function CandidateLoginButton({ companySlug }: { companySlug: string }) {
  // Stands before the early return because React needs the same hooks on each render, and the slug
  // may arrive later.
  const [isOpen, setIsOpen] = useState(false)
  if (!companySlug)
    return <SoftText>For a new link, choose “Candidate login” on the jobs page of the business.</SoftText>
  // The dialog is mounted only while open, so the typed e-mail and the last answer are gone when
  // it is opened again.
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
