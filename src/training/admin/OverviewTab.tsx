/*
 * Shows a manager how much training content exists, how its building blocks relate and which tools
 * are available. The tab sends no request itself: it reads the overview query that the page's
 * admin object carries. The note, the figures and the text on hosted video draw on that query,
 * while the rest is fixed wording from the tables above the component. Without a loaded overview
 * the note is left out and the figures show a placeholder, so the tab can still be drawn after a
 * failed load.
 */
import AssignmentIndOutlined from '@mui/icons-material/AssignmentIndOutlined'
import CollectionsBookmarkOutlined from '@mui/icons-material/CollectionsBookmarkOutlined'
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import InsightsOutlined from '@mui/icons-material/InsightsOutlined'
import OndemandVideo from '@mui/icons-material/OndemandVideo'
import QuizOutlined from '@mui/icons-material/QuizOutlined'
import Stack from '@mui/material/Stack'
import { NO_VALUE } from '@/core/format'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { CapabilityCard } from '../content/CapabilityCard'
import { Note } from '../content/Note'
import { overviewNote } from './overview'
import type { TabProps } from './useTrainingAdmin'

/**
 * The first entry of a row is the key under which the overview's summary holds the count, so it
 * must match that field's name; as const keeps it a literal type that can index the summary. With
 * a summary of { assets: 4 }, Assets shows 4 and Quizzes shows 0.
 */
const FIGURES = [
  ['assets', 'Assets', 'External videos and documents'],
  ['quizzes', 'Quizzes', 'Reusable tests stored once'],
  ['collections', 'Collections', 'Reusable grouped content'],
  ['assignments', 'Assignments', 'Department and manual assignments'],
] as const

/**
 * A row holds the chip's label, its colour and the help text behind it. The label also serves as
 * the React key, so no two rows may share one.
 */
const MODEL = [
  ['Categories organize content', 'default', 'Categories help you organize and filter training content.'],
  ['Collections group reusable content', 'info', 'Collections group related videos, documents, and quizzes for reuse.'],
  [
    'Training Sets are what you assign',
    'primary',
    'Training Sets are the final programs assigned to employees or departments.',
  ],
] as const

/**
 * A row starts with the icon component itself and not with an element. The map below names it Icon
 * with a capital, because JSX would take a lower-case name for an HTML tag.
 */
const TOOLS = [
  [OndemandVideo, 'External video links', 'Use YouTube, Vimeo, Loom, Drive, or company-hosted URLs.'],
  [DescriptionOutlined, 'Training documents', 'Upload private training documents with controlled access.'],
  [QuizOutlined, 'Reusable quizzes', 'Create versioned quizzes and attach them to programs.'],
  [CollectionsBookmarkOutlined, 'Collections', 'Group related content and copy it into a set.'],
  [AssignmentIndOutlined, 'Assignments', 'Assign sets to departments or employees safely.'],
  [InsightsOutlined, 'Progress', 'Review completion status and quiz outcomes.'],
] as const

export function OverviewTab({ admin }: TabProps) {
  // Undefined until a load has succeeded, which the cards show as NO_VALUE. A loaded overview that
  // lacks a count shows 0 instead, so "not known" and "none" stay apart.
  const overview = admin.overview.data
  return (
    <Stack spacing={3}>
      {overview && (
        <Note>
          {overviewNote(overview)} Hosted video upload remains disabled; use external video links for production
          training videos.
        </Note>
      )}
      <Section title="Training summary">
        <StatGrid>
          {FIGURES.map(([key, label, hint]) => (
            <StatCard
              key={key}
              label={label}
              hint={hint}
              value={overview ? (overview.summary?.[key] ?? 0) : NO_VALUE}
            />
          ))}
        </StatGrid>
      </Section>
      <Section title="Training model">
        <Row sx={{ columnGap: 2 }}>
          {MODEL.map(([label, color, help]) => (
            <Row key={label} sx={{ gap: 0.25 }}>
              <StatusChip label={label} color={color} />
              <HelpTip about={label}>{help}</HelpTip>
            </Row>
          ))}
        </Row>
      </Section>
      <Section title="Available now" description="Core training tools managers can use today.">
        <AutoGrid min={320}>
          {TOOLS.map(([Icon, title, text]) => (
            <CapabilityCard
              key={title}
              icon={<Icon />}
              title={title}
              text={text}
              status={<StatusChip color="success" label="Available" />}
            />
          ))}
        </AutoGrid>
      </Section>
      <Section title="Coming later">
        <CapabilityCard
          icon={<OndemandVideo />}
          title="Hosted video upload"
          status={<StatusChip color="warning" label="Disabled" />}
          text={
            overview?.capabilities?.hosted_video_message ||
            'Hosted upload is disabled for this release. Use external video links.'
          }
        />
      </Section>
    </Stack>
  )
}
