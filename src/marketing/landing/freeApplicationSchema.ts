import { publicWebUrl } from '@/core/hosts/origins'
import { applicationSchema, offer } from '../shared/blocks/structuredData'

/** The structured data of a booking or marketing page. */
export const freeApplicationSchema = (name: string, path: string, description: string) =>
  applicationSchema(name, { description, offers: offer('0', 'CAD'), url: publicWebUrl(path) })
