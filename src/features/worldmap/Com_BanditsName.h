#pragma once
// The name over a bandit army, and how long the fight against it lasts.
#include "ui/Countdown.h"
#include "protocol/world/Bandits.h"

class Com_BanditsName : public UIBase {
public:
  void SetData(const CLS_BanditsArmyInfo& data, Node* anchor);

protected:
  void onLateUpdate() override;

private:
  Text Txt_GetNumer{this, "Img_IconBg/Txt_GetNumer"}, Txt_Level{this, "Image/Txt_Level"};
  Image Img_Time{this, "Img_Time"};
  Countdown Txt_Time{this, "Img_Time/Txt_Time"};

  Ref<Node> mPar;
};
