#pragma once
// A talent. It is gray, and says which advance brings it, until then.
#include "ui/UIBase.h"

class SolGiftIcon : public UIBase {
public:
  void InitData(int giftId, bool locked, int unlockLevel, std::function<void()> clicked = {});
  void Select(bool selected) { Img_Selected.setActive(selected); }

private:
  Image Img_Bg{this, "Img_Bg"}, Img_Icon{this, "Img_Icon"}, Img_Selected{this, "Img_Selected"};
  Text Txt_GiftLevel{this, "Txt_GiftLevel"};
  Tran Tran_Lock{this, "Tran_Lock"};
  Text Txt_Lock{this, "Tran_Lock/Txt_Lock"};
  std::function<void()> clicked_;

  void OnLoadedUIObj() override;
};
