/*
 * Chinese copy for the public about page, from search and sharing metadata to the contact line.
 * Sections follow a common pattern of heading, text and a list of entries. Company, city and email
 * are placeholders, so those facts are supplied when the text is shown and must not be typed into
 * the sentences.
 */
import type { Translation } from '../../section'
import type { aboutPageTexts } from '../en/landing.aboutPage'

/**
 * hero.title is a pair of strings that read as one headline, so a translation has to break at the
 * comma. Years and statistics are strings, not numbers, because they hold ranges and units, such
 * as 2024–2025 or 2 小时. Only the first office takes {{city}}; the other two name their city
 * directly. The keys under values are identifiers, and the subtitle says six values, so adding or
 * removing one means changing that sentence too.
 */
export default {
  meta: {
    title: '关于 {{company}} | Korvanta 的开发者',
    description: '{{company}} 如何将 Korvanta 打造成创意团队的一体化运营系统。',
    og: { title: '关于 {{company}}', description: 'Korvanta 背后的故事、价值观和团队。' },
  },
  hero: {
    eyebrow: '我们的故事',
    title: ['认识幕后团队，', '走近 Korvanta。'],
    subtitle: 'Korvanta 诞生于 {{company}} 内部，最初是为了满足自家创意团队的日常所需。',
    badge: { overline: '团队为先', title: '为服务他人的人而打造' },
    primaryCta: { label: '认识团队' },
    secondaryCta: { label: '加入我们' },
    mediaAlt: '团队及其一周工作的拼图',
  },
  intro: {
    eyebrow: '为何打造 Korvanta',
    title: '少些琐事，多做热爱的工作',
    subtitle: '六项价值观决定我们的取舍。',
    values: {
      design: { title: '为忙碌的创意人设计', description: '两位客户之间的两分钟，就该能看懂一个界面。' },
      unify: { title: '统一工具', description: '预约、班次和工资单记录的是同一个小时，只需录入一次。' },
      trust: { title: '在每个发薪日赢得信任', description: '每个数字都先过目再确认，不计算的项目我们会明说。' },
      global: { title: '面向全球团队', description: '从一开始就考虑时区、货币和语言。' },
      secure: { title: '保障数据安全', description: '每个角色只看到所需内容，上传的文件先扫描再打开。' },
      partner: { title: '与您的团队并肩', description: '我们协助设置，且仅在您批准后编辑网站。' },
    },
  },
  example: '示例',
  timeline: {
    title: '发展历程',
    items: [
      { year: '2022', description: '我们用共享预约日历取代了自家工作室的表格。' },
      { year: '2023', description: '日历加入班次、打卡和休假，其他团队也希望使用。' },
      { year: '2024–2025', description: '薪资、网站和会计导出让它成为完整平台。' },
    ],
  },
  mission: {
    title: '使命',
    body: '服务型企业从接受预约、安排人手到支付薪酬，都不该重复录入。我们打造这样一个系统，让老板把夜晚留给生活，让员工信赖每张工资单。',
  },
  leadership: {
    title: '管理团队',
    people: [
      { name: 'Imogen Varga-Reyes', title: '首席执行官' },
      { name: 'Tobias Okonkwo-Lind', title: '工程负责人' },
      { name: 'Noor Castellane', title: '客户成功负责人' },
    ],
  },
  coreValues: { title: '核心价值观' },
  globalPresence: {
    title: '全球运营与客服',
    intro: '预约、排班和网站可跨地区使用，薪资仅限加拿大和美国。',
    offices: [
      { heading: '{{city}} · 产品', body: '我们的总部，Korvanta 在此设计和开发。' },
      { heading: '奥斯汀 · 实施', body: '协助新客户设置和迁移的团队。' },
      { heading: '里斯本 · 客服', body: '在北美夜间处理工单的团队。' },
    ],
    stats: [
      { label: '活跃客户', value: '100 个团队' },
      { label: '每月预约量', value: '10,000' },
      { label: '平均响应时间', value: '2 小时' },
    ],
  },
  contact: { title: '联系我们', details: '邮箱：{{email}}' },
} satisfies Translation<typeof aboutPageTexts>
