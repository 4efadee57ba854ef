#pragma once
// Clans: finding and joining one, members, leadership, diplomacy, cities, donations, technologies, shop, liveness, boxes.
#include "protocol/core/GuildRecords.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/MapRecords.h"
#include "protocol/message.h"

enum class EHandleAction { 同意 = 0, 拒绝 = 1, 同意全部 = 2 };

enum class EGuildImpeachState { 不可弹劾 = 0, 可弹劾 = 1, 弹劾中 = 2 };

enum class EGameLogType {
  加入势力 = 1,          // joined: name
  脱离势力 = 2,          // left: name
  被踢出势力 = 3,        // expelled: name
  任命太守 = 4,          // governor appointed: two names
  撤销太守 = 5,          // governor dismissed: two names
  势力捐献 = 6,          // donation: name, donation tier
  势力玩家返利记录 = 7,  // salary: name, rank, amount
  诸侯禅让 = 8,          // leadership handed over: two names
  诸侯弹劾 = 9,          // leader impeached: two names
  城池战斗集结 = 20,     // muster: name, "0" for a male portrait, city
  正在进攻 = 21,         // attacking a city: same
  正在被进攻 = 22,       // own city under attack: same
  城池攻破 = 23,         // city taken: same
  城池被攻破 = 24,       // own city lost: same
};

enum class EGuildBoxType { 势力宝箱城池 = 0, 势力宝箱充值 = 1 };

struct CLS_GuildInfoBase {
  std::int64_t Uid{};
  std::string Name;
  std::string LeaderName;
  std::int32_t StateId{};
  std::int32_t Level{};
  std::uint8_t JoinMode{};  // EGuildJoinMode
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
  std::int32_t GuildOffice{};  // EGuildOffice
  std::int32_t CombatPower{};
  std::int64_t TickTimeLastLogin{};   // ticks; 0 while online
  std::int64_t TickTimeLastLogout{};  // ticks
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
  std::int32_t CountryId{};  // 0 marks an empty place
  std::int32_t CountCity{};
  std::int64_t TsLastSeize{};
};

struct CLS_GuildInviteInfo {
  std::int64_t Uid{};  // the clan
  std::string Name;
  std::int32_t Rank{};  // 0 without a place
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
  std::int64_t ImpeachTicks{};                // when it started, in ticks
  std::vector<std::int64_t> ListImpeachPuid;  // who has joined it
  std::int32_t ImpeachCountNeed{};            // how many must join
};

struct CLS_GameLog {
  DateTime GameLogTime;
  EGameLogType GameLogType{};
  std::vector<std::string> Args;  // as EGameLogType tells
};

struct CLS_CityInfo4Guild {
  std::int32_t Uid{};  // city
  std::int64_t LeaderPuid{};
  std::string LeaderName;  // the governor; empty without one
  std::int64_t Prosperity{};
  std::int32_t Revenue{};
  std::int32_t Level{};
};

struct CLS_Liveness_Info {
  std::int32_t Num{};
  OrderedMap<std::int32_t, bool> DictAwardState;  // by box: claimed
};

struct CLS_GuildShopInfo {
  std::vector<CLS_ShopGoodsInfo> GoodsInfo;
  std::int32_t Contribution{};      // the player's own
  std::int32_t RefreshFreeTotal{};  // used, as RefreshTotal
  std::int32_t RefreshTotal{};
  std::int32_t RefreshItemCount{};  // refresh items in the bag
};

struct CLS_GuildBox {
  EGuildBoxType GuildBoxType{};
  std::int64_t BoxUid{};
  std::int32_t ConfigId{};
  std::int64_t TicksExpire{};  // when it expires, in ticks
  std::int32_t CityUid{};
};

struct CLS_GuildBoxInfo {
  std::int64_t BoxLuxuryExp{};
  std::int64_t BoxLuxuryExpGet{};                  // needed to open the luxury box
  OrderedMap<std::int64_t, CLS_GuildBox> DictBox;  // by BoxUid
};

struct C2G_Guild_List {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LIST;
};

