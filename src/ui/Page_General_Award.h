#pragma once
// What the player has just gained, ten awards at a time. A tap shows the next ten, then the next entry; after the last one
// the guide goes on.
#include <deque>
#include <optional>

#include "data/GeneralAwardData.h"
#include "ui/UIBase.h"

class SolGeneralAwardItem : public UIBase {
public:
  void setinfo(const CLS_AwardItem& award);

private:
  Image Img_Frame{this, "Img_Frame"}, Img_Icon{this, "Img_Frame/Img_Icon"}, Img_Fram{this, "Img_Frame/Img_Fram"};
  Image Img_Bound{this, "Img_Frame/Img_Bound"};
  Text Txt_Info{this, "Img_Frame/Txt_Info"}, Txt_Name{this, "Img_Frame/Txt_Name"};
};

class Page_General_Award : public UIRefreshed<GeneralAwardData> {
public:
  void acceleratePlay();  // as a tap; also the level-up screen's way to go on

  bool back() override { return acceleratePlay(), true; }

protected:
  void OnLoadedUIObj() override;
  void refresh(const GeneralAwardData& entry) override;
  void OnRelease() override;

private:
  static constexpr std::size_t cellsOnPage = 10;

  Image Img_Mask_bg{this, "Img_Mask_bg"};
  Tran Tran_Award{this, "Img_Mask_bg/Tran_Award"};
  Image Img_get_award{this, "Img_Mask_bg/Tran_Award/Img_get_award"};
  Image Img_strengthening{this, "Img_Mask_bg/Tran_Award/Img_strengthening"};
  Image Img_produce_item{this, "Img_Mask_bg/Tran_Award/Img_produce_item"};
  Image Img_juewei{this, "Img_Mask_bg/Tran_Award/Img_juewei"};
  Text Txt_juewei{this, "Img_Mask_bg/Tran_Award/Img_juewei/Txt_juewei"};
  Tran Tran_Item_List{this, "Img_Mask_bg/Tran_Award/Tran_Item_List"};
  RowTemplate<SolGeneralAwardItem> Sol_General_Award_Item{this, "Img_Mask_bg/Tran_Award/Tran_Item_List/Sol_General_Award_Item"};

  std::optional<GeneralAwardData> GeneralData;  // on display
  std::deque<GeneralAwardData> funcList;        // waiting
  std::vector<std::function<void()>> closers;   // of all entries that were shown
  std::vector<Ref<SolGeneralAwardItem>> cells;
  std::size_t _itemIndex = 0;    // the first award of the next page
  bool upGradeAndAward = false;  // the level-up screen is open: the next awards wait for it
  bool mCheckSystemGuide = false;
  std::int32_t levelBefore_ = 0;  // the lord's, before he rose

  void ShowFuncPanel(GeneralAwardData entry);
  bool ShowNextPage();
};
