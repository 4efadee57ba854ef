/*
 * Fills the detail screen of a city from mapCities().mCurCityInfo, without a request of its own.
 * Loading and later refreshes take the same path: onRefresh() passes the stored record to
 * SetData(), which joins it with the city's table row and then fills the bonuses and the spoils. A
 * tap on a bonus opens a tip with its description.
 */
#include "features/worldmap/Page_CityInformation.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/level_row.h"
#include "data/row_name.h"
#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "engine/format.h"
#include "engine/split.h"
#include "resources/LoadSpriteManager.h"
#include "stores/MapCities.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

static const Screen<Page_CityInformation> screen;

using LanguageManager::GetTextByKey;

void Page_CityInformation::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_title, "城池信息");
  setOnClick(closer(), Btn_close);
  setOnClick([this] { Tran_earningsDecTip.setActive(false); }, Img_earningsDecTip);
  onRefresh({});
}

void Page_CityInformation::onRefresh(const Payload&) { SetData(mapCities().mCurCityInfo.CityInfo); }

void Page_CityInformation::SetData(const CLS_StrategyCityInfo& city) {
  // A refresh may show another city or level, so a tip that is still open could describe the wrong
  // bonus.
  Tran_earningsDecTip.setActive(false);
  const auto* row = ConfigUtil::mConfigCityData.find(city.Uid);
  if (!row) return;
  const auto& base = city.CityInfoBase;
  // Stands in for the guild's name if the city has none, in the form "state(country)". In the same
  // way, the commander from the table replaces a missing leader.
  const auto land = formatText("{0}({1})", nameOf(ConfigUtil::mConfigStateData[row->State]),
                               nameOf(ConfigUtil::mConfigCountryData.find(base.CountryId)));
  Txt_cityname.show(nameOf(row));
  Txt_ccgs->setPlain(base.GuildName.empty() ? land : base.GuildName);
  Txt_ccts->setPlain(city.LeaderName.empty() ? GetTextByKey(row->Commander) : city.LeaderName);
  Txt_sbbd.show(cityTypeName(row->CityType));
  // The number for prosperity is shown only for the player's own side. Other cities get a fixed
  // text.
  const bool ours = EOwnership(base.Ownership) == EOwnership::我方;
  Txt_frd.show(ours ? std::to_string(city.Prosperity) : GetTextByKey("LangIns_0225_124"));
  showBuffs(*row, city.Level);
  showSpoils(*row, city);
}

// Shows the city's bonuses at this level. ConfigCity::CityBuffId lists their ids at level 1. With each further level, the ids
// increase by 1.
void Page_CityInformation::showBuffs(const ConfigCity& row, std::int32_t level) {
  // For "11|21" at level 3, the ids are 11 + 3 - 1 = 13 and 21 + 3 - 1 = 23. Bonuses without a row
  // are left out, so the list can be shorter than CityBuffId.
  std::vector<const ConfigCityBuff*> buffs;
  for (const int first : splitInts(row.CityBuffId, '|'))
    if (const auto* buff = levelRow(ConfigUtil::mConfigCityBuffData, first + level - 1, 100)) buffs.push_back(buff);
  cityreturnslist.show(buffs, [&](SolTheCityReturns& cell, const auto& entry) {
    const auto* buff = entry;
    MainManager::LoadSprite().setImageSprite(*cell.Img_Icon, buff->Icon);
    // Captures the pointer to the table row and not the reference `entry`, because the local
    // vector is gone when the player taps.
    cell.tapped = [this, buff] { SetEarningsDecTip(*buff); };
  });
}

// If the city is a town without an owner, shows the award for its first conqueror. Otherwise, shows the city's revenue.
void Page_CityInformation::showSpoils(const ConfigCity& row, const CLS_StrategyCityInfo& city) {
  // Both conditions must hold: a town that a guild owns, or an unowned city of another type, shows
  // its revenue.
  const bool prize = city.CityInfoBase.GuildUid == 0 && isTown(row.CityType);
  Txt_FirstAdd.say(prize ? "LangIns_84" : "city_tips_1");
  Tran_textaward.setActive(!prize);
  Tran_rewardArea.show(prize ? row.FirstAward : "");
  // Only the label gets the colour. The amount is added after it.
  const auto line = [](const char* key, std::int32_t amount) {
    return TextColorManager::GetHtmlColorStringByIndex(textColor::cream, GetTextByKey(key)) + std::to_string(amount);
  };
  Txt_revenue.show(line("city_tips_2", city.Revenue));
  Txt_canrob.show(line("city_tips_3", city.RevenueCanRob));
}

void Page_CityInformation::SetEarningsDecTip(const ConfigCityBuff& buff) {
  Img_earningsObjIcon.show(buff.Icon);
  Txt_earningsObjName.say(buff.Name);
  Txt_earningsObjNamedec.say(buff.Desc);
  Tran_earningsDecTip.setActive(true);
}
