/** Structured data about the page for search engines. */
export function JsonLd({ data }: { data?: unknown }) {
  if (data === undefined || data === null || data === '') return null
  try {
    // "<" could end the script element where the page is written out as HTML.
    const text = JSON.stringify(data, null, 2).replaceAll('<', '\\u003c')
    return <script type="application/ld+json">{text}</script>
  } catch (error) {
    console.warn('JsonLd: unable to stringify data', error)
    return null
  }
}
