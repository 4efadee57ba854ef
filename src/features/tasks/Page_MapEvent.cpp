/*
 * Describes the affair that was stored in MapEventData::mCurEvent before the screen opened. The
 * name, icon and texts are filled in once while loading. Init runs then and again on each
 * UI_MapEvent_Updata, and renews only the remaining time.
 */
#include "features/tasks/Page_MapEvent.h"

#include "app/DispatcherName.h"
#include "data/tables/tasks.h"
#include "features/tasks/affair_time.h"
#include "resources/LoadSpriteManager.h"
#include "stores/MapEventData.h"
#include "ui/UIManager.h"

static const Screen<Page_MapEvent> screen{EUIOderType::SupUI};

void Page_MapEvent::OnLoadedUIObj() {
  setOnClick(closer(), Btn_Close);
  setOnClick(
      [this] {
        MainManager::UI().CloseUI(*this);
        // mCurEvent still holds this affair, so the next screen shows the same one.
        MainManager::UI().open("Page_MapEvent_Info");
      },
      Btn_info);
  listen(DispatcherName::UI_MapEvent_Updata, [this] { Init(); });
  if (const auto* row = ConfigUtil::mConfigAffairsData[MapEventData::Instance().mCurEvent.configid]) {
    ShowErjiTitle(*Tran_Notice, row->Name);
    MainManager::LoadSprite().setImageSprite(*Img_icon, row->BigIcon);
    Txt_speTip.show(row->AffairsLevel);
    Txt_speContent.say(row->Desc);
  }
  Init();
}

void Page_MapEvent::Init() {
  const auto& affair = MapEventData::Instance().mCurEvent;
  const bool runs = EAffairsState(affair.State) == EAffairsState::进行中;
  Txt_time.setActive(runs);
  if (!runs) return;
  // Created when first needed and then reused, so a later update only sets a new time.
  if (!countdown_) countdown_ = MainManager::UI().createUI<Com_Time>(*this, Txt_time.node());
  countdown_->SetOuterText(*Txt_time);
  countdown_->SetTime(secondsLeft(affair));
}
