// Overview of the player's clan, with buttons that open the clan's settings.
#include "data/countries.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "layouts/ClanMain.h"

using namespace clan;

class ClanOverview : public layout::ClanMain<ClanPanel> {
public:
  // Fills the whole panel from own(). It also runs on each ClanChanged while the panel is active,
  // so it must stay repeatable.
  void opened() override {
    const auto& details = own();
    Txt_Main_Name->setPlain(details.Name);
    showState(Img_Main_Clan_Icon, details.StateId);
    showNamePlate(Img_zhou, details.StateId);
    Img_Main_Clan_countryIcon.show(UIDataManager::GetCountryIconNameByStateId(details.StateId));
    Txt_Main_Clan_LV.show(details.Level);
    Txt_GoddessName->setPlain(details.GoddessName.empty() ? LanguageManager::GetTextByKey("LangIns_184") : details.GoddessName);
    ClanMainExp();
    Txt_Main_Clan_LeaderName->setPlain(details.LeaderName);
    Txt_Main_Clan_Memeber.show(memberCount(details.CountMember));
    Txt_Main_Clan_Captain.show(capitalName(details));
    Txt_Main_Clan_City.show(details.CountCity);
    // Every join mode except 审核加入 gets the second text.
    Txt_Main_Clan_JoinSetting.say(EGuildJoinMode(details.JoinMode) == EGuildJoinMode::审核加入 ? "LangGuild_20" : "LangIns_185");
    for (const auto* button : {&Btn_Clan_Main_ChangeName, &Btn_Main_Clan_Setting, &Btn_Main_Clan_Goddess})
      button->setActive(ClanDataManager::isLeader());
  }

private:
  void OnLoadedUIObj() override {
    setOnClick([this] { screen().OpenSecondUi("Tran_Clan_ChangeName"); }, Btn_Clan_Main_ChangeName);
    setOnClick([this] { screen().OpenSecondUi("Tran_Clan_JoinSetting"); }, Btn_Main_Clan_Setting);
    setOnClick([this] { ClickGoddess(); }, Btn_Main_Clan_Goddess);
    listen(&ClanOverview::showRedDots);
    // A hidden panel needs no update, because the screen calls opened() when it shows the panel
    // again, and that reads the current data.
    listen<ClanChanged>([this] {
      if (node().activeSelf()) opened();
    });
  }

  void ClanMainExp() {
    // The bar and the text come from the same LevelProgress, so they can't disagree.
    const LevelProgress progress(own());
    Img_Main_Exp->setValue(progress.share());
    Txt_ClanExp.show(progress.text());
  }

  // These three flags are taken from the server's answer and not from own(). opened() doesn't
  // touch them, so the dots keep the state of the last answer.
  void showRedDots(const G2C_Guild_ListDetails& answer) {
    Img_GovernmentRedpoint.setActive(answer.bActive);
    Img_MilitaryRedpoint.setActive(answer.bBoss);
    Img_cityBoxRedpoint.setActive(answer.bBox);
  }

  void ClickGoddess() { MainManager::UI().open("Page_GoddessWeb"); }
};

const ClanPanel::Registration<ClanOverview> registration{"Tran_Clan_Main"};
