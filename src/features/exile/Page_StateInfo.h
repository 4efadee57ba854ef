#pragma once
// Menu of buttons for an object that the player has tapped on an exile map: a base, an army, or a free slot for a base.
#include "features/exile/map_objects.h"
#include "layouts/Page_StateInfo.h"
#include "ui/Rows.h"

enum class ECityOperation { 掠夺, 进城, 城池信息, 迁城, 侦查, 支援, 驻守队伍, 召回, 加速 };

std::vector<ECityOperation> operationsOn(const std::optional<CLS_ExileInfoSimple>& base);  // an empty `base` is a free slot
std::vector<ECityOperation> operationsOn(EExileArmyState army);

class SolStateEvent : public layout::SolStateEvent<> {
public:
  void InitData(ECityOperation type);
  ECityOperation mOperationType{};
};

class Page_StateInfo : public layout::Page_StateInfo<UIRefreshed<Ref<ExileMapObject>>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const Ref<ExileMapObject>& tapped) override;
  void onLateUpdate() override;

private:
  Rows<SolStateEvent> mStateEvent{Sol_StateEvent};

  std::optional<Ref<ExileMapObject>> tapped_;  // null if the object has been removed from the map
  int slot_ = 0;
  std::optional<CLS_ExileInfoSimple> base_;
  std::int64_t armyUid_ = 0;  // the tapped army, or the army that the player has sent to the tapped base; 0: none

  void OnBtnClick(ECityOperation operation);
  void OnCollectClick();
  void OnClick();
};
