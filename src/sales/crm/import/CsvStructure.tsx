/*
 * Explains the expected CSV by a sample and two sentences, whose column names come from the lists
 * the importer uses.
 */
import { TaggedText } from '@/core/i18n/TaggedText'
import { CodeBlock } from '@/core/ui/CodeBlock'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { COLUMN_ALIASES, LEAD_COLUMNS } from './leadImport'

/**
 * The heading follows the column list, but the two rows are typed by hand: their ten values must
 * keep its order.
 */
const SAMPLE = `${LEAD_COLUMNS.join(',')}
Maple Leaf Spa,Dana Brooks,+14165550140,dana@mapleleaf.test,mapleleaf.test,Spa,Toronto,Canada,spring_fair,2
Harbor Cuts,Luis Ortega,+16175550118,luis@harborcuts.test,harborcuts.test,Barber,Boston,USA,spring_fair,1`

const bold = (names: string[]) => names.map((name) => `<strong>${name}</strong>`)

const ALIASES = new Intl.ListFormat('en-US').format(bold([...COLUMN_ALIASES.keys()]))
const REQUIRED = `Use <strong>company_name</strong> as the required column. The importer also accepts friendly aliases like ${ALIASES}.`
/**
 * Dropping the first entry leaves the optional columns, which holds only while company_name stands
 * first.
 */
const OPTIONAL = `Optional columns: ${bold(LEAD_COLUMNS.slice(1)).join(', ')}. Rows without <strong>company_name</strong> are skipped.`

export const CsvStructure = () => (
  <Section title="Accepted CSV structure" description={<TaggedText text={REQUIRED} />}>
    <CodeBlock>{SAMPLE}</CodeBlock>
    <Muted variant="caption">
      <TaggedText text={OPTIONAL} />
    </Muted>
  </Section>
)
