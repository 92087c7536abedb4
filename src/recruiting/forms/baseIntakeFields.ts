// The contact and experience fields with which every recommended candidate intake form begins.

interface BaseIntakeField {
  /**
   * Answers are stored under this key. `full_name`, `email` and `phone` are also in
   * `candidateIdentityFieldKeys`, so renaming one here would part it from that set.
   */
  key: string
  label: string
  /**
   * None of these types needs a list of options, so the entries carry no config.
   */
  type: 'text' | 'textarea' | 'email' | 'phone' | 'number'
  /**
   * Stated even when false, since `normalizeFormField` takes a missing flag as required.
   */
  is_required: boolean
}

export const baseContactIntakeFields: readonly BaseIntakeField[] = [
  { key: 'full_name', label: 'Full Name', type: 'text', is_required: true },
  { key: 'email', label: 'Email Address', type: 'email', is_required: true },
  { key: 'phone', label: 'Phone Number', type: 'phone', is_required: false },
]

export const baseExperienceIntakeFields: readonly BaseIntakeField[] = [
  { key: 'years_experience', label: 'Years of Experience', type: 'number', is_required: false },
  { key: 'experience_summary', label: 'Professional Summary', type: 'textarea', is_required: false },
  { key: 'availability', label: 'Availability / Schedule Preferences', type: 'textarea', is_required: false },
  { key: 'supporting_links', label: 'Links to resume, portfolio or profiles', type: 'text', is_required: false },
]
