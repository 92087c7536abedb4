/*
 * Holds the wording and the fields of the intake sections as plain data, without logic. The
 * contact and experience heads stand apart from their fields because the full form here and the
 * recommended templates put different field lists under them. The section list is one complete
 * form, whereas the record by profession gives only the extra questions for a shorter one. The
 * order in the arrays becomes the order of the questions.
 */
import type { FormFieldConfig, FormFieldType } from './formTemplate'

interface IntakeFieldDefinition {
  /**
   * Goes unchanged into the flattened field, so renaming a key makes new templates ask the
   * question under another name.
   */
  key: string
  label: string
  type: FormFieldType
  /**
   * Left out means optional: flattening turns a missing value into false.
   */
  is_required?: boolean
  /**
   * Left out becomes {} when flattened. The select and multi_select fields below keep their
   * options in it.
   */
  config?: FormFieldConfig
}

export interface IntakeSectionDefinition {
  /**
   * Dropped when a section goes into a template's schema, which keeps only the title, the
   * description and the fields.
   */
  key: string
  /**
   * After flattening, this title is all that ties a field to its section, so two sections of one
   * form need different titles to stay apart.
   */
  title: string
  description: string
  /**
   * Read-only because one array can sit in several templates at once, as the base contact fields
   * do.
   */
  fields: readonly IntakeFieldDefinition[]
}

/**
 * The recommended templates put this behind the profession's label, once after "questionnaire."
 * and once after a colon, so it has to read as a sentence of its own.
 */
export const intakeFormDescription =
  'Complete this form so our team has the details we need to continue the conversation.'

/**
 * Has no fields and is therefore no complete section until it is spread into an object that adds
 * them.
 */
export const contactSectionHead = {
  key: 'contact',
  title: 'Contact information',
  description: 'Tell us how we can reach you.',
}

export const experienceSectionHead = {
  key: 'experience',
  title: 'Experience overview',
  description: 'Share a quick snapshot of your background.',
}

/**
 * Used whole for the profession hr_recruiting, in place of the base sections that the others get.
 * Flattening numbers the fields across the sections: contact takes 0 to 3, work_authorization 4,
 * years_experience 5 and relevant_experience 6. A field inserted early therefore moves the index
 * of each one behind it.
 */
export const hrRecruitingIntakeSections: IntakeSectionDefinition[] = [
  {
    ...contactSectionHead,
    fields: [
      { key: 'full_name', label: 'Full Name', type: 'text', is_required: true },
      { key: 'email', label: 'Email Address', type: 'email', is_required: true },
      { key: 'phone', label: 'Phone Number', type: 'phone' },
      { key: 'location', label: 'Location', type: 'text' },
    ],
  },
  {
    key: 'eligibility',
    title: 'Work authorization',
    description: 'Let us know your current work authorization status.',
    fields: [
      {
        key: 'work_authorization',
        label: 'Work authorization',
        type: 'select',
        is_required: true,
        config: {
          options: [
            'Citizen/PR',
            'US Citizen',
            'US Permanent Resident (Green Card)',
            'H-1B',
            'TN',
            'OPT/CPT',
            'Open WP',
            'Employer-specific WP',
            'Requires sponsorship',
          ],
        },
      },
    ],
  },
  {
    ...experienceSectionHead,
    fields: [
      { key: 'years_experience', label: 'Years of Experience', type: 'number' },
      { key: 'relevant_experience', label: 'Relevant experience summary', type: 'textarea' },
    ],
  },
  {
    key: 'skills',
    title: 'Skills',
    description: 'Highlight your core skills and tools.',
    fields: [
      { key: 'primary_skills', label: 'Primary skills (comma-separated)', type: 'text', is_required: true },
      { key: 'tools_technologies', label: 'Tools or technologies', type: 'text' },
    ],
  },
  {
    key: 'preferences',
    title: 'Preferences',
    description: 'Share your availability and work preferences.',
    fields: [
      {
        key: 'availability',
        label: 'Availability',
        type: 'select',
        is_required: true,
        config: { options: ['Immediately', '1-2 weeks', '1 month', 'Flexible'] },
      },
      {
        key: 'employment_type_preference',
        label: 'Employment type preference',
        type: 'multi_select',
        is_required: true,
        config: { options: ['Full-time', 'Part-time', 'Contract', 'Temporary', 'Casual/On-call', 'Seasonal'] },
      },
      {
        key: 'work_arrangement_preference',
        label: 'Work arrangement preference',
        type: 'select',
        is_required: true,
        config: { options: ['On-site', 'Hybrid', 'Remote'] },
      },
    ],
  },
  {
    key: 'compensation',
    title: 'Compensation',
    description: 'Optional compensation expectations.',
    fields: [{ key: 'expected_pay', label: 'Expected pay', type: 'text' }],
  },
  {
    key: 'links',
    title: 'Links',
    description: 'Share a profile or portfolio link.',
    fields: [{ key: 'linkedin_or_portfolio', label: 'LinkedIn or portfolio link', type: 'text' }],
  },
]

/** What a profession's recommended template asks in a third section; other professions have none. */
export const roleSpecificIntakeFields: Record<string, IntakeFieldDefinition[] | undefined> = {
  salon: [
    { key: 'service_menu', label: 'Service specialties', type: 'textarea' },
    { key: 'licenses_certifications', label: 'Licenses or certifications', type: 'textarea', is_required: true },
    { key: 'product_preferences', label: 'Preferred product lines', type: 'text' },
  ],
  real_estate: [
    { key: 'license_details', label: 'Real estate license(s) and markets', type: 'textarea', is_required: true },
    { key: 'property_focus', label: 'Property focus (residential, commercial, etc.)', type: 'text' },
    { key: 'volume_summary', label: 'Recent sales / leasing volume', type: 'textarea' },
  ],
  notary: [
    { key: 'commission_details', label: 'Commission details', type: 'textarea', is_required: true },
    { key: 'service_area', label: 'Service area', type: 'text' },
    { key: 'special_services', label: 'Special services (loan signings, etc.)', type: 'textarea' },
  ],
}
