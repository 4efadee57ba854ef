// Three windows of the clan screen: to create a clan, to rename a clan, and to choose if players can join freely or
// need approval.
#include "data/global_constants.h"
#include "data/lord.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "layouts/ClanWindows.h"

using namespace clan;

class ClanFounding : public layout::ClanFounding<ClanPanel> {
  void OnLoadedUIObj() override {
    makeWindow(*this, node(), "Info_ShiliCreate");
    Txt_Clan_Create_State_Cost.show(UIDataManager::GetEGlobalData(EGlobalId::创建势力消耗元宝));
    Txt_Clan_Create_State.show(LanguageManager::GetTextByKey("Shili_Tips") + stateName(lord().StateId));
    setOnClick([this] { ClickCreatClan(); }, Btn_Clan_Create_Create);
    // The screen moves on only after the server has carried out the request, so a refused name
    // leaves this window open.
    onCarriedOut<G2C_Guild_Create>([this] { screen().OpenSecondUi(); });  // the id of the new clan can arrive later
  }

  // Only the form of the name is checked here. If nameError() returns a text key, it is shown and
  // nothing is sent.
  void ClickCreatClan() {
    if (const auto* fault = nameError(Ipt_Clan_Create->text())) return prompt(fault);
    GameMsgHandler::SendRequestCreateClan(Ipt_Clan_Create->text());
  }
};

class ClanRenaming : public layout::ClanRenaming<ClanPanel> {
  void OnLoadedUIObj() override {
    makeWindow(*this, node(), "Info_ShiliChangeName");
    Txt_Clan_ChangeName_Cost.show(UIDataManager::GetEGlobalData(EGlobalId::势力改名元宝消耗));
    setOnClick([this] { ClickModifyClanName(); }, Btn_Clan_ChangeName);
    onCarriedOut<G2C_Guild_Rename>([this] { screen().InitClatBaseInfo(); });
  }

  // Removes what was typed the last time, since the window is hidden and not destroyed when it is
  // closed.
  void opened() override { Ipt_Clan_ChangeName->setText(""); }

  // The checks run in a fixed order: blank or too long, same as the present name, forbidden words.
  // The first one that fails shows its message and ends the method, so the player sees one message
  // at a time and no request is sent.
  void ClickModifyClanName() {
    const auto& name = Ipt_Clan_ChangeName->text();
    if (const auto* fault = nameError(name)) return prompt(fault);
    if (name == own().Name) return prompt("LangIns_284");
    if (LanguageManager::HaveBadwords(name)) return prompt("LangIns_285");
    GameMsgHandler::SendRequestChangeClanName(name);
  }
};

class ClanJoinSetting : public layout::ClanJoinSetting<ClanPanel> {
  // Only the toggle for approval is read. If it is off, the mode counts as free, whatever the
  // other toggle shows.
  EGuildJoinMode JoinWay() const {
    return Tog_Clan_JoinSetting_audit->on() ? EGuildJoinMode::审核加入 : EGuildJoinMode::自由加入;
  }

  void OnLoadedUIObj() override {
    makeWindow(*this, node(), "Clan_JoinWay");
    setOnClick([this] { GameMsgHandler::SendRequestJoinMode(JoinWay()); }, Btn_Clan_JoinSetting_ChangeSetting);
    onCarriedOut<G2C_Guild_JoinMode>([this] { screen().InitClatBaseInfo(); });
  }

  // Selects the toggle that matches the clan's present mode, so confirming without a change sends
  // the same mode again. Any mode other than approval is shown as free.
  void opened() override {
    (EGuildJoinMode(own().JoinMode) == EGuildJoinMode::审核加入 ? Tog_Clan_JoinSetting_audit : Tog_Clan_JoinSetting_Free)
        ->setOn(true);
  }
};

const ClanPanel::Registration<ClanFounding> founding{"Tran_Clan_Create"};
const ClanPanel::Registration<ClanRenaming> renaming{"Tran_Clan_ChangeName"};
const ClanPanel::Registration<ClanJoinSetting> joinSetting{"Tran_Clan_JoinSetting"};
