/*
 * Builds the help drawer of the training workspace from fixed texts, apart from the document
 * limits, which the caller passes in. It leads from the order of work through one worked example
 * to the rules on uploads and the remaining notes.
 */
import Divider from '@mui/material/Divider'
import { Guide, type GuideSection, HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { Note } from '../content/Note'
import type { DocumentLimits } from './overview'

/**
 * The numbers are part of the titles, so a step put in between means renumbering those after it.
 */
const STEPS: GuideSection[] = [
  {
    title: '1. Build your content',
    text: 'Create external videos and documents in Library. Create reusable quizzes in Quizzes.',
  },
  { title: '2. Organize content', text: 'Use Categories to label content by team, location, policy, or workflow.' },
  {
    title: '3. Reuse content',
    text: 'Create Collections when several videos, documents, and quizzes belong together.',
  },
  {
    title: '4. Build assignable programs',
    text: 'Create Training Sets and add individual items or copy a Collection into the set.',
  },
  { title: '5. Assign training', text: 'Assign Training Sets to departments or individual employees.' },
  {
    title: '6. Employee completion',
    text: 'Employees complete assigned items from My Training. Status stays Not started, In progress, or Completed.',
  },
]

const EXAMPLE: GuideSection = {
  title: 'Real-life example',
  text: 'For new hires, use the category New Hire and add a welcome video, a safety PDF and an HR quiz. Group the three into a collection, copy the collection into a training set for the first week, and assign that set to the department in which new employees start.',
}

/**
 * These points state how the workspace behaves, so a change to copying, archiving or hosted upload
 * has to be repeated here.
 */
const NOTES: GuideSection = {
  title: 'Important notes',
  points: [
    'Hosted video upload is shown but disabled in this release.',
    'Collections copy into Training Sets. They do not stay linked after copying.',
    'Archive library assets instead of hard-deleting them, so existing training history stays readable.',
    'Live session items are placeholders only; no attendance workflow is active.',
  ],
}

/** The "How it works" button with its drawer. */
export function TrainingGuide({ limits }: { limits: DocumentLimits }) {
  // Put together on render and not beside the other sections, because the limits arrive as a prop.
  // Their text opens the paragraph, so it has to read as a complete sentence.
  const uploads = {
    title: 'Document uploads',
    text: `${limits.text} Documents stay private and download through Korvanta access controls.`,
  }
  return (
    <HelpButton label="How it works" title="Training help" subtitle="Build content, group it, then assign it.">
      <Note>Categories organize content. Collections group reusable content. Training Sets are what you assign.</Note>
      <Guide sections={STEPS} />
      <Divider />
      <Guide sections={[EXAMPLE]} />
      <Divider />
      <Guide sections={[uploads, NOTES]} />
    </HelpButton>
  )
}
