/*
 * Draws an outlined card with an icon at the left and, beside it, a title with an optional status
 * at the far end and a muted text below.
 */
import Card from '@mui/material/Card'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'

interface Props {
  /**
   * Gets the card's colour only if it renders an svg directly, as the style reaches just the
   * card's own children.
   */
  icon: ReactNode
  title: string
  text: string
  /** A chip. */
  status?: ReactNode
}

/** One thing that training can do, or will. */
export const CapabilityCard = ({ icon, title, text, status }: Props) => (
  <Card variant="outlined" sx={{ display: 'flex', gap: 1.5, p: 2, '& > svg': { color: 'primary.text' } }}>
    {icon}
    <Stack spacing={0.5} sx={{ flex: 1, minWidth: 0 }}>
      <Row justify="between">
        <Typography sx={{ fontWeight: 600 }}>{title}</Typography>
        {status}
      </Row>
      <Muted>{text}</Muted>
    </Stack>
  </Card>
)
