#pragma once
// What the server tells of a player: the own state, kept as received, and the profile that others see.
#include "engine/date_time.h"
#include "protocol/core/WarriorRecords.h"

// A client flag's key is type * 类型基础数值 + index.
enum class EUserInfoMiscFlag {
  新手引导 = 0,
  地图收藏 = 1,
  战斗引导 = 2,
  自动战斗 = 3,
  系统引导 = 4,
  剧情播放 = 5,
  类型基础数值 = 10000,
};

enum class EFlagInt {
  未读邮件数目 = 1,
  长安夺宝活动状态 = 2,  // 1 while it runs
  武将背包当前已买ID = 3,
  当前武将数目 = 4,
  武将背包上限 = 5,
  福利完成数目 = 6,
  章节宝箱可领的章节ID = 7,
  最大关卡ID = 8,
  最大困难关卡ID = 9,
  军务数目进行中 = 10,
  军务数目已完成可领 = 11,
  累计充值领取标识 = 12,
  首充奖励领取标识 = 13,  // 1 can be claimed, -1 was claimed
};

enum class EFlagBool {
  木材已满 = 1,
  铁矿已满 = 2,
  粮草已满 = 3,
  可以签到 = 4,
  好友提示 = 5,
  好友体力提示 = 6,
  私聊提示 = 7,
  福利开启 = 8,
  七日试炼开启 = 9,
  七日试炼可领 = 10,
  七日登录开启 = 11,
  七日登录可领 = 12,
  日常任务可领 = 13,
  日常任务活跃奖励可领 = 14,
  章节任务可领 = 15,
  体力领取标识 = 16,
  每日礼包领取标识 = 17,
  开服第一活动标识 = 18,
  荆州急报是否开启 = 19,
  等级礼包领取标识 = 20,
  限时礼包领取标识 = 21,
  成长基金领取标识 = 22,
  限时累计充值领取标识 = 23,
  冲榜活动奖励可领取 = 24,
  冲榜活动是否开启 = 25,
  特色活动是否开启 = 26,
  是否显示势力邀请按钮 = 27,
  伤兵补偿标识 = 28,
};

struct CLS_Info_Base {
  std::int64_t Puid{};
  std::string Name;
  std::int32_t HeadIndex{};  // 0 shows the male lord, all others the female
  std::int32_t StateId{};    // country
  std::int32_t StateIdPersonal{};
  std::int64_t Gem{};  // ingots
  std::int64_t Gold{};
  std::int64_t FuYu{};
  std::int64_t Silver{};
  std::int64_t Wood{};
  std::int64_t Iron{};
  std::int64_t Food{};
  std::int64_t CapacityWood{};
  std::int64_t CapacityIron{};
  std::int64_t CapacityFood{};
  std::int32_t Level{};
  std::int32_t Exp{};  // since level 1
  std::int32_t VipLevel{};
  std::int32_t VipExp{};
  std::int32_t Spirit{};  // stamina
  std::int32_t TowerToken{};
  std::int32_t TowerScore{};
  std::int32_t Card{};
  std::int32_t Prestige{};
  std::int32_t DrawScore{};
  std::int64_t GuildUid{};  // 0: no clan
  std::int32_t GuildOffice{};
  std::string GuildName;
  std::int32_t MyCapitalCity{};  // 0: none
  std::int32_t GuildState{};
  std::int64_t SoldiersBu{};    // infantry
  std::int64_t SoldiersQi{};    // cavalry
  std::int64_t SoldiersGong{};  // archers
  std::int32_t ExileSoldiersBu{};
  std::int32_t ExileSoldiersQi{};
  std::int32_t ExileSoldiersGong{};
  std::int32_t BuyGoldTimes{};
  std::int64_t ActivityFund{};
  std::int64_t UnmatchedGold1{};
  std::int64_t UnmatchedGold2{};
  std::int32_t MassTimes{};  // gatherings for city attacks that are left
};

struct CLS_Station_SpiritInfo {
  std::int32_t Spirit{};
  std::int64_t SpiritRecoveryTime{};  // ticks
  std::int32_t SpiritBuyCount{};
};

