#pragma once
// Clans: joining a clan, members, alliances, cities, donations, technologies, the clan's shop, daily activities and chests.
#include "protocol/core/GuildRecords.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/MapRecords.h"
#include "protocol/message.h"

enum class EHandleAction { 同意 = 0, 拒绝 = 1, 同意全部 = 2 };

enum class EGuildImpeachState { 不可弹劾 = 0, 可弹劾 = 1, 弹劾中 = 2 };

// Types of entries in a clan's log. Each comment also lists the contents of CLS_GameLog::Args.
enum class EGameLogType {
  加入势力 = 1,          // player joined; Args: his name
  脱离势力 = 2,          // player left; Args: his name
  被踢出势力 = 3,        // player was expelled; Args: his name
  任命太守 = 4,          // governor was appointed; Args: his name, name of the city
  撤销太守 = 5,          // governor was dismissed; Args: his name, name of the city
  势力捐献 = 6,          // player donated; Args: his name, ConfigDonate::Id
  势力玩家返利记录 = 7,  // player got a salary; Args: his name, his position in the clan, amount of gold
  诸侯禅让 = 8,          // leader handed over the clan; Args: his name, name of the new leader
  诸侯弹劾 = 9,          // leader was impeached; Args: his name, name of the new leader
  城池战斗集结 = 20,     // player called the clan to a siege; Args: his name, his HeadIndex, city id
  正在进攻 = 21,         // clan attacks a city; Args: attacker's name, his HeadIndex, city id
  正在被进攻 = 22,       // clan's city is under attack; Args: attacker's name, his HeadIndex, city id
  城池攻破 = 23,         // clan took a city; Args: attacker's name, his HeadIndex, city id
  城池被攻破 = 24,       // clan lost a city; Args: attacker's name, his HeadIndex, city id
};

enum class EGuildBoxType { 势力宝箱城池 = 0, 势力宝箱充值 = 1 };

struct CLS_GuildInfoBase {
  std::int64_t Uid{};
  std::string Name;
  std::string LeaderName;
  std::int32_t StateId{};
  std::int32_t Level{};
  std::uint8_t JoinMode{};  // tells whether new members must apply first (EGuildJoinMode)
  CLS_CountInfo CountMember;
  bool IsAlliance{};
};

struct CLS_PubPlayerBase {
  std::int64_t Puid{};
  std::string Name;
  std::int32_t HeadIndex{};
  std::int32_t StateId{};
  std::int32_t StateIdPersonal{};
  std::int32_t Level{};
  std::int32_t VipLevel{};
  std::int64_t GuildUid{};
  std::int32_t GuildOffice{};  // position in the clan, such as governor (EGuildOffice)
  std::int32_t CombatPower{};
  std::int64_t TickTimeLastLogin{};  // time when the player was last online, in ticks of 100 ns; 0: he is online now
  std::int64_t TickTimeLastLogout{};
  bool bGoddess{};
};

struct CLS_GuildMbsInfo {
  CLS_PubPlayerBase PubPlayerBase;
  std::int32_t Contribution{};
  std::int32_t ContributionTotal{};
  DateTime TimeJoin;
};

struct CLS_GuildTopInfo {
  std::int64_t GuildUid{};
  std::string Name;
  std::int32_t CountryId{};  // 0: this entry is empty, because no clan has this rank
  std::int32_t CountCity{};
  std::int64_t TsLastSeize{};
};

struct CLS_GuildInviteInfo {
  std::int64_t Uid{};  // clan id
  std::string Name;
  std::int32_t Rank{};  // 0: not ranked
  std::int32_t CombatPower{};
};

struct CLS_GuildRecruitInfo {
  CLS_PubPlayerBase PubPlayerBase;
  bool IsInvite{};
};

struct CLS_GuildImpeachInfo {
  std::int64_t LeaderPuid{};
  EGuildImpeachState ImpeachState{};
  std::int64_t ImpeachPuid{};
  std::string ImpeachName;
  std::int64_t ImpeachTicks{};                // start of the impeachment, in ticks of 100 ns
  std::vector<std::int64_t> ListImpeachPuid;  // players who support the impeachment
  std::int32_t ImpeachCountNeed{};            // number of supporters that the impeachment needs to succeed
};

