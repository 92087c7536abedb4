/*
 * Holds a long article on hiring as static sections. It opens with the trouble of hiring from an
 * inbox, gives the whole route as a short list, and then walks through that route in detail:
 * posting, application, intake, review, interview, documents and conversion to an employee. File
 * scanning and the candidate dashboard are explained on the way, at the point where an applicant
 * first meets them. The closing section turns the route into a first exercise for the reader.
 * Nothing here runs or checks the process; the text only describes it.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The heading "One road, five steps" counts the five "- " entries below its lead-in, so adding or
 * removing one means changing the heading too. The later section on documents refers to "the same
 * security scan", which needs the résumé section before it, where a file can be downloaded once it
 * is marked ready and a blocked one stays blocked. In that documents section the lead-in ends with
 * "It holds:", so the four entries have to follow it directly; they end in semicolons, and the
 * last in a full stop. The ranking section leaves the decision to a person, a limit to keep when
 * editing it.
 */
export default [
  {
    heading: 'Hiring usually lives in an inbox',
    paragraphs: [
      'Most service businesses hire between other jobs. The posting goes up on a Monday, and by Friday the applications lie among supplier invoices and booking questions.',
      'Nobody is sure who has been answered. A résumé is forwarded twice, saved to a laptop and opened on a phone.',
      'The person you liked best accepts another offer, because the second interview was never booked.',
      'Korvanta keeps the whole road, from the posting to the employee record, beside the schedule that the new hire will join.',
    ],
  },
  {
    heading: 'One road, five steps',
    paragraphs: [
      'Every applicant takes the same road:',
      '- They find the job on your careers page and apply.',
      '- They fill in your intake form and upload a résumé.',
      '- You review, interview and ask for documents.',
      '- They sign and return what you asked for.',
      '- You turn the candidate into an employee.',
    ],
  },
  {
    heading: 'Write the posting once',
    paragraphs: [
      'A guided dialog takes you through the role, where and how it is worked, and what it pays.',
      'A posting stays a draft until you publish it, so a colleague can read it first.',
      'When the role is filled you close it, and its history of status changes stays with it.',
    ],
  },
  {
    heading: 'A job board under your own name',
    paragraphs: [
      'Published postings appear on your public careers page, where visitors can search them.',
      'Each job has an address of its own that you can share in a newsletter, on a social profile or on a card at the front desk.',
      'Close a posting and it leaves the board. There is no second copy to take down.',
    ],
  },
  {
    heading: 'Applying takes no account',
    paragraphs: [
      'The first form is short: a name, an e-mail address, an optional phone number and consent to the privacy policy.',
      'A small sum and a hidden field keep form-filling robots out.',
      'The applicant then continues to your intake form, on a link that is theirs alone.',
    ],
  },
  {
    heading: 'Ask what the job needs',
    paragraphs: [
      'A stylist, a tutor and a warehouse temp should not answer the same questions.',
      'Intake forms are templates that you build for each profession, from text fields, choices, dates and file uploads.',
      'Because everybody answers the same questions for the same role, you compare like with like.',
      'Ask only for what you will use. Every further question is personal data that you have to look after.',
    ],
  },
  {
    heading: 'Résumés are scanned before anyone opens them',
    paragraphs: [
      'A résumé is a file from a stranger, and opening files from strangers is how many small businesses meet their first virus.',
      'Every upload goes through a security scan, and its state is shown beside it.',
      'A file can be downloaded once it is marked ready. A blocked file stays blocked.',
      'Your staff no longer have to judge an attachment by its name.',
    ],
  },
  {
    heading: 'Candidates can see where they stand',
    paragraphs: [
      'Much of the mail in a hiring round asks one question: have you seen my application?',
      'Candidates sign in to their own dashboard with a link sent to their e-mail address, and find their applications there.',
      'Open document requests are listed in the same place, so nothing depends on finding an old message.',
    ],
  },
  {
    heading: 'Stages that the whole team can read',
    paragraphs: [
      'Each application carries a stage, and moving it on takes one choice.',
      "The candidate's profile gathers the intake answers, the résumé and your team's notes.",
      'Set a follow-up reminder, and the people involved get an e-mail when it is due.',
      'When somebody outside the team needs the list, download the applications as a CSV file.',
    ],
  },
  {
    heading: 'Ranking as a first pass',
    paragraphs: [
      'When a posting draws more applications than you can read in one sitting, you can ask for an AI ranking.',
      'Decide what the role requires before you look at it, so that the order does not decide for you.',
      'Use the ranking to choose where to begin reading. It knows only what applicants wrote, and it can be wrong.',
      'The decision stays with a person, who should read the application before making it.',
    ],
  },
  {
    heading: 'Interviews without the back and forth',
    paragraphs: [
      'Recruiters publish the times at which they are free.',
      "An invitation leads the candidate to those times, and the one they choose lands on the recruiter's calendar.",
      'Nobody proposes three slots by e-mail only to find all three gone by the reply.',
    ],
  },
  {
    heading: 'Documents go out and come back on one link',
    paragraphs: [
      "When you are ready to make an offer, send a document request from the candidate's profile. It holds:",
      '- a subject and a message of your own;',
      '- the files that you want signed;',
      '- a private upload page, on a link that expires;',
      '- the returned files, each behind the same security scan.',
    ],
  },
  {
    heading: 'From candidate to employee',
    paragraphs: [
      'Once the papers are back, convert the candidate to an employee instead of typing the name again.',
      'Give them a department and the rights that their role needs.',
      'Assign the training that you want finished before the first shift.',
      'From there they can be scheduled, clock in and be paid like everybody else.',
    ],
  },
  {
    heading: 'Where to begin',
    paragraphs: [
      'Pick the role that you hire for most often, and build its intake form.',
      'Publish one posting and apply to it yourself, from a phone.',
      'What felt slow to you will feel slow to a candidate. Shorten that, then share the link.',
    ],
  },
] satisfies BlogSection[]
