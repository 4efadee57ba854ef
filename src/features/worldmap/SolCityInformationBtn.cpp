/*
 * Fills a button with its caption, icon and tap action; a caption that isn't in the table leaves
 * the icon as it was.
 */
#include "features/worldmap/SolCityInformationBtn.h"

void SolCityInformationBtn::SetData(std::string_view btnname, std::function<void()> tapped) {
  static const std::map<std::string_view, std::string_view> icons{
      {"进攻", "ui_ccxx_icon05"}, {"集结", "ui_ccxx_icon07"}, {"城池信息", "ui_ccxx_icon08"}, {"防守", "ui_ccxx_icon12"}};
  tapped_ = std::move(tapped);
  if (const auto icon = icons.find(btnname); icon != icons.end()) Img_CityInfoBtn.show(icon->second);
  Txt_CityInfoName.say(btnname);
}
