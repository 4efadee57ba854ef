/*
 * Fills a row with a resource point's data and calls requestPoint for that point when Btn_Info is
 * tapped.
 */
#include "features/worldmap/SolGrabItem.h"

#include "data/ConfigUtil.h"
#include "data/tables/world.h"
#include "features/worldmap/resource_points.h"
#include "resources/LoadSpriteManager.h"

using namespace resource_points;

void SolGrabItem::OnLoadedUIObj() {
  setOnClick([this] { requestPoint(grabId); }, Btn_Info);
}

void SolGrabItem::SetData(const CLS_Grab_ArmyInfo& point) {
  // Stored before the table lookup, so a tap uses this point's id even if the lookup finds no row.
  grabId = point.Id;
  const auto* row = ConfigUtil::mConfigMapResourceData[point.Id];
  if (!row) return;
  MainManager::LoadSprite().setImageSprite(*Img_Icon, row->Icon);
  Txt_Name.say(row->Name);
  Txt_Yield.show(yieldOf(*row));
  const bool held = point.PalyerId > 0;
  Txt_Owner.show(held ? holderText(point.Name, point.GuildName) : freePointText("未占领"));
  showHoldingTime(Txt_Time, point.PalyerId, point.EndTime, held ? "0小时0分钟0秒" : "00小时00分钟00秒");
}
