#include "ui/Page_LoadLayer.h"

#include <algorithm>
#include <cmath>

#include "app/DispatcherName.h"
#include "app/random.h"
#include "data/LanguageManager.h"
#include "data/server_clock.h"
#include "data/tables/texts.h"
#include "resources/LoadSpriteManager.h"

static const Screen<Page_LoadLayer> loadLayer;

void Page_LoadLayer::OnLoadedUIObj() {
  listen(DispatcherName::UI_LoadLayer_Event, [this](const Payload& data) { showProgress(data.get(0.0f)); });
}

// The world behind the picture isn't drawn until the progress bar is full. Then the world's first frame, which takes long, is
// drawn while the picture still hides the world.
void Page_LoadLayer::showProgress(float value) {
  Tran_Slider->setValue(std::isinf(value) ? 0 : std::min(value, 1.0f));
  Img_bg->setOpaque(Tran_Slider->value() < 1);
}

void Page_LoadLayer::onRefresh(const Payload& data) {
  showProgress(0);
  if (data.get(std::string()) == "upd") {
    Txt_Tip.setActive(true);
    Txt_Tip.say("Ins_20190829_003");
    return;
  }
  showTip();
  showPicture();
}

void Page_LoadLayer::showTip() {
  const auto& tips = ConfigUtil::mConfigTipsData;
  if (tips.size() == 0) return;
  const auto& tip = tips.begin()[Util::Random(0, int(tips.size()))];
  Txt_Tip.show(LanguageManager::GetTextByKey("LangTips_01") + LanguageManager::GetTextByKey(tip.Desc));
}

void Page_LoadLayer::showPicture() {
  const auto name = fmt::format("ui_loading_bg{}", UIDataManager::ServerDateTime().Second() % 4 + 1);
  if (Img_bg->sprite() && Img_bg->sprite()->name == name) return;
  MainManager::LoadSprite().CacheImage(name, node(), [this, name] { delay(2, [this, name] { Img_bg.show(name); }); });
}
