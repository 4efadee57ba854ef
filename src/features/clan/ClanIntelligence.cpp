// News of the clan's wars in three tabs: attacks, defence, and calls to gather for an attack.
#include "layouts/ClanIntelligence.h"

#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "ui/LordHead.h"
#include "ui/Rows.h"
#include "ui/TextColorManager.h"

namespace {
using namespace clan;

struct Kind {
  const char *title, *icon;
  // Points to the member of ClanDataManager that holds the logs already known for this tab. This
  // lets one loop handle all the tabs.
  std::vector<CLS_GameLog> ClanDataManager::* seen;
};

// The index of an entry is cast to EMilitaryState, so the order here must match the enum.
// Otherwise a tab would show the logs of another kind.
constexpr Kind kinds[]{
    // one entry per EMilitaryState: attack, defence, call to gather
    {"LangIns20190521_71", "talent_attack", &ClanDataManager::OldIntelAtcList},
    {"LangIns20190521_72", "talent_defence", &ClanDataManager::OldIntelDefList},
    {"LangIns20190521_73", "icon_horn", &ClanDataManager::OldIntelMassList},
};

}  // namespace

class SolEventjun : public layout::SolEventjun<> {
public:
  void InitData(const Kind& kind, bool chosen, bool news) {
    Txt_TitleName.say(kind.title);
    Txt_TitleName->setColor(TextColorManager::GetColorByIndex(chosen ? textColor::white : textColor::gray));
    Img_select.setActive(chosen);
    Img_RedHot.setActive(news);
  }
};

class SolClanEventItem : public layout::SolClanEventItem<> {
public:
  void SetClanEventItem(const CLS_GameLog& gameLog, const Kind& kind) {
    // Argument 2 is the city, used as text for the state's capital name and as a number for the
    // city name and the button. Text that is not a number gives city 0.
    const auto city = argument(gameLog, 2);
    city_ = parseInt(city).value_or(0);
    Img_sdtate.show(kind.icon);
    Btn_ClanEnventTo.setActive(gameLog.GameLogType != EGameLogType::城池攻破);
    Txt_PlayerName->setPlain(argument(gameLog, 0));
    Img_IconHead.show(lordHead(argument(gameLog, 1) != "0"));
    Txt_Citymane.show(LanguageManager::GetTextByKey(ClanDataManager::GetCapitalNameByStateId(city)) + "(" + cityName(city_) +
                      ")");
    Txt_ClanEventTime.show(ClanDataManager::TimeConversion(gameLog.GameLogTime, true, true));
  }

private:
  std::int32_t city_ = 0;

  void OnLoadedUIObj() override {
    setOnClick([this] { GotoTheCity(city_); }, Btn_ClanEnventTo);
  }
};

class ClanIntelligence : public layout::ClanIntelligence<ClanPanel> {
  Rows<SolEventjun> junlist{Sol_Eventjun};
  ScrollList<SolClanEventItem> entries{*this, Tran_ClanEventItemPos, Sol_ClanEventItem};

  // Tells which tabs show the red dot. ClanListLogSituation sets an entry when the list has grown,
  // and onItemClick clears it when the tab is chosen.
  std::array<bool, std::size(kinds)> news_{};
  int chosen_ = 0;

  void OnLoadedUIObj() override {
    listen<G2C_Guild_ListLogSituation>(&ClanIntelligence::ClanListLogSituation);
    // A notification carries no logs to the panel. It requests them while the panel is open; a
    // closed panel must not send the request, because the answer would open it.
    listen<G2C_Guild_NotifySituation>([this] {
      if (node().activeSelf()) GameMsgHandler::SendRequestSituation();
    });
  }

  void ClanListLogSituation() {
    for (std::size_t kind = 0; kind < std::size(kinds); ++kind) {
      auto now = data().GetShowClanMilitaryIntelligenceList(EMilitaryState(kind));
      auto& seen = data().*kinds[kind].seen;
      // News is recognised by length alone. With 4 known logs and 6 received, the list is replaced
      // and the dot is set; with 6 and 6 the tab is left as it was.
      if (seen.size() >= now.size()) continue;
      // The list is moved from here, so onItemClick has to fetch its own copy for the rows.
      seen = std::move(now);
      news_[kind] = true;
    }
    // Must be read before OpenUi activates the node. A refresh of the open panel then keeps the
    // chosen tab, while a new opening starts with the attacks.
    const bool wasOpen = node().activeSelf();
    screen().OpenUi(node(), "LangMilitaryNotice_01");
    onItemClick(wasOpen ? chosen_ : int(EMilitaryState::ATTACK));
  }

  void onItemClick(int chosen) {
    chosen_ = chosen;
    // Cleared before the tabs are drawn, so the chosen tab loses its dot in the same redraw.
    news_[std::size_t(chosen)] = false;
    junlist.show(int(std::size(kinds)), [&](SolEventjun& tab, int kind) {
      tab.InitData(kinds[kind], kind == chosen, news_[std::size_t(kind)]);
      setOnClick([this, kind] { onItemClick(kind); }, tab.node());
    });
    entries.show(
        data().GetShowClanMilitaryIntelligenceList(EMilitaryState(chosen)),
        [chosen](SolClanEventItem& row, const CLS_GameLog& log) { row.SetClanEventItem(log, kinds[chosen]); },
        entries.switchTo(chosen));
    Txt_Empty.setActive(entries.count() == 0);
  }
};

const ClanPanel::Registration<ClanIntelligence> registration{"Tran_Clan_Event"};
