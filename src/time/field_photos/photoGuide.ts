/*
 * Holds the help texts for the field photos page as plain data, without any logic. Sections are
 * listed in reading order, and a section may do without a title, as the introduction does.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * The guide below words its advice on blocked photos separately, so a change of that advice has to
 * be made in both places.
 */
export const BLOCKED_ADVICE = 'Blocked by security check. Ask the employee to upload another photo or remove this one.'

/**
 * These texts quote labels that are defined elsewhere: "Ready", "Blocked" and "Security check in
 * progress" come from readinessOptions, and "Archived" from archiveOptions. Renaming one there
 * leaves the guide out of step.
 */
export const fieldPhotoGuideSections: GuideSection[] = [
  {
    text: 'Use this page to review shift-linked proof photos, check security readiness, and manage storage without leaving the manager dashboard.',
  },
  {
    title: 'What Field Photos is for',
    points: [
      'Employees upload proof-of-work photos from their shift cards in My Time.',
      'Photos are grouped by employee and shift, so one shift session stays easy to review.',
      'Use the gallery to open a larger preview and move through all photos in the session.',
    ],
  },
  {
    title: 'Security status',
    points: [
      'Security check in progress means the photo is uploaded but not available to open yet.',
      'Ready means the photo passed the security check and can be previewed or downloaded.',
      'Blocked means the file was stopped by security scanning. Ask the employee to upload another photo.',
    ],
  },
  {
    title: 'Finding photos faster',
    points: [
      'Filter by department, employee, date period, readiness, location, or archived status.',
      'Photos opened from a shift are automatically filtered to that shift. Use Clear to return to all photos.',
      'Open shift takes you back to the related shift context when you need scheduling details.',
    ],
  },
  {
    title: 'Archive and delete',
    points: [
      'Archive hides a photo from the active view but keeps it available in the Archived filter.',
      'Delete removes the photo row and stored image.',
      'Employees can delete their own uploaded photos if they need to correct a mistake and upload again.',
    ],
  },
]
