#pragma once
// Tab of the assistant, the panel that lists jobs such as construction (Assistant.cpp).
#include "features/city/assistant_jobs.h"
#include "ui/UIBase.h"

class SolAssistantTitle : public UIBase {
public:
  EAssistantTitleType Type = EAssistantTitleType::None;

  void Select(bool isTrue);
  void count(int busy, int room);
  void separate(bool fromNext) { Img_Line.setActive(fromNext); }

private:
  Image Img_Line{this, "Img_Line"}, Img_Selected{this, "Img_Selected"}, Img_Icon{this, "Img_Icon"};
  Text Txt_State{this, "Txt_State"};
};
