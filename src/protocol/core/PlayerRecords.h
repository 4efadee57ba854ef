#pragma once
// A player's own data, and his public profile (CLS_PlayerData), which other players can see.
#include "engine/date_time.h"
#include "protocol/core/WarriorRecords.h"

enum class EFlagInt;
enum class EFlagBool;

struct CLS_Info_Base {
  std::int64_t Puid{};
  std::string Name;
  std::int32_t HeadIndex{};  // 0: male portrait, otherwise female
  std::int32_t StateId{};    // the player's home state on the world map (ConfigState::Id)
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
  std::int32_t Exp{};  // total experience since level 1
  std::int32_t VipLevel{};
  std::int32_t VipExp{};
  std::int32_t Spirit{};  // stamina
  std::int32_t TowerToken{};
  std::int32_t TowerScore{};
  std::int32_t Card{};
  std::int32_t Prestige{};
  std::int32_t DrawScore{};
  std::int64_t GuildUid{};  // clan id; 0: no clan
  std::int32_t GuildOffice{};
  std::string GuildName;
  std::int32_t MyCapitalCity{};  // city id of the clan's capital; 0: none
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
  std::int32_t MassTimes{};  // number of times that the player can still call his clan to a siege today
};

struct CLS_Station_SpiritInfo {
  std::int32_t Spirit{};
  std::int64_t SpiritRecoveryTime{};  // time until the player gets the next point of stamina, in ticks of 100 ns
  std::int32_t SpiritBuyCount{};
};

struct CLS_InfoMerit {
  std::int64_t Merit{};
  std::int64_t MeritTotal{};
  std::int64_t MeritDaily{};
  bool MeritBoxGet{};  // the player has claimed today's merit chest
};

struct CLS_OnlineRewardInfo {
  std::int32_t ConfigId{};  // ConfigOnLineReward::Id of the last award that the player has claimed; 0: none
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
  std::int64_t SeasonScore{};   // total points in spring, summer, autumn and winter
  std::int64_t SeasonScore1{};  // points in spring
  std::int64_t SeasonScore2{};
  std::int64_t SeasonScore3{};
  std::int64_t SeasonScore4{};
  OrderedMap<std::int32_t, std::int32_t> DictSeasonAward;  // how often each award was claimed, keyed by ConfigSeasonAward::Id
  std::int64_t SeasonScoreG{};                             // the clan's total points in the four seasons
};

struct CLS_SeasonInfo {
  std::int32_t SeasonNum{};
  std::int32_t SeasonPeriod{};  // 1: spring, 2: summer, 3: autumn, 4: winter
  std::int32_t SeasonDay{};
  CLS_SeasonInfoTime InfoTime;
  CLS_SeasonInfoPlayer InfoPlayer;
};

struct CLS_ThuntInfoTime {
  bool IsOpen{};
  DateTime DtStart;
  DateTime DtEnd;
};

// State of the treasure hunt, an event.
struct CLS_ThuntInfoMisc {
  CLS_ThuntInfoTime InfoTime;
  std::int32_t ThuntAwardCount{};  // number of treasures that the player has won today
  bool IsShow{};                   // the button of the treasure hunt has a red dot
};

struct CLS_Info_Misc {
  std::int32_t ServerConfigId{};
  DateTime ServerTimeOpen;
  std::int64_t TickTimeRegister{};                        // registration date in ticks of 100 ns
  OrderedMap<std::int32_t, std::int32_t> DictFlagClient;  // values that the client stores on the server, see EUserInfoMiscFlag
  OrderedMap<std::int32_t, std::int32_t> DictFlagInt;
  OrderedMap<std::int32_t, bool> DictFlagBool;
  std::string Signature;
  std::vector<std::int64_t> ListAlliance;  // ids of allied clans
  std::vector<std::int32_t> ListGuildCityMy;
  std::vector<std::int32_t> ListGuildCityAlliance;
  CLS_Station_SpiritInfo SpiritInfo;
  std::int32_t TitleId{};  // the player's title of nobility (ConfigNobility::Id)
  std::int64_t TitleExp{};
  bool TitleFlag{};  // the player has claimed today's award for his title
  CLS_InfoMerit InfoMerit;
  // Number of random generals that the player has bought, keyed by ConfigDraw::Id. When the number reaches
  // ConfigDraw::SrTotalNum, he gets a general of the highest quality, and the number returns to 0.
  OrderedMap<std::int32_t, std::int32_t> DictDrawInfo;
  std::int64_t MonthlyCardTime{};                  // date when the monthly card ends, in ticks of 100 ns
  std::vector<std::int32_t> ListFirstDoubleAward;  // offers whose first-purchase bonus is used up (ConfigRecharge::Id)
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
  // The player's generals in the arena, keyed by position. Generals at position 6 or higher can join a battle later.
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictArenaWarrior;
  std::string Signature;
  std::string GuildName;
};
