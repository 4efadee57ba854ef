#pragma once
// Guide for new players. It consists of steps (ConfigGuide). Each step shows a text, or marks something that the player must tap.
// The server stores the number of the current step before the client shows it. The table row of each step contains the
// id of the step at which the guide restarts after an interruption (ConfigGuide::SignEnd).
#include <functional>

#include "app/Singleton.h"

struct ConfigGuide;

class GuideManager : public Singleton<GuideManager> {
public:
  bool GuideIsEnd() const;
  const ConfigGuide* GetGuideConfig() const;  // the current step; null if the guide has ended

  static bool LeadsPlayer();    // true during this guide, or during a tour of a single feature (SystemGuideManager)
  static bool IsStepCovered();  // true while another screen covers the screen of the current step

  // Continues the guide after a scene change or a reconnection. Returns false if no step can be shown now.
  bool CheckGuide();
  void DoGuide();  // shows the current step
  void GoGuide(int key);
  void GoNextGuide();
  void CheckGoNextGuide();  // continues the guide after the player has tapped the marked control
  void EndGuide();
  void OnReconnected();     // continues the guide, because an answer of the server may have been lost
  void OnAwardClosed();     // continues the guide after the player has closed a window with awards
  void OnNothingAwarded();  // continues a guide that waits for such a window, because designers have removed the awards
  void forget();            // closes the guide; call it at logout

  void HideGuideUI();  // hides the current step and continues a paused battle
  void ShowGuideUI();
  void CloseUI();

  // --- shared with Page_NewbieGuide
  bool mTxtClick = false;       // true while the guide shows a text and waits for a tap
  bool mButtonClick = false;    // true while the current step waits for a tap on a control or building
  bool mAutoNextGuide = false;  // true if the current step ends after some time, even without a tap
  bool mIsReConnet = false;     // set when the client connects to the game server; reset when the guide shows a step

private:
  friend Singleton;
  GuideManager() = default;

  bool mGuidePause = false;  // true while the guide waits for the next scene, such as a battle
  bool mIsFirstCheck = true;
  bool isResumed_ = false;  // true if the current step was shown again or begun after a scene change or a reconnection
  int asked_ = 0;           // step that the server has been asked to store and hasn't confirmed yet; 0: none
  Scope retry_, refusals_;

  int GetGuideKey() const;
  int stepInBattle(const ConfigGuide& row) const;
  int stepOutsideBattle(const ConfigGuide& row) const;
  const ConfigGuide* stepOrEnd();  // returns the current step; ends the guide if the table doesn't contain it
  void StartGuide();
  void GoToSkip(const ConfigGuide& row);
  void OpenGuide();
  void afterRefusal(std::function<void()> again);
  void seekScreen(const ConfigGuide& row);
  void awaitBattle();
};
