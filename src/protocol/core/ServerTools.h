/*
 * Defines plain records about servers, players, clans and cities, followed by five messages with
 * protocol ids. None of the messages has one of the records as a field: an action travels as a
 * pair of strings, GtAction and GtArgs. Larger reports are built from node structs, which a
 * wrapper collects in an ordered map called DictData. Many values that are typed in the game's own
 * records are text here, so they must be parsed before they can be compared or calculated with.
 */
#pragma once
// Messages between the servers and their administration tools. The client doesn't send or receive them.
#include "protocol/core/GuildRecords.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/message.h"
#include "protocol/social/Top.h"

// Numbering starts at 1, so a value-initialized EditMode (0) means neither reading (获取) nor
// writing (设置) and has to be set explicitly.
enum class EGtEditMode { 获取 = 1, 设置 = 2 };

enum class EGtServerGlobalEditType { 限定登录公告 = 1 };

struct CLS_GtServerInfo {
  std::int32_t ConfigId{};
  std::int32_t ProcessId{};
  float Cpu{};
  std::int64_t Memory{};
  std::int32_t Threads{};
  bool RestrictLogin{};
  std::int32_t CountOnline{};
};

// EditType selects the setting that Text belongs to. The only one defined is the announcement
// shown while login is restricted.
struct CLS_GtServerGlobal {
  EGtEditMode EditMode{};
  EGtServerGlobalEditType EditType{};
  std::string Text;
};

struct CLS_GtNotice {
  std::string NoticeSystem;
  std::string NoticeActivity;
};

// Unlike CLS_NoticeRolling, this has no Type, but it has a sending time, held as text.
struct CLS_GtNoticeRolling {
  std::string Text;
  std::int32_t Count{};
  std::string TimeSend;
};

struct CLS_GtUploadConfig {
  std::string FileName;
  std::string FileText;
};

// Attachments are typed awards, so one mail can mix currencies and objects: an entry with Type 银两
// and Count 500 is 500 silver, while for 道具 the ConfigId selects the item.
struct CLS_GtMail {
  std::int64_t Id{};
  std::vector<std::int64_t> ListTarget;
  std::string Title;
  std::string Body;
  std::string SenderName;
  std::string CreateTime;
  std::vector<CLS_AwardItem> ListAttachments;
};

// Award is a string here, not a list of CLS_AwardItem as in CLS_GtMail, and the two times are text
// as well.
struct CLS_GtCdkeyInfo {
  std::int32_t Id{};
  std::string Name;
  std::string Award;
  std::int32_t GetNumber{};
  std::string TimeStart;
  std::string TimeEnd;
  std::int32_t KeyRule{};
  std::int32_t KeyCount{};
};

// All fields are text, even Puid, which is a 64-bit integer in the other records, and EditMode,
// which isn't an EGtEditMode.
struct CLS_GtPlayerEdit {
  std::string Puid;
  std::string EditMode;
  std::string EditArg;
};

struct CLS_GtGuildEditGold {
  std::string GuildName;
  std::int64_t Gold{};
};

struct CLS_GtToplist {
  std::int32_t TopType{};
  std::vector<CLS_TopData> ListTopData;
};

// Links the two ids of a user: Uuid identifies the account, Puid the game character.
struct CLS_GtPlayerInfoUser {
  std::int64_t Puid{};
  std::int64_t Uuid{};
  std::int32_t Platform{};
  std::string Account;
  std::string Password;
  std::string KestoUid;
  DateTime TimeRegister;
  DateTime TimeLogin;
};

// Repeats a large part of CLS_Info_Base and adds connection state, bans and totals. The structs
// are independent, so a field added there doesn't appear here until it is added and filled in as
// well.
struct CLS_GtPlayerInfoBase {
  std::int64_t Puid{};
  std::string KestoUid;
  bool IsConnected{};
  bool IsOnline{};
  std::string Name;
  std::int32_t HeadIndex{};
  std::int32_t StateId{};
  std::int32_t StateIdPersonal{};
  std::int64_t Gem{};
  std::int64_t Gold{};
  std::int64_t Silver{};
  std::int64_t Wood{};
  std::int64_t Iron{};
  std::int64_t Food{};
  std::int64_t CapacityWood{};
  std::int64_t CapacityIron{};
  std::int64_t CapacityFood{};
  std::int32_t Level{};
  std::int32_t Exp{};
  std::int32_t VipLevel{};
  std::int32_t VipExp{};
  std::int32_t Spirit{};
  std::int32_t TowerToken{};
  std::int32_t TowerScore{};
  std::int32_t Card{};
  std::int32_t Prestige{};
  std::int32_t DrawScore{};
  std::int64_t GuildUid{};
  std::int32_t GuildOffice{};
  std::string GuildName;
  std::int32_t MyCapitalCity{};
  std::int32_t GuildState{};
  std::int64_t SoldiersBu{};
  std::int64_t SoldiersQi{};
  std::int64_t SoldiersGong{};
  std::int32_t BuyGoldTimes{};
  DateTime LastLogin;
  bool IsBanUser{};
  bool IsBanPlayer{};
  bool IsBarred{};
  std::int32_t CountWarrior{};
  std::int32_t CountEquip{};
  std::int32_t CountItem{};
};

