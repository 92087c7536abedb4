/*
 * Draws the opening of the home page: the headline with links to sign up and log in, beside a
 * preview built from markup and fixed figures. It loads no data and keeps no state.
 */
import { Link } from 'react-router'
import styles from './HomeHero.module.css'
import shared from './home.module.css'

const metrics = [
  { label: 'Bookings', value: '+34%' },
  { label: 'Payroll Accuracy', value: '99.8%' },
  { label: 'Time Saved', value: '18 hrs/wk' },
]

/**
 * Heights are relative to 24, the tallest bar: 12 becomes 50% and 24 becomes 100%. A larger value
 * would overflow unless the divisor changes with it. Heights are also the React keys, so they must
 * differ.
 */
const barHeights = [12, 16, 10, 20, 14, 24]

export const HomeHero = () => (
  <section className={styles.hero}>
    <div className={styles.lights} aria-hidden="true" />
    <div className={`${shared.width} ${styles.columns}`}>
      <div>
        <p className={styles.badge}>SaaS Platform for Service Teams</p>
        <h1>Grow faster with scheduling, payroll and bookings in one place.</h1>
        <p className={styles.lead}>
          Korvanta gives operations teams one workspace for the schedule, the pay run and every client who walks in.
        </p>
        <div className={styles.actions}>
          <Link to="/signup" className={styles.start}>
            Get Started
          </Link>
          <Link to="/login" className={styles.logIn}>
            Log in
          </Link>
        </div>
      </div>
      <ProductPreview />
    </div>
  </section>
)

/**
 * The figures form a description list that screen readers can follow, while the bars are hidden
 * from them as decoration. The note at the end marks the figures as examples.
 */
const ProductPreview = () => (
  <div className={styles.preview}>
    <div className={styles.previewTitle}>
      <span>Product Preview</span>
      <span className={styles.live}>Live</span>
    </div>
    <dl className={styles.metrics}>
      {metrics.map(({ label, value }) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
    <div className={styles.chart} aria-hidden="true">
      {barHeights.map((height) => (
        <span key={height} style={{ blockSize: `${(height / 24) * 100}%` }} />
      ))}
    </div>
    <small className={styles.exampleNote}>Example figures</small>
  </div>
)
