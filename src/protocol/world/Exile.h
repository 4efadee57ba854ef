#pragma once
// The exile maps: the players' bases, marching armies, scouts and bookmarks. An army marches from its base (VectorMy) to its
// target (VectorOpp). If the target is on another map, the army leaves its own map through the gate at VectorMyExit and enters
// the other map through the gate at VectorOppEntry.
#include "protocol/core/MapRecords.h"
#include "protocol/message.h"
#include "protocol/world/Thunt.h"
#include "protocol/world/WorldRecords.h"

enum class EExileArmyType { 流亡军队伍 = 0, 摸金寻宝队伍 = 1 };

enum class EExileArmyState {
  未出发 = 0,                 // at home
  进攻途中 = 1,               // marches to attack
  进攻战斗中 = 2,             // is attacking
  进攻撤回途中 = 3,           // returns from an attack
  支援途中 = 11,              // marches to support a clan member
  支援撤回途中 = 12,          // returns from supporting a clan member
  支援驻扎中 = 13,            // defends a clan member's base
  侦查途中 = 21,              // marches to scout a base
  侦查撤回途中 = 22,          // returns from scouting
  摸金寻宝出征途中 = 41,      // marches to a treasure
  摸金寻宝战斗中 = 42,        // fights for a treasure
  摸金寻宝撤回途中 = 43,      // returns from a treasure
  摸金寻宝驻扎中 = 44,        // occupies a treasure
  摸金寻宝秘宝消失解散 = 49,  // disbanded because the treasure is gone
};

struct CLS_ExileInfoSimple {
  std::int64_t Puid{};
  CLS_ExileIndex ExileIndex;
  std::string Name;
  std::int32_t HeadIndex{};
  std::int32_t Level{};
  std::int64_t GuildUid{};  // clan id; 0: no clan
  std::string GuildName;
};

struct CLS_ExileInfoArmyDef {
  std::int32_t SoldiersBu{};                              // infantry
  std::int32_t SoldiersQi{};                              // cavalry
  std::int32_t SoldiersGong{};                            // archers
  OrderedMap<std::int32_t, std::int64_t> DictWarriorUid;  // general ids, keyed by position (6 and above: reserve generals)
};

struct CLS_ExileInfoArmyAtt {
  std::int64_t ArmyUid{};
  OrderedMap<std::int32_t, std::int64_t> DictWarriorUid;
  std::int32_t SoldiersBu{};
  std::int32_t SoldiersQi{};
  std::int32_t SoldiersGong{};
  CLS_ExileInfoSimple InfoSimpleOpp;  // target, unless the army hunts for a treasure
  CLS_ThuntPos ThuntPosOpp;           // target if the army hunts for a treasure
  EExileArmyType ArmyType{};
  EExileArmyState ArmyState{};
  DateTime DtStart;
  DateTime DtEnd;
  CLS_Vector2 VectorMy;
  CLS_Vector2 VectorMyExit;
  CLS_Vector2 VectorOpp;
  CLS_Vector2 VectorOppEntry;
};

struct CLS_ExileInfoArmyInva {
  std::int64_t ArmyUid{};
  CLS_ExileInfoSimple InfoSimple;  // base of the attacking player
  EExileArmyState ArmyState{};
  DateTime DtStart;
  DateTime DtEnd;
  CLS_Vector2 VectorMy;
  CLS_Vector2 VectorMyExit;
  CLS_Vector2 VectorOpp;
  CLS_Vector2 VectorOppEntry;
};

struct CLS_ExileInfoArmySupport {
  std::int64_t ArmyUid{};
  CLS_ExileInfoSimple InfoSimple;  // base of the supporting player
  DateTime DtStart;
  DateTime DtEnd;
  CLS_Vector2 VectorMy;
  CLS_Vector2 VectorMyExit;
  CLS_Vector2 VectorOpp;
  CLS_Vector2 VectorOppEntry;
};

struct CLS_ExileInfoMyGuild {
  std::int64_t Puid{};
  CLS_ExileIndex ExileIndex;
  std::string Name;
  std::int32_t HeadIndex{};
  std::int32_t Level{};
};

struct CLS_ExileInfoMark {
  std::int64_t Puid{};
  CLS_ExileIndex ExileIndex;
  std::string MarkName;
  std::string Name;
  std::int32_t HeadIndex{};
  std::int32_t Level{};
  std::int64_t GuildUid{};
  std::string GuildName;
};

struct CLS_ExileInfoMy {
  CLS_ExileInfoSimple InfoSimple;
  CLS_ExileInfoArmyDef ArmyDef;
  // The player's armies that are away from home: DictArmyAttBack contains those that return from an attack, DictArmyAtt the rest.
  OrderedMap<std::int64_t, CLS_ExileInfoArmyAtt> DictArmyAtt;
  OrderedMap<std::int64_t, CLS_ExileInfoArmyAtt> DictArmyAttBack;
  OrderedMap<std::int64_t, CLS_ExileInfoArmyInva> DictArmyInva;        // armies that attack the player, or march to attack him
  OrderedMap<std::int64_t, CLS_ExileInfoArmySupport> DictArmySupport;  // armies that support the player, or march to support him
};

