#pragma once
// A section of the challenges, the barbarians or the matchless as a large card. Its layout is SectionCard.
#include "app/CommonTool.h"
#include "app/MainManager.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Countdown.h"
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class SectionCard : public UIBase {
public:
  RowAction<> tapped;

protected:
  Countdown Txt_time{this, "Img_timeline/Txt_time"};
  Image Img_timeline{this, "Img_timeline"};

  void OnLoadedUIObj() override {
    setOnClick([this] { tapped(); }, Img_ActiveItembg);
  }

  template <class Section>
  void show(const Section& section, std::string_view figure) {
    CommonTool::SetString(*Txt_Celticname, section.Name);
    CommonTool::SetString(*Txt_BeatWorn, section.Desc);
    MainManager::LoadSprite().setImageSprite(*Img_ActiveItembg, section.Resource);
    MainManager::LoadSprite().setImageSprite(*Img_Figure, figure);
  }

private:
  Image Img_ActiveItembg{this, "Img_ActiveItembg"}, Img_Figure{this, "Img_Figure"};
  Text Txt_Celticname{this, "Txt_Celticname"}, Txt_BeatWorn{this, "Txt_BeatWorn"};
};
