#pragma once
// Sieges of cities on the world map: the state of cities and their camps, the search for opponents, and results of battles.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/MapRecords.h"
#include "protocol/message.h"
#include "protocol/world/Bandits.h"
#include "protocol/world/Camp.h"
#include "protocol/world/Metro.h"
#include "protocol/world/WorldRecords.h"

struct CLS_StrategyFightCampInfo {
  std::int32_t Uid{};
  CLS_CountInfo WallHp;
  std::vector<std::string> ListLastAttacker;
  std::int32_t CountNpcAlive{};
  std::int32_t CountPlayerAtt{};
  std::int32_t CountPlayerDef{};
};

struct CLS_StrategyTopScoreNode {
  std::int64_t Puid{};
  std::string PlayerName;
  std::int64_t Score{};
  bool IsAttack{};
};

struct CLS_StrategyFightInfo {
  std::int32_t Uid{};
  std::int32_t Level{};
  CLS_StrategyCityInfoBase CityInfoBase;
  OrderedMap<std::int32_t, CLS_StrategyFightCampInfo> DictCamp;  // keyed by ConfigGuard::Id
  std::vector<CLS_StrategyTopScoreNode> ListScore;
};

struct C2G_Strategy_Map : EmptyMessage<9100> {};

struct G2C_Strategy_Map {
  static constexpr EProtocolId ProtocolId{9101};
  OrderedMap<std::int32_t, CLS_StrategyCityInfo> DictCity;
  CLS_MetroPvpInfo MetroPvpInfo;
  std::vector<std::int64_t> ListAlliance;
  std::vector<std::int32_t> ListGuildCityMy;
  std::vector<std::int32_t> ListGuildCityAlliance;
  CLS_BanditsInfo BanditsInfo;
  bool StrategyIsOpen{};
};

struct C2G_Strategy_CityInfo {
  static constexpr EProtocolId ProtocolId{9102};
  std::int32_t Uid{};
};

struct G2C_Strategy_CityInfo {
  static constexpr EProtocolId ProtocolId{9103};
  CLS_StrategyCityInfo CityInfo;
};

struct C2G_Strategy_FightInfo {
  static constexpr EProtocolId ProtocolId{9107};
  std::int32_t Uid{};
};

struct G2C_Strategy_FightInfo {
  static constexpr EProtocolId ProtocolId{9108};
  CLS_StrategyFightInfo CityInfo;
};

struct G2C_Strategy_NotifyRefreshWallHp {
  static constexpr EProtocolId ProtocolId{9109};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  CLS_CountInfo WallHp;
};

struct G2C_Strategy_NotifyRefreshCityInfo {
  static constexpr EProtocolId ProtocolId{9110};
  CLS_StrategyCityInfo CityInfo;
};

struct G2C_Strategy_NotifyRefreshCitys {
  static constexpr EProtocolId ProtocolId{9111};
  OrderedMap<std::int32_t, CLS_StrategyCityInfo> DictCity;
};

struct C2G_Strategy_Mass {
  static constexpr EProtocolId ProtocolId{9112};
  std::int32_t CityUid{};
};

struct G2C_Strategy_Mass : EmptyMessage<9113> {};

struct C2G_Strategy_MatchingCancel : EmptyMessage<9114> {};

struct G2C_Strategy_MatchingCancel : EmptyMessage<9115> {};

struct C2G_Strategy_Defense {
  static constexpr EProtocolId ProtocolId{9116};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
};

struct G2C_Strategy_Defense {
  static constexpr EProtocolId ProtocolId{9117};
  DateTime DtMatchingStart;
  DateTime DtMatchingEnd;
};

struct C2G_Strategy_Attack {
  static constexpr EProtocolId ProtocolId{9118};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
};

struct G2C_Strategy_Attack {
  static constexpr EProtocolId ProtocolId{9119};
  DateTime DtMatchingStart;
  DateTime DtMatchingEnd;
};

struct G2C_Strategy_NotifyMatchingEndDefense {
  static constexpr EProtocolId ProtocolId{9120};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  std::int64_t WallHp{};  // current HP of the camp's wall, including the HP just repaired (WallHpAdded)
  std::int64_t WallHpAdded{};
};

struct G2C_Strategy_NotifyMatchingAttackNpc {
  static constexpr EProtocolId ProtocolId{9121};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  CLS_CampNpc CampNpc;
};

struct G2C_Strategy_NotifyMatchingAttackWall {
  static constexpr EProtocolId ProtocolId{9122};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  std::int32_t WallLevel{};
  CLS_CountInfo WallHp;
};

struct C2G_Strategy_AttackNpcBalance {
  static constexpr EProtocolId ProtocolId{9125};
  std::int64_t BattleCode{};    // the battle's code, which the server sent in G2C_Pve_GoBattle
  std::int32_t BattleResult{};  // 1: the player has won, 0: he has lost (EBattleResult)
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  std::int32_t NpcUid{};
  OrderedMap<std::int32_t, CLS_CampNpcMonster> DictMonster;  // remaining HP of the enemies, keyed by index in their army, from 0
  OrderedMap<std::int64_t, std::int32_t> DictExpendHp;       // number of soldiers lost, keyed by general id
};

struct G2C_Strategy_AttackNpcBalance {
  static constexpr EProtocolId ProtocolId{9126};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Strategy_AttackWallBalance {
  static constexpr EProtocolId ProtocolId{9127};
  std::int64_t BattleCode{};
  std::int32_t CityUid{};
  std::int32_t CampUid{};
  std::int64_t WallHpDamage{};
  OrderedMap<std::int64_t, std::int32_t> DictExpendHp;
};

struct G2C_Strategy_AttackWallBalance {
  static constexpr EProtocolId ProtocolId{9128};
  std::vector<CLS_AwardItem> ListAwardFirst;
  std::vector<CLS_AwardItem> ListAward;
};

struct G2C_Strategy_NotifyMatchingAttackPlayer {
  static constexpr EProtocolId ProtocolId{9129};
  CLS_BattleInfo BattleInfo;
};

struct C2G_Strategy_AttackPlayerBalance {
  static constexpr EProtocolId ProtocolId{9130};
  std::int32_t BattleUid{};  // lower 32 bits of the battle's code, which the server sent in G2C_Pve_GoBattle
  bool BattleResult{};
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpAtt;  // number of soldiers lost, keyed by general id
  OrderedMap<std::int64_t, std::int32_t> DictExpendHpDef;
};

struct G2C_Strategy_AttackPlayerBalance {
  static constexpr EProtocolId ProtocolId{9131};
  std::int32_t BattleUid{};
  OrderedMap<std::int64_t, bool> DictBattleResult;  // keyed by player id; true for the winner
  std::vector<CLS_AwardItem> ListAward;
};