struct CLS_GameLog {
  DateTime GameLogTime;
  EGameLogType GameLogType{};
  std::vector<std::string> Args;  // contents depend on GameLogType; see EGameLogType
  bool operator==(const CLS_GameLog&) const = default;
};

struct CLS_CityInfo4Guild {
  std::int32_t Uid{};  // city id
  std::int64_t LeaderPuid{};
  std::string LeaderName;  // name of the governor; empty if there is none
  std::int64_t Prosperity{};
  std::int32_t Revenue{};
  std::int32_t Level{};
};

struct CLS_Liveness_Info {
  std::int32_t Num{};
  OrderedMap<std::int32_t, bool> DictAwardState;  // true if the player has claimed the chest; keyed by ConfigActiveAward::Id
};

struct CLS_GuildShopInfo {
  std::vector<CLS_ShopGoodsInfo> GoodsInfo;
  std::int32_t Contribution{};      // the player's contribution points
  std::int32_t RefreshFreeTotal{};  // free refreshes used today
  std::int32_t RefreshTotal{};      // paid refreshes used today
  std::int32_t RefreshItemCount{};  // number of refresh tickets that the player owns
};

struct CLS_GuildBox {
  EGuildBoxType GuildBoxType{};
  std::int64_t BoxUid{};
  std::int32_t ConfigId{};
  std::int64_t TicksExpire{};  // expiry date in ticks of 100 ns
  std::int32_t CityUid{};
};

struct CLS_GuildBoxInfo {
  std::int64_t BoxLuxuryExp{};
  std::int64_t BoxLuxuryExpGet{};                  // experience needed to open the luxury chest
  OrderedMap<std::int64_t, CLS_GuildBox> DictBox;  // keyed by the chest's BoxUid
};

struct C2G_Guild_List : EmptyMessage<6000> {};

struct G2C_Guild_List {
  static constexpr EProtocolId ProtocolId{6001};
  std::vector<CLS_GuildInfoBase> ListGuildInfoBase;
  TimeSpan CdCanJoin;  // time until the player can join a clan
};

struct C2G_Guild_ListDetails {
  static constexpr EProtocolId ProtocolId{6002};
  std::int64_t Uid{};
};

struct G2C_Guild_ListDetails {
  static constexpr EProtocolId ProtocolId{6003};
  CLS_GuildInfoDetails GuildInfoDetails;
  bool bBox{};     // the player can open a chest of the clan
  bool bBoss{};    // the player can fight the clan boss
  bool bActive{};  // the player can claim an award for the clan's activities
};

struct C2G_Guild_Create {
  static constexpr EProtocolId ProtocolId{6004};
  std::string Name;
};

struct G2C_Guild_Create : EmptyMessage<6005> {};

struct C2G_Guild_TryLeave : EmptyMessage<6006> {};

struct G2C_Guild_TryLeave : EmptyMessage<6007> {};

struct C2G_Guild_TryKick {
  static constexpr EProtocolId ProtocolId{6008};
  std::int64_t TargetPuid{};
};

struct G2C_Guild_TryKick : EmptyMessage<6009> {};

struct C2G_Guild_Abdicate {
  static constexpr EProtocolId ProtocolId{6010};
  std::int64_t TargetPuid{};
};

struct G2C_Guild_Abdicate : EmptyMessage<6011> {};

struct C2G_Guild_TryJoin {
  static constexpr EProtocolId ProtocolId{6012};
  std::int64_t Uid{};
};

struct G2C_Guild_TryJoin : EmptyMessage<6013> {};

struct C2G_Guild_ListApply : EmptyMessage<6014> {};

struct G2C_Guild_ListApply {
  static constexpr EProtocolId ProtocolId{6015};
  std::vector<CLS_PubPlayerBase> ListApply;
};

struct C2G_Guild_ApplyAction {
  static constexpr EProtocolId ProtocolId{6016};
  std::int64_t TargetPuid{};    // 0: all applicants
  std::int32_t HandleAction{};  // accept, refuse or accept all (EHandleAction)
};