struct G2C_Guild_List {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LIST;
  std::vector<CLS_GuildInfoBase> ListGuildInfoBase;
  TimeSpan CdCanJoin;  // above zero: joining must wait that long
};

struct C2G_Guild_ListDetails {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTDETAILS;
  std::int64_t Uid{};
};

struct G2C_Guild_ListDetails {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTDETAILS;
  CLS_GuildInfoDetails GuildInfoDetails;
  bool bBox{};  // red dots: boxes, clan boss, liveness
  bool bBoss{};
  bool bActive{};
};

struct C2G_Guild_Create {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_CREATE;
  std::string Name;
};

struct G2C_Guild_Create {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_CREATE;
};

struct C2G_Guild_TryLeave {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_TRYLEAVE;
};

struct G2C_Guild_TryLeave {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_TRYLEAVE;
};

struct C2G_Guild_TryKick {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_TRYKICK;
  std::int64_t TargetPuid{};
};

struct G2C_Guild_TryKick {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_TRYKICK;
};

struct C2G_Guild_Abdicate {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_ABDICATE;
  std::int64_t TargetPuid{};
};

struct G2C_Guild_Abdicate {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_ABDICATE;
};

struct C2G_Guild_TryJoin {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_TRYJOIN;
  std::int64_t Uid{};
};

struct G2C_Guild_TryJoin {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_TRYJOIN;
};

struct C2G_Guild_ListApply {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTAPPLY;
};

struct G2C_Guild_ListApply {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTAPPLY;
  std::vector<CLS_PubPlayerBase> ListApply;
};

struct C2G_Guild_ApplyAction {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_APPLYACTION;
  std::int64_t TargetPuid{};    // 0 for all
  std::int32_t HandleAction{};  // EHandleAction
};

struct G2C_Guild_ApplyAction {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_APPLYACTION;
  std::int64_t TargetPuid{};
  std::int32_t HandleAction{};  // EHandleAction
  CLS_CountInfo CountMember;
};

struct C2G_Guild_ListMbs {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTMBS;
};

struct G2C_Guild_ListMbs {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTMBS;
  std::vector<CLS_GuildMbsInfo> ListMember;
};

struct C2G_Guild_ListLogRecord {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTLOGRECORD;
};

struct G2C_Guild_ListLogRecord {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTLOGRECORD;
  std::vector<CLS_GameLog> ListLog;
};

struct C2G_Guild_Rename {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_RENAME;
  std::string Name;
};

struct G2C_Guild_Rename {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_RENAME;
};

struct C2G_Guild_JoinMode {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_JOINMODE;
  std::uint8_t JoinMode{};  // EGuildJoinMode
};

struct G2C_Guild_JoinMode {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_JOINMODE;
};

struct C2G_Guild_Manifesto {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_MANIFESTO;
  std::string Manifesto;
};

struct G2C_Guild_Manifesto {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_MANIFESTO;
};

struct C2G_Guild_Notice {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_NOTICE;
  std::string Notice;
};

struct G2C_Guild_Notice {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_NOTICE;
};

struct C2G_Guild_DonateInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_DONATEINFO;
};

struct G2C_Guild_DonateInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_DONATEINFO;
  std::vector<CLS_GameLog> ListLog;
  OrderedMap<std::int32_t, std::int32_t> DictDonateCount;  // the player's donations, by tier
  std::int32_t Contribution{};                             // the player's own
};

struct C2G_Guild_Donate {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_DONATE;
  std::int32_t DonateId{};
};

struct G2C_Guild_Donate {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_DONATE;
  std::int32_t DonateId{};
  CLS_GameLog DonateLog;
  CLS_GuildInfoDetails GuildInfoDetails;
  std::int32_t Contribution{};  // the player's own
};

struct C2G_Guild_ListDiplomacy {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTDIPLOMACY;
};

struct G2C_Guild_ListDiplomacy {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTDIPLOMACY;
  std::vector<CLS_GuildInfoBase> ListGuildInfoBase;
};

struct C2G_Guild_SearchName {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_SEARCHNAME;
  std::string Key;
};

struct G2C_Guild_SearchName {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_SEARCHNAME;
  std::vector<CLS_GuildInfoBase> ListGuildInfoBase;
};

