#pragma once
// What a piece of equipment may be like once it is forged.
#include "ui/UIBase.h"

struct ConfigEquip;

class ProductDescription : public UIBase {
public:
  void show(const ConfigEquip& row);
  void hide() { mUIShowObj->setActive(false); }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_DesBg{this, "Img_DesBg"};
  Image Img_frame{this, "Tran_card/Img_frame"}, Img_EquipIcon{this, "Tran_card/Img_frame/Img_EquipIcon"};
  Text Txt_EquipName{this, "Tran_card/Txt_EquipName"};
  Text Txt_EquipType{this, "Tran_card/Txt_EquipType"}, Txt_EquipLv{this, "Tran_card/Txt_EquipLv"};
  Text Txt_desc1{this, "Tran_card/Tran_texts/Txt_desc1"}, Txt_Ranges{this, "Tran_card/Tran_texts/Txt_Ranges"};
  Text Txt_Senior{this, "Tran_card/Tran_texts/Txt_Senior"}, Txt_SeniorText{this, "Tran_card/Tran_texts/Txt_SeniorText"};
};
