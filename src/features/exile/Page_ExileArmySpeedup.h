#pragma once
// March orders for an army under way: from the bag, or bought and used at once. It is given the army's uid.
#include "protocol/economy/Item.h"
#include "ui/Rows.h"

struct ConfigShopSpeedUp;

class SolExileArmySpeedup : public UIBase {
public:
  void InitData(std::int32_t item);
  void RefreshInfo(const CLS_ShopGoodsInfo* goods);

  std::int32_t itemId = 0;
  const ConfigShopSpeedUp* mConfigShopSpeedUp = nullptr;  // none: it isn't sold
  Button Btn_use{this, "Btn_use"}, Btn_buyAndUse{this, "Btn_buyAndUse"};

private:
  Image Img_Icon1{this, "Img_IconBG1/Img_Icon1"}, Img_jingbi{this, "Img_jingbi"};
  Text Txt_time2{this, "Img_IconBG1/Txt_time2"}, Txt_onekeydes{this, "Txt_onekeydes"};
  Text Txt_Itemname{this, "Image/Txt_Itemname"}, Txt_Itemcount{this, "Image/Txt_Itemcount"};
  Text Txt_Showyuanbao1{this, "Img_jingbi/Txt_Showyuanbao1"}, Txt_GeneralSpeedResLimit{this, "Txt_GeneralSpeedResLimit"};
};

class Page_ExileArmySpeedup : public UIRefreshed<std::int64_t> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const std::int64_t& armyUid) override;
  void onUpdate() override;

private:
  Tran Tran_Erji{this, "Tran_Erji"};
  Button Btn_CloseBtn{this, "Btn_CloseBtn"};
  Text Txt_Speedupname{this, "Tran_SpeedUp/Txt_Speedupname"}, Txt_Time{this, "Tran_SpeedUp/Txt_Time"};
  Slider Sld_Time{this, "Tran_SpeedUp/Sld_Time"};
  RowTemplate<SolExileArmySpeedup> Sol_ExileArmySpeedup{this, "Tran_ScrollArea/Sol_ExileArmySpeedup"};
  Rows<SolExileArmySpeedup> mSolList{Sol_ExileArmySpeedup};

  std::int64_t mArmyUid = 0;
  std::int32_t buying_ = 0;  // the item, until the server has sold it

  void RefreshList(const std::vector<CLS_ShopGoodsInfo>& goods);
  void RefreshArmyInfo();
  void OnUseClick(std::int32_t itemId);
  void OnBuyAndUseClick(const ConfigShopSpeedUp& offer);
  void BuyAndUsed();
};
