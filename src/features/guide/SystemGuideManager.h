#pragma once
// Tours of single systems, each played once a player, when the system opens or is first used. The steps of the tour 220 are the
// rows 220001, 220002 ... of SyTeacher, up to the first that is missing.
#include "app/Singleton.h"

struct SyTeacher;

enum class EFirstSysTech { 军务对话 = 110, 战斗对话 = 121, 攻城引导 = 220, 进阶引导 = 221, 关卡引导24 = 222, 困难引导11 = 223 };

class SystemGuideManager : public Singleton<SystemGuideManager> {
public:
  void DoGuide(EFirstSysTech type);  // unless the player has had it, or is still a newcomer
  void DoGuide(int type);            // in any case, except while developing
  const SyTeacher* GetConfig() const;

  void CheckGoNext();  // the player has tapped what he was shown
  void GoNext();
  void Resume();  // what the tour waited for has happened
  void Guide_BattleOverBackBigMap();
  void RefreshUI();
  void EndGuide();
  void OnReconnected();
  bool awaitsPlayer();  // who isn't where the present step is

  bool IsDoSysGuide() const { return mIsSysGuide; }
  bool IsDoWarSysGuide() const;    // the siege
  bool IsDoExileSysGuide() const;  // the exile map
  bool IsNeedThroughUI() const;    // its present step points at the map, through the interface

  int mCurGuideType = 0, mSystemGuideId = 0;
  bool mIsSysGuide = false;

private:
  friend Singleton;
  SystemGuideManager() = default;

  bool mGuidePause = false;
  bool betweenSteps_ = false;  // it waits for a scene, a screen or the server
  Scope refusals_;

  bool at(int tour) const { return mIsSysGuide && mSystemGuideId / 1000 == tour; }
  bool jumpsToPlayer();
  void awaitStep(bool waits);
  void OpenGuide();
};
