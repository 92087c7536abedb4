/*
 * Builds one proposed intake form for each listed profession when the module loads and serves them
 * from a map afterwards. A template holds its questions twice, nested by section in the schema and
 * flattened into one numbered list, both made from the same sections. The request body is derived
 * from the stored template and shares its schema and fields, so callers must not change what they
 * get.
 */
import { professionOptions } from '../shared/professions'
import { baseContactIntakeFields, baseExperienceIntakeFields } from './baseIntakeFields'
import type { FormField, FormTemplateBody } from './formTemplate'
import {
  contactSectionHead,
  experienceSectionHead,
  hrRecruitingIntakeSections,
  type IntakeSectionDefinition,
  intakeFormDescription,
  roleSpecificIntakeFields,
} from './intakeSectionDefinitions'

/**
 * A proposed field is not stored yet and so has no id; its type is carried in field_type.
 */
type FlattenedIntakeField = Omit<FormField, 'id' | 'type'>

/** The intake form that the application proposes to a business of one profession. */
export interface RecommendedIntakeTemplate {
  professionKey: string
  label: string
  name: string
  description: string
  emailSubject: string
  emailBody: string
  /**
   * Nested fields keep the property type, unlike those in the flat list, which use field_type.
   */
  schema: { title: string; description: string; sections: Omit<IntakeSectionDefinition, 'key'>[] }
  fields: FlattenedIntakeField[]
}

// The back end fills the placeholders when it sends the e-mail.
const EMAIL_SUBJECT = "You're invited to share your {profession_label} profile"
const EMAIL_BODY = `Hello {name},

Thank you for your interest in our {profession_label} opportunity. To help us move forward, please take a moment to share a few details.

Choose the time of your interview and start your profile here: {link}

We appreciate your time!
`

/**
 * Pairs each field with the title of its section first and numbers the joined list afterwards, so
 * the index runs on instead of restarting. With sections of two and three fields, the second one
 * begins at order_index 2.
 */
const flattenIntakeSections = (sections: IntakeSectionDefinition[]): FlattenedIntakeField[] =>
  sections
    .flatMap(({ title, fields }) => fields.map((field) => ({ ...field, section: title })))
    .map(({ section, key, label, type, is_required = false, config = {} }, order_index) => ({
      section,
      key,
      label,
      field_type: type,
      is_required,
      order_index,
      config,
    }))

/**
 * One profession has a full form of its own. The others get contact, experience and a third
 * section titled after their label; the filter at the end drops a section without fields, so a
 * profession with no extra questions gets no empty heading.
 */
function sectionsOf(professionKey: string, label: string): IntakeSectionDefinition[] {
  if (professionKey === 'hr_recruiting') return hrRecruitingIntakeSections
  return [
    { ...contactSectionHead, fields: baseContactIntakeFields },
    { ...experienceSectionHead, fields: baseExperienceIntakeFields },
    {
      key: 'role_specific',
      title: `${label} details`,
      description: 'A few specifics so we can match you with the right opportunities.',
      fields: roleSpecificIntakeFields[professionKey] ?? [],
    },
  ].filter(({ fields }) => fields.length > 0)
}

/**
 * The sections are worked out once and used for both the schema and the flat list, which keeps the
 * two in agreement. A label "Notary" would give the name "Notary candidate intake", which is the
 * schema's title too.
 */
function buildRecommendedIntakeTemplate(professionKey: string, label: string): RecommendedIntakeTemplate {
  const sections = sectionsOf(professionKey, label)
  const name = `${label} candidate intake`
  return {
    professionKey,
    label,
    name,
    description: `${label} questionnaire. ${intakeFormDescription}`,
    emailSubject: EMAIL_SUBJECT,
    emailBody: EMAIL_BODY,
    schema: {
      title: name,
      description: `${label}: ${intakeFormDescription}`,
      sections: sections.map(({ title, description, fields }) => ({ title, description, fields })),
    },
    fields: flattenIntakeSections(sections),
  }
}

/**
 * Keyed by the profession's value. If two options had the same value, the later one would win.
 */
const recommendedTemplates = new Map<string, RecommendedIntakeTemplate>(
  professionOptions.map(({ value, label }) => [value, buildRecommendedIntakeTemplate(value, label)]),
)

/** Nothing for a key outside the list of professions, such as "custom". */
export const recommendedTemplateFor = (professionKey: string) => recommendedTemplates.get(professionKey)

/** The request body that stores a profession's recommended template as the tenant's own. */
export function recommendedTemplatePayload(professionKey: string): FormTemplateBody | undefined {
  // An unknown key gives undefined, which the && below passes on, so callers must check for a
  // missing body before they send it.
  const template = recommendedTemplateFor(professionKey)
  return (
    template && {
      profession_key: professionKey,
      name: template.name,
      description: template.description,
      status: 'active',
      locale: 'en',
      email_subject: template.emailSubject,
      email_body: template.emailBody,
      schema: template.schema,
      fields: template.fields,
    }
  )
}
