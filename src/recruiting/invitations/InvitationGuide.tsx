/*
 * Holds the help texts for inviting candidates and shows them behind a button. The main sections
 * go to HelpButton as data, while the sample email and the closing section are passed to it as
 * children.
 */
import { CodeBlock } from '@/core/ui/CodeBlock'
import { Guide, type GuideSection, HelpButton } from '@/core/ui/dialogs/HelpDrawer'

/**
 * The last entry is a title without text, steps or points. What it announces is the EXAMPLE that
 * InvitationGuide passes as a child, so new sections belong before it.
 */
const sections: GuideSection[] = [
  { text: 'An invitation gives somebody a personal link where they choose a time and tell you about themselves.' },
  {
    title: 'Step-by-step',
    steps: [
      '<strong>Select a profession.</strong> It decides which details are asked for and which email you start from.',
      '<strong>Complete the highlighted fields.</strong> Those with an asterisk are needed before you can send.',
      '<strong>Set the candidate experience.</strong> Pick the form that opens behind the link.',
      '<strong>Choose candidate document upload.</strong> Hide it, offer it, or require a resume.',
      '<strong>Tailor the message.</strong> Variables in braces are filled in when the email is sent.',
      '<strong>Check the Candidate will see card.</strong> Open "Candidate preview" for a summary of what is asked.',
      '<strong>Preview and send.</strong> Afterwards you can copy the link and pass it on yourself.',
    ],
  },
  {
    title: 'Helpful reminders',
    points: [
      'The required fields change with the profession.',
      'Save Defaults keeps your contact details in this browser.',
      'When no active form exists, the actions near the form choice create one.',
      "Document uploads follow your company's storage and antivirus limits.",
      'Send without form keeps only the booking and the basic intake.',
      'Reminders go through the Send Reminder panel on this page.',
    ],
  },
  { title: 'Quick example' },
]

/**
 * The names in braces stay as they are, since a template literal evaluates only braces that follow
 * a dollar sign. Line breaks and leading spaces are part of the text, so indenting these lines
 * would change the sample.
 */
const EXAMPLE = `Subject: Interview Invitation - {job_title}

Hello {candidate_name},
I am {recruiter_name} and would like to meet you.
We at {sender_company_name} enjoyed your application.
Choose a time here: {booking_link}`

/**
 * Kept apart from the other sections so that it can follow the example, in a Guide of its own.
 */
const closing = [{ title: 'Need help?', text: 'Contact support if you would like another profession to be added.' }]

export const InvitationGuide = () => (
  <HelpButton label="Help / Examples" title="Invitation Guide" closeText="Close Guide" sections={sections}>
    <CodeBlock>{EXAMPLE}</CodeBlock>
    <Guide sections={closing} />
  </HelpButton>
)
