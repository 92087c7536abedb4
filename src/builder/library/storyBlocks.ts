/*
 * Holds ready-made sections for telling a studio's story, each written as a function that returns
 * a `type` and its `props`. Calling an entry builds its nested lists afresh, so whoever places a
 * section may edit its items without touching the next one made from the same key. Pictures, links
 * and the address come from `samples`, so a change there reaches these entries on their next call.
 * The closing `satisfies` checks the entries against `BlockFactory` while keeping their exact
 * keys.
 */
import { type BlockFactory, pageLinks, sampleEmail, samplePicture } from './samples'

/**
 * The key names the library entry, and `type` names the kind of section that results. They need
 * not agree: `discoverStory` returns a `featureZigzagModern`, so code that looks for a kind of
 * section has to compare `type`.
 */
export const storyBlocks = {
  // `body` is a string of HTML while `title` is plain text, so new wording for the body keeps its
  // paragraph tags.
  richText: () => ({
    type: 'richText',
    props: {
      title: 'Tell your story',
      body: '<p>Use this space for longer-form storytelling, studio values, or a detailed service overview.</p>',
      align: 'left',
    },
  }),

  // `align` alternates from item to item and is stored in each of them, so an item that is added
  // or moved does not get its side from its place in the list.
  featureZigzagModern: () => ({
    type: 'featureZigzagModern',
    props: {
      title: 'Crafted with intention',
      supportingText: 'Modern split cards for storytelling and visuals.',
      items: [
        {
          eyebrow: 'Custom commissions',
          title: 'Handmade in Vancouver',
          body: 'Work one-on-one with our studio to design a piece that fits your story.',
          ctaText: 'Start a custom order',
          ctaLink: pageLinks.contact,
          imageUrl: samplePicture('jewelry'),
          imageAlt: 'Handmade jewelry',
          align: 'left',
        },
        {
          eyebrow: 'Workshops',
          title: 'Learn the craft',
          body: 'Small-group classes covering soldering, texture, and finishing.',
          ctaText: 'View workshops',
          ctaLink: pageLinks.programs,
          imageUrl: samplePicture('workbench'),
          imageAlt: 'Jewelry workshop',
          align: 'right',
        },
      ],
    },
  }),

  // The same kind of section as the entry above with other content: four items instead of two.
  discoverStory: () => ({
    type: 'featureZigzagModern',
    props: {
      title: 'Discover our story',
      supportingText: 'A closer look at the people and craft behind the brand.',
      items: [
        {
          eyebrow: 'Studio story',
          title: 'Built around craft',
          body: 'Share the origin of your studio and what makes your approach different.',
          ctaText: 'About the studio',
          ctaLink: pageLinks.about,
          imageUrl: samplePicture('salon'),
          imageAlt: 'Studio workspace',
          align: 'left',
        },
        {
          eyebrow: 'Signature process',
          title: 'Design-led experiences',
          body: 'Explain the process clients can expect from first consult to final delivery.',
          ctaText: 'See the process',
          ctaLink: pageLinks.services,
          imageUrl: samplePicture('color'),
          imageAlt: 'Signature process',
          align: 'right',
        },
        {
          eyebrow: 'Crafted details',
          title: 'Material-first quality',
          body: 'Highlight the materials, methods, and care that set your work apart.',
          ctaText: 'View materials',
          ctaLink: pageLinks.gallery,
          imageUrl: samplePicture('jewelry'),
          imageAlt: 'Crafted details',
          align: 'left',
        },
        {
          eyebrow: 'Client journey',
          title: 'Trusted by long-term clients',
          body: 'Share why clients return and how you support them long after delivery.',
          ctaText: 'Read reviews',
          ctaLink: pageLinks.reviews,
          imageUrl: samplePicture('reception'),
          imageAlt: 'Client journey',
          align: 'right',
        },
      ],
    },
  }),

  // The column counts are upper limits for a row and not a number of members: one sample person is
  // enough here.
  teamGrid: () => ({
    type: 'teamGrid',
    props: {
      title: 'Meet the team',
      subtitle: 'Small, dedicated, and client-focused.',
      titleAlign: 'center',
      columnsXs: 1,
      columnsSm: 2,
      columnsMd: 3,
      items: [
        {
          name: 'Team member',
          role: 'Founder',
          image: samplePicture('portrait'),
          email: sampleEmail,
          linkedin: 'https://www.linkedin.com',
          website: 'https://example.com',
        },
      ],
    },
  }),

  // The logos carry a label and no picture. `intervalMs` is in milliseconds, so 3500 is three and
  // a half seconds.
  logoCarousel: () => ({
    type: 'logoCarousel',
    props: {
      followSiteTheme: true,
      title: 'Trusted by teams like',
      logos: [{ label: 'Quendrick' }, { label: 'Urban Brush' }, { label: 'Studio Bloom' }],
      intervalMs: 3500,
      showDots: true,
    },
  }),

  faq: () => ({
    type: 'faq',
    props: {
      title: 'Frequently asked questions',
      items: [
        { question: 'How do I book?', answer: 'Use the Book button or call us.' },
        { question: 'Do you accept walk-ins?', answer: 'We recommend booking to guarantee a slot.' },
      ],
    },
  }),

  // `date` is an ISO string and no `Date`, which keeps the props plain JSON. As in `richText`,
  // `body` is HTML.
  blogList: () => ({
    type: 'blogList',
    props: {
      title: 'Latest articles',
      subtitle: 'Insights and updates from the team.',
      columnsXs: 1,
      columnsSm: 2,
      columnsMd: 3,
      gap: 18,
      posts: [
        {
          slug: 'welcome',
          title: 'Welcome to our blog',
          date: '2026-01-09',
          excerpt: 'Learn how we deliver consistent, enterprise-grade service experiences.',
          body: '<p>Share product updates, behind-the-scenes stories, or tips for clients here.</p>',
          coverImage: samplePicture('hills'),
        },
      ],
    },
  }),
} satisfies Record<string, BlockFactory>
