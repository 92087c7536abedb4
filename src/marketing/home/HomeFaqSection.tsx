/*
 * Shows the questions as an accordion in which at most one answer is open. A single index holds
 * the whole state, so opening one answer closes the previous one with no further step.
 */
import { useState } from 'react'
import styles from './HomeFaqSection.module.css'
import shared from './home.module.css'
import { faqItems } from './homeLandingData'

/**
 * No list index is negative, so this value matches no question.
 */
const ALL_CLOSED = -1

export function HomeFaqSection() {
  // The first answer starts open. Clicking the third sets 2, which closes the first; clicking it
  // again sets -1 and leaves all closed.
  const [openFaqIndex, setOpenFaqIndex] = useState(0)
  return (
    <section id="faq" className={shared.section}>
      <div className={`${shared.width} ${styles.columns}`}>
        <div className={styles.heading}>
          <h2>Frequently asked questions</h2>
          <p>What teams ask us before they go live.</p>
        </div>
        <div>
          {faqItems.map(({ q, a }, index) => {
            const isOpen = index === openFaqIndex
            return (
              <article key={q} className={styles.item}>
                <h3>
                  <button
                    type="button"
                    aria-expanded={isOpen}
                    onClick={() => setOpenFaqIndex(isOpen ? ALL_CLOSED : index)}
                  >
                    <span>{q}</span>
                    <span aria-hidden="true" className={styles.mark}>
                      {isOpen ? '-' : '+'}
                    </span>
                  </button>
                </h3>
                {isOpen && <p>{a}</p>}
              </article>
            )
          })}
        </div>
      </div>
    </section>
  )
}
