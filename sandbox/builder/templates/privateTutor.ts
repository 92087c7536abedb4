import { section } from '../../public_site/demo/pageParts'
import { catalog, closing, contact, questions, ROUNDED, SERVICES, type TemplateDesign } from './design'

const booking = { ctaText: 'Choose a time', ctaLink: SERVICES }

const plans = [
  {
    name: 'Single lesson',
    price: '$55',
    features: ['60 minutes', 'Online or at my desk', 'Notes afterwards'],
    ...booking,
  },
  {
    name: 'A term',
    price: '$490',
    ribbon: 'Most chosen',
    featured: true,
    features: ['Ten lessons', 'The same hour every week', 'A monthly note for parents'],
    ...booking,
  },
  {
    name: 'Exam sprint',
    price: '$260',
    features: ['Five lessons', 'Two marked papers', 'A plan for the last week'],
    ...booking,
  },
]

const subjects = [
  { icon: 'π', title: 'Mathematics', text: 'From fractions to calculus, without skipping the why.' },
  { icon: 'λ', title: 'Physics', text: 'Sketch it, estimate it, and only then calculate.' },
  { icon: 'A+', title: 'Study skills', text: 'Notes, revision and calm on the day.' },
]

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
    const prices = section('pricingTable', { title: 'Simple prices', titleAlign: 'center', plans })
    const home = [
      section('heroSplit', {
        heading: 'The moment it clicks',
        subheading: 'Patient one-to-one lessons in math and science, for ages ten to eighteen. The first one is free.',
        ctaText: 'Book a free lesson',
        ctaLink: SERVICES,
        image: picture('homework-sunrise'),
      }),
      section('cultureValues', { title: 'What I teach', items: subjects }),
      prices,
      section('testimonials', {
        items: [{ quote: 'She explains her homework to us now.', author: 'A parent, grade 9' }],
        maxWidth: 'sm',
      }),
    ]
    const teacher = {
      eyebrow: 'Your tutor',
      title: 'I failed algebra once, too',
      body: 'Then somebody drew it for me. After twelve years in classrooms I teach one student at a time, and draw a lot.',
      imageUrl: picture('portrait-woman-glasses-curly-sunrise-tutor'),
      imageAlt: 'Portrait of the tutor',
    }
    const about = [
      section('featureZigzagModern', { items: [teacher] }),
      questions('Parents ask', {
        'Do online lessons work?': 'Yes. We share a whiteboard, and your child keeps every page.',
        'Is there homework?': 'Fifteen minutes, twice a week.',
      }),
      closing('Try one lesson', 'No charge, and no commitment.', 'Find a time'),
    ]
    return [
      ['home', 'Home', home],
      catalog('Lessons'),
      ['about', 'About me', about],
      contact('Tell me about the student', 'Grade, subject, and what feels hardest just now.'),
    ]
  },
}