struct CLS_GtPlayerInfoItemNode {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Count{};
};

struct CLS_GtPlayerInfoItem {
  OrderedMap<std::int32_t, CLS_GtPlayerInfoItemNode> DictData;
};

struct CLS_GtPlayerInfoEquipNode {
  std::int64_t Id{};
  std::int32_t ConfigId{};
  std::string EquipType;
  std::int32_t Intensify{};
  std::string Name;
  std::string SuffixProperty;
};

// The key has the 64-bit type of the node's Id; ConfigId is only 32 bits wide and names the table
// row, not the individual piece.
struct CLS_GtPlayerInfoEquip {
  OrderedMap<std::int64_t, CLS_GtPlayerInfoEquipNode> DictData;
};

struct CLS_GtPlayerInfoWarriorNode {
  std::int64_t Id{};
  std::int32_t ConfigId{};
  std::int32_t Level{};
  std::int32_t Exp{};
  std::int32_t AdvanceLv{};
  std::int32_t Star{};
  std::int32_t IntensifyId{};
  std::string Name;
  bool Lock{};
  bool InArmy{};
  bool InAffairs{};
  bool InGrab{};
  bool InBandits{};
  bool InExileAtt{};
  bool InExileDef{};
  // Skills and equipment are flattened into strings here, whereas CLS_WarriorInfo has a vector and
  // a map for them.
  std::string ListSkill;
  std::string DictEquiped;
};

struct CLS_GtPlayerInfoWarrior {
  OrderedMap<std::int64_t, CLS_GtPlayerInfoWarriorNode> DictData;
};

struct CLS_GtPlayerInfoBuildingPlayerNode {
  std::int32_t Id{};
  std::string BuildingType;
  std::int32_t Level{};
  std::int64_t Capacity{};
  std::int64_t Stock{};
  bool IsInBuilding{};
  // A TimeSpan, so this is a duration despite its name, while TimeBuildStart is a point in time.
  TimeSpan TsBuildEnd;
  DateTime TimeBuildStart;
  std::int32_t YieldPerHour{};
};

struct CLS_GtPlayerInfoBuildingPlayer {
  OrderedMap<std::int32_t, CLS_GtPlayerInfoBuildingPlayerNode> DictData;
};

struct CLS_GtPlayerInfoScienceNode {
  std::int32_t ScienceType{};
  std::int32_t Level{};
  std::string LearnEndTicks;
};

struct CLS_GtPlayerInfoScience {
  OrderedMap<std::int32_t, CLS_GtPlayerInfoScienceNode> DictData;
};

struct CLS_GtPlayerInfoTaskNode {
  std::int64_t Tuid{};
  std::int32_t Id{};
  std::string State;
  std::int64_t Schedule{};
  // Starts at 0, so code that turns Schedule into a percentage must check for 0 before dividing.
  std::int64_t ScheduleMax{};
};

struct CLS_GtPlayerInfoTask {
  OrderedMap<std::int64_t, CLS_GtPlayerInfoTaskNode> DictData;
};

struct CLS_GtPlayerInfoTaskAccumulateNode {
  std::int32_t TaskAction{};
  std::int64_t Count{};
};

struct CLS_GtPlayerInfoTaskAccumulate {
  OrderedMap<std::int32_t, CLS_GtPlayerInfoTaskAccumulateNode> DictData;
};

struct CLS_GtGuildInfoBase {
  std::int64_t Uid{};
  std::string Name;
  std::int32_t Level{};
  std::int64_t LeaderPuid{};
  std::string LeaderName;
  std::int32_t CountMember{};
  std::int32_t CountMemberMax{};
  std::int32_t CountCity{};
  std::int32_t CountryId{};
  std::int64_t Gold{};
};

struct CLS_GtGuildInfoMemberNode {
  std::int64_t Puid{};
  std::string Name;
  // Typed as EGuildOffice here but as a plain integer in CLS_GtPlayerInfoBase, so copying between
  // them needs a cast.
  EGuildOffice GuildOffice{};
  DateTime LastLogin;
};

struct CLS_GtGuildInfoMember {
  OrderedMap<std::int64_t, CLS_GtGuildInfoMemberNode> DictData;
};

struct CLS_GtGuildInfoCityNode {
  std::int32_t Uid{};
  std::int32_t Level{};
};

struct CLS_GtGuildInfoCity {
  OrderedMap<std::int32_t, CLS_GtGuildInfoCityNode> DictData;
};

