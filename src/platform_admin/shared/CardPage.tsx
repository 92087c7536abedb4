import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Stack from '@mui/material/Stack'
import type { FormEvent, ReactNode } from 'react'
import { Heading, UnderHeading } from '@/core/ui/layout/Heading'

interface Props {
  title: string
  maxWidth?: number
  /** Makes the card a form. */
  onSubmit?: () => void
  children: ReactNode
}

/** A page that is one centered card, outside any frame: signing in, a new password, a consent. */
export function CardPage({ title, maxWidth = 440, onSubmit, children }: Props) {
  function submit(event: FormEvent) {
    event.preventDefault()
    onSubmit?.()
  }

  return (
    <Box component="main" sx={{ display: 'grid', placeItems: 'center', minHeight: '85vh', p: 2 }}>
      <Card
        variant="outlined"
        sx={{ width: '100%', maxWidth, p: { xs: 2.5, sm: 4 }, borderTop: 4, borderTopColor: 'primary.text' }}
      >
        <Stack useFlexGap spacing={2.5} {...(onSubmit && { component: 'form', onSubmit: submit })}>
          <Heading isPageTitle sx={{ fontWeight: 800 }}>
            {title}
          </Heading>
          <UnderHeading>{children}</UnderHeading>
        </Stack>
      </Card>
    </Box>
  )
}
