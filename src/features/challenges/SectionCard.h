#pragma once
// Card for a section of the challenges, the barbarians or the matchless generals. A section is a group of battles.
#include "app/MainManager.h"
#include "layouts/SectionCard.h"
#include "ui/Countdown.h"
#include "ui/RowAction.h"

class SectionCard : public layout::SectionCard<> {
public:
  RowAction<> tapped{this, Img_ActiveItembg};

protected:
  template <class Section>
  void show(const Section& section, std::string_view figure) {
    Txt_Celticname.say(section.Name);
    Txt_BeatWorn.say(section.Desc);
    Img_ActiveItembg.show(section.Resource);
    Img_Figure.show(figure);
  }
};
