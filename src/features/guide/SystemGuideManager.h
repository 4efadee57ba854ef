#pragma once
// Tours of single features. Each player sees a tour once, when the feature opens or is first used. The steps of tour 220 are
// the rows 220001, 220002 ... of SyTeacher, up to the first missing one.
#include "app/Singleton.h"

struct SyTeacher;

enum class EFirstSysTech { 军务对话 = 110, 战斗对话 = 121, 攻城引导 = 220, 进阶引导 = 221, 关卡引导24 = 222, 困难引导11 = 223 };

class SystemGuideManager : public Singleton<SystemGuideManager> {
public:
  void DoGuide(EFirstSysTech type);  // does nothing if the player has seen the tour, or is still in the guide for new players
  void DoGuide(int type);            // starts the tour even if the player has seen it. Does nothing in development mode
  const SyTeacher* GetConfig() const;

  void CheckGoNext();  // called when the player has tapped the marked control
  void GoNext();
  void Resume();  // continues after the event that the tour waited for
  void Guide_BattleOverBackBigMap();
  void RefreshUI();
  void EndGuide();
  void OnReconnected();
  bool waitForPlayer();  // returns true if the step needs the city and the player has left it. The step then waits for him

  bool IsDoSysGuide() const { return mIsSysGuide; }
  bool IsDoWarSysGuide() const;    // true during the tour of the siege
  bool IsDoExileSysGuide() const;  // true during the tour of the exile map
  // True if taps must pass through the UI, because the current step marks a place on the map behind it.
  bool IsNeedThroughUI() const;

  int mCurGuideType = 0, mSystemGuideId = 0;
  bool mIsSysGuide = false;

private:
  friend Singleton;
  SystemGuideManager() = default;

  bool mGuidePause = false;
  bool betweenSteps_ = false;  // the tour waits for a scene, a screen or the server
  Scope refusals_;

  bool at(int tour) const { return mIsSysGuide && mSystemGuideId / 1000 == tour; }
  bool jumpsToPlayer();
  void setBetweenSteps(bool waits);
  void OpenGuide();
};
