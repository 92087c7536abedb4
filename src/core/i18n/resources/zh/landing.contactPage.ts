/*
 * Supplies the Simplified Chinese text of the contact page, from search metadata and headline
 * through the enquiry form to a short FAQ. Company name, phone and email come in through
 * placeholders, so contact details are not fixed in the translation. The parts refer to one
 * another: the highlights send readers to the form, and the FAQ tells partners which form option
 * to choose.
 */
import type { Translation } from '../../section'
import type { contactPageTexts } from '../en/landing.contactPage'

/**
 * The reply time of one working day is promised in the hero subtitle, the badge, the form's
 * success message and the first FAQ answer, so a change must reach all four. The FAQ also quotes
 * the “合作” entry of planOptions; renaming that option would leave the instruction pointing at
 * nothing. Plan names such as Starter stay in English, while the last two options are translated
 * enquiry topics. The hero title is one sentence cut into two pieces, and their order matters.
 */
export default {
  meta: {
    title: '联系 Korvanta',
    description: '就定制实施、合作或迁移协助咨询 {{company}}。',
    og: { title: '联系 Korvanta', description: '介绍一下您的团队，我们帮您规划上线。' },
  },
  hero: {
    eyebrow: '联系我们',
    title: ['一起聊聊', '您的上线计划。'],
    subtitle: '欢迎咨询定制实施、合作伙伴计划或迁移协助。专员将在一个工作日内回复。',
    badge: { overline: '随时为您服务', title: '实施专员将在一个工作日内回复' },
    primaryCta: { label: '发邮件咨询' },
    secondaryCta: { label: '致电 {{phone}}' },
    mediaAlt: '从预约到回访的步骤',
  },
  highlights: {
    eyebrow: '我们如何帮您',
    title: '找到对口团队',
    subtitle: '在下方表单说明需求，我们会转给对应人员。',
    items: {
      sales: { title: '销售与演示', description: '结合您的服务、员工和计薪周期了解 Korvanta。' },
      partnerships: { title: '合作', description: '欢迎面向服务型企业的会计师、代理机构和经销商合作。' },
      support: { title: '客服', description: '为现有账号提供帮助，从域名到薪资。' },
    },
  },
  form: {
    title: '发送消息',
    nameLabel: '姓名',
    emailLabel: '邮箱',
    companyLabel: '公司',
    planLabel: '方案或意向',
    messageLabel: '留言',
    submit: '提交',
    success: '谢谢！我们将在一个工作日内联系您。',
    planOptions: ['Starter', 'Plus', 'Pro', 'Enterprise', '合作', '迁移协助'],
  },
  direct: { title: '直接联系', lines: ['销售：{{phone}}', '行政：{{email}}'] },
  faq: {
    title: '联系前常见问题',
    items: [
      { question: '多久能收到回复？', answer: '一个工作日内。工作时间为周一至周五 9:00 至 18:00。' },
      {
        question: '提供实施服务吗？',
        answer: '提供。我们可协助设置服务、员工、薪资和网站。请告知团队规模和现用工具。',
      },
      { question: '合作伙伴和经销商如何联系？', answer: '在表单中选择“合作”，或发邮件至 {{email}}。' },
    ],
  },
} satisfies Translation<typeof contactPageTexts>
