#pragma once
// Enhances a piece of equipment, once or again and again. From a certain level on the piece may suffer, unless a rune protects
// it.
#include "data/screen_state.h"
#include "engine/task.h"
#include "features/smithy/IntensifyResult.h"
#include "features/smithy/MaterialCost.h"
#include "features/smithy/intensify_values.h"
#include "layouts/Page_WorkShop.h"
#include "ui/Com_DecContEle.h"
#include "ui/EquipHeader.h"
#include "ui/Rows.h"

class EnhancePanel : public layout::EnhancePanel<> {
public:
  std::function<void(const IntensifyResult::News&)> finished;  // a single attempt

  void show(const WorkShopEquipInfo* piece);

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override { UIDataManager::OneKeyIntensifing = false; }

private:
  class SolValue : public UIBase {
  public:
    void show(const IntensifyValue& value, bool canRise);

  private:
    Text Txt_name{this, "Txt_name"}, Txt_value{this, "Txt_value"}, Txt_gain{this, "Txt_gain"};
    Image Img_arrow{this, "Img_arrow"};
  };

  RowTemplate<SolValue> Sol_value{this, "Tran_AdvanceAttr/Tran_texts/Tran_OriginAttr/Sol_value"};
  Rows<SolValue> values_{Sol_value};
  Widget<Com_DecContEle> _mEquipEle{this, "Tran_AdvanceAttr/Tran_texts/Com_DecContEle"};

  Image _starList[5]{{this, "Tran_MeRes/Tran_StrengthSuccesRateStar/Img_Star1"},
                     {this, "Tran_MeRes/Tran_StrengthSuccesRateStar/Img_Star2"},
                     {this, "Tran_MeRes/Tran_StrengthSuccesRateStar/Img_Star3"},
                     {this, "Tran_MeRes/Tran_StrengthSuccesRateStar/Img_Star4"},
                     {this, "Tran_MeRes/Tran_StrengthSuccesRateStar/Img_Star5"}};

  std::optional<WorkShopEquipInfo> piece_;
  std::optional<CLS_EquipIntensifyInfo> mUpData;  // how it stands; none until the server has told
  bool _canIntensify = false;                     // there is enough of everything
  bool _mIntensifyWarning = true;                 // before the piece may suffer

  struct Attempt {
    std::int64_t piece;
    const ConfigEquip* row;
    CLS_EquipIntensifyInfo before;
  };
  std::optional<Attempt> attempt_;  // is on its way: the piece may break before its answer is here

  enum class Work {
    None,
    Once,  // the request is about to go
    OneByOne,
    Stopped,  // by the player; the last of many may still be answered
  };
  Work work_ = Work::None;
  std::optional<Task<>> oneByOne_;
  std::optional<Answer<bool>> answered_;

  int _intensifyStopLevel() const;  // from here on a failure harms the piece
  void showPiece(int level);        // what the player's own records tell
  void fill();
  void showStars();
  void showButtons();

  void OnIntensifyBtnClick();
  void buyRune();
  void IntensifyEquip(bool withRune);
  void ReciveIntenifyResult(const G2C_Equip_Intensify& answer);

  void ClickOneKeyIntensify();
  void setOneByOne(bool on);
  void stopOneByOne();
  Task<> DoIntensifyIe();
};
