/*
 * Supplies the wording of the settings form for the chatbot on a public website, from loading
 * through saving. Each entry in `fields` pairs a label with a placeholder, which is only an
 * example and not a stored value. Limits are not written here but come in through the `max` slots.
 */
import { section } from '../../section'

/**
 * `quickReplies` asks for one reply per line, while `sampleReplies` is a list of three, so a text
 * box needs them joined by line breaks. With a length of 120 and a max of 500, `length` reads
 * "120/500 characters".
 */
export const chatbotTexts = section('management.website.assistant', {
  title: 'Chatbot',
  description: 'Control the assistant shown on your public website.',
  loadFailed: 'Unable to load chatbot settings.',
  save: 'Save chatbot settings',
  saving: 'Saving…',
  saved: 'Chatbot settings saved.',
  saveFailed: 'Unable to save chatbot settings.',
  enabled: 'Enable chatbot on your website',
  fields: {
    name: { label: 'Assistant name', placeholder: 'Acme Studio Assistant' },
    greeting: { label: 'Greeting text', placeholder: 'I can help with bookings, services, and policies.' },
    primaryLabel: { label: 'Primary CTA label', placeholder: 'Book now' },
    primaryLink: { label: 'Primary CTA link', placeholder: '/book' },
    secondaryLabel: { label: 'Secondary CTA label', placeholder: 'View services' },
    secondaryLink: { label: 'Secondary CTA link', placeholder: '/services' },
    knowledge: {
      label: 'Business knowledge',
      placeholder: 'Add your business description, services, hours, policies, and FAQs.',
    },
  },
  quickReplies: 'Quick replies (one per line, max {{max}})',
  sampleReplies: ['Tell me about your business', 'What services do you offer?', 'How do I book?'],
  length: '{{length}}/{{max}} characters',
  updated: 'Last updated: {{time}}',
})
