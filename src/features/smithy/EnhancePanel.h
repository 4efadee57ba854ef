#pragma once
// Panel where the player enhances a piece of equipment, with a single attempt or with repeated ones. From a certain level on, a
// failed attempt lowers the piece's level or destroys the piece, unless a rune protects it.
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
  std::function<void(const IntensifyResult::News&)> finished;  // called with the result of a single attempt, not of repeated ones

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
  std::optional<CLS_EquipIntensifyInfo> mUpData;  // the equipment's enhancement data; empty until the server has sent it
  bool _canIntensify = false;                     // true if there is a next level, and the player has enough materials and silver
  bool _mIntensifyWarning = true;                 // true: warn the player before a risky attempt

  struct Attempt {
    std::int64_t piece;
    const ConfigEquip* row;
    CLS_EquipIntensifyInfo before;
  };
  // The attempt whose answer is pending. Stores the piece's data, because the piece can be deleted before the answer arrives.
  std::optional<Attempt> attempt_;

  enum class Work {
    None,
    Once,  // a single attempt; its request will be sent after a short delay
    Repeated,
    Stopped,  // the repeated attempts were stopped, but the server may not have answered the last one yet
  };
  Work work_ = Work::None;
  std::optional<Task<>> repetition_;
  bool isPaid_ = false;  // true if the player's belongings have changed since the latest of the repeated attempts
  std::optional<Answer<bool>> answered_;

  int _intensifyStopLevel() const;  // from this level on, a failed attempt can lower the level or destroy the piece
  bool hasNextLevel() const;        // false until the server has sent the equipment's enhancement data
  void showPiece(int level);        // shows the header and the affixes (extra attributes); needs no data from the server
  void fill();
  void showStars();
  void showButtons();

  void OnIntensifyBtnClick();
  void buyRune();
  void IntensifyEquip(bool withRune);
  void ReciveIntenifyResult(const G2C_Equip_Intensify& answer);

  void ClickOneKeyIntensify();
  void setRepeating(bool on);
  void stopRepeating();
  Task<> DoIntensifyIe();
};
