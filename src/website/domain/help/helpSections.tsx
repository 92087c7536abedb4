/*
 * Supplies the building blocks of the help drawer: boxed sections, plain bullet sections and boxed
 * troubleshooting rows. They are stateless and draw the texts they are given. Titles and issues
 * serve as React keys, so they must differ within one list.
 */
import Card from '@mui/material/Card'
import Stack from '@mui/material/Stack'
import type { domainHelpTexts } from '@/core/i18n/resources/en/management.domainHelp'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { Fact, Facts } from '@/core/ui/Facts'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'

/**
 * `flex: none` keeps a box from shrinking in a flex column, and `anywhere` lets a long host name
 * or record value break.
 */
const boxSx = { p: 1.5, flex: 'none', typography: 'body2', overflowWrap: 'anywhere' }

export const HelpSectionCard = ({ title, items, isShaded }: { title: string; items: string[]; isShaded?: boolean }) => (
  <Card variant="outlined" sx={{ ...boxSx, ...(isShaded && { bgcolor: 'action.hover' }) }}>
    <Guide sections={[{ title, points: items }]} />
  </Card>
)

/**
 * Returns a bare array, so the sections become direct children of the container around them and
 * take its spacing.
 */
export const HelpBulletSections = ({ sections }: { sections: { title: string; bullets: string[]; tip?: string }[] }) =>
  sections.map(({ title, bullets, tip }) => (
    <Stack key={title} spacing={0.75}>
      <Guide sections={[{ title, points: bullets }]} />
      {tip && <Muted>{tip}</Muted>}
    </Stack>
  ))

export const TroubleshootingRows = ({ title, labels, rows }: typeof domainHelpTexts.english.troubleshooting) => (
  <Section title={title}>
    {rows.map(({ issue, cause, fix }) => (
      <Card key={issue} variant="outlined" sx={boxSx}>
        <Facts>
          <Fact label={labels.issue}>
            <strong>{issue}</strong>
          </Fact>
          <Fact label={labels.likelyCause}>{cause}</Fact>
          <Fact label={labels.fix}>{fix}</Fact>
        </Facts>
      </Card>
    ))}
  </Section>
)
