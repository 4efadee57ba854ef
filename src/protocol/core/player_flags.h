#pragma once
// What the player's record says of single things. A new flag compiles only those who ask for it.

// A client flag's key is type * 类型基础数值 + index.
enum class EUserInfoMiscFlag {
  新手引导 = 0,          // newcomer's guide
  地图收藏 = 1,          // marked cities
  战斗引导 = 2,          // guide in battle
  自动战斗 = 3,          // automatic battle
  系统引导 = 4,          // tours
  剧情播放 = 5,          // stories that were told
  类型基础数值 = 10000,  // the base of a kind
};

enum class EFlagInt {
  未读邮件数目 = 1,          // unread mails
  长安夺宝活动状态 = 2,      // 1 while it runs
  武将背包当前已买ID = 3,    // room for generals: last purchase
  当前武将数目 = 4,          // generals
  武将背包上限 = 5,          // room for them
  福利完成数目 = 6,          // offers that can be claimed
  章节宝箱可领的章节ID = 7,  // chapter with a waiting chest
  最大关卡ID = 8,            // furthest stage
  最大困难关卡ID = 9,        // furthest hard one
  军务数目进行中 = 10,       // affairs under way
  军务数目已完成可领 = 11,   // affairs that are done
  累计充值领取标识 = 12,     // for all charges: 1 can be claimed
  首充奖励领取标识 = 13,     // 1 can be claimed, -1 was claimed
};

enum class EFlagBool {
  木材已满 = 1,               // wood is full
  铁矿已满 = 2,               // iron
  粮草已满 = 3,               // grain
  可以签到 = 4,               // may sign in
  好友提示 = 5,               // somebody asks for friendship
  好友体力提示 = 6,           // stamina from friends
  私聊提示 = 7,               // private chat
  福利开启 = 8,               // offers are open
  七日试炼开启 = 9,           // first week's tasks: open
  七日试炼可领 = 10,          // can be claimed
  七日登录开启 = 11,          // first week's logins: open
  七日登录可领 = 12,          // can be claimed
  日常任务可领 = 13,          // daily task is done
  日常任务活跃奖励可领 = 14,  // and the day's chest
  章节任务可领 = 15,          // chapter task is done
  体力领取标识 = 16,          // stamina meal is served
  每日礼包领取标识 = 17,      // daily bag
  开服第一活动标识 = 18,      // first event of the server
  荆州急报是否开启 = 19,      // Jingzhou is open
  等级礼包领取标识 = 20,      // level bag
  限时礼包领取标识 = 21,      // timed bag
  成长基金领取标识 = 22,      // growth fund
  限时累计充值领取标识 = 23,  // for charges in time
  冲榜活动奖励可领取 = 24,    // race award
  冲榜活动是否开启 = 25,      // races are on
  特色活动是否开启 = 26,      // special events are on
  是否显示势力邀请按钮 = 27,  // a clan invites him
  伤兵补偿标识 = 28,          // comfort for the wounded
};