struct G2C_Exile_PushExileInfoMy {
  static constexpr EProtocolId ProtocolId{9400};
  CLS_ExileInfoMy ExileInfoMy;
};

struct C2G_Exile_DefenseSoldiers {
  static constexpr EProtocolId ProtocolId{9401};
  std::int32_t ExileSoldiersBu{};    // infantry to add
  std::int32_t ExileSoldiersQi{};    // cavalry to add
  std::int32_t ExileSoldiersGong{};  // archers to add
};

struct G2C_Exile_DefenseSoldiers : EmptyMessage<9402> {};

struct C2G_Exile_DefenseArmy {
  static constexpr EProtocolId ProtocolId{9403};
  OrderedMap<std::int32_t, std::int64_t> DictWarriorUid;
};

struct G2C_Exile_DefenseArmy : EmptyMessage<9404> {};

struct C2G_Exile_MapInfo {
  static constexpr EProtocolId ProtocolId{9405};
  std::int32_t StateId{};
  std::int32_t MapIndex{};  // number of the exile map in the region StateId (ConfigArmyMap::Num)
};

struct G2C_Exile_MapInfo {
  static constexpr EProtocolId ProtocolId{9406};
  std::int32_t StateId{};
  std::int32_t MapIndex{};
  OrderedMap<std::int32_t, CLS_ExileInfoSimple> DictSimple;  // bases on this map, keyed by ExileIndex.StateIndex
};

struct C2G_Exile_Move {
  static constexpr EProtocolId ProtocolId{9407};
  CLS_ExileIndex ExileIndex;
};

struct G2C_Exile_Move : EmptyMessage<9408> {};

struct C2G_Exile_Attack {
  static constexpr EProtocolId ProtocolId{9409};
  OrderedMap<std::int32_t, std::int64_t> DictWarriorUid;
  std::int64_t PuidOpp{};
  CLS_Vector2 VectorMy;
  CLS_Vector2 VectorMyExit;
  CLS_Vector2 VectorOpp;
  CLS_Vector2 VectorOppEntry;
};

struct G2C_Exile_Attack : EmptyMessage<9410> {};

struct C2G_Exile_Scout {
  static constexpr EProtocolId ProtocolId{9411};
  std::int64_t PuidOpp{};
  CLS_Vector2 VectorMy;
  CLS_Vector2 VectorMyExit;
  CLS_Vector2 VectorOpp;
  CLS_Vector2 VectorOppEntry;
};

struct G2C_Exile_Scout : EmptyMessage<9412> {};

struct C2G_Exile_Return {
  static constexpr EProtocolId ProtocolId{9413};
  std::int64_t ArmyUid{};
};

struct G2C_Exile_Return {
  static constexpr EProtocolId ProtocolId{9414};
  std::int64_t ArmyUid{};
};

struct C2G_Exile_Speedup {
  static constexpr EProtocolId ProtocolId{9415};
  std::int64_t ArmyUid{};
  std::int32_t ItemId{};
};

struct G2C_Exile_Speedup {
  static constexpr EProtocolId ProtocolId{9416};
  std::int64_t ArmyUid{};
  std::int32_t ItemId{};
};

struct C2G_Exile_ListMyGuild : EmptyMessage<9418> {};

struct G2C_Exile_ListMyGuild {
  static constexpr EProtocolId ProtocolId{9419};
  OrderedMap<std::int64_t, CLS_ExileInfoMyGuild> DictExile;  // keyed by player id
};

struct C2G_Exile_ListMark : EmptyMessage<9421> {};

struct G2C_Exile_ListMark {
  static constexpr EProtocolId ProtocolId{9422};
  OrderedMap<std::int64_t, CLS_ExileInfoMark> DictExile;  // keyed by player id
};

struct C2G_Exile_Mark {
  static constexpr EProtocolId ProtocolId{9423};
  std::int64_t MarkPuid{};
  std::string MarkName;
};

struct G2C_Exile_Mark {
  static constexpr EProtocolId ProtocolId{9424};
  std::int64_t MarkPuid{};
  std::string MarkName;
};

struct C2G_Exile_MarkRemove {
  static constexpr EProtocolId ProtocolId{9425};
  std::int64_t MarkPuid{};  // player to remove from the bookmarks; 0: removes all bookmarks
};

struct G2C_Exile_MarkRemove {
  static constexpr EProtocolId ProtocolId{9426};
  std::int64_t MarkPuid{};
};

struct C2G_Exile_Assist {
  static constexpr EProtocolId ProtocolId{9427};
  OrderedMap<std::int32_t, std::int64_t> DictWarriorUid;
  std::int64_t PuidOpp{};
  CLS_Vector2 VectorMy;
  CLS_Vector2 VectorMyExit;
  CLS_Vector2 VectorOpp;
  CLS_Vector2 VectorOppEntry;
};

struct G2C_Exile_Assist : EmptyMessage<9428> {};

struct G2C_Exile_NotifyMove {
  static constexpr EProtocolId ProtocolId{9429};
  CLS_ExileIndex ExileIndexOld;
  CLS_ExileIndex ExileIndexNew;
};