struct C2G_Guild_ListAllianceApply {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTALLIANCEAPPLY;
};

struct G2C_Guild_ListAllianceApply {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTALLIANCEAPPLY;
  std::vector<CLS_GuildInfoBase> ListGuildInfoBase;
};

struct C2G_Guild_AllianceApply {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_ALLIANCEAPPLY;
  std::int64_t Uid{};  // clan
};

struct G2C_Guild_AllianceApply {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_ALLIANCEAPPLY;
};

struct C2G_Guild_AllianceRemove {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_ALLIANCEREMOVE;
  std::int64_t Uid{};  // clan
};

struct G2C_Guild_AllianceRemove {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_ALLIANCEREMOVE;
};

struct C2G_Guild_AllianceApplyAction {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_ALLIANCEAPPLYACTION;
  std::int64_t Uid{};           // clan
  std::int32_t HandleAction{};  // EHandleAction
};

struct G2C_Guild_AllianceApplyAction {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_ALLIANCEAPPLYACTION;
};

struct C2G_Guild_ListCity {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTCITY;
};

struct G2C_Guild_ListCity {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTCITY;
  std::int32_t CapitalCity{};
  std::vector<CLS_CityInfo4Guild> ListCity;
};

struct C2G_Guild_SetCapitalCity {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_SETCAPITALCITY;
  std::int32_t Uid{};  // city
};

struct G2C_Guild_SetCapitalCity {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_SETCAPITALCITY;
};

struct C2G_Guild_SetCityLeader {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_SETCITYLEADER;
  std::int32_t Uid{};  // city
  std::int64_t LeaderPuid{};
};

struct G2C_Guild_SetCityLeader {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_SETCITYLEADER;
};

struct C2G_Guild_RemoveCityLeader {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_REMOVECITYLEADER;
  std::int32_t Uid{};  // city
};

struct G2C_Guild_RemoveCityLeader {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_REMOVECITYLEADER;
};

struct C2G_Guild_ListLogSituation {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTLOGSITUATION;
};

struct G2C_Guild_ListLogSituation {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTLOGSITUATION;
  std::vector<CLS_GameLog> ListLog;
};

struct G2C_Guild_NotifySituation {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_NOTIFYSITUATION;
};

struct C2G_Guild_ListTop {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTTOP;
};

struct G2C_Guild_ListTop {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTTOP;
  std::vector<CLS_GuildTopInfo> ListTop;
};

struct C2G_Guild_ListRecruit {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTRECRUIT;
};

struct G2C_Guild_ListRecruit {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTRECRUIT;
  std::vector<CLS_GuildRecruitInfo> ListRecruit;
};

struct C2G_Guild_ListRecruitChange {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTRECRUITCHANGE;
};

struct G2C_Guild_ListRecruitChange {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTRECRUITCHANGE;
  std::vector<CLS_GuildRecruitInfo> ListRecruit;
};

struct C2G_Guild_Recruit {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_RECRUIT;
  std::vector<std::int64_t> ListInvite;  // players
};

struct G2C_Guild_Recruit {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_RECRUIT;
  std::vector<std::int64_t> ListInvite;
};

struct C2G_Guild_ListInvite {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTINVITE;
};

struct G2C_Guild_ListInvite {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTINVITE;
  std::vector<CLS_GuildInviteInfo> ListInvite;
};

struct C2G_Guild_InviteAccept {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_INVITEACCEPT;
  std::int64_t GuildUid{};
};

struct G2C_Guild_InviteAccept {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_INVITEACCEPT;
  std::int64_t GuildUid{};
};

struct C2G_Guild_InviteReject {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_INVITEREJECT;
  std::vector<std::int64_t> ListReject;  // clans
};

struct G2C_Guild_InviteReject {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_INVITEREJECT;
  std::vector<std::int64_t> ListReject;
};

struct C2G_Guild_GetActive {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_GETACTIVE;
  std::int64_t GuildId{};
};

struct G2C_Guild_GetActive {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_GETACTIVE;
  OrderedMap<std::int32_t, CLS_Liveness_Info> DictLivenessInfo;  // by task
};

