import Box from '@mui/material/Box'
import Card, { type CardProps } from '@mui/material/Card'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { type ReactNode, useContext } from 'react'
import { Heading, TitleAboveContext, UnderHeading } from './Heading'
import { mergeSx } from './mergeSx'
import { Row } from './Row'

export interface SectionProps {
  title?: ReactNode
  description?: ReactNode
  actions?: ReactNode
  children?: ReactNode
}

/** A titled part of a page, card or dialog, without a border of its own. Its children stand 16 px apart. */
export function Section({ title, description, actions, children }: SectionProps) {
  const above = useContext(TitleAboveContext)
  const isRepeated = above === true || above === title
  return (
    <Stack useFlexGap spacing={2} sx={{ minWidth: 0 }}>
      {(title || description || actions) && (
        <Row justify="between" sx={{ alignItems: description ? 'flex-start' : 'center', gap: 1.5 }}>
          <Box sx={{ flex: '1 1 200px', minWidth: 0 }}>
            {title && <Heading style={isRepeated ? visuallyHidden : undefined}>{title}</Heading>}
            {description && (
              <Typography variant="body2" component="div" sx={{ mt: 0.25, color: 'text.secondary' }}>
                {description}
              </Typography>
            )}
          </Box>
          {actions && <Row>{actions}</Row>}
        </Row>
      )}
      {title ? (
        <TitleAboveContext value={null}>
          <UnderHeading atLeast={3}>{children}</UnderHeading>
        </TitleAboveContext>
      ) : (
        children
      )}
    </Stack>
  )
}

export type SectionCardProps = SectionProps & Omit<CardProps, keyof SectionProps>

// Cut off at the sides only. A clip on both axes follows the rounded corners, and the browser then draws the whole
// card through a mask for every frame of a button's ripple inside it.
const cardSx = { p: { xs: 2, sm: 2.5 }, minWidth: 0, overflow: 'clip visible' }

/** A `Section` in a bordered card. */
export function SectionCard({ title, description, actions, children, sx, ...card }: SectionCardProps) {
  return (
    <Card variant="outlined" {...card} sx={mergeSx(cardSx, sx)}>
      <Section title={title} description={description} actions={actions}>
        {children}
      </Section>
    </Card>
  )
}