struct G2C_Guild_ApplyAction {
  static constexpr EProtocolId ProtocolId{6017};
  std::int64_t TargetPuid{};
  std::int32_t HandleAction{};  // accept, refuse or accept all (EHandleAction)
  CLS_CountInfo CountMember;
};

struct C2G_Guild_ListMbs : EmptyMessage<6019> {};

struct G2C_Guild_ListMbs {
  static constexpr EProtocolId ProtocolId{6020};
  std::vector<CLS_GuildMbsInfo> ListMember;
};

struct C2G_Guild_ListLogRecord : EmptyMessage<6021> {};

struct G2C_Guild_ListLogRecord {
  static constexpr EProtocolId ProtocolId{6022};
  std::vector<CLS_GameLog> ListLog;
};

struct C2G_Guild_Rename {
  static constexpr EProtocolId ProtocolId{6023};
  std::string Name;
};

struct G2C_Guild_Rename : EmptyMessage<6024> {};

struct C2G_Guild_JoinMode {
  static constexpr EProtocolId ProtocolId{6025};
  std::uint8_t JoinMode{};  // tells whether new members must apply first (EGuildJoinMode)
};

struct G2C_Guild_JoinMode : EmptyMessage<6026> {};

struct C2G_Guild_Manifesto {
  static constexpr EProtocolId ProtocolId{6027};
  std::string Manifesto;
};

struct G2C_Guild_Manifesto : EmptyMessage<6028> {};

struct C2G_Guild_Notice {
  static constexpr EProtocolId ProtocolId{6029};
  std::string Notice;
};

struct G2C_Guild_Notice : EmptyMessage<6030> {};

struct C2G_Guild_DonateInfo : EmptyMessage<6031> {};

struct G2C_Guild_DonateInfo {
  static constexpr EProtocolId ProtocolId{6032};
  std::vector<CLS_GameLog> ListLog;
  OrderedMap<std::int32_t, std::int32_t> DictDonateCount;  // number of the player's donations today, keyed by ConfigDonate::Id
  std::int32_t Contribution{};                             // the player's contribution points
};

struct C2G_Guild_Donate {
  static constexpr EProtocolId ProtocolId{6033};
  std::int32_t DonateId{};
};

struct G2C_Guild_Donate {
  static constexpr EProtocolId ProtocolId{6034};
  std::int32_t DonateId{};
  CLS_GameLog DonateLog;
  CLS_GuildInfoDetails GuildInfoDetails;
  std::int32_t Contribution{};  // the player's contribution points
};

struct C2G_Guild_ListDiplomacy : EmptyMessage<6035> {};

struct G2C_Guild_ListDiplomacy {
  static constexpr EProtocolId ProtocolId{6036};
  std::vector<CLS_GuildInfoBase> ListGuildInfoBase;
};

struct C2G_Guild_SearchName {
  static constexpr EProtocolId ProtocolId{6037};
  std::string Key;
};

struct G2C_Guild_SearchName {
  static constexpr EProtocolId ProtocolId{6038};
  std::vector<CLS_GuildInfoBase> ListGuildInfoBase;
};

struct C2G_Guild_ListAllianceApply : EmptyMessage<6039> {};

struct G2C_Guild_ListAllianceApply {
  static constexpr EProtocolId ProtocolId{6040};
  std::vector<CLS_GuildInfoBase> ListGuildInfoBase;
};

struct C2G_Guild_AllianceApply {
  static constexpr EProtocolId ProtocolId{6041};
  std::int64_t Uid{};  // clan id
};

struct G2C_Guild_AllianceApply : EmptyMessage<6042> {};

struct C2G_Guild_AllianceRemove {
  static constexpr EProtocolId ProtocolId{6043};
  std::int64_t Uid{};  // clan id
};

struct G2C_Guild_AllianceRemove : EmptyMessage<6044> {};

struct C2G_Guild_AllianceApplyAction {
  static constexpr EProtocolId ProtocolId{6045};
  std::int64_t Uid{};           // clan id
  std::int32_t HandleAction{};  // accept or refuse (EHandleAction)
};

struct G2C_Guild_AllianceApplyAction : EmptyMessage<6046> {};

