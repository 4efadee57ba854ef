#pragma once
// The player's own state as the server tells it, whole or in changes, and what the player can change of it.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/core/StationRecords.h"
#include "protocol/message.h"

enum class EInfoUpdateMode { Add = 1, Remove = 2, Update = 3 };

struct CLS_UpdateInfoItem {
  std::uint8_t Mode{};    // EInfoUpdateMode
  CLS_ItemInfo ItemInfo;  // to remove: Count is what leaves; else the new state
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

// With the arguments that follow the city's id.
enum class EGameNotifyType {
  城池战攻击玩家击杀防守玩家 = 1,  // both players' names
  城池战防守玩家击杀攻击玩家 = 2,  // both players' names
  城池战击杀NPC = 11,              // the player's name, the stage whose enemy fell
  势力占领城池 = 21,               // the clan's name, the number of the text that tells it
};

struct CLS_GameNotify {
  EGameNotifyType GameNotifyType{};
  std::vector<std::string> Args;  // the city's id first
};

struct C2G_Info_GetAll {
  static constexpr auto ProtocolId = EProtocolId::C2G_INFO_GETALL;
};

struct G2C_Info_GetAll {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_GETALL;
  CLS_Info_Base InfoBase;
  CLS_Info_Misc InfoMisc;
  std::vector<CLS_ItemInfo> ListItem;
};

struct G2C_Info_PushAll {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_PUSHALL;
  CLS_Info_Base InfoBase;
  CLS_Info_Misc InfoMisc;
};

struct G2C_Info_PushItem {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_PUSHITEM;
  std::vector<CLS_ItemInfo> ListItem;  // the whole bag
};

struct G2C_Info_PushEquip {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_PUSHEQUIP;
  std::int32_t PageIndex{};                           // 1 begins anew, later pages add
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;  // the lord's own too
};

struct G2C_Info_PushWarrior {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_PUSHWARRIOR;
  std::int32_t PageIndex{};
  std::vector<CLS_WarriorInfo> ListWarrior;  // all generals, whatever the page
  std::int32_t CombatPower{};                // of the player
};

struct G2C_Info_PushStation {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_PUSHSTATION;
  OrderedMap<std::int32_t, CLS_Section_Info> DicSection;  // by chapter
};

struct G2C_Info_PushUpdate {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_PUSHUPDATE;
  std::vector<CLS_UpdateInfoItem> ListUpdateItem;
  std::vector<CLS_UpdateInfoEquip> ListUpdateEquip;
  std::vector<CLS_UpdateInfoWarrior> ListUpdateWarrior;
};

struct C2G_Info_ChangeName {
  static constexpr auto ProtocolId = EProtocolId::C2G_INFO_CHANGENAME;
  std::string Name;
};

struct G2C_Info_ChangeName {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_CHANGENAME;
  std::string Name;
};

struct C2G_Info_ChangeFlagClient {
  static constexpr auto ProtocolId = EProtocolId::C2G_INFO_CHANGEFLAGCLIENT;
  std::int32_t FlagKey{};  // see EUserInfoMiscFlag
  std::int32_t FlagValue{};
};

struct G2C_Info_ChangeFlagClient {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_CHANGEFLAGCLIENT;
  std::int32_t FlagKey{};
  std::int32_t FlagValue{};
};

struct C2G_Info_ChangeHeadIndex {
  static constexpr auto ProtocolId = EProtocolId::C2G_INFO_CHANGEHEADINDEX;
  std::int32_t HeadIndex{};
};

struct G2C_Info_ChangeHeadIndex {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_CHANGEHEADINDEX;
  std::int32_t HeadIndex{};
};

struct C2G_Info_ChangeHeadData {
  static constexpr auto ProtocolId = EProtocolId::C2G_INFO_CHANGEHEADDATA;
  std::vector<std::uint8_t> HeadData;
};

struct G2C_Info_ChangeHeadData {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_CHANGEHEADDATA;
};

struct C2G_Info_SubmitBug {
  static constexpr auto ProtocolId = EProtocolId::C2G_INFO_SUBMITBUG;
  std::string Text;
};

struct G2C_Info_SubmitBug {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_SUBMITBUG;
};

struct G2C_Info_NotifyLevelUp {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_NOTIFYLEVELUP;
  CLS_ValueChangeInfo ChangeLevel;
  CLS_ValueChangeInfo ChangeExp;
  CLS_ValueChangeInfo ChangeSpirit;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Info_PlayerData {
  static constexpr auto ProtocolId = EProtocolId::C2G_INFO_PLAYERDATA;
  std::int64_t Id{};
};

struct G2C_Info_PlayerData {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_PLAYERDATA;
  CLS_PlayerData PlayerInfo;
  bool bFriend{};
  bool bScreen{};  // blocked by this player
};

struct C2G_Info_ChangeSignature {
  static constexpr auto ProtocolId = EProtocolId::C2G_INFO_CHANGESIGNATURE;
  std::string Signature;
};

struct G2C_Info_ChangeSignature {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_CHANGESIGNATURE;
  std::string Signature;
};

struct G2C_Info_PushGameNotify {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_PUSHGAMENOTIFY;
  CLS_GameNotify GameNotify;
};

// A promotion in nobility.
struct G2C_Info_NotifyTitle {
  static constexpr auto ProtocolId = EProtocolId::G2C_INFO_NOTIFYTITLE;
  std::int32_t TitleNew{};
};
