// The texts that an invitation can carry, and which of them each profession is asked for.

const FIELD_NAMES = [
  'recruiterName',
  'recruiterEmail',
  'recruiterPhone',
  'customSignature',
  'additionalMessage',
  'companyLogo',
  'companyWebsite',
  'companyAddress',
  'senderCompanyName',
  'companyName',
  'jobTitle',
  'location',
  'duration',
  'primarySkills',
  'mandatorySkills',
  'secondarySkills',
  'teacherName',
  'parentName',
  'studentName',
  'coachName',
  'clientName',
  'therapistName',
  'counselorName',
  'doctorName',
  'patientName',
  'cleanerName',
  'photographerName',
  'studioName',
  'consultantName',
  'advisorName',
  'lawFirmName',
  'lawyerName',
  'agentName',
  'stylistName',
  'salonName',
  'tutorName',
  'plannerName',
  'contractorName',
  'supportTechName',
  'technicianName',
  'notaryName',
  'candidateName',
  'candidateEmail',
] as const

/**
 * Derived from the list, so a name added there becomes a valid field here, in the empty form and
 * in the tables typed by it.
 */
export type InvitationFieldName = (typeof FIELD_NAMES)[number]
/**
 * Holds a string for every name, never undefined, which is why code elsewhere can call trim on a
 * field without a check.
 */
export type InvitationFormFields = Record<InvitationFieldName, string>

/**
 * Object.fromEntries loses the exact keys, hence the cast; it holds because each listed name gets
 * an entry. This one object is shared, so spread it into a new one instead of changing it.
 */
export const emptyInvitationFields = Object.fromEntries(FIELD_NAMES.map((name) => [name, ''])) as InvitationFormFields

/** Whom an invitation is for: never taken over from the one before, nor from saved defaults. */
export const emptyInvitee = {
  candidateName: '',
  candidateEmail: '',
  clientName: '',
  patientName: '',
  parentName: '',
  studentName: '',
} satisfies Partial<InvitationFormFields>

/** The use case that invites straight to an interview slot, without an intake form. */
export const DIRECT_PROFESSION = 'custom'

/** The one profession whose invitations carry questionnaires; also their `form_kind`. */
export const QUESTIONNAIRE_PROFESSION = 'doctor'

/**
 * The keys are plain strings, so a misspelled profession compiles. Partial makes each lookup
 * possibly undefined, which forces callers to provide a fallback.
 */
export type ByProfession<Entry> = Partial<Record<string, Entry>>

/**
 * A headed block of inputs. The keys of inputs say which fields it has, and other code reads them
 * for more than display.
 */
export interface InputGroup {
  heading: string
  /** Labels by field, in the order shown. */
  inputs: Partial<InvitationFormFields>
}

/**
 * Appends the sender's address after the given inputs, so it is shown last. For photographer the
 * order becomes photographerName, studioName, recruiterEmail.
 */
const withEmail = (heading: string, inputs: InputGroup['inputs']): InputGroup => ({
  heading,
  inputs: { ...inputs, recruiterEmail: 'Your Email' },
})

/**
 * One object serves both fitness_coach and coach_life, so a change to it reaches both.
 */
const coach = withEmail('Coach Info', { coachName: 'Coach Name' })
const advisor = withEmail('Advisor Info', { advisorName: 'Advisor Name' })

/**
 * The inputs about whoever invites. invitationStorage builds its list of saved fields from the
 * keys here, so an input added to any group is also kept in the browser, unless emptyInvitee
 * blanks it. That happens to the tutor's studentName: it is an input here, but is stored as an
 * empty string.
 */
export const invitationSenderFields: ByProfession<InputGroup> = {
  recruiter: {
    heading: 'Company & sender details',
    inputs: {
      recruiterName: 'Your Name',
      recruiterEmail: 'Your Email',
      recruiterPhone: 'Phone Number',
      senderCompanyName: 'Your Company Name',
      companyName: 'Target Company Name',
      companyWebsite: 'Your Company Website',
      companyAddress: 'Your Company Address',
      companyLogo: 'Company Logo URL',
    },
  },
  teacher: withEmail('Teacher Info', { teacherName: 'Teacher Name' }),
  fitness_coach: coach,
  coach_life: coach,
  therapist: withEmail('Therapist Info', { therapistName: 'Therapist Name' }),
  doctor: withEmail('Doctor Info', { doctorName: 'Doctor Name' }),
  photographer: withEmail('Photographer Info', { photographerName: 'Photographer Name', studioName: 'Studio Name' }),
  consultant: withEmail('Consultant Info', { consultantName: 'Consultant Name' }),
  lawyer: withEmail('Lawyer Info', { lawyerName: 'Lawyer Name', lawFirmName: 'Law Firm Name' }),
  real_estate: withEmail('Agent Info', { agentName: 'Agent Name' }),
  salon: withEmail('Stylist Info', { stylistName: 'Stylist Name', salonName: 'Salon Name' }),
  tax_advisor: advisor,
  financial_advisor: advisor,
  tutor: withEmail('Tutor Info', { tutorName: 'Tutor Name', studentName: 'Student Name' }),
  event_planner: withEmail('Planner Info', { plannerName: 'Planner Name' }),
  contractor: withEmail('Contractor Info', { contractorName: 'Contractor Name' }),
  it_support: withEmail('Support Tech Info', { supportTechName: 'Support Tech Name' }),
  repair_service: withEmail('Technician Info', { technicianName: 'Technician Name' }),
  counselor: withEmail('Counselor Info', { counselorName: 'Counselor Name' }),
  notary: withEmail('Notary Info', { notaryName: 'Notary Name' }),
  cleaning: { heading: 'Cleaning Service Info', inputs: { cleanerName: 'Cleaner Name', companyName: 'Company Name' } },
  custom: withEmail('Your Info', { recruiterName: 'Your Name' }),
}

