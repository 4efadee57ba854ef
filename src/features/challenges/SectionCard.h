#pragma once
// A section of the challenges, the barbarians or the matchless as a large card. Its layout is SectionCard.
#include "app/MainManager.h"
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
    Txt_Celticname.say(section.Name);
    Txt_BeatWorn.say(section.Desc);
    Img_ActiveItembg.show(section.Resource);
    Img_Figure.show(figure);
  }

private:
  Image Img_ActiveItembg{this, "Img_ActiveItembg"}, Img_Figure{this, "Img_Figure"};
  Text Txt_Celticname{this, "Txt_Celticname"}, Txt_BeatWorn{this, "Txt_BeatWorn"};
};
