/*
 * Fills the list of official ranks from the config table and scrolls it to the player's own rank.
 * Each table row goes to SolClassInfo::InitData(), which compares the required level and merit
 * with the player's values.
 */
#include "features/country/CountryOffices.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "stores/CountryManager.h"
#include "ui/TextColorManager.h"

namespace {

// Colours only the player's own value: with level 5 and 10 needed, the 5 is red, and from 10 on it
// is white.
std::string requirement(std::string_view key, std::int64_t own, std::int64_t needed) {
  return formatText(
      LanguageManager::GetTextByKey(key),
      TextColorManager::GetHtmlColorStringByIndex(own < needed ? textColor::red : textColor::white, std::to_string(own)), needed);
}

}  // namespace

void SolClassInfo::InitData(const ConfigCountryOfficial& config) {
  Txt_ClassTitle.say(config.Name);
  Txt_term1.show("1." + requirement("Countrytips_3", UserDataManagerClient::GetUserLevel(), config.PlayerLevel));
  Txt_term2.show("2." + requirement("Countrytips_4", CountryManager::ownMerit().MeritTotal, config.MeritTotal));
  Tran_AwardPos.show(config.Award);
  Img_Symbol.setActive(config.Id == CountryManager::Instance().PalyerofficalID);
}

void CountryOffices::RefreshMilitaryOffice() {
  const auto* offices = ConfigUtil::mConfigCountryOfficialData.begin();
  const int count = int(ConfigUtil::mConfigCountryOfficialData.size());
  list_.show(count, [offices](SolClassInfo& row, int index) { row.InitData(offices[index]); });

  constexpr int inView = 3;
  // A background refresh keeps the player's scroll position. The count check also keeps the
  // divisor below above zero.
  if (isBackgroundRefresh() || count <= inView) return;
  // With 10 ranks, rank 5 gives 4 / 7, about 0.57 of the way, and ranks 8 to 10 all give 1.
  const int own = std::clamp(CountryManager::Instance().PalyerofficalID - 1, 0, count - inView);
  list_->TweenMove(0, {float(own) / float(count - inView)});
}
