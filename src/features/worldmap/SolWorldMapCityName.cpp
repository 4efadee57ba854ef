#include "features/worldmap/SolWorldMapCityName.h"

#include "data/ConfigUtil.h"
#include "data/tables/countries.h"

void SolWorldMapCityName::InitData(const CLS_MapCityInfo& data) {
  mMapCityInfo = data;
  const auto* row = ConfigUtil::mConfigCityData[data.Uid];
  if (!row) return;
  // The first icon is for towns, the others are for the city types 1 to 3 (ECityType).
  constexpr const char* icons[]{"xc_hui", "wc_hui", "dc_hui", "jc_hui"};
  constexpr Color tints[]{{255, 214, 72}, {62, 152, 215}, {65, 228, 127}, {255, 42, 38}};  // no country, Wei, Shu, Wu
  const auto oneToThree = [](int value) { return value >= 1 && value <= 3 ? value : 0; };
  Txt_CityName.say(row->Name);
  Img_CityTypeIcon.show(icons[oneToThree(row->CityType)], true);
  Img_CityTypeIcon->setColor(tints[oneToThree(data.CountryId)]);
  Txt_CityLevel.show(data.Level > 0 ? std::to_string(data.Level) : "");
}

void SolWorldMapCityName::ChangeType(bool showLevel) {
  Txt_CityLevel.setActive(showLevel);
  Img_CityTypeIcon.setActive(!showLevel);
}