struct C2G_Guild_ListCity : EmptyMessage<6047> {};

struct G2C_Guild_ListCity {
  static constexpr EProtocolId ProtocolId{6048};
  std::int32_t CapitalCity{};
  std::vector<CLS_CityInfo4Guild> ListCity;
};

struct C2G_Guild_SetCapitalCity {
  static constexpr EProtocolId ProtocolId{6049};
  std::int32_t Uid{};  // city id
};

struct G2C_Guild_SetCapitalCity : EmptyMessage<6050> {};

struct C2G_Guild_SetCityLeader {
  static constexpr EProtocolId ProtocolId{6051};
  std::int32_t Uid{};  // city id
  std::int64_t LeaderPuid{};
};

struct G2C_Guild_SetCityLeader : EmptyMessage<6052> {};

struct C2G_Guild_RemoveCityLeader {
  static constexpr EProtocolId ProtocolId{6053};
  std::int32_t Uid{};  // city id
};

struct G2C_Guild_RemoveCityLeader : EmptyMessage<6054> {};

struct C2G_Guild_ListLogSituation : EmptyMessage<6055> {};

struct G2C_Guild_ListLogSituation {
  static constexpr EProtocolId ProtocolId{6056};
  std::vector<CLS_GameLog> ListLog;
};

struct G2C_Guild_NotifySituation : EmptyMessage<6057> {};

struct C2G_Guild_ListTop : EmptyMessage<6059> {};

struct G2C_Guild_ListTop {
  static constexpr EProtocolId ProtocolId{6060};
  std::vector<CLS_GuildTopInfo> ListTop;
};

struct C2G_Guild_ListRecruit : EmptyMessage<6062> {};

struct G2C_Guild_ListRecruit {
  static constexpr EProtocolId ProtocolId{6063};
  std::vector<CLS_GuildRecruitInfo> ListRecruit;
};

struct C2G_Guild_ListRecruitChange : EmptyMessage<6064> {};

struct G2C_Guild_ListRecruitChange {
  static constexpr EProtocolId ProtocolId{6065};
  std::vector<CLS_GuildRecruitInfo> ListRecruit;
};

struct C2G_Guild_Recruit {
  static constexpr EProtocolId ProtocolId{6066};
  std::vector<std::int64_t> ListInvite;  // player ids
};

struct G2C_Guild_Recruit {
  static constexpr EProtocolId ProtocolId{6067};
  std::vector<std::int64_t> ListInvite;
};

struct C2G_Guild_ListInvite : EmptyMessage<6069> {};

struct G2C_Guild_ListInvite {
  static constexpr EProtocolId ProtocolId{6070};
  std::vector<CLS_GuildInviteInfo> ListInvite;
};

struct C2G_Guild_InviteAccept {
  static constexpr EProtocolId ProtocolId{6071};
  std::int64_t GuildUid{};
};

struct G2C_Guild_InviteAccept {
  static constexpr EProtocolId ProtocolId{6072};
  std::int64_t GuildUid{};
};

struct C2G_Guild_InviteReject {
  static constexpr EProtocolId ProtocolId{6073};
  std::vector<std::int64_t> ListReject;  // clan ids
};

struct G2C_Guild_InviteReject {
  static constexpr EProtocolId ProtocolId{6074};
  std::vector<std::int64_t> ListReject;
};

struct C2G_Guild_GetActive {
  static constexpr EProtocolId ProtocolId{6300};
  std::int64_t GuildId{};
};

struct G2C_Guild_GetActive {
  static constexpr EProtocolId ProtocolId{6301};
  OrderedMap<std::int32_t, CLS_Liveness_Info> DictLivenessInfo;  // the clan's daily activities, keyed by ConfigLiveness::Id
};

struct C2G_Guild_ActiveAward {
  static constexpr EProtocolId ProtocolId{6302};
  std::int64_t GuildId{};
  std::int32_t BoxID{};
};

struct G2C_Guild_ActiveAward {
  static constexpr EProtocolId ProtocolId{6303};
  std::vector<CLS_AwardItem> ListAward;
  OrderedMap<std::int32_t, CLS_Liveness_Info> DictLivenessInfo;
};

