import Container from '@mui/material/Container'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'

/** A few words in place of a page. */
export const PageMessage = ({ title, children }: { title?: ReactNode; children: ReactNode }) => (
  <Container maxWidth="sm" sx={{ py: { xs: 8, md: 14 }, textAlign: 'center' }}>
    {title && (
      <Typography variant="h4" component="h1" sx={{ mb: 2, color: 'var(--page-heading-color)' }}>
        {title}
      </Typography>
    )}
    <Typography component="div" sx={{ color: 'var(--page-body-color)' }}>
      {children}
    </Typography>
  </Container>
)
