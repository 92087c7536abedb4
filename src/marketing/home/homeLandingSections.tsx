/*
 * Renders four sections of the marketing home page from the arrays in `homeLandingData`. Features,
 * pricing and testimonials pass their cards to `Section`, which supplies the anchor id, the
 * heading and the common width; the row of names builds its own frame. The components take no
 * props and keep no state, so a change of wording in a card belongs in the data, while headings
 * and subheadings are written here.
 */
import type { ReactNode } from 'react'
import { Link } from 'react-router'
import { EXAMPLE_QUOTE } from '../shared/exampleQuote'
import { FeatureIcon } from './FeatureIcon'
import shared from './home.module.css'
import { features, plans, testimonials, trustedByNames } from './homeLandingData'
import styles from './homeLandingSections.module.css'

interface SectionProps {
  /**
   * Becomes the DOM id, so it must equal an anchor's `href` without the `#`.
   */
  id: string
  heading: string
  subheading: string
  /**
   * Placed after the heading block, inside the same width limit.
   */
  children: ReactNode
}

/**
 * The heading is an `h2`, which is why the feature and plan cards title themselves with `h3`.
 */
const Section = ({ id, heading, subheading, children }: SectionProps) => (
  <section id={id} className={shared.section}>
    <div className={shared.width}>
      <div className={shared.heading}>
        <h2>{heading}</h2>
        <p>{subheading}</p>
      </div>
      {children}
    </div>
  </section>
)

/**
 * With no heading to name it, the section gets its accessible name from `aria-label`.
 */
export const TrustedBySection = () => (
  <section className={styles.trusted} aria-label="Trusted by teams">
    <div className={shared.width}>
      <p>Trusted by modern service businesses</p>
      {/* biome-ignore lint/a11y/noRedundantRoles: without it some screen readers take a list without bullets for text */}
      <ul role="list">
        {trustedByNames.map((name) => (
          <li key={name}>{name}</li>
        ))}
      </ul>
      <small>Example names, not real customers</small>
    </div>
  </section>
)

/**
 * `icon` is passed on as a key; `FeatureIcon` picks the drawing.
 */
export const FeaturesSection = () => (
  <Section
    id="features"
    heading="Everything you need to run operations"
    subheading="Six tools that know about each other, in place of six that do not."
  >
    <div className={styles.features}>
      {features.map(({ title, body, icon }) => (
        <article key={title}>
          <span className={styles.icon}>
            <FeatureIcon name={icon} />
          </span>
          <h3>{title}</h3>
          <p>{body}</p>
        </article>
      ))}
    </div>
  </Section>
)

/**
 * `highlighted` drives the card's class, the badge and the look of the link together. Growth
 * therefore shows the badge, "$79/mo" and a filled link, while Starter has no extra class and a
 * dark link.
 */
export const PricingSection = () => (
  <Section
    id="pricing"
    heading="Simple pricing for every stage"
    subheading="Start in minutes and upgrade when your team grows."
  >
    <div className={styles.plans}>
      {plans.map((plan) => (
        <article
          key={plan.name}
          aria-label={`${plan.name} plan`}
          className={plan.highlighted ? styles.highlighted : undefined}
        >
          {plan.highlighted && <span className={styles.popular}>Most Popular</span>}
          <h3>{plan.name}</h3>
          <p>{plan.desc}</p>
          <p className={styles.price}>
            {plan.price}
            {plan.price !== 'Custom' && <small>/mo</small>}
          </p>
          <ul>
            {plan.features.map((feature) => (
              <li key={feature}>{feature}</li>
            ))}
          </ul>
          <Link to="/signup" className={plan.highlighted ? shared.filled : shared.dark}>
            Choose {plan.name}
          </Link>
        </article>
      ))}
    </div>
  </Section>
)

/**
 * The `EXAMPLE_QUOTE` label stands inside each card, so a quote is not shown without it.
 */
export const TestimonialsSection = () => (
  <Section
    id="testimonials"
    heading="Loved by teams who execute fast"
    subheading="Examples of what can change in the first weeks with Korvanta."
  >
    <div className={styles.testimonials}>
      {testimonials.map(({ quote, name, role }) => (
        <blockquote key={name}>
          <span className={styles.example}>{EXAMPLE_QUOTE}</span>
          <p>“{quote}”</p>
          <footer>
            <strong>{name}</strong>
            <small>{role}</small>
          </footer>
        </blockquote>
      ))}
    </div>
  </Section>
)