struct C2G_Guild_ActiveAwardAll : EmptyMessage<6304> {};

struct G2C_Guild_ActiveAwardAll {
  static constexpr EProtocolId ProtocolId{6305};
  std::vector<CLS_AwardItem> ListAward;
  OrderedMap<std::int32_t, CLS_Liveness_Info> DictLivenessInfo;
};

struct C2G_Guild_ScienceInfo : EmptyMessage<6350> {};

struct G2C_Guild_ScienceInfo {
  static constexpr EProtocolId ProtocolId{6351};
  std::vector<std::int32_t> ListTechnology;  // ConfigCityScience::Id of each technology's current level
};

struct C2G_Guild_ScienceLevelUp {
  static constexpr EProtocolId ProtocolId{6352};
  std::int32_t ID{};  // ConfigCityScience::Id of the technology's current level
};

struct G2C_Guild_ScienceLevelUp {
  static constexpr EProtocolId ProtocolId{6353};
  CLS_GuildInfoDetails GuildInfoDetails;
};

struct C2G_Guild_ShopInfo : EmptyMessage<6355> {};

struct G2C_Guild_ShopInfo {
  static constexpr EProtocolId ProtocolId{6356};
  CLS_GuildShopInfo ShopInfo;
};

struct C2G_Guild_ShopBuy {
  static constexpr EProtocolId ProtocolId{6357};
  std::int32_t Config{};  // the item to buy (CLS_ShopGoodsInfo::Id)
  std::int32_t Amount{};
};

struct G2C_Guild_ShopBuy {
  static constexpr EProtocolId ProtocolId{6358};
  CLS_GuildShopInfo ShopInfo;
};

struct C2G_Guild_ShopRefresh : EmptyMessage<6359> {};

struct G2C_Guild_ShopRefresh {
  static constexpr EProtocolId ProtocolId{6360};
  CLS_GuildShopInfo ShopInfo;
};

struct C2G_Guild_ListLogRebate : EmptyMessage<6407> {};

struct G2C_Guild_ListLogRebate {
  static constexpr EProtocolId ProtocolId{6408};
  std::vector<CLS_GameLog> ListLog;
};

struct C2G_Guild_ImpeachInfo : EmptyMessage<6500> {};

struct G2C_Guild_ImpeachInfo {
  static constexpr EProtocolId ProtocolId{6501};
  CLS_GuildImpeachInfo ImpeachInfo;
};

struct C2G_Guild_ImpeachStart : EmptyMessage<6502> {};

struct G2C_Guild_ImpeachStart {
  static constexpr EProtocolId ProtocolId{6503};
  CLS_GuildImpeachInfo ImpeachInfo;
};

struct C2G_Guild_ImpeachEchoes : EmptyMessage<6504> {};

struct G2C_Guild_ImpeachEchoes {
  static constexpr EProtocolId ProtocolId{6505};
  CLS_GuildImpeachInfo ImpeachInfo;
};

struct C2G_Guild_BoxInfo : EmptyMessage<6550> {};

struct G2C_Guild_BoxInfo {
  static constexpr EProtocolId ProtocolId{6551};
  CLS_GuildBoxInfo BoxInfo;
};

struct C2G_Guild_BoxGet {
  static constexpr EProtocolId ProtocolId{6552};
  std::int64_t BoxUid{};
};

struct G2C_Guild_BoxGet {
  static constexpr EProtocolId ProtocolId{6553};
  std::vector<CLS_AwardItem> ListAward;
  CLS_GuildBoxInfo BoxInfo;
};

struct C2G_Guild_BoxGetAll : EmptyMessage<6554> {};

struct G2C_Guild_BoxGetAll {
  static constexpr EProtocolId ProtocolId{6555};
  std::vector<CLS_AwardItem> ListAward;
  CLS_GuildBoxInfo BoxInfo;
};

struct C2G_Guild_BoxLuxuryGet : EmptyMessage<6556> {};

struct G2C_Guild_BoxLuxuryGet {
  static constexpr EProtocolId ProtocolId{6557};
  std::vector<CLS_AwardItem> ListAward;
  CLS_GuildBoxInfo BoxInfo;
};
