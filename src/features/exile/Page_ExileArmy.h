#pragma once
// Labels over an exile map: names of bases and treasures, and progress of the armies. A button returns to the player's base.
#include "features/exile/ExileArmyMarchLineComponent.h"
#include "layouts/Page_ExileArmy.h"
#include "ui/Rows.h"

class ExileArmyCityComponent;
class ExileArmyThuntComponent;

class SolExileArmyStateName : public layout::SolExileArmyStateName<> {
public:
  void InitData(const ExileArmyCityComponent& base);
  void InitData(const ExileArmyThuntComponent& object);
  void follow();

protected:
  void OnLoadedUIObj() override;

private:
  glm::vec3 anchor_{0};
};

class SolExileArmyLineInfo : public layout::SolExileArmyLineInfo<> {
public:
  Ref<ExileArmyMarchLineComponent> mCmp;
  void follow();

protected:
  void OnLoadedUIObj() override;

private:
  Tran NameBg{this, "NameBg"};
};

class Page_ExileArmy : public layout::Page_ExileArmy<> {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;
  void onLateUpdate() override;

private:
  std::vector<Ref<ExileArmyCityComponent>> bases_;  // bases with a label
  std::int64_t clan_ = 0;  // the player's clan when the names were last drawn; names of clan members have another colour
  Rows<SolExileArmyStateName> mSolNameList{Sol_ExileArmyStateName}, mSolThuntList{Sol_ExileArmyStateName};
  Rows<SolExileArmyLineInfo> mSolLineInfoList{Sol_ExileArmyLineInfo};

  void showNames();
  void showTreasures();
  void showHomeArrow();
};