struct CLS_InfoMerit {
  std::int64_t Merit{};
  std::int64_t MeritTotal{};
  std::int64_t MeritDaily{};
  bool MeritBoxGet{};  // the legion box was taken
};

struct CLS_OnlineRewardInfo {
  std::int32_t ConfigId{};  // the reward taken last
  TimeSpan TsOnline;
  DateTime DtNextGet;
};

struct CLS_SeasonInfoTime {
  DateTime SeasonStart;
  DateTime SeasonEnd;
  DateTime Period1End;
  DateTime Period2End;
  DateTime Period3End;
  DateTime Period4End;
};

struct CLS_SeasonInfoPlayer {
  std::int64_t SeasonScore{};   // of the whole season
  std::int64_t SeasonScore1{};  // of spring
  std::int64_t SeasonScore2{};
  std::int64_t SeasonScore3{};
  std::int64_t SeasonScore4{};
  OrderedMap<std::int32_t, std::int32_t> DictSeasonAward;  // how often each award was taken
  std::int64_t SeasonScoreG{};                             // for the clans' ranking
};

struct CLS_SeasonInfo {
  std::int32_t SeasonNum{};
  std::int32_t SeasonPeriod{};  // 1 spring to 4 winter
  std::int32_t SeasonDay{};
  CLS_SeasonInfoTime InfoTime;
  CLS_SeasonInfoPlayer InfoPlayer;
};

struct CLS_ThuntInfoTime {
  bool IsOpen{};
  DateTime DtStart;
  DateTime DtEnd;
};

// The treasure hunt.
struct CLS_ThuntInfoMisc {
  CLS_ThuntInfoTime InfoTime;
  std::int32_t ThuntAwardCount{};  // awards taken
  bool IsShow{};                   // with a red dot
};

struct CLS_Info_Misc {
  std::int32_t ServerConfigId{};
  DateTime ServerTimeOpen;
  std::int64_t TickTimeRegister{};                        // ticks of a date
  OrderedMap<std::int32_t, std::int32_t> DictFlagClient;  // what this client stored, see EUserInfoMiscFlag
  OrderedMap<std::int32_t, std::int32_t> DictFlagInt;
  OrderedMap<std::int32_t, bool> DictFlagBool;
  std::string Signature;
  std::vector<std::int64_t> ListAlliance;  // clans
  std::vector<std::int32_t> ListGuildCityMy;
  std::vector<std::int32_t> ListGuildCityAlliance;
  CLS_Station_SpiritInfo SpiritInfo;
  std::int32_t TitleId{};  // nobility
  std::int64_t TitleExp{};
  bool TitleFlag{};  // today's nobility award was taken
  CLS_InfoMerit InfoMerit;
  OrderedMap<std::int32_t, std::int32_t> DictDrawInfo;  // draws made towards each guaranteed result
  std::int64_t MonthlyCardTime{};                       // ticks of the date it ends
  std::vector<std::int32_t> ListFirstDoubleAward;       // offers whose first purchase was doubled already
  CLS_OnlineRewardInfo OnlineRewardInfo;
  CLS_SeasonInfo InfoSeason;
  CLS_ThuntInfoMisc InfoThunt;

  std::int32_t operator[](EFlagInt flag) const { return DictFlagInt.get(flag); }
  bool operator[](EFlagBool flag) const { return DictFlagBool.get(flag); }
  void set(EFlagInt flag, std::int32_t value) { DictFlagInt[std::int32_t(flag)] = value; }
  void set(EFlagBool flag, bool value) { DictFlagBool[std::int32_t(flag)] = value; }
};

// A player's public profile.
struct CLS_PlayerData {
  std::int64_t Puid{};
  std::int32_t HeadIndex{};
  std::int32_t StateId{};
  std::int32_t StateIdPersonal{};
  std::string Name;
  std::int64_t Score{};
  std::int32_t Level{};
  std::int32_t VipLevel{};
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictArenaWarrior;  // by position: 1 to 5 main row, then reinforcements
  std::string Signature;
  std::string GuildName;
};
