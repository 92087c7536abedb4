/*
 * Draws the setup of a domain as a numbered list. `domainSetupSteps` decides the order, state and
 * wording of the steps, and `domainStepChipColor` turns a state into the one colour that the dot
 * and the chip share.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { toneFill } from '@/core/ui/figures/tones'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import type { DomainCardProps } from '../useDomainCard'
import { domainSetupSteps, domainStepChipColor } from './domainSetupSteps'

/**
 * The relative position makes the item the frame for its dot and line. The line starts at 22, just
 * below the dot, which ends at 6 + 12 = 18, and runs 2 past the item towards the next dot. At
 * offset 5 and width 2 it is centred on the 12 wide dot; a change of one size needs the others
 * changed too.
 */
const stepSx = {
  position: 'relative',
  paddingInlineStart: 3,
  overflowWrap: 'anywhere',
  '&:not(:last-child)': { pb: 1.5 },
  // The line from this dot to the next.
  '&:not(:last-child)::before': {
    content: '""',
    position: 'absolute',
    insetInlineStart: 5,
    top: 22,
    bottom: -2,
    width: 2,
    bgcolor: 'divider',
  },
}

/**
 * 'default' is handled here with the disabled colour, so `toneFill` receives the remaining colours
 * only.
 */
const Dot = ({ color }: { color: StatusColor }) => (
  <Box
    sx={(theme) => ({
      position: 'absolute',
      insetInlineStart: 0,
      top: 6,
      width: 12,
      height: 12,
      borderRadius: '50%',
      bgcolor: color === 'default' ? 'action.disabled' : toneFill(theme, color),
    })}
  />
)

export function SetupProgress({ card }: DomainCardProps) {
  const { progress } = card.texts
  return (
    <SectionCard title={progress.title}>
      <Box component="ol" aria-label={progress.title} sx={{ m: 0, p: 0, listStyle: 'none' }}>
        {domainSetupSteps(card).map(({ key, title, state, detail, advisory }, index) => (
          <Box component="li" key={key} sx={stepSx}>
            <Dot color={domainStepChipColor[state]} />
            <Row sx={{ rowGap: 0.5 }}>
              <Typography variant="body2" sx={{ fontWeight: 600 }}>{`${index + 1}. ${title}`}</Typography>
              <StatusChip color={domainStepChipColor[state]} label={progress.states[state]} />
              {advisory && <StatusChip label={progress.advisory} />}
            </Row>
            <Muted>{detail}</Muted>
          </Box>
        ))}
      </Box>
    </SectionCard>
  )
}
