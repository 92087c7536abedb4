/*
 * Lists the payroll scenarios in array order, with the rule in view and the worked example behind
 * a help tip beside the heading.
 */
import Typography from '@mui/material/Typography'
import { HelpTip } from '@/core/ui/HelpLabel'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { PAYROLL_SCENARIOS } from './payrollScenarios'

/**
 * Numbers come from the array position, so moving a scenario renumbers the list. An empty `fields`
 * leaves out the whole caption. Titles serve as keys and must differ.
 */
export const PayrollScenariosPanel = () => (
  <Section
    title="Real-world payroll scenarios"
    description="Short examples of what to enter, and how the system treats it."
  >
    {PAYROLL_SCENARIOS.map(({ title, detail, fields, story }, index) => (
      <div key={title}>
        <Row sx={{ gap: 0.25, flexWrap: 'nowrap' }}>
          <Heading variant="subtitle1">
            {index + 1}. {title}
          </Heading>
          <HelpTip about={title}>{story}</HelpTip>
        </Row>
        <Typography variant="body2">{detail}</Typography>
        {fields.length > 0 && <Muted variant="caption">Fields: {fields.join(', ')}</Muted>}
      </div>
    ))}
  </Section>
)
