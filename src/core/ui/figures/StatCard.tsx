import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import CardActionArea from '@mui/material/CardActionArea'
import Typography from '@mui/material/Typography'
import type { CSSProperties, ReactNode } from 'react'
import { HelpLabel } from '../HelpLabel'
import { AutoGrid } from '../layout/AutoGrid'
import { Muted } from '../Muted'
import type { StatusColor } from '../StatusChip'
import { toneColor } from './tones'

interface Props {
  label: string
  value: ReactNode
  /** A line under the figure. */
  hint?: ReactNode
  /** Folded into a question mark; not on a card that can be clicked. */
  help?: ReactNode
  icon?: ReactNode
  tone?: StatusColor
  onClick?: () => void
}

/** "0" or "0 h": none of what the card counts. A share of 0 % may be just what to look at. */
const isNone = (value: ReactNode) => /^[^\d%]*0[0.,:]*[^\d%]*$/.test(String(value))

/** One figure with its name. */
export function StatCard({ label, value, hint, help, icon, tone = 'default', onClick }: Props) {
  const content = (
    <Box sx={{ p: 1.75, height: '100%', containerType: 'inline-size' }}>
      <Muted
        component="div"
        sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: 1, minHeight: 24 }}
      >
        <HelpLabel label={label} help={onClick ? undefined : help} />
        {icon}
      </Muted>
      <Figure tone={isNone(value) ? 'default' : tone}>{value}</Figure>
      {hint && (
        <Muted variant="caption" component="div">
          {hint}
        </Muted>
      )}
    </Box>
  )
  return (
    <Card variant="outlined" role="group" aria-label={label}>
      {onClick ? (
        <CardActionArea onClick={onClick} sx={{ height: '100%' }}>
          {content}
        </CardActionArea>
      ) : (
        content
      )}
    </Card>
  )
}

/** A figure stays whole: in a narrow card it is smaller. */
function Figure({ tone, children }: { tone: StatusColor; children: ReactNode }) {
  const longest = Math.max(
    ...String(children)
      .split(' ')
      .map((word) => word.length),
  )
  return (
    <Typography
      variant="h5"
      component="div"
      style={{ '--fitting': `calc(150cqi / ${longest})` } as CSSProperties}
      sx={(theme) => ({
        color: toneColor(theme, tone),
        fontVariantNumeric: 'tabular-nums',
        overflowWrap: 'anywhere',
        fontSize: { xs: 'min(1.125rem, var(--fitting))', sm: 'min(1.375rem, var(--fitting))' },
      })}
    >
      {children}
    </Typography>
  )
}

/** A row of figures: two abreast on a phone. */
export const StatGrid = ({ children, min = 170 }: { children: ReactNode; min?: number }) => (
  <AutoGrid
    min={min}
    sx={(theme) => ({ gap: 1.5, [theme.breakpoints.down('sm')]: { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' } })}
  >
    {children}
  </AutoGrid>
)
