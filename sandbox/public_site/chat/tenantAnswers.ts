/*
 * Answers a visitor's question from a business's stored data by trying a fixed series of matches,
 * the first of which wins. A named service comes first, then the business's own notes, then
 * general topics from cancellations to the description. Topics with nothing stored are mostly
 * passed over, and the end of the line is an offer of contact details.
 */
import { Info } from 'luxon'
import type { Company } from '../../business/companies'
import { isProvider } from '../../business/staff'
import type { Backend } from '../../core/backend'
import { zoneDay } from '../../core/zoneDay'
import { emptySettings } from './data'

const hasWord = (question: string, words: RegExp) => words.test(question)
/**
 * Keeps words of four or more letters or digits, in any script: "Cut and colour" gives only
 * "colour".
 */
const significant = (text: string) => text.toLowerCase().match(/[\p{L}\d]{4,}/gu) ?? []

/** A line for each weekday on which something can be booked. */
function openingHours({ id, timezone }: Company, { store }: Backend): string[] {
  const slots = store.table('availability_slots').list(({ company_id }) => company_id === id)
  // Luxon lists the weekdays from Monday and numbers them from 1, hence index + 1.
  return Info.weekdays('long', { locale: 'en' }).flatMap((name, index) => {
    const ofDay = slots.filter(({ date }) => zoneDay(date, timezone).weekday === index + 1)
    // Times are sorted as text, which needs a fixed width such as 09:00. A day without slots has
    // no first time and gets no line.
    const from = ofDay.map(({ start_time }) => start_time).sort()[0]
    // Only the outer limits show: slots from 09:00 to 12:00 and 13:00 to 17:00 read as 09:00 to
    // 17:00.
    const until = ofDay.map(({ end_time }) => end_time).sort()
    return from ? [`${name}: ${from} to ${until.at(-1)}`] : []
  })
}

/** Answers a visitor's question from what the business has stored: a few words to look for, no understanding. */
export function answerForTenant(message: string, company: Company, backend: Backend): string {
  const { store } = backend
  const ofCompany = ({ company_id }: { company_id: number }) => company_id === company.id
  const services = store.table('services').list((row) => ofCompany(row) && row.is_active !== false)
  const providers = store.table('staff').list(ofCompany).filter(isProvider)
  const { knowledge } = store.table('chatbot_settings').get(company.id) ?? emptySettings
  const question = message.toLowerCase()
  const money = (amount: number) =>
    amount ? amount.toLocaleString('en-CA', { style: 'currency', currency: company.currency }) : 'free'
  const contact = `${company.phone ? `Call us at ${company.phone} or write` : 'Write'} to ${company.email}.`

  // Every longer word of the name must occur, so "Soft colour" needs both "soft" and "colour".
  // Coming first, it gives a named service its own price instead of the whole list.
  const service = services.find(({ name }) => significant(name).every((word) => question.includes(word)))
  if (service) {
    const by = providers.filter(({ service_ids }) => service_ids.includes(service.id)).map((row) => row.full_name)
    return `${service.name}: ${money(service.base_price)}, ${service.duration} minutes.\n${service.description}${by.length ? `\nWith ${by.join(', ')}.` : ''}`
  }

  const note = knowledge.split('\n').find((line) => {
    const [subject = ''] = line.split(':')
    return significant(subject).some((word) => question.includes(word.replace(/s$/, '')))
  })
  // A line without a colon is returned whole, since indexOf gives -1 and the cut then starts at 0.
  if (note) return note.slice(note.indexOf(':') + 1).trim()

  if (hasWord(question, /cancel|reschedul|polic|late/)) {
    const hours = store.table('checkout_rules').get(company.id)?.cancellation_window_hours
    return hours ? `You can cancel or move a visit free of charge until ${hours} hours before it.` : contact
  }
  // Whole words only, so that "whenever" does not ask for the hours.
  if (hasWord(question, /\b(open|hours?|when|close)\b/)) {
    return openingHours(company, backend).join('\n') || contact
  }
  // Only the start of the word is fixed, so "booking" and "payment" count as well. Without
  // services the question moves on to the topics below.
  if (hasWord(question, /\b(book|pay|appointment)/) && services.length)
    return 'Choose a service, then somebody who does it, then a free time. You pay online when you book, and we confirm by e-mail.'
  if (hasWord(question, /where|address|find you|location/) && company.address)
    return `${company.address}, ${company.city}. ${contact}`
  if (hasWord(question, /service|price|cost|offer|menu/) && services.length)
    return services.map(({ name, base_price }) => `${name}: ${money(base_price)}`).join('\n')
  if (hasWord(question, /who|team|staff/) && providers.length)
    return providers.map(({ full_name, role }) => `${full_name}, ${role}`).join('\n')
  if (hasWord(question, /about|business/) && company.description) return company.description
  return `I do not know that one. ${contact}`
}
