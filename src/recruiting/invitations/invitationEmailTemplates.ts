// The e-mail with which each profession's invitation starts. The back end fills the placeholders.
import type { InvitationEmailText } from './emailText'
import type { ByProfession } from './invitationFields'

/**
 * The opening breaks off at the colon because the link has to follow it. {candidate_name} and
 * {profession_label} are names under which templateVariables supplies values; renaming one here
 * alone would leave the braces standing wherever fillPlaceholders fills the text. The line breaks
 * between the backticks belong to the message, so indenting these lines would indent the e-mail
 * too.
 */
const GENERIC_OPENING = `Hello {candidate_name},

Thank you for your interest in our {profession_label} opportunity. To help us move forward, please complete your profile and choose a time that works for you:`
/**
 * This starts with the placeholder itself and no line break, so whoever joins it to the opening
 * decides the gap above the link: two breaks in the preview body, one in the e-mail.
 * templateVariables yields no booking_link, so fillPlaceholders leaves {booking_link} as written
 * when it gets that result alone.
 */
const GENERIC_ENDING = '{booking_link}\n\nWe look forward to speaking with you.'

/** These two stand in the previews while the subject or the body is empty. */
export const genericInvitationSubject = "You're invited to complete your {profession_label} profile"
/**
 * Has no "Subject: " line, since the preview's subject is exported on its own. A blank line stands
 * between "works for you:" and {booking_link}.
 */
export const genericInvitationBody = `${GENERIC_OPENING}\n\n${GENERIC_ENDING}`

/**
 * Subject and body in one string: a line that begins with "Subject: ", a blank line, then the
 * text. professionEmail passes such strings to splitEmailText, which looks for that prefix, so it
 * has to stay. One line break precedes the link here, as in a letter without isLinkApart. A
 * profession with neither a saved e-mail nor a template of its own gets this text as well.
 */
export const genericInvitationEmail = `Subject: ${genericInvitationSubject}\n\n${GENERIC_OPENING}\n${GENERIC_ENDING}`

/**
 * The parts in which the professions differ. What they share, namely the "Subject: " prefix, the
 * sentence about choosing a time and {booking_link}, is added by the letter function, so an entry
 * cannot leave out the link. Placeholders in braces may stand in these parts and pass through
 * unchanged.
 */
interface Letter {
  /**
   * Without the "Subject: " prefix, which is put in front later. It has to stay on one line,
   * because whatever follows a line break would no longer belong to the subject line.
   */
  subject: string
  /**
   * The placeholder depends on whom the profession addresses: {parent_name} for a teacher,
   * {patient_name} for a doctor, {student_name} for a tutor, {client_name} elsewhere.
   * templateVariables gives client_name the invited person's display name when no client name was
   * typed.
   */
  greeting: string
  /**
   * May hold paragraphs of its own: the teacher's text has a blank line and a list with "\n"
   * between its items, and they are kept as they are.
   */
  invitation: string
  closing: string
  /** The sign-off and the signature's lines. */
  signed: string[]
  /**
   * Sets the link apart with a blank line. Left out, it counts as false and the link comes on the
   * very next line; tutor, counselor and notary set it.
   */
  isLinkApart?: boolean
}

/**
 * Joins six blocks with blank lines, while the signature's lines get single breaks so that they
 * stay together. For tax_advisor that gives "Subject: Schedule Your Tax Consultation", "Hello
 * {client_name},", the invitation, the sentence about the time with {booking_link} on the line
 * below, the closing, and last "Best regards," directly above "{advisor_name}". The subject block
 * must come first, in the same form as in genericInvitationEmail, because both are split by the
 * same function.
 */
const letter = ({ subject, greeting, invitation, closing, signed, isLinkApart }: Letter): InvitationEmailText =>
  [
    `Subject: ${subject}`,
    greeting,
    invitation,
    `Please choose a time that works for you:${isLinkApart ? '\n\n' : '\n'}{booking_link}`,
    closing,
    signed.join('\n'),
  ].join('\n\n')

