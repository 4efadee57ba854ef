// Screen for the daily activities of clan members, such as donations. Each activity has award chests, and gives the clan points.
// At midnight, members get another award if the clan has enough points.
#include "layouts/Page_ClanAffairs.h"

#include "data/lord.h"
#include "data/number_texts.h"
#include "data/screen_state.h"
#include "data/server_clock.h"
#include "data/tables/clans.h"
#include "features/clan/clan_screens.h"
#include "handlers/GuildServices.h"
#include "ui/OpenUIManager.h"
#include "ui/Rows.h"

using namespace clan;

using Affairs = OrderedMap<std::int32_t, CLS_Liveness_Info>;

class SolClanActiveOneReward : public layout::SolClanActiveOneReward<> {
public:
  // Stores the chest for later taps, so it must run before the row can be tapped. With a target of
  // 60, an unclaimed chest is claimable at a count of 60 but not at 59.
  void SetClanActiveOneReward(const ConfigActiveAward& chest, bool claimed, std::int32_t count) {
    ConfigActAward = &chest;
    claimable_ = !claimed && count >= chest.Count;
    Img_Chest.show(claimed ? "ui_slhy_baoxiangkaiqi" : "ui_slhy_baoxiangweikaiqi", false, !claimed && !claimable_);
    Tran_Claimable.setActive(claimable_);
    Txt_ClanActiveOneRewardTarget.show(chest.Count);
  }

private:
  const ConfigActiveAward* ConfigActAward = nullptr;
  bool claimable_ = false;

  void OnLoadedUIObj() override {
    setOnClick([this] { ClickAwakeItem(); }, Img_Chest);
  }

  // A tap on a claimable chest requests its award. For a chest that is already claimed or not yet
  // reached, it shows the contents instead.
  void ClickAwakeItem() {
    if (claimable_) GameMsgHandler::SendRequestClanActiveAward(ownId(), ConfigActAward->Id);
    else MainManager::OpenUI().OpenAwardBox(ConfigActAward->Award);
  }
};

class SolClanActiveTask : public layout::SolClanActiveTask<> {
public:
  void SetClanActiveTask(std::int32_t taskId, const CLS_Liveness_Info& info) {
    if (const auto* task = ConfigUtil::mConfigLivenessData[taskId]) {
      Img_ActiveTaskIcon.show(task->Image);
      Txt_ActiveTaskName.say(task->Name);
    }
    std::vector<const ConfigActiveAward*> chests;
    // Starts at 1, so the division below never has a zero divisor, even if the task has no chests.
    std::int32_t ActiveMax = 1;
    // The chests are collected before any is placed, because each position depends on the largest
    // target.
    for (const auto& [id, claimed] : info.DictAwardState)
      if (const auto* chest = ConfigUtil::mConfigActiveAwardData[id]) {
        chests.push_back(chest);
        ActiveMax = std::max(ActiveMax, chest->Count);
      }
    Sld_ActiveTaskSlider->setRange(0, float(ActiveMax));
    Sld_ActiveTaskSlider->setValue(float(info.Num));
    clanActOneReward.show(chests, [&](SolClanActiveOneReward& marker, const auto& entry) {
      const auto& chest = *entry;
      // Places the chest along the slider in proportion to its target, measured from the middle.
      // With a maximum of 100 and a width of 400, a target of 25 gives (0.25 - 0.5) * 400 = -100,
      // and a target of 100 gives 200.
      const float x = (float(chest.Count) / float(ActiveMax) - 0.5f) * Sld_ActiveTaskSlider.node().size().x;
      marker.node().changeRect([x](Rect& rect) { rect.anchoredPosition.x = x; });
      marker.SetClanActiveOneReward(chest, info.DictAwardState.at(chest.Id), info.Num);
    });
  }

private:
  Rows<SolClanActiveOneReward> clanActOneReward{Sol_ClanActiveOneReward};
};

// Each answer from the server carries the state of all activities, and creatRefreshClanAffairs()
// rebuilds the screen from it. It also updates liveness_, from which the two award previews choose
// their tier.
class Page_ClanAffairs : public layout::Page_ClanAffairs<> {
  ScrollList<SolClanActiveTask> ScrollClanAffairs{*this, Tran_ClanActiveTaskPar, Sol_ClanActiveTask};

