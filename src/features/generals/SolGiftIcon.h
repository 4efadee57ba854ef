#pragma once
// A talent. It is gray, and says which advance brings it, until then.
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class SolGiftIcon : public UIBase {
public:
  void InitData(int giftId, int warriorAdvanceLevel = 0, int unlockLevel = 0, std::function<void()> clicked = {});
  void Select(bool selected) { Img_Selected.setActive(selected); }

  Text Txt_UnlockDes{this, "Txt_UnlockDes"};  // it is new

private:
  Image Image_Bg{this, "Image_Bg"}, Img_Icon{this, "Img_Icon"}, Img_GiftLevel{this, "Img_GiftLevel"};
  Image Img_Selected{this, "Img_Selected"};
  Tran Tran_Lock{this, "Tran_Lock"};
  Text Txt_Lock{this, "Tran_Lock/Txt_Lock"};
  RowAction<> clicked_;

  void OnLoadedUIObj() override;
};