struct CLS_GtCityInfoBase {
  // 64 bits wide here, but 32 in CLS_GtGuildInfoCityNode and CLS_StrategyCityInfo; converting to
  // those narrows the value.
  std::int64_t Uid{};
  std::int64_t GuildUid{};
  std::string GuildName;
  std::int64_t LeaderPuid{};
  std::string LeaderName;
  std::int32_t Level{};
  std::int64_t TicksLastSeize{};
  std::int64_t TicksProtected{};
  std::int32_t Revenue{};
  std::string DicCityOutBuff;
};

struct CLS_GtCityInfoBuilding {
  std::int32_t Pos{};
  std::string BuildingType;
  std::int32_t Level{};
};

struct CLS_GtCityInfoCamp {
  std::int32_t Uid{};
  std::int64_t WallHp{};
  std::int32_t CountCampNpc{};
  std::int32_t Bowls{};
  std::int32_t Frise{};
  std::int32_t Trap{};
};

struct CLS_GtCityInfoCampNpc {
  std::int32_t Uid{};
  std::int32_t StageId{};
  bool IsAlive{};
  std::string DictMonster;
};

struct CLS_GtCityInfo {
  CLS_GtCityInfoBase InfoBase;
  OrderedMap<std::int32_t, CLS_GtCityInfoBuilding> DictBuilding;
  OrderedMap<std::int32_t, CLS_GtCityInfoCamp> DictCamp;
  // The guards are split into five separate maps, not one nested map, so code that handles all
  // guards must go through each of the five.
  OrderedMap<std::int32_t, CLS_GtCityInfoCampNpc> DictCampNpc1;
  OrderedMap<std::int32_t, CLS_GtCityInfoCampNpc> DictCampNpc2;
  OrderedMap<std::int32_t, CLS_GtCityInfoCampNpc> DictCampNpc3;
  OrderedMap<std::int32_t, CLS_GtCityInfoCampNpc> DictCampNpc4;
  OrderedMap<std::int32_t, CLS_GtCityInfoCampNpc> DictCampNpc5;
};

struct CLS_DataSnap {
  std::int64_t Puid{};
  std::int32_t ServerID{};
  std::string Name;
  std::int32_t HeadIndex{};
  std::int32_t StateId{};
  std::int32_t StateIdPersonal{};
  std::int64_t Gem{};
  std::int32_t Level{};
  std::int32_t VipLevel{};
  std::int64_t TickTimeLastLogin{};
  std::int64_t TickTimeLastLogout{};
  std::int32_t ActivityLevel{};
  std::int64_t Mansion{};
  std::int64_t GuildUid{};
  std::int32_t GuildOffice{};
  std::int32_t Contribution{};
  std::int32_t ContributionTotal{};
  std::int32_t CombatPower{};
  std::int32_t AllArenaCombatPower{};
  // The profile has its own copies of Puid, Name, HeadIndex, StateId, StateIdPersonal, Level and
  // VipLevel. Nothing here keeps them equal to the fields above, so whoever changes one must
  // change both.
  CLS_PlayerData PlayerData;
  bool bGoddess{};
};

struct CLS_GuildInfoMy {
  CLS_GuildInfoDetails GuildInfoDetails;
};

struct CLS_DispatchStation_Info {
  std::int32_t Id{};
  std::int64_t StationState{};
};

struct CLS_Vector3 {
  float X{};
  float Y{};
  float Z{};
};

// The same action pair as in B2G_Gt_Action, together with the account it belongs to.
struct CLS_WebGm {
  std::string Account;
  std::string GtAction;
  std::string GtArgs;
};

struct CLS_NeedInfo {
  std::int64_t Need{};
  std::int64_t Value{};
};

struct CLS_BankServer {
  std::int64_t GoldAuction{};
  std::int64_t GoldShop{};
  std::int64_t GoldGift{};
  std::int64_t GoldDraw{};
};

// ProcessId, Cpu, Memory and Threads have the same types as in CLS_GtServerInfo. ProtocolId is
// static, so it belongs to the type and not to each object.
struct G2A_Load_SetLoad {
  static constexpr EProtocolId ProtocolId{20000};
  std::int32_t Id{};
  std::string Ip;
  std::int16_t LinkType{};
  std::string Name;
  std::int32_t Load{};
  std::int32_t ProcessId{};
  float Cpu{};
  std::int64_t Memory{};
  std::int32_t Threads{};
};

struct B2T_Gt_Start : EmptyMessage<23000> {};

struct B2G_Gt_Action {
  static constexpr EProtocolId ProtocolId{23001};
  std::string GtAction;
  std::string GtArgs;
};

// Has the same fields as B2G_Gt_Action but its own id, which tells the two directions apart. There
// is no request number, so two messages with equal GtAction differ only in GtArgs and order.
struct G2B_Gt_Action {
  static constexpr EProtocolId ProtocolId{23002};
  std::string GtAction;
  std::string GtArgs;
};

// Carries no data, like B2T_Gt_Start: its arrival is the whole signal. The id skips 23003.
struct B2T_Gt_End : EmptyMessage<23004> {};
