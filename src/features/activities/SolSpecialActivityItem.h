#pragma once
// The card of an activity: its picture, what it is, and how long it lasts or takes to begin.
#include "ui/Countdown.h"
#include "protocol/activity/Acitvity.h"

class SolSpecialActivityItem : public UIBase {
public:
  static constexpr glm::vec2 cell{365, 632};  // in a list

  void SetData(const CLS_AcitvityInfo& activity, std::function<void()> tapped = {});

private:
  Image Img_ActiveItembg{this, "Img_ActiveItembg"}, Img_LoadingIcon{this, "Img_ActiveItembg/Img_LoadingIcon"};
  Text Txt_LoadingTxt{this, "Img_ActiveItembg/Img_LoadingIcon/Txt_LoadingTxt"};
  Text Txt_Name{this, "Txt_Name"}, Txt_Des{this, "Txt_Des"};
  Countdown Txt_TimeDes{this, "Txt_TimeDes"};

  void LoadStateDes(const CLS_AcitvityInfo& activity);
};
