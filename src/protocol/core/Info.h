#pragma once
// The player's own data: messages with complete lists, messages with changes, and requests that change the data. Also contains
// news about cities, and requests for the profiles of other players.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/core/StationRecords.h"
#include "protocol/message.h"

enum class EInfoUpdateMode { Add = 1, Remove = 2, Update = 3 };

struct CLS_UpdateInfoItem {
  std::uint8_t Mode{};    // EInfoUpdateMode
  CLS_ItemInfo ItemInfo;  // if Mode is Remove, ItemInfo.Count is the removed amount; otherwise, it is the new total
};

struct CLS_UpdateInfoEquip {
  std::uint8_t Mode{};  // EInfoUpdateMode
  CLS_EquipInfo EquipInfo;
};

struct CLS_UpdateInfoWarrior {
  std::uint8_t Mode{};  // EInfoUpdateMode
  CLS_WarriorInfo WarriorInfo;
};

struct CLS_ValueChangeInfo {
  std::int64_t ValueOld{};
  std::int64_t ValueNew{};
};

// News about cities. The comments list the values in CLS_GameNotify::Args.
enum class EGameNotifyType {
  城池战攻击玩家击杀防守玩家 = 1,  // Args: city's id, winner's name (the attacker), loser's name
  城池战防守玩家击杀攻击玩家 = 2,  // Args: city's id, winner's name (the defender), loser's name
  城池战击杀NPC = 11,              // Args: city's id, player's name, id of the ConfigStage row that describes the defeated enemy
  势力占领城池 = 21,               // Args: city's id, name of the clan that has conquered the city, id of the clan's country
};

struct CLS_GameNotify {
  EGameNotifyType GameNotifyType{};
  std::vector<std::string> Args;  // see the comments at EGameNotifyType
};

struct C2G_Info_GetAll : EmptyMessage<1100> {};

struct G2C_Info_GetAll {
  static constexpr EProtocolId ProtocolId{1101};
  CLS_Info_Base InfoBase;
  CLS_Info_Misc InfoMisc;
  std::vector<CLS_ItemInfo> ListItem;
};

struct G2C_Info_PushAll {
  static constexpr EProtocolId ProtocolId{1102};
  CLS_Info_Base InfoBase;
  CLS_Info_Misc InfoMisc;
};

struct G2C_Info_PushItem {
  static constexpr EProtocolId ProtocolId{1103};
  std::vector<CLS_ItemInfo> ListItem;  // all items in the bag
};

struct G2C_Info_PushEquip {
  static constexpr EProtocolId ProtocolId{1104};
  std::int32_t PageIndex{};  // from 1; page 1 replaces the client's list of equipment, later pages are added to the list
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;  // equipment that no general wears
};

struct G2C_Info_PushWarrior {
  static constexpr EProtocolId ProtocolId{1105};
  std::int32_t PageIndex{};
  std::vector<CLS_WarriorInfo> ListWarrior;  // all generals of the player, not only one page
  std::int32_t CombatPower{};                // the player's combat power
};

struct G2C_Info_PushStation {
  static constexpr EProtocolId ProtocolId{1106};
  OrderedMap<std::int32_t, CLS_Section_Info> DicSection;  // keyed by ConfigSection::Id
};

struct G2C_Info_PushUpdate {
  static constexpr EProtocolId ProtocolId{1110};
  std::vector<CLS_UpdateInfoItem> ListUpdateItem;
  std::vector<CLS_UpdateInfoEquip> ListUpdateEquip;
  std::vector<CLS_UpdateInfoWarrior> ListUpdateWarrior;
};

struct C2G_Info_ChangeName {
  static constexpr EProtocolId ProtocolId{1111};
  std::string Name;
};

struct G2C_Info_ChangeName {
  static constexpr EProtocolId ProtocolId{1112};
  std::string Name;
};

struct C2G_Info_ChangeFlagClient {
  static constexpr EProtocolId ProtocolId{1113};
  std::int32_t FlagKey{};  // type of the flag (EUserInfoMiscFlag) * 10000 + index
  std::int32_t FlagValue{};
};

struct G2C_Info_ChangeFlagClient {
  static constexpr EProtocolId ProtocolId{1114};
  std::int32_t FlagKey{};
  std::int32_t FlagValue{};
};

struct C2G_Info_ChangeHeadIndex {
  static constexpr EProtocolId ProtocolId{1115};
  std::int32_t HeadIndex{};
};

struct G2C_Info_ChangeHeadIndex {
  static constexpr EProtocolId ProtocolId{1116};
  std::int32_t HeadIndex{};
};

struct C2G_Info_ChangeHeadData {
  static constexpr EProtocolId ProtocolId{1117};
  std::vector<std::uint8_t> HeadData;
};

struct G2C_Info_ChangeHeadData : EmptyMessage<1118> {};

struct C2G_Info_SubmitBug {
  static constexpr EProtocolId ProtocolId{1119};
  std::string Text;
};

struct G2C_Info_SubmitBug : EmptyMessage<1120> {};

struct G2C_Info_NotifyLevelUp {
  static constexpr EProtocolId ProtocolId{1121};
  CLS_ValueChangeInfo ChangeLevel;
  CLS_ValueChangeInfo ChangeExp;
  CLS_ValueChangeInfo ChangeSpirit;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Info_PlayerData {
  static constexpr EProtocolId ProtocolId{1122};
  std::int64_t Id{};
};

struct G2C_Info_PlayerData {
  static constexpr EProtocolId ProtocolId{1123};
  CLS_PlayerData PlayerInfo;
  bool bFriend{};
  bool bScreen{};  // the logged-in player has blocked the player in PlayerInfo
};

struct C2G_Info_ChangeSignature {
  static constexpr EProtocolId ProtocolId{1124};
  std::string Signature;
};

struct G2C_Info_ChangeSignature {
  static constexpr EProtocolId ProtocolId{1125};
  std::string Signature;
};

struct G2C_Info_PushGameNotify {
  static constexpr EProtocolId ProtocolId{1128};
  CLS_GameNotify GameNotify;
};

// Sent when the player gets a higher title of nobility.
struct G2C_Info_NotifyTitle {
  static constexpr EProtocolId ProtocolId{1129};
  std::int32_t TitleNew{};
};
