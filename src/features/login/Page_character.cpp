/*
 * Shows the figure for the chosen sex and proposes a name, which the player may replace. The
 * choice and the name are kept in TVCharacterDataPro, so they outlast the page. The name goes to
 * the server for a check, and its answer, G2C_Login_CheckName, opens the next step.
 */
#include "features/login/Page_character.h"

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/TVCharacterDataPro.h"
#include "data/global_constants.h"
#include "handlers/Login.h"
#include "net/Network.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "ui/UIManager.h"
#include "ui/on_enter.h"

static const Screen<Page_character> screen;

void Page_character::OnLoadedUIObj() {
  listen<G2C_Login_CheckName>([] { MainManager::UI().open("Page_ChosenPlaceOfBirth"); });
  // Each choice has two frames, of which one is visible, so both need the handler.
  for (const auto* frame : {&male.frame, &male.selectedFrame}) setOnClick([this] { choose(0); }, *frame);
  for (const auto* frame : {&female.frame, &female.selectedFrame}) setOnClick([this] { choose(1); }, *frame);
  setOnClick([this] { Btn_rangenameClick(); }, Btn_rangename);
  setOnClick([this] { Btn_CreateTheRoleClick(); }, Btn_CreateTheRole);
  onEnter(*this, Ipt_Mastername, [this] { Btn_CreateTheRoleClick(); });
  Ipt_Mastername->setLimit(UIDataManager::constant(EGlobalId::昵称长度最大));
  // Called directly, because choose(0) would return early if Gender were already 0 and leave the
  // controls and the name unset.
  SetCharacterClick(0);
  Btn_rangenameClick();
  MainManager::Music().PlayBacksound(CreateRoleGuide::createRole_bgm);
  const auto close = [this] { ClosePageCharacter(); };
  ShowTitle(*Tran_Title, "RoleSelection", close, {}, close);
}

void Page_character::choose(int sex) {
  // A tap on the current choice must not replace a name that the player has typed.
  if (TVCharacterDataPro::Instance().Gender == sex) return;
  SetCharacterClick(sex);
  Btn_rangenameClick();
}

void Page_character::SetCharacterClick(int sex) {
  auto& data = TVCharacterDataPro::Instance();
  // Any value except 0 counts as a woman: 2 would be stored as 1. Both fields are written together
  // so that they agree.
  data.Gender = data.Mastersex = sex == 0 ? 0 : 1;
  for (const auto* choice : {&male, &female}) {
    const bool chosen = choice == (sex == 0 ? &male : &female);
    choice->frame.setActive(!chosen);
    choice->selectedFrame.setActive(chosen);
    choice->word.setActive(chosen);
    choice->figure.setActive(chosen);
  }
}

void Page_character::Btn_rangenameClick() { Ipt_Mastername->setText(TVCharacterDataPro::Instance().GetRoundName()); }

void Page_character::Btn_CreateTheRoleClick() {
  const auto& name = Ipt_Mastername->text();
  if (LanguageManager::HaveBadwords(name)) return prompt("LangIns20190521_03");
  // Stored before the server has checked it; another try overwrites it.
  TVCharacterDataPro::Instance().Mastername = name;
  GameMsgHandler::SendLoginCheckName(name);
}

// Restarts the login, because the client is no longer connected to the login server.
void Page_character::ClosePageCharacter() {
  MainManager::UI().CloseUI(*this);
  MainManager::Net().ReToLogin();
}
