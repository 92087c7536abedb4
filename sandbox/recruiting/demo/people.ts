/**
 * Supplies the invented people of the demo, with contact details computed from the name alone, so
 * that separate seeding steps arrive at the same candidate without sharing ids.
 */
export interface DemoPerson {
  name: string
  email: string
  phone: string
}

export const person = (name: string): DemoPerson => ({
  name,
  email: `${name.toLowerCase().replace(' ', '.')}@example.test`,
  phone: `+1 647 555 01${String((name.charCodeAt(0) * 7 + name.length * 13) % 100).padStart(2, '0')}`,
})

/**
 * The job is a slug that must exist among the seeded jobs. Other code reads these entries by
 * position, so new ones belong at the end.
 */
export type DemoApplicant = [name: string, job: string, daysAgo: number, stage: string, years: number, skills: string]

/** Those without skills have not handed in their form yet. */
export const applicants: DemoApplicant[] = [
  ['Lena Moreau', 'senior-stylist', 11, 'Interviewed', 9, 'Balayage, colour correction, precision cutting, mentoring'],
  ['Marcus Reid', 'senior-stylist', 10, 'Interview Scheduled', 7, 'Precision cutting, curly hair, barbering'],
  ['Yuki Sato', 'senior-stylist', 8, 'Applied', 6, 'Balayage, bridal styling, extensions'],
  ['Camille Roy', 'senior-stylist', 7, 'Approved', 12, 'Colour correction, balayage, precision cutting, curly hair'],
  ['Devon Clarke', 'senior-stylist', 5, 'Rejected', 1, 'Blow-dry, shampoo bar'],
  ['Ines Duarte', 'senior-stylist', 3, 'On hold', 4, 'Colour, keratin treatments'],
  ['Tariq Aziz', 'senior-stylist', 1, 'Applied', 0, ''],
  ['Greta Lund', 'registered-massage-therapist', 17, 'Offered', 8, 'Deep tissue, prenatal massage, sports massage'],
  ['Mateo Silva', 'registered-massage-therapist', 6, 'Applied', 3, 'Swedish massage, hot stone'],
  ['Bianca Ferri', 'front-desk-coordinator', 4, 'Interview Scheduled', 5, 'Scheduling, point of sale, French'],
  ['Owen Price', 'front-desk-coordinator', 2, 'Applied', 2, 'Retail, point of sale'],
  ['Lena Moreau', 'content-and-social-media', 2, 'Applied', 3, 'Short video, photography'],
  ['Nora Feld', 'evening-receptionist', 52, 'Placed', 2, 'Scheduling, point of sale'],
]
