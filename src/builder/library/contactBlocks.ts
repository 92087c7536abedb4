/*
 * Supplies sample content for the blocks that invite contact and for the footer. Each entry is a
 * function, so its object literals are built anew on every call and one added block can be edited
 * without touching another.
 */
import { initialPropsFromSchema, sectionSchemas } from '@/builder_inspector/shared/sectionSchemas'
import { type BlockFactory, pageLinks, sampleEmail } from './samples'

export const contactBlocks = {
  cta: () => ({
    type: 'cta',
    props: {
      title: 'Ready to get started?',
      subtitle: 'Book a session or reach out with a custom request.',
      buttonText: 'Contact us',
      buttonLink: pageLinks.contact,
      titleAlign: 'center',
    },
  }),

  // There is no title or heading here; the library test looks for `text` instead.
  bookingCtaBar: () => ({
    type: 'bookingCtaBar',
    props: {
      text: 'Book a slot that fits your schedule in minutes.',
      buttonText: 'Book now',
      buttonLink: pageLinks.services,
    },
  }),

  contact: () => ({
    type: 'contact',
    props: {
      title: 'Get in touch',
      intro: "Questions? We'd love to hear from you.",
      address: '123 Main St, Your City',
      phone: '+1 (555) 123-4567',
      email: sampleEmail,
      mapEmbedUrl: '',
      showForm: false,
    },
  }),

  // Only `fields` is taken from the schema's initial values, so a change to them there reaches
  // this sample too. The other props are written out here.
  contactForm: () => ({
    type: 'contactForm',
    props: {
      title: 'Send a message',
      intro: 'We typically reply within one business day.',
      formKey: 'contact',
      fields: initialPropsFromSchema(sectionSchemas.contactForm).fields,
    },
  }),

  // These hrefs are literal paths, unlike the button links above, which come from pageLinks.
  footer: () => ({
    type: 'footer',
    props: {
      text: '© Your Company',
      links: [
        { label: 'Privacy', href: '/privacy' },
        { label: 'Terms', href: '/terms' },
      ],
      social: [
        { label: 'Instagram', href: 'https://www.instagram.com' },
        { label: 'Facebook', href: 'https://www.facebook.com' },
      ],
    },
  }),
} satisfies Record<string, BlockFactory>
