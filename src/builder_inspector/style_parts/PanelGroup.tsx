import Stack from '@mui/material/Stack'
import { type ReactNode, useId } from 'react'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading, UnderHeading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { FieldHint } from '../fields/FieldCaption'

interface Props {
  title: string
  caption?: ReactNode
  /** Stands at the end of the title's row. */
  action?: ReactNode
  children?: ReactNode
}

/** Controls that belong together, under a heading that also names them for a screen reader. */
export function PanelGroup({ title, caption, action, children }: Props) {
  const titleId = useId()
  return (
    <Stack role="group" aria-labelledby={titleId} useFlexGap spacing={2} sx={{ minWidth: 0 }}>
      <div>
        <Row justify="between">
          <Heading id={titleId} variant="subtitle2" sx={{ fontWeight: 700 }}>
            {title}
          </Heading>
          {action}
        </Row>
        <FieldHint>{caption}</FieldHint>
      </div>
      <UnderHeading atLeast={3}>{children}</UnderHeading>
    </Stack>
  )
}

/** Fields or cards side by side where there is room: the panel's width decides, not the window's. */
export const Columns = ({ min = 140, children }: { min?: number; children: ReactNode }) => (
  <AutoGrid min={min} sx={{ columnGap: 1.25, rowGap: 2 }}>
    {children}
  </AutoGrid>
)
