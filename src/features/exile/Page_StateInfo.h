#pragma once
// What can be done with the base or the army that was tapped: buttons around it, on the map.
#include "features/exile/map_objects.h"
#include "ui/Rows.h"

enum class ECityOperation { 掠夺, 进城, 城池信息, 迁城, 侦查, 支援, 驻守队伍, 召回, 加速 };

std::vector<ECityOperation> operationsOn(const std::optional<CLS_ExileInfoSimple>& base);  // none: a free slot
std::vector<ECityOperation> operationsOn(EExileArmyState army);

class SolStateEvent : public UIBase {
public:
  void InitData(ECityOperation type);
  ECityOperation mOperationType{};

private:
  Image Img_CityInfoBtn{this, "Img_CityInfoBtn"};
  Text Txt_CityInfoName{this, "Img_CityInfoBtn/Txt_CityInfoName"};
};

class Page_StateInfo : public UIRefreshed<Ref<ExileMapObject>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const Ref<ExileMapObject>& tapped) override;
  void onLateUpdate() override;

private:
  Image Img_bg{this, "Img_bg"};
  Tran Tran_StateInfo{this, "Tran_StateInfo"};
  RowTemplate<SolStateEvent> Sol_StateEvent{this, "Tran_StateInfo/Tran_Btnui/Sol_StateEvent"};
  Rows<SolStateEvent> mStateEvent{Sol_StateEvent};
  Button Btn_Collect{this, "Tran_StateInfo/Btn_Collect"};

  Ref<ExileMapObject> tapped_;
  int slot_ = 0;
  std::optional<CLS_ExileInfoSimple> base_;
  std::int64_t armyUid_ = 0;  // the tapped one, or the player's at that base

  void OnBtnClick(ECityOperation operation);
  void OnCollectClick();
  void OnClick();
};
