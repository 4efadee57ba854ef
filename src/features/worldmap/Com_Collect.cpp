/*
 * Shows one resource point and opens the collection list for it on a tap. grabId links the two:
 * SetData stores the point's id, and ClearData resets it to 0 and hides the icon that takes the
 * tap.
 */
#include "features/worldmap/Com_Collect.h"

#include "data/ConfigUtil.h"
#include "data/tables/world.h"
#include "features/worldmap/resource_points.h"
#include "resources/LoadSpriteManager.h"
#include "ui/OpenUIManager.h"

using namespace resource_points;

void Com_Collect::OnLoadedUIObj() {
  setOnClick([this] { OnClickInfo(); }, Img_Icon);
  ClearData();
}

void Com_Collect::ClearData() {
  grabId = 0;
  Img_Icon.setActive(false);
  Txt_Time.say("");
}

void Com_Collect::SetData(const CLS_Grab_ArmyInfo& point) {
  const auto* row = ConfigUtil::mConfigMapResourceData[point.Id];
  // An id without a config row empties the widget, so no earlier point stays visible.
  if (!row) return ClearData();
  grabId = point.Id;
  Img_Icon.setActive(true);
  MainManager::LoadSprite().setImageSprite(*Img_Icon, row->Icon);
  Txt_Name.say(row->Name2);
  const bool held = point.PalyerId > 0;
  Img_qi.setActive(held);
  Txt_Grabber.show(held ? holderText(point.Name, point.GuildName) : freePointText("LangIns20190521_86"));
  // The slider needs the whole stay as its scale: for a stay of 3600 s with 900 s left, a quarter
  // remains.
  const CountOptions count{.allTime = (point.EndTime - point.BeginTime).TotalSeconds(), .slider = Sld_Updating.get()};
  Sld_Updating.setActive(showHoldingTime(Txt_Time, point.PalyerId, point.EndTime, "", count));
}

void Com_Collect::OnClickInfo() { MainManager::OpenUI().OpenWith("Page_CollectionList", grabId); }
