#pragma once
// A tour is a guide that introduces a single feature. A player sees each tour once, when the feature becomes available or is
// first used. The steps of tour 220, for example, are the rows 220001, 220002 and so on of the table SyTeacher.
#include <functional>

#include "app/Singleton.h"
#include "engine/task.h"

class UIBase;
struct SyTeacher;

enum class EFirstSysTech { 军务对话 = 110, 战斗对话 = 121, 攻城引导 = 220, 进阶引导 = 221, 关卡引导24 = 222, 困难引导11 = 223 };

class SystemGuideManager : public Singleton<SystemGuideManager> {
public:
  // Starts a tour, unless the player has seen it, another tour is running, or the guide for new players hasn't ended.
  void DoGuide(EFirstSysTech type);
  // Starts the tour even if the player has seen it. If the player isn't free, the tour waits (VisitManager). Does nothing in
  // development mode.
  void DoGuide(int type);
  void begin(int type);  // starts the tour at once; does nothing if isNeedless()
  // Starts the tour with the first step that explains the topmost screen; false if there is none, or if a tour is running.
  bool beginOnOpenScreen(int type);
  void markAsSeen() const;  // called when a step appears
  const SyTeacher* GetConfig() const;

  void CheckGoNext();  // called after a tap: goes to the next step, or pauses the tour if SyTeacher::Puase is 1
  void GoNext();
  void Resume();  // continues the tour after a pause (SyTeacher::Puase)
  void Guide_BattleOverBackBigMap();
  void RefreshUI();
  void EndGuide();
  void OnReconnected();  // continues the tour
  // Returns true if the current step must wait until the player returns to the city's screen. The step is shown when he returns.
  bool waitForPlayer();

  bool IsDoSysGuide() const { return mIsSysGuide; }
  bool isPaused() const { return mGuidePause; }  // true after a step with SyTeacher::Puase, until Resume() or the next tour
  bool IsDoWarSysGuide() const;                  // true during the tour that introduces sieges
  bool IsDoExileSysGuide() const;                // true during the tour that introduces the exile map
  // True if taps must pass through the UI to the map behind it, because the current step marks a position on the map.
  bool IsNeedThroughUI() const;

  int mCurGuideType = 0, mSystemGuideId = 0;
  bool mIsSysGuide = false;

private:
  friend Singleton;
  SystemGuideManager() = default;

  bool mGuidePause = false;
  bool betweenSteps_ = false;  // true while the client waits until it can show the tour's next step
  int changes_ = 0;            // number of setBetweenSteps() calls
  Scope refusals_;

  bool at(int tour) const { return mIsSysGuide && mSystemGuideId / 1000 == tour; }
  int stepOnOpenScreen(int after) const;
  bool skipToOpenScreen();
  void startAt(int step);
  void setBetweenSteps(bool waits);
  std::function<void()> ofStep(std::function<void()> call) const;  // the returned function does nothing after the current step
  void OpenGuide();
  static Task<> awaitScreen(Scope& account, UIBase& screen);
};