/**
 * The inputs about the occasion and the invited person. A clientName input has a second effect:
 * withShownClientName then uses the typed client name, whereas without one the candidate's name
 * takes its place. Professions without an entry have no extra group.
 */
export const invitationExtraFields: ByProfession<InputGroup> = {
  recruiter: {
    heading: 'Job Info',
    inputs: {
      jobTitle: 'Job Title',
      location: 'Location',
      duration: 'Contract Duration',
      primarySkills: 'Primary Skills',
      mandatorySkills: 'Mandatory Skills',
      secondarySkills: 'Secondary Skills',
      additionalMessage: 'Additional Message (optional)',
      customSignature: 'Custom Signature',
    },
  },
  teacher: {
    heading: 'Teacher/Parent Meeting Info',
    inputs: { parentName: 'Parent Name', studentName: 'Student Name' },
  },
  fitness_coach: { heading: 'Coach/Client Info', inputs: { clientName: 'Client Name' } },
  therapist: { heading: 'Therapy Info', inputs: { clientName: 'Client Name' } },
  doctor: { heading: 'Patient/Doctor Info', inputs: { patientName: 'Patient Name' } },
  photographer: { heading: 'Photography Info', inputs: { clientName: 'Client Name' } },
}

/**
 * Fields that are not listed have no number of rows, so a lookup gives undefined.
 */
export const multilineRows: Partial<Record<InvitationFieldName, number>> = {
  primarySkills: 2,
  mandatorySkills: 2,
  secondarySkills: 2,
  additionalMessage: 2,
  customSignature: 6,
}

/**
 * Only what is particular to each profession; the candidate's name and address are added by
 * invitationRequiredFields and need not be repeated. The order here is the order in which missing
 * fields are named to the user.
 */
const ownRequiredFields: ByProfession<InvitationFieldName[]> = {
  recruiter: ['recruiterName', 'recruiterEmail', 'senderCompanyName', 'jobTitle', 'companyName'],
  teacher: ['teacherName', 'parentName'],
  fitness_coach: ['coachName'],
  coach_life: ['coachName'],
  therapist: ['therapistName'],
  doctor: ['doctorName', 'patientName'],
  photographer: ['photographerName', 'studioName'],
  consultant: ['consultantName'],
  lawyer: ['lawyerName'],
  real_estate: ['agentName'],
  salon: ['stylistName', 'salonName'],
  tax_advisor: ['advisorName'],
  financial_advisor: ['advisorName'],
  tutor: ['tutorName'],
  event_planner: ['plannerName'],
  contractor: ['contractorName'],
  it_support: ['supportTechName'],
  repair_service: ['technicianName'],
  counselor: ['counselorName'],
  notary: ['notaryName'],
  cleaning: ['cleanerName', 'companyName'],
  custom: ['recruiterName'],
}

export function invitationRequiredFields(profession: string): InvitationFieldName[] {
  const own = ownRequiredFields[profession]
  // The copy keeps the table itself unchanged. A profession that has no entry gets an empty list,
  // without even the candidate's fields, and missingFieldsText then checks the address on its own.
  return own ? [...own, 'candidateName', 'candidateEmail'] : []
}

/** What has to be typed before the invitation can go; nothing when all is there. */
export function missingFieldsText(fields: InvitationFormFields, profession: string): string | undefined {
  // Blanks count as nothing: a field holding only spaces is reported as missing.
  const missing = invitationRequiredFields(profession).filter((name) => !fields[name].trim())
  // Lists the field names, not the labels of the inputs. For salon with stylist and salon filled
  // in, it ends in "candidateName, candidateEmail".
  if (missing.length > 0) return `Please fill all required fields: ${missing.join(', ')}`
  // Takes effect for professions without a list, such as "general" in the tests; for the others
  // candidateEmail was already among the names checked above.
  return fields.candidateEmail.trim() ? undefined : 'Candidate Email is required to send an invitation.'
}
