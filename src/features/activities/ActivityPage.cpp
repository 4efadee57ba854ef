/*
 * Shows activities as cards, and the details of a chosen one. load() opens the cards and connects
 * the buttons for gift codes; showDetail() then switches between the code input, a scrolling list
 * of rules and plain text. backToCards() uses the title that load() stored, so load() has to come
 * first.
 */
#include "features/activities/ActivityPage.h"

#include <fmt/ranges.h>

#include <sstream>

#include "data/LanguageManager.h"
#include "data/tables/countries.h"
#include "engine/clipboard.h"
#include "engine/device.h"
#include "handlers/Cdkey.h"
#include "handlers/Strategy.h"
#include "stores/MapCities.h"
#include "ui/OpenUIManager.h"

namespace {

// Returns the names of three county cities that can be attacked now. If there are fewer, adds "--" for each missing name.
std::string openMetropolises() {
  std::vector<std::string> names;
  if (mapCities().mMetroPvpInfo.MetroPvpState == EMetroPvpState::开放中)
    for (const auto& [id, city] : mapCities().DictCity)
      if (const auto* row = ConfigUtil::mConfigCityData.find(city.Uid);
          row && city.CityInfoMetro.MetroCityStatus == EMetroCityStatus::开放中)
        names.push_back(LanguageManager::GetTextByKey(row->Name));
  // Also cuts a longer list down to three. With one open city, the result is its name and two
  // "--".
  names.resize(3, "--");
  for (auto& name : names) name = UIBase::getTextColorString(name, "ffb96d");
  return fmt::format("{}", fmt::join(names, "、"));
}

}  // namespace

void ActivityPage::load(std::string_view title, std::string titleAfterwards) {
  cardsTitle_ = std::move(titleAfterwards);
  Tran_CDKEY.setActive(false);
  showCards(title);
  setOnClick([this] { ClickYesCdk(); }, Btn_YesCDKEY);
  Btn_PasteCDKEY.setActive(device().hasScreenKeyboard());  // a computer's keyboard can paste
  const auto paste = [this] {
    std::string code;
    // Reads only up to the first blank after the code. A clipboard without text leaves the input
    // as it is.
    if (std::istringstream(clipboardText()) >> code) Tran_CDKEYInput->setText(code);  // without blanks around it
  };
  setOnClick(paste, Btn_PasteCDKEY);
  listen([](const G2C_Cdkey_Use& answer) { MainManager::OpenUI().OpenGeneralAward(answer.ListAward); });
  if (mapCities().DictCity.empty()) GameMsgHandler::AskForCities();  // some activities show cities, which may not be loaded yet
}

void ActivityPage::backToCards() {
  Tran_CDKEY.setActive(false);
  showCards(cardsTitle_);
}

void ActivityPage::showDetail(const Activity& activity) {
  showDetails(activity.name, activity.id);
  const bool code = activity.id == giftCode;
  Tran_CDKEY.setActive(code);
  // The two areas exclude each other, so each call sets both, whatever was shown before.
  Tran_Common.setActive(!code);
  if (code) return Txt_CdkDes.say(activity.desc);

  Img_CommonIcon.show(activity.picture);
  Txt_Common1.say(activity.name);
  Txt_Common2.say(activity.desc);
  Tran_GongScrollArea.setActive(activity.id == siegeRules);
  Txt_CommonDec.setActive(activity.id != siegeRules);
  // The rules fill their own scroll area, so the plain text below is skipped.
  if (activity.id == siegeRules) return Tran_GongScrollArea->CreateGongChengScroll(activity.desc2);
  Txt_CommonDec.show(LanguageManager::GetTextByKey(activity.desc2) + (activity.id == metropolises ? openMetropolises() : ""));
}

void ActivityPage::ClickYesCdk() {
  const std::string code = Tran_CDKEYInput->text();
  // The prompt text counts as an empty input, so neither is sent.
  if (!code.empty() && code != "请输入兑换码") GameMsgHandler::Send_C2G_Cdkey_Use(code);
}