struct C2G_Guild_ActiveAward {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_ACTIVEAWARD;
  std::int64_t GuildId{};
  std::int32_t BoxID{};
};

struct G2C_Guild_ActiveAward {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_ACTIVEAWARD;
  std::vector<CLS_AwardItem> ListAward;
  OrderedMap<std::int32_t, CLS_Liveness_Info> DictLivenessInfo;
};

struct C2G_Guild_ActiveAwardAll {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_ACTIVEAWARDALL;
};

struct G2C_Guild_ActiveAwardAll {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_ACTIVEAWARDALL;
  std::vector<CLS_AwardItem> ListAward;
  OrderedMap<std::int32_t, CLS_Liveness_Info> DictLivenessInfo;
};

struct C2G_Guild_ScienceInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_SCIENCEINFO;
};

struct G2C_Guild_ScienceInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_SCIENCEINFO;
  std::vector<std::int32_t> ListTechnology;  // the row of each technology's present level
};

struct C2G_Guild_ScienceLevelUp {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_SCIENCELEVELUP;
  std::int32_t ID{};  // the row of its present level
};

struct G2C_Guild_ScienceLevelUp {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_SCIENCELEVELUP;
  CLS_GuildInfoDetails GuildInfoDetails;
};

struct C2G_Guild_ShopInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_SHOPINFO;
};

struct G2C_Guild_ShopInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_SHOPINFO;
  CLS_GuildShopInfo ShopInfo;
};

struct C2G_Guild_ShopBuy {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_SHOPBUY;
  std::int32_t Config{};  // CLS_ShopGoodsInfo.Id
  std::int32_t Amount{};
};

struct G2C_Guild_ShopBuy {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_SHOPBUY;
  CLS_GuildShopInfo ShopInfo;
};

struct C2G_Guild_ShopRefresh {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_SHOPREFRESH;
};

struct G2C_Guild_ShopRefresh {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_SHOPREFRESH;
  CLS_GuildShopInfo ShopInfo;
};

struct C2G_Guild_ListLogRebate {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_LISTLOGREBATE;
};

struct G2C_Guild_ListLogRebate {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_LISTLOGREBATE;
  std::vector<CLS_GameLog> ListLog;
};

struct C2G_Guild_ImpeachInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_IMPEACHINFO;
};

struct G2C_Guild_ImpeachInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_IMPEACHINFO;
  CLS_GuildImpeachInfo ImpeachInfo;
};

struct C2G_Guild_ImpeachStart {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_IMPEACHSTART;
};

struct G2C_Guild_ImpeachStart {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_IMPEACHSTART;
  CLS_GuildImpeachInfo ImpeachInfo;
};

struct C2G_Guild_ImpeachEchoes {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_IMPEACHECHOES;
};

struct G2C_Guild_ImpeachEchoes {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_IMPEACHECHOES;
  CLS_GuildImpeachInfo ImpeachInfo;
};

struct C2G_Guild_BoxInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_BOXINFO;
};

struct G2C_Guild_BoxInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_BOXINFO;
  CLS_GuildBoxInfo BoxInfo;
};

struct C2G_Guild_BoxGet {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_BOXGET;
  std::int64_t BoxUid{};
};

struct G2C_Guild_BoxGet {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_BOXGET;
  std::vector<CLS_AwardItem> ListAward;
  CLS_GuildBoxInfo BoxInfo;
};

struct C2G_Guild_BoxGetAll {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_BOXGETALL;
};

struct G2C_Guild_BoxGetAll {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_BOXGETALL;
  std::vector<CLS_AwardItem> ListAward;
  CLS_GuildBoxInfo BoxInfo;
};

struct C2G_Guild_BoxLuxuryGet {
  static constexpr auto ProtocolId = EProtocolId::C2G_GUILD_BOXLUXURYGET;
};

struct G2C_Guild_BoxLuxuryGet {
  static constexpr auto ProtocolId = EProtocolId::G2C_GUILD_BOXLUXURYGET;
  std::vector<CLS_AwardItem> ListAward;
  CLS_GuildBoxInfo BoxInfo;
};
