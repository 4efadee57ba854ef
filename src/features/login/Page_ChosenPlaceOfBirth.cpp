/*
 * Lets a new player pick a country or leave the choice to the server, then creates the lord and
 * reveals the result. The list of states opens the map, a tap stores the country in
 * TVCharacterDataPro, and a dialog asks for confirmation before the request goes out. The server's
 * answer starts the highlights and the banner, which lead to the preface screen. From that answer
 * on, _isTween blocks the map, both choice buttons and closing. Finishing the login is a separate
 * step, started by its own message.
 */
#include "features/login/Page_ChosenPlaceOfBirth.h"

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/MemoryHelper.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManager.h"
#include "data/row_name.h"
#include "data/tables/countries.h"
#include "engine/ui/canvas.h"
#include "features/login/CountryOfBirth.h"
#include "handlers/Login.h"
#include "handlers/LoginMsgHanler.h"
#include "net/Network.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "ui/UIManager.h"

static const Screen<Page_ChosenPlaceOfBirth> screen{EUIOderType::SupUI};

void Page_ChosenPlaceOfBirth::OnLoadedUIObj() {
  UserDataManager::Instance().isNewRole = true;
  listen<G2C_Login_ListState>([this] { ReciveLoginListState(); });
  listen([this](const G2C_Login_PlayerCreate& answer) { RefreshPlayerCreat(answer); });
  // The map is hidden until ReciveLoginListState shows it, so a hidden map means that no list has
  // arrived.
  listen(DispatcherName::UI_NeedG2C_Login_PlayerCreate, [this] {
    // After a reconnection, requests the list of states (regions of the map) again if the first answer was lost.
    if (!Tran_ChosenPlaceOfBirth->activeSelf()) GameMsgHandler::SendLoginListState();
  });
  listen(DispatcherName::UI_G2C_Login_PlayerCreate, [this] { PlayerCreate(); });
  listen<L2C_Login_UserLogin>([] { MainManager::Net().ConnectGameServer(); });

  const auto close = [this] {
    if (!_isTween) MainManager::UI().CloseUI(*this);
  };
  const auto help = [] {
    MainManager::UI().OpenUI("Page_help", EUIOderType::TopUI);
    MainManager::UI().refreshUI("Page_help", std::string("901017"));
  };
  ShowTitle(*Tran_TopBg, "LangCreateCharacter_02", close, help, close);
  setOnClick([this] { Btn_OpenChosenPlaceOfBirthConfirm(); }, Btn_SureShosen);
  setOnClick([this] { Btn_CasualClick(); }, Btn_Casual);
  setOnClick([this] { Tran_Confirm.setActive(false); }, Btn_Calcel);
  setOnClick(
      [this] {
        // The dialog is hidden and `confirmed` is emptied before the action runs. A second tap
        // therefore finds nothing to run, and an action may safely open the dialog again with a
        // new one.
        Tran_Confirm.setActive(false);
        if (const auto then = std::exchange(confirmed, {})) then();
      },
      Btn_OK);

  Tran_Confirm.setActive(false);
  // Gives the dialog its own canvas, sorted 5 above this screen: an order of 100 becomes 105.
  Tran_Confirm.node().getOrAdd<ui::Canvas>().setOverrideSorting(true);
  Tran_Confirm.node().get<ui::Canvas>()->setOrder(mUIOder + 5);
  Tran_ChosenPlaceOfBirth.setActive(false);
  // No country is chosen yet. MapClick enables the button.
  Btn_SureShosen->setInteractable(false);
  ChangeSpriteToGray(Btn_SureShosen.node(), true);
  MainManager::Music().Play(UIResidentSound::generals_ui_unlock);
  GameMsgHandler::SendLoginListState();
}

// --- the map ------------------------------------------------------------------------------------------------------------

void Page_ChosenPlaceOfBirth::ReciveLoginListState() {
  const CountryOfBirth room(TVCharacterDataPro::Instance().ListState);
  for (int id = 1; id <= CountryOfBirth::count; ++id) {
    const auto& country = countries[id - 1];
    // A full country shows its "Image" child and gets no tap handler in this pass. Ids run from 1
    // to 3, array places from 0 to 2.
    country.button->child("Image")->setActive(room.full(id));
    country.banner.setActive(false);
    if (!room.full(id)) setOnClick([this, id] { MapClick(id); }, country.button);
  }
  highlight(-1);
  Tran_ChosenPlaceOfBirth.setActive(true);
}

void Page_ChosenPlaceOfBirth::MapClick(int countryId) {
  if (_isTween) return;
  Btn_SureShosen->setInteractable(true);
  ChangeSpriteToGray(Btn_SureShosen.node(), false);
  highlight(countryId - 1);
  TVCharacterDataPro::Instance().ZouId = countryId;
}