  Liveness liveness_;

  void OnLoadedUIObj() override {
    ShowTitle(*Tran_TopTitlePar, "LangGuildAffairs_01", [this] { goBack(); });
    setOnClick([] { GameMsgHandler::SendRequestClanActiveAwardAll(); }, Btn_AKeyGetReward);
    setOnClick([this] { ClickShowToAwake(); }, Img_ClanMembersReward);
    // The leader's chest shows the award of the office 诸侯 to everyone, while the members' chest
    // shows the award for the player's own office.
    setOnClick([this] { preview(EGuildOffice::诸侯); }, Img_ClanLeaderReward);
    listen(&Page_ClanAffairs::ClanAffairsInfo);
    listen<G2C_Guild_ActiveAward>(&Page_ClanAffairs::claimed<G2C_Guild_ActiveAward>);
    listen<G2C_Guild_ActiveAwardAll>(&Page_ClanAffairs::claimed<G2C_Guild_ActiveAwardAll>);
    everySecond([this] { GetRefreshTime(); });
    GameMsgHandler::SendRequestClanGetActive(ownId());
  }

  // If the screen was opened with the tab name "clan_gover", going back leads to the city. The
  // name is reset afterwards, so that it doesn't redirect a later "back" as well.
  void goBack() {
    if (UIDataManager::ui_name_tab1 != "clan_gover") return MainManager::UI().CloseUI(*this);
    MainManager::OpenUI().OpenCityUIAfterCloseAll();
    UIDataManager::ResetUIName();
  }

  void GetRefreshTime() {
    // Counts down to the next midnight by the server's clock, not the device's. At 22:30:00, 1
    // hour and 30 minutes remain.
    const auto now = UIDataManager::ServerDateTime();
    Txt_SettlementClanTotalRewardTimeNum.show(UIDataManager::conversionTime(now.Date().AddDays(1) - now));
  }

  void ClanAffairsInfo(const G2C_Guild_GetActive& answer) { creatRefreshClanAffairs(answer.DictLivenessInfo); }

  // Handles the answers for one chest and for all chests, which share the two fields used here.
  // The list is refreshed first, then the award window opens.
  template <class Answer>
  void claimed(const Answer& answer) {
    creatRefreshClanAffairs(answer.DictLivenessInfo);
    MainManager::OpenUI().OpenGeneralAward(answer.ListAward);
  }

  void creatRefreshClanAffairs(const Affairs& affairs) {
    liveness_ = Liveness(affairs);
    // With 2 of 5 tiers reached, this gives "2/5".
    const auto tiers = formatText("{0}/{1}", liveness_.tiersReached, ConfigUtil::mConfigForceBoxData.size());
    Txt_ClanTotalRewardProgress.show(LanguageManager::GetTextByKey("LangGuildAffairs_03") +
                                     getTextColorString(tiers, "FBD69BFF"));
    Txt_ClanTotalRewardValueNum.show(liveness_.tier ? liveness_.tier->ForceBoxWorth : 0);
    // Captures a copy of the activities, so that rows filled after this method has returned still
    // have their data.
    const auto fill = [affairs](SolClanActiveTask& row, int index) {
      // The map is ordered, so the row's index is used as the position of the activity in it.
      row.SetClanActiveTask(affairs.begin()[index].first, affairs.begin()[index].second);
    };
    ScrollClanAffairs.show(int(affairs.size()), fill);
  }

  void ClickShowToAwake() { preview(EGuildOffice(lord().GuildOffice)); }

  void preview(EGuildOffice office) const {
    const auto& tiers = ConfigUtil::mConfigForceBoxData;
    // Without any tiers there is nothing to show, and begin() below couldn't be dereferenced.
    if (tiers.size() == 0) return;
    // Before the clan has reached a tier, the first one is previewed.
    const auto& tier = liveness_.tier ? *liveness_.tier : *tiers.begin();
    // Each tier has three awards: one for 诸侯, one for 太守, and one for every other office.
    MainManager::OpenUI().OpenAwardBox(office == EGuildOffice::诸侯   ? tier.ForceBox2
                                       : office == EGuildOffice::太守 ? tier.ForceBox3
                                                                      : tier.ForceBox);
  }
};

static const Screen<Page_ClanAffairs> screen;
