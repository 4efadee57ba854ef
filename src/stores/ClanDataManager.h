#pragma once
// Data of the player's clan, and temporary state of the clan screens. A logout deletes both.
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "app/news.h"
#include "protocol/social/Goddess.h"
#include "protocol/social/Guild.h"

// Reasons for requesting a clan's details.
enum class ClanDetailsType {
  ClanView = 0,      // view another clan
  ThisClanOpen = 1,  // show the player's clan
  GetClanInfo = 2,   // store the clan's data, then open the clan screen if a navigation link is waiting for the data
  ClanMember = 3     // not for requests: the list of players to invite is open, and the back button leads to the clan's members
};

// Reasons for viewing other clans: to join one, or to form an alliance.
enum class ViewClanDetailsType { ClanJoin = 0, UnionClan = 1 };
enum class EMilitaryState { ATTACK = 0, DEFENCE = 1, MASS = 2 };

struct ClanChanged {};  // event: the player's clan or its members have changed

class ClanDataManager {
public:
  using CitiesByState = OrderedMap<std::int32_t, std::vector<CLS_CityInfo4Guild>>;

  static ClanDataManager& Instance();

  // --- the player's clan
  std::optional<CLS_GuildInfoDetails> thisClanDetails;
  std::vector<CLS_GuildMbsInfo> members;
  bool knowsOwnClan() const;  // true if thisClanDetails belongs to the player's current clan
  void setOwnClan(CLS_GuildInfoDetails details);
  void changeOwnClan(const std::function<void(CLS_GuildInfoDetails&)>& change);  // does nothing if the details are unknown
  void setMembers(std::vector<CLS_GuildMbsInfo> all);
  static bool isLeader();
  static bool isAlly(std::int64_t clan);  // the clan is an ally of the player's clan
  static void updateAllies(const std::vector<CLS_GuildInfoBase>& clans);  // stores which of these clans are allies

  void SetClanDetails(ClanDetailsType reason) { clanDetails = reason; }
  ClanDetailsType GetClanDetails() const { return clanDetails; }
  void SetViewClanDetailsType(ViewClanDetailsType context) { viewClanDetailsType = context; }
  ViewClanDetailsType GetViewClanDetailsType() const { return viewClanDetailsType; }
  void requestOwnClan(ClanDetailsType reason);

  // --- flags of the clan screens
  bool mIsGotoFunction = false;  // true: a navigation link has opened a panel, so the back button closes the clan screen
  bool GotoWarNotiy = false;     // true: the city screen shows the button for unread war news
  bool GotoInvite = false;       // true: the clan screen shows the player's invitations when it opens
  bool GotoMemberInvi = false;   // true: after a private chat, the clan screen reopens the list of players to invite
  bool GotoClanbox = false;      // true: the clan screen opens the list of chests
  bool ShowClan = false;         // true: the clan screen shows its content without waiting for the server

  float alreadyPercentageAllot = 0;  // percentage of the clan's gold that the leader has entered as salaries on the salary screen

  // --- cities
  void SetRegionalData(const std::vector<CLS_CityInfo4Guild>& cityData);
  CitiesByState& GetRegionalCityData() { return RegionalData; }
  // Groups cities by their state, a region of the world map. Cities that aren't in the table ConfigCity get the key 0.
  static CitiesByState ScreeningCity(const std::vector<CLS_CityInfo4Guild>& cityData);
  // Returns the text key for the name of the country's capital. `cityId` can be any city of the country.
  static std::string GetCapitalNameByStateId(const std::string& cityId);

  // --- wars
  std::vector<CLS_GameLog> ClanMilitaryIntelligenceList;
  std::vector<CLS_GameLog> OldIntelAtcList, OldIntelDefList, OldIntelMassList;  // earlier war news, kept to detect new entries
  std::vector<CLS_GameLog> RefuseLogs;  // notices that the player has dismissed
  void SetClanMilitaryIntelligenceList(std::vector<CLS_GameLog> log) { ClanMilitaryIntelligenceList = std::move(log); }
  std::vector<CLS_GameLog> GetShowClanMilitaryIntelligenceList(EMilitaryState state) const;

  // --- the clan's goddess, a member whom the clan's leader has chosen
  CLS_GoddessInfo GoddessInfo;
  std::vector<CLS_GoddessDonate> DonateInfo;

  // --- chests
  CLS_GuildBoxInfo BoxItem;
  OrderedMap<std::int64_t, CLS_GuildBox>& DicBox() { return BoxItem.DictBox; }
  bool CanBox = false;        // there are chests to claim
  std::int64_t EndTime = 0;   // date when the next chest expires, in ticks of 100 ns
  void CheckCityBoxLength();  // deletes the oldest chests if there are more than a player can have

  // Formats the date, the time or both, for example as 2024-03-05 07:08:09.
  static std::string TimeConversion(DateTime thisTime, bool dateYes, bool xiaoYes);

private:
  ClanDetailsType clanDetails = ClanDetailsType::ClanView;
  ViewClanDetailsType viewClanDetailsType = ViewClanDetailsType::ClanJoin;
  CitiesByState RegionalData;
};