void Page_ChosenPlaceOfBirth::highlight(int index) {
  // `index` counts from 0. A value outside the array, such as -1, turns all highlights off.
  for (int i = 0; i < CountryOfBirth::count; ++i) countries[i].highlight.setActive(i == index);
}

// The :: is needed because this method hides the free function of the same name.
std::string Page_ChosenPlaceOfBirth::nameOf(int countryId) { return ::nameOf(ConfigUtil::mConfigCountryData[countryId]); }

// --- dialog -------------------------------------------------------------------------------------------------------------

void Page_ChosenPlaceOfBirth::ask(const std::string& text, bool canCancel, std::function<void()> then) {
  // Keeps the action for the OK button and replaces one left over from a cancelled dialog. Without
  // `canCancel`, OK is the only way on.
  confirmed = std::move(then);
  Txt_Desc1.show(text);
  Btn_Calcel.setActive(canCancel);
  Tran_Confirm.setActive(true);
}

void Page_ChosenPlaceOfBirth::Btn_OpenChosenPlaceOfBirthConfirm() {
  if (_isTween || !Btn_SureShosen->interactable()) return;
  // The id is copied into the action, so the country created is the one that the text names.
  const int country = TVCharacterDataPro::Instance().ZouId;
  ask(Util::StringFormat("CreateRoles_1", nameOf(country)), true, [this, country] { create(country); });
}

void Page_ChosenPlaceOfBirth::Btn_CasualClick() {
  if (_isTween) return;
  ask(LanguageManager::GetTextByKey("CreateRoles_2"), true, [this] {
    // Tested when the player confirms, so it uses the latest list of states. A closed draw shows a
    // prompt and sends nothing.
    if (CountryOfBirth(TVCharacterDataPro::Instance().ListState).drawClosed()) return prompt("ChooseCountry9");
    create(0);
  });
}

void Page_ChosenPlaceOfBirth::create(int countryId) {
  auto& data = TVCharacterDataPro::Instance();
  // Country 0 asks the server to choose. The flag is kept because the answer's handler needs it to
  // decide on the reveal.
  data.IsChooseCausel = countryId == 0;
  GameMsgHandler::SendLoginPlayerCreate(data.Mastername, data.Mastersex, countryId);
}

// --- after the lord was created -----------------------------------------------------------------------------------------

void Page_ChosenPlaceOfBirth::RefreshPlayerCreat(const G2C_Login_PlayerCreate& answer) {
  const int id = answer.CountryId;
  // An answer without a valid country is dropped before _isTween is set, so the screen stays
  // usable.
  if (id < 1 || id > CountryOfBirth::count) return;
  _isTween = true;
  if (!TVCharacterDataPro::Instance().IsChooseCausel) return TweenBanner(id);

  const auto run = [this](int from, int to, double seconds, int offset) {
    // `offset` turns the counter into an array place. The first run goes from 0 to 3, and 3
    // highlights nothing. The second goes from 3 to 5, which gives places 0 to 2. The last stops
    // at id - 1, so country 2 ends on place 1.
    return tween::counter(scope(), Ref<Object>(this), from, to, seconds,
                          [=, this](std::int64_t at) { highlight(int(at) - offset); });
  };
  // Highlights the countries one after the other, and stops at the one that the server has chosen.
  tween::sequence(scope(), {run(0, 3, 0.4, 0), run(3, 5, 0.4, 3), run(0, id - 1, 0.1, 0)}).onDone([this, id] {
    TweenBanner(id);
  });
}

void Page_ChosenPlaceOfBirth::TweenBanner(int countryId) {
  const auto& country = countries[countryId - 1];
  highlight(countryId - 1);
  // The highlight's first child is hidden and appears 0.2 seconds after the banner.
  const Ref name = *country.highlight.node().children().front();
  name->setActive(false);
  country.banner.setActive(true);
  MainManager::Music().Play(CreateRoleGuide::createRole_zhangu);
  delay(0.2, [this, countryId, name] {
    name->setActive(true);
    delay(1, [this, countryId] {
      // One second later, a country that the player picked himself leads straight to the preface.
      // A drawn one is first named in a dialog without a cancel button, and OK leads on.
      if (!TVCharacterDataPro::Instance().IsChooseCausel) return openPreface();
      ask(Util::StringFormat("CreateRoles_3", nameOf(countryId)), false, openPreface);
    });
  });
}

void Page_ChosenPlaceOfBirth::openPreface() { MainManager::UI().open("Page_PreFace"); }

void Page_ChosenPlaceOfBirth::PlayerCreate() {
  // exchange returns the old value, so the first message passes and repeated ones end here. The
  // login is completed once per screen.
  if (std::exchange(completed, true)) return;
  auto& data = TVCharacterDataPro::Instance();
  MemoryHelper::SetLastLoginServerConfigId(data.GameServerConfigId);
  data.IsCreateRole = true;
  GameMsgHandler::OnPlayerLoginSuccess();
}
