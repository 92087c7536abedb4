/*
 * Draws a list of guide topics with dividers between them. Each topic is a title with a status
 * chip, then its text and points, then any closing paragraphs and note. Guides supply only data in
 * the shape of LeaveGuideTopic and leave the layout to this code.
 */
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { Guide, type GuideSection } from '@/core/ui/dialogs/HelpDrawer'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { Note } from '../settingsParts'

export interface LeaveGuideTopic extends Pick<GuideSection, 'text' | 'points'> {
  /**
   * Also the React key in LeaveGuide, so it must be unique within a list.
   */
  title: string
  /** The words of the chip beside the title. */
  status: string
  tone?: StatusColor
  /** Paragraphs that follow the list. */
  after?: readonly string[]
  note?: string
}

/**
 * The chip styles let a long status wrap over several lines; the height grows with it but never
 * drops below 24 pixels.
 */
const LeaveGuideSection = ({ title, status, tone, text, points, after, note }: LeaveGuideTopic) => (
  <Stack
    spacing={1}
    sx={{ '& .MuiChip-root': { height: 'auto', minHeight: 24 }, '& .MuiChip-label': { whiteSpace: 'normal' } }}
  >
    <Row>
      <Heading variant="subtitle1">{title}</Heading>
      <StatusChip label={status} color={tone} />
    </Row>
    <Guide sections={[{ text, points }]} />
    {after && <Guide sections={[{ text: after }]} />}
    {note && <Note>{note}</Note>}
  </Stack>
)

export const LeaveGuide = ({ topics }: { topics: readonly LeaveGuideTopic[] }) => (
  <Stack spacing={2} divider={<Divider />}>
    {topics.map((topic) => (
      <LeaveGuideSection key={topic.title} {...topic} />
    ))}
  </Stack>
)
