// Dialog that shows the owner of a base on an exile map, and the map's name.
#include "layouts/Page_ExileArmyCityInfo.h"

#include "stores/ExileArmyTool.h"
#include "ui/UIBase.h"

class Page_ExileArmyCityInfo : public layout::Page_ExileArmyCityInfo<UIRefreshed<CLS_ExileInfoSimple>> {
  void OnLoadedUIObj() override { setOnClick(closer(), Btn_OK); }

  void refresh(const CLS_ExileInfoSimple& base) override {
    Txt_T1Info->setPlain(base.Name);
    Txt_T2Info.show(base.Level);
    if (!base.GuildName.empty()) Txt_T3Info->setPlain(base.GuildName);
    Txt_T4Info.show(ExileArmyTool::mapName(base.ExileIndex));
  }
};

static const Screen<Page_ExileArmyCityInfo> screen{EUIOderType::SupUI};
