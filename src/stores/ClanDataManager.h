#pragma once
// What the client knows of the player's clan, and what one of its screens leaves for a later answer. It goes with the account.
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "app/news.h"
#include "protocol/social/Goddess.h"
#include "protocol/social/Guild.h"

// Why details were asked for: to look at another clan, to show the own one, only to keep them, with the recruits showing.
enum class ClanDetailsType { ClanView = 0, ThisClanOpen = 1, GetClanInfo = 2, ClanMember = 3 };
enum class ViewClanDetailsType { ClanJoin = 0, UnionClan = 1 };  // other clans are looked at to join them, to ally with them
enum class EMilitaryState { ATTACK = 0, DEFENCE = 1, MASS = 2 };

struct ClanChanged {};  // the own clan, and who belongs to it

class ClanDataManager {
public:
  using CitiesByState = OrderedMap<std::int32_t, std::vector<CLS_CityInfo4Guild>>;

  static ClanDataManager& Instance();

  // --- the own clan
  std::optional<CLS_GuildInfoDetails> thisClanDetails;
  std::vector<CLS_GuildMbsInfo> members;
  bool knowsOwnClan() const;  // the details are those of the clan that the player is in now
  void setOwnClan(CLS_GuildInfoDetails details);
  void changeOwnClan(const std::function<void(CLS_GuildInfoDetails&)>& change);  // where the details are known
  void setMembers(std::vector<CLS_GuildMbsInfo> all);
  static bool isLeader();
  static bool isAlly(std::int64_t clan);  // by the player's own record, which the server keeps up to date

  void SetClanDetails(ClanDetailsType reason) { clanDetails = reason; }
  ClanDetailsType GetClanDetails() const { return clanDetails; }
  void SetViewClanDetailsType(ViewClanDetailsType context) { viewClanDetailsType = context; }
  ViewClanDetailsType GetViewClanDetailsType() const { return viewClanDetailsType; }
  void askForOwnClan(ClanDetailsType reason);

  // --- where the player is headed: each is cleared by whoever takes him there
  bool mIsGotoFunction = false;  // he came by a link to a tab: back closes the screen
  bool GotoWarNotiy = false;     // news of a war is waiting
  bool GotoInvite = false;       // to his invitations
  bool GotoMemberInvi = false;   // back from a chat to the recruits
  bool GotoClanbox = false;      // to the chests
  bool ShowClan = false;         // the clan screen shows before its first answer

  float alreadyPercentageAllot = 0;  // of the salaries

  // --- cities
  void SetRegionalData(const std::vector<CLS_CityInfo4Guild>& cityData);
  CitiesByState& GetRegionalCityData() { return RegionalData; }
  static CitiesByState ScreeningCity(const std::vector<CLS_CityInfo4Guild>& cityData);  // unknown cities under 0
  static std::string GetCapitalNameByStateId(const std::string& cityId);  // text key: the capital of that city's country

  // --- wars
  std::vector<CLS_GameLog> ClanMilitaryIntelligenceList;
  std::vector<CLS_GameLog> OldIntelAtcList, OldIntelDefList, OldIntelMassList;  // as the player has seen them
  std::vector<std::string> RefuseLogs;                                          // the times of notices that he dismissed
  void SetClanMilitaryIntelligenceList(std::vector<CLS_GameLog> log) { ClanMilitaryIntelligenceList = std::move(log); }
  std::vector<CLS_GameLog> GetShowClanMilitaryIntelligenceList(EMilitaryState state) const;

  // --- the goddess
  CLS_GoddessInfo GoddessInfo;
  std::vector<CLS_GoddessDonate> DonateInfo;

  // --- chests
  CLS_GuildBoxInfo BoxItem;
  OrderedMap<std::int64_t, CLS_GuildBox>& DicBox() { return BoxItem.DictBox; }
  bool CanBox = false;        // some are waiting
  std::int64_t EndTime = 0;   // ticks: when the first of them expires
  void CheckCityBoxLength();  // the oldest go where there are more than a player may keep

  static std::string TimeConversion(DateTime thisTime, bool dateYes, bool xiaoYes);  // 2024-03-05 07:08:09

private:
  ClanDetailsType clanDetails = ClanDetailsType::ClanView;
  ViewClanDetailsType viewClanDetailsType = ViewClanDetailsType::ClanJoin;
  CitiesByState RegionalData;
};
