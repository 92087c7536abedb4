/*
 * Defines the content of the analytics landing page and renders it with MarketingLandingPage,
 * which the other marketing pages share. The config combines one text section on filters with one
 * list of five metric cards. It is static text: no figures are loaded or computed here.
 */
import { freeApplicationSchema } from '../freeApplicationSchema'
import { link } from '../landingRecords'
import { MarketingLandingPage } from './MarketingLandingPage'
import type { MarketingLandingConfig } from './marketingLandingConfig'

/**
 * Used for meta.path and for the url in the structured data, so the two agree by construction.
 */
const path = '/marketing/analytics-dashboard'
/**
 * Serves as the title of both sharing cards, which keeps them alike while meta.title stays free to
 * name more search terms.
 */
const sharingTitle = 'Advanced Analytics Dashboard | Korvanta'

/**
 * Leaves out highlights and questions, which the config type allows. Icons are not unique within
 * the list: 'insights' marks both Leaders and Retention, while the five labels all differ, so a
 * label tells the cards apart and an icon does not. The hero links are written as literals, and
 * '/marketing' has to equal the path constant of the hub page.
 */
const analyticsConfig: MarketingLandingConfig = {
  meta: {
    title: 'Analytics Dashboard – Revenue, Retention, Staff KPIs | Korvanta',
    description: 'Follow bookings, revenue, retention and staff performance for any period, department or employee.',
    path,
    image: '/images/marketing-analytics-preview.png',
    og: {
      title: sharingTitle,
      description: 'See which services, people and clients carry your business.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta analytics reads the same bookings and payments that you work with every day.',
    },
  },
  schema: freeApplicationSchema(
    'Korvanta Advanced Analytics',
    path,
    'Booking, revenue, retention and staff analytics for service businesses.',
  ),
  hero: {
    badge: 'Advanced analytics',
    title: 'See how the business is really doing',
    subtitle: 'Bookings, payments and hours are already in one place, so the report is ready when you open it.',
    primaryCta: link('Explore analytics', '/register'),
    secondaryCta: link('Return to marketing hub', '/marketing'),
  },
  sections: [
    {
      overline: 'Filters',
      title: 'Any period, in your own time zone',
      body: 'Choose a date range and a time zone, and group the results by day, week or month. Narrow them to a department or to one employee.',
    },
  ],
  lists: [
    {
      overline: 'Metrics',
      title: 'What you can measure',
      items: [
        {
          icon: 'analytics',
          label: 'Core KPIs',
          title: 'Bookings and money',
          description: 'Appointments, cancellations and no-shows beside revenue, tips and refunds.',
        },
        {
          icon: 'timeline',
          label: 'Mix',
          title: 'Where bookings come from',
          description: 'Booking channels, coupons, add-ons and the share that is prepaid.',
        },
        {
          icon: 'insights',
          label: 'Leaders',
          title: 'Top staff and top clients',
          description: 'Rank employees by revenue, utilization or rebooking, and clients by value or visits.',
        },
        {
          icon: 'insights',
          label: 'Retention',
          title: 'Who comes back',
          description: 'Rebooking rates, new and returning clients, and those at risk of leaving.',
        },
        {
          icon: 'lifecycle',
          label: 'Segments',
          title: 'From new to lost',
          description: 'The size of each lifecycle segment, with example clients from each.',
        },
      ],
    },
  ],
}

/**
 * Passes one module-level object, so the config keeps its identity from one render to the next.
 */
export const AnalyticsDashboardLandingPage = () => <MarketingLandingPage config={analyticsConfig} />
