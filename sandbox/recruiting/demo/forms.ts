/*
 * Holds the questions of the demo forms in a compact notation and expands them into template
 * fields. The sections' order and the order within them become the order of the flat list. Keys
 * and option values recur in the answers that the seeding writes, so a change to one needs the
 * same change there.
 */
import type { FormField, FormFieldConfig } from '@/recruiting/forms/formTemplate'

/**
 * Positions matter: what is left out at the end means an optional field with an empty config.
 */
export type DemoField = [key: string, label: string, type: string, isRequired?: boolean, config?: FormFieldConfig]

/**
 * The section's name moves from the object's key onto its fields: `reference_email` comes out with
 * the section "A reference", `is_required` false and an empty config.
 */
export const fieldsOf = (sections: Record<string, DemoField[]>): Partial<FormField>[] =>
  Object.entries(sections).flatMap(([section, fields]) =>
    fields.map(([key, label, type, is_required = false, config = {}]) => ({
      section,
      key,
      label,
      type,
      is_required,
      config,
    })),
  )

/**
 * Derives the stored value from the label: "Every other week" becomes `every_other_week`.
 * Rewording a label therefore changes the value, and two labels that differ only in punctuation
 * would collide.
 */
const options = (...labels: string[]): FormFieldConfig => ({
  options: labels.map((label, order_index) => ({
    value: label.toLowerCase().replace(/\W+/g, '_'),
    label,
    order_index,
  })),
})

/** One field of each of the eleven types. */
export const interviewFields = fieldsOf({
  'Your craft': [
    ['candidate_name', 'Candidate Name', 'text', true],
    ['current_studio', 'Where you work now', 'text', false, { max_length: 80 }],
    ['years_experience', 'Years of experience', 'number', true],
    ['level', 'Your level', 'select', true, options('Apprentice', 'Junior', 'Senior', 'Master')],
    ['specialties', 'What you love doing', 'checkbox', false, options('Cutting', 'Colour', 'Curly hair', 'Barbering')],
    [
      'proud_of',
      'Tell us about a piece of work that you are proud of',
      'textarea',
      false,
      { helper_text: 'A few sentences are plenty.' },
    ],
    ['portfolio', 'Portfolio', 'file', false, { helper_text: 'A link to pictures of your work.' }],
  ],
  Practicalities: [
    ['weekends', 'Can you work on Saturdays?', 'radio', true, options('Every week', 'Every other week', 'Rarely')],
    ['start_date', 'Earliest start', 'date', false, { helper_text: 'For example 2027-03-01.' }],
    ['may_work', 'I am allowed to work in Canada', 'checkbox_single', true],
  ],
  'A reference': [
    ['reference_email', 'Their email', 'email'],
    ['reference_phone', 'Their phone', 'phone'],
  ],
})

/**
 * The options here are plain texts rather than objects, so the seeded answers repeat them word for
 * word, such as "1-2 weeks".
 */
export const applicationFields = fieldsOf({
  Experience: [
    ['years_experience', 'Years of experience', 'number', true],
    ['primary_skills', 'What you are good at', 'textarea', true, { helper_text: 'Separate skills with commas.' }],
  ],
  Availability: [
    ['availability', 'When could you start?', 'select', true, { options: ['Immediately', '1-2 weeks', '1 month'] }],
    [
      'days',
      'Days that suit you',
      'multi_select',
      false,
      { options: ['Weekdays', 'Evenings', 'Saturdays', 'Sundays'] },
    ],
  ],
})

/**
 * Keep the order: they are inserted as listed, and a seeded invitation refers to its
 * questionnaires by the ids 1 and 2.
 */
export const questionnaires = [
  { name: 'Trade certificate', description: 'A photo or a PDF of your certificate or registration.' },
  {
    name: 'Allergy and health declaration',
    description: 'We work with colour and essential oils. Tell us what to keep away from you.',
    form_kind: 'doctor',
  },
  { name: 'Immunization record', description: 'For those who give treatments.', form_kind: 'doctor' },
]
