import type { Translation } from '../../section'
import type { campaignGuideTexts } from '../en/help.marketing'

export default {
  title: '营销活动 - 经理指南',
  closeGuide: '关闭指南',
  intro: '每张卡片筛选一类客户并生成邮件。预览并点击发送前，不会发出任何邮件。',
  quickStartTitle: '快速上手（不到一分钟）',
  quickStartSteps: [
    '选择符合目标的卡片。',
    '调整字段或保留默认值。',
    '点击“预览”查看收件人。',
    '勾选所需的行。',
    '开启模拟发送，试发一次核对数量。',
    '关闭模拟发送，点击“发送所选”或“全部发送”。',
  ],
  quickStartTip: '修改任何字段都会清空预览，确保发送内容与字段一致。',
  customize: {
    title: '自定义邮件内容',
    text: ['群发自带这些字段，其他活动可在折叠面板中填写。留空则使用默认文字。'],
    points: ['主题', '标题', '引言', '附言'],
  },
  labels: { goal: '目标：', audience: '受众选项：', highlights: '关键字段', bestUse: '适用场景：' },
  primaryTitle: '营销活动（目标客户）',
  primary: [
    {
      title: '群发',
      goal: '向众多客户通知一件事。',
      audience: [
        '<strong>全部客户</strong>，或仅<strong>无后续预约</strong>的客户。',
        '可限定为最近若干天内到店的客户。',
      ],
      highlights: [
        '<strong>主题</strong>、<strong>标题</strong>和<strong>引言</strong>：您的消息。',
        '<strong>按钮文字</strong>和<strong>按钮链接</strong>：跳转去向。',
        '<strong>指定优惠码</strong>：要附上的优惠码。',
        '<strong>人数上限</strong>：最多收件人数。',
      ],
      bestUse: '停业、节假日营业时间和政策变更。',
    },
    {
      title: '客户召回',
      goal: '联系超出<em>自身</em>到店周期的客户。',
      highlights: [
        '<strong>超期倍数</strong>：1.5 表示比平时久一半。',
        '<strong>折扣 %</strong>：邮件中的优惠。',
        '<strong>有效天数</strong>：未设日期时使用。',
        '<strong>到期日</strong>：优惠的最后一天。',
        '<strong>人数上限</strong>：最多收件人数。',
        '<strong>优惠码前缀</strong>或<strong>指定优惠码</strong>：所用优惠码。',
        '<strong>再次预约网址</strong>：按钮去向。',
      ],
      bestUse: '每月一次，期限宜短。',
    },
    {
      title: '续约提醒',
      goal: '提醒到店后未预约下次的客户。',
      highlights: [
        '<strong>回溯天数</strong>：多久内到过店。',
        '<strong>折扣 %</strong>：0 表示不附优惠券。',
        '<strong>到期日</strong>：可选。',
        '<strong>直达链接</strong>：按钮去向。',
      ],
      bestUse: '到店后两三天。',
    },
    {
      title: 'VIP',
      goal: '答谢消费最多的客户。',
      highlights: [
        '<strong>前百分比</strong>：按终身价值。',
        '<strong>人数上限</strong>：最多收件人数。',
        '<strong>折扣 %</strong>：邮件中的优惠。',
        '<strong>VIP 链接</strong>：按钮去向。',
        '<strong>到期日</strong>：优惠的最后一天。',
      ],
      bestUse: '旺季前的优先预约。',
    },
    {
      title: '周年感谢',
      goal: '纪念客户首次到店的月份。',
      highlights: [
        '<strong>月份</strong>：要庆祝的月份。',
        '<strong>人数上限</strong>：最多收件人数。',
        '<strong>优惠码前缀</strong>或<strong>指定优惠码</strong>：所用优惠码。',
        '<strong>周年链接</strong>：按钮去向。',
        '<strong>到期日</strong>：默认为月底。',
        '<strong>须有邮箱</strong>：选“否”也会列出无邮箱的客户。',
      ],
      bestUse: '每月月初。',
    },
  ],
  optionalTitle: '轻量活动模板（可选）',
  optional: [
    {
      title: '新服务上线',
      goal: '向近期到店客户介绍未体验过的服务。',
      highlights: ['<strong>服务</strong>：新推出的服务。', '<strong>回溯月数</strong>：多久内到过店。'],
      note: '输入部分服务名称即可查找。',
    },
    {
      title: '爽约挽回',
      goal: '帮助错过预约的客户重新预约。',
      highlights: [
        '<strong>回溯天数</strong>：多久内爽约。',
        '<strong>须无后续预约</strong>和<strong>须已收费</strong>可缩小名单。',
      ],
    },
    {
      title: '附加项目推荐',
      goal: '向相关服务的客户推荐附加项目。',
      highlights: [
        '<strong>基础服务</strong>：客户预约过的服务。',
        '<strong>附加项目名称</strong>：邮件中显示的名称。',
      ],
      note: '输入部分基础服务名称即可查找。',
    },
  ],
  topics: [
    {
      title: '各选项的含义',
      items: [
        { title: '折扣 %', text: '显示在邮件中，0 表示无折扣。' },
        { title: '优惠券', text: '<strong>指定优惠码</strong>让所有人使用同一个码，否则按<strong>前缀</strong>生成。' },
        { title: '到期日', text: '邮件中注明的优惠截止日。' },
        {
          title: '链接',
          text: '按钮链接会附加 <code>coupon</code>、<code>expires</code> 和 <code>utm_source</code>。',
        },
      ],
    },
    {
      title: '预览与发送',
      items: [
        { title: '预览', text: '为每行生成最终邮件，但不发送。' },
        { title: '模拟发送', text: '开启时只统计邮件数量。' },
        {
          title: '发送',
          text: '<strong>发送所选</strong>针对最新预览中勾选的行，<strong>全部发送</strong>针对所有行。',
        },
      ],
    },
    {
      title: '导出客户（限本公司）',
      items: [{ text: '将客户、联系方式和到店记录下载为 <strong>CSV</strong> 或 <strong>Excel</strong> 文件。' }],
    },
    {
      title: '故障排查与常见问题',
      items: [
        {
          title: '预览为空',
          text: '请放宽条件：',
          points: [
            '<strong>群发</strong>：选择全部客户并清空天数。',
            '<strong>客户召回</strong>：降低倍数。',
            '<strong>续约提醒</strong>：延长回溯期。',
            '<strong>VIP</strong>：提高百分比。',
            '<strong>周年感谢</strong>：换个月份。',
            '<strong>新服务</strong>和<strong>附加项目</strong>：选择服务并延长回溯期。',
          ],
        },
        {
          title: '显示“已发送：0”',
          text: '请检查：',
          points: ['所选行须有有效邮箱。', '<code>dry_run=on</code> 时，无论数量多少都未实际发送。'],
        },
        {
          title: '会重复收到吗？',
          text: '单次发送中，同一邮件对同一地址只发一次；关闭本页之前，再次发送会跳过已收到同一邮件的客户。',
        },
        { title: '结账时优惠券被拒', text: '邮件不会创建优惠券。请在<strong>促销</strong>中创建，再填入指定优惠码。' },
        { title: '按钮会跳到哪里？', text: '卡片所设的公开网站链接，或您输入的完整网址。' },
      ],
    },
    {
      title: '文案建议（适合沙龙）',
      items: [
        {
          points: [
            '<strong>VIP</strong>：先感谢，再给优惠。',
            '<strong>客户召回</strong>：欢迎回来，不要责备。',
            '<strong>续约提醒</strong>：说明通常的到店间隔。',
            '<strong>周年感谢</strong>：亲切简短。',
            '<strong>群发</strong>：一条消息，一个按钮。',
          ],
        },
        { text: '主题控制在 <strong>45 个字符</strong>内，便于手机完整显示。' },
      ],
    },
    {
      title: '数据与合规说明',
      items: [
        {
          points: [
            '只向有有效邮箱的客户发送。',
            '同意和退订说明应写入基础模板。',
            '链接的 <code>utm_source</code> 即活动标识。',
            '导出仅含在您这里预约过的客户。',
          ],
        },
      ],
    },
  ],
  editorTip: '不确定效果？把自己添加为客户，只向该行发送。',
} satisfies Translation<typeof campaignGuideTexts>
