/*
 * Describes the private tutor's template, written in the first person for somebody who works
 * alone. `pages` builds a short home page and an about page that carries the portrait, the
 * parents' questions and the call to book, and takes the catalog and contact pages from the shared
 * helpers. Of its arguments it uses only the picture function.
 */
import { section } from '../../public_site/demo/pageParts'
import { catalog, closing, contact, questions, ROUNDED, SERVICES, type TemplateDesign } from './design'

const subjects = [
  { icon: 'π', title: 'Mathematics', text: 'From fractions to calculus, without skipping the why.' },
  { icon: 'λ', title: 'Physics', text: 'Sketch it, estimate it, and only then calculate.' },
  { icon: 'A+', title: 'Study skills', text: 'Notes, revision and calm on the day.' },
]

/**
 * A radius of 24 passes the limit of 20, so buttons get 999 and become fully round while cards
 * keep 24. `ROUNDED` isn't the serif stack, so the main heading weighs 800.
 */
export const privateTutor: TemplateDesign = {
  key: 'private-tutor',
  name: 'Private Tutor',
  versions: ['1.0.0'],
  theme_key: 'modern',
  theme_id: 1,
  thumbnail: 'homework-sunrise',
  tagline: 'One student, one hour, one thing understood.',
  look: {
    accent: '#b8492c',
    second: '#4c7055',
    ink: '#3a2620',
    body: '#5b463e',
    ground: '#fffbf2',
    band: '#fdeccd',
    headingFont: ROUNDED,
    radius: 24,
    menu: 'pill',
  },
  pages(picture) {
    const home = [
      section('heroSplit', {
        heading: 'The moment it clicks',
        subheading: 'One-to-one lessons in math and science.',
        ctaText: 'Book a lesson',
        ctaLink: SERVICES,
        image: picture('homework-sunrise'),
      }),
      section('cultureValues', { title: 'What I teach', items: subjects }),
    ]
    // The section takes a list of items, so this single one is wrapped in an array below.
    const teacher = {
      eyebrow: 'Your tutor',
      title: 'One student at a time',
      body: 'Tell parents who you are, and how you teach.',
      imageUrl: picture('portrait-woman-glasses-curly-sunrise-tutor'),
      imageAlt: 'Portrait of the tutor',
    }
    const about = [
      section('featureZigzagModern', { items: [teacher] }),
      questions('Parents ask', {
        'What should my child bring?': 'The last test or worksheet, and every question that came up.',
        'Is there homework?': 'As much as we agree on together.',
      }),
      closing('Try one lesson', 'See which times are free.', 'Find a time'),
    ]
    return [
      ['home', 'Home', home],
      catalog('Lessons'),
      ['about', 'About me', about],
      contact('Tell me about the student', 'Grade, subject, and what feels hardest just now.'),
    ]
  },
}
