// Window with details of another clan. Players without a clan can apply to join it. Clan leaders can propose or end an alliance.
#include "app/prompt.h"
#include "data/countries.h"
#include "data/player_news.h"
#include "engine/ui/plain.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "handlers/GuildServices.h"
#include "layouts/ClanWindows.h"

namespace {

using namespace clan;

// The mode is shared state in data(), not part of this window. ClanJoining sets it to ClanJoin
// when its list arrives, and ClanDiplomacy sets it to UnionClan when it opens, so the same window
// serves both panels.
bool toJoin() { return data().GetViewClanDetailsType() == ViewClanDetailsType::ClanJoin; }

}  // namespace

class ClanDetailsWindow : public layout::ClanDetailsWindow<ClanPanel> {
  void OnLoadedUIObj() override {
    makeWindow(*this, node(), "Info_Shili1");
    setOnClick([this] { ClickClanViewBtn(); }, Btn_Clan_Details_Apply);
    listen(&ClanDetailsWindow::show);
    onCarriedOut<G2C_Guild_AllianceApply, G2C_Guild_AllianceRemove>([this] { node().setActive(false); });
    listen<G2C_Guild_AllianceApply>([] { prompt("Clan_AllianceAsked"); });
    listen<G2C_Guild_AllianceRemove>([] { GameMsgHandler::SendRequestAllianceList(); });
    listen<LordChanged>([this] { showRelation(); });  // the other clan may have accepted the alliance
  }

  void show(const G2C_Guild_ListDetails& answer) {
    const auto& details = answer.GuildInfoDetails;
    // Drops an answer that no longer fits the screen. If the player viewed clan 5 and then clan 8,
    // a late answer for 5 does not match viewed.Uid and must not fill the window.
    if (data().GetClanDetails() != ClanDetailsType::ClanView || details.Uid != screen().viewed.Uid) return;
    screen().OpenSecondUi(node().name);
    ShowErjiTitle(*Tran_Title, toJoin() ? "LangIns_187" : "LangIns_192");
    showState(Img_Clan_State_Icon, details.StateId);
    Img_Clan_Details_contryIcon.show(UIDataManager::GetCountryIconNameByStateId(details.StateId));
    Txt_Clan_Details_Name->setPlain(details.Name);
    Txt_Clan_Details_LV.show(details.Level);
    Txt_Clan_Details_Zhuhou->setPlain(details.LeaderName);
    Txt_Clan_Details_Memeber.show(memberCount(details.CountMember));
    Txt_Clan_Details_Captain.show(capitalName(details));
    Txt_Clan_Details_City.show(details.CountCity);
    Txt_Clan_Details_Notice->setPlain(details.Notice);
    Tran_Clan_Details_Notice->setVerticalPosition(1);
    // In join mode the button depends on the clan's JoinMode, so the alliance look and text below
    // must not replace it.
    if (toJoin()) return showJoinButton(Btn_Clan_Details_Apply, Txt_ViewClanBtn, details.JoinMode);
    Btn_Clan_Details_Apply.show("ui_common_button_05");
    showRelation();
  }

  void showRelation() {
    // The check is needed because LordChanged calls this in join mode too, where it would
    // overwrite the text of the join button.
    if (!toJoin()) Txt_ViewClanBtn.say(ClanDataManager::isAlly(screen().viewed.Uid) ? "LangIns_190" : "LangIns_191");
  }

  void ClickClanViewBtn() {
    // A copy, because the pop-up's callback runs later. It must end the alliance with the clan
    // named in the question, even if screen().viewed has changed by then.
    const auto other = screen().viewed.Uid;
    if (toJoin()) return GameMsgHandler::SendRequestApplyClan(other);
    // Only the alliance actions need this check. An application to join has already been sent and
    // returned above.
    if (!checkLeader()) return;
    if (!ClanDataManager::isAlly(other)) GameMsgHandler::SendRequestAllianceApply(other);
    else
      MainManager::UI().ShowPopUp(Util::StringFormat("Clan_AskEndAlliance", ui::plain(screen().viewed.Name)),
                                  ePopUpType::TypeCancelOK, [other] { GameMsgHandler::SendRequestAllianceRemove(other); });
  }
};

const ClanPanel::Registration<ClanDetailsWindow> registration{"Tran_Clan_Details"};