/**
 * Keyed by the profession's key, the same one that the field tables use. A lookup may find
 * nothing, and professionEmail then turns to the generic e-mail; an e-mail that the user saved for
 * the profession takes precedence over the entry here. The placeholders are the snake_case forms
 * of field names, so doctorName fills {doctor_name}. They are plain text to the type checker: a
 * misspelled one compiles, and fillPlaceholders leaves it standing in the message.
 */
export const invitationEmailTemplates: ByProfession<InvitationEmailText> = {
  recruiter: genericInvitationEmail,
  custom: genericInvitationEmail,
  teacher: letter({
    subject: 'Invitation to Discuss {student_name} – Parent-Teacher Meeting with {teacher_name}',
    greeting: 'Dear {parent_name},',
    invitation:
      "I would like to invite you to a parent-teacher meeting about {student_name}'s progress, engagement in class, and the support we can give together.\n\nMeeting Details:\n- Teacher: {teacher_name}\n- Student: {student_name}",
    closing: 'Please add any topics you would like to discuss to the notes of your booking.',
    signed: ['Best regards,', '{teacher_name}', 'Classroom Teacher'],
  }),
  fitness_coach: letter({
    subject: 'Schedule Your Next Fitness Coaching Session',
    greeting: 'Hello {client_name},',
    invitation: "This is your coach, {coach_name}. Let's keep up the momentum with your next training session.",
    closing: 'Please add your goals and any injuries to the notes of your booking.',
    signed: ['Best regards,', '{coach_name}'],
  }),
  therapist: letter({
    subject: 'Book Your Next Therapy Session',
    greeting: 'Hello {client_name},',
    invitation: 'This is {therapist_name}. You are welcome to book your next therapy session whenever you feel ready.',
    closing: 'Please add anything you would like me to know to the notes of your booking.',
    signed: ['Take care,', '{therapist_name}'],
  }),
  doctor: letter({
    subject: 'Appointment Invitation with Dr. {doctor_name}',
    greeting: 'Dear {patient_name},',
    invitation: 'We invite you to book your next appointment with Dr. {doctor_name}.',
    closing: 'Please add the reason for your visit to the notes of your booking.',
    signed: ['Best regards,', 'Clinic Staff'],
  }),
  photographer: letter({
    subject: 'Book Your Photo Session with {photographer_name}',
    greeting: 'Hi {client_name},',
    invitation: 'This is {photographer_name} of {studio_name}. I would love to welcome you for a photo session.',
    closing: 'Please add your ideas for style and location to the notes of your booking.',
    signed: ['Best,', '{photographer_name}', '{studio_name}'],
  }),
  consultant: letter({
    subject: 'Book Your Consulting Session',
    greeting: 'Hello {client_name},',
    invitation: 'You are invited to a consulting session with {consultant_name}.',
    closing: 'Please add the questions you want to cover to the notes of your booking.',
    signed: ['Best regards,', '{consultant_name}'],
  }),
  lawyer: letter({
    subject: 'Schedule Your Legal Consultation',
    greeting: 'Dear {client_name},',
    invitation: '{lawyer_name} of {law_firm_name} invites you to a legal consultation.',
    closing: 'Please add a short outline of your matter to the notes of your booking.',
    signed: ['Kind regards,', '{lawyer_name}', '{law_firm_name}'],
  }),
  real_estate: letter({
    subject: 'Schedule Your Property Viewing or Consultation',
    greeting: 'Hello {client_name},',
    invitation: 'This is your agent, {agent_name}. I would be glad to meet you for a viewing or a consultation.',
    closing: 'Please add the properties or areas that interest you to the notes of your booking.',
    signed: ['Best wishes,', '{agent_name}'],
  }),
  salon: letter({
    subject: 'Book Your Next Appointment at {salon_name}',
    greeting: 'Dear {client_name},',
    invitation: 'This is {stylist_name} at {salon_name}. I would love to see you for your next beauty appointment.',
    closing: 'Please add the services you have in mind to the notes of your booking.',
    signed: ['Best,', '{stylist_name}', '{salon_name}'],
  }),
  tax_advisor: letter({
    subject: 'Schedule Your Tax Consultation',
    greeting: 'Hello {client_name},',
    invitation: 'You are invited to a tax consultation with {advisor_name}.',
    closing: 'Please add the tax years and questions concerned to the notes of your booking.',
    signed: ['Best regards,', '{advisor_name}'],
  }),
  financial_advisor: letter({
    subject: 'Book Your Financial Advisory Session',
    greeting: 'Dear {client_name},',
    invitation: 'You are invited to a financial advisory session with {advisor_name}.',
    closing: 'Please add the goals you would like to discuss to the notes of your booking.',
    signed: ['Kind regards,', '{advisor_name}'],
  }),
  tutor: letter({
    subject: 'Book Your Next Tutoring Session',
    greeting: 'Hello {student_name},',
    invitation: 'This is {tutor_name}. It is time to plan our next tutoring session.',
    closing: 'Please add the topics you want to work on to the notes of your booking.',
    signed: ['See you soon!', '{tutor_name}'],
    isLinkApart: true,
  }),
  event_planner: letter({
    subject: "Let's Plan Your Event – Book a Meeting",
    greeting: 'Hi {client_name},',
    invitation: "This is your planner, {planner_name}. Let's meet and start planning your event.",
    closing: 'Please add the date and the number of guests to the notes of your booking.',
    signed: ['Best,', '{planner_name}'],
  }),
  contractor: letter({
    subject: 'Schedule Your Consultation or Site Visit',
    greeting: 'Dear {client_name},',
    invitation: 'You are invited to an on-site consultation or a project meeting with {contractor_name}.',
    closing: 'Please add the address and an outline of the work to the notes of your booking.',
    signed: ['Best,', '{contractor_name}'],
  }),
  coach_life: letter({
    subject: 'Schedule Your Life Coaching Session',
    greeting: 'Hello {client_name},',
    invitation: 'This is your life coach, {coach_name}. I look forward to our next session.',
    closing: 'Please add what you would like to focus on to the notes of your booking.',
    signed: ['Warm regards,', '{coach_name}'],
  }),
  it_support: letter({
    subject: 'Book Your IT Support Session',
    greeting: 'Hi {client_name},',
    invitation: "This is {support_tech_name}. Let's look at your issue together in an IT support session.",
    closing: 'Please add your device and a description of the problem to the notes of your booking.',
    signed: ['Best,', '{support_tech_name}'],
  }),
  repair_service: letter({
    subject: 'Schedule Your Repair Appointment',
    greeting: 'Hello {client_name},',
    invitation: 'You are invited to book a repair appointment with {technician_name}.',
    closing: 'Please add a description of what needs repair to the notes of your booking.',
    signed: ['Thank you!', '{technician_name}'],
  }),
  counselor: letter({
    subject: 'Book Your Counseling Session',
    greeting: 'Dear {client_name},',
    invitation: 'This is {counselor_name}. You are welcome to book your next counseling session.',
    closing: 'Please add anything you would like to share beforehand to the notes of your booking.',
    signed: ['Sincerely,', '{counselor_name}'],
    isLinkApart: true,
  }),
  notary: letter({
    subject: 'Schedule Your Notary Appointment',
    greeting: 'Hello {client_name},',
    invitation: '{notary_name} invites you to a notary appointment.',
    closing: 'Please add the documents to be notarized to the notes of your booking.',
    signed: ['Best regards,', '{notary_name}'],
    isLinkApart: true,
  }),
  tattoo_piercing: letter({
    subject: 'Book Your Tattoo / Piercing Session at {studio_name}',
    greeting: 'Hi {client_name},',
    invitation: 'This is {artist_name} of {studio_name}. I would love to see you for your tattoo or piercing session.',
    closing: 'Please add your design ideas and references to the notes of your booking.',
    signed: ['Best,', '{artist_name}', '{studio_name}'],
  }),
  cleaning: letter({
    subject: 'Book Your Cleaning with {company_name}',
    greeting: 'Dear {client_name},',
    invitation: 'This is {cleaner_name}. Thank you for considering {company_name} for your cleaning.',
    closing: 'Please add any special instructions (pets, parking, access, priorities) to the notes of your booking.',
    signed: ['Best regards,', '{cleaner_name}', '{company_name}'],
  }),
}
