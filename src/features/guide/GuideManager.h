#pragma once
// Guide for new players: a chain of steps (ConfigGuide), each a text or something to tap. The server stores the current
// step. A step shows only after the server has stored it, so the guide continues at the right place after an interruption.
#include <functional>

#include "app/Singleton.h"

struct ConfigGuide;

class GuideManager : public Singleton<GuideManager> {
public:
  bool GuideIsEnd() const;
  const ConfigGuide* GetGuideConfig() const;  // the current step

  static bool LeadsPlayer();    // true during this guide or a tour
  static bool IsStepCovered();  // true while another screen covers the screen of the current step

  // Requests the current step again. Call this in a new scene or after an interruption. Returns false if no step can show now.
  bool CheckGuide();
  void DoGuide();  // shows the current step. Called when the server has stored it
  void GoGuide(int key);
  void GoNextGuide();
  void CheckGoNextGuide();  // called when the player has tapped the marked control
  void EndGuide();
  void OnReconnected();  // continues the guide, because an answer may have been lost

  void HideGuideUI();  // call while another screen needs the player's attention
  void ShowGuideUI();
  void CloseUI();

  // --- shared with Page_NewbieGuide
  bool mTxtClick = false;       // the player has to read a text
  bool mButtonClick = false;    // the player has to tap something
  bool mAutoNextGuide = false;  // the step ends automatically after a while
  bool mIsReConnet = false;     // the client has reconnected during the game

private:
  friend Singleton;
  GuideManager() = default;

  bool mGuidePause = false;  // paused until a battle is over
  bool mIsFirstCheck = true;
  int asked_ = 0;  // a step that the server hasn't confirmed yet; 0 for none
  Scope retry_, refusals_;

  int GetGuideKey() const;
  const ConfigGuide* stepOrEnd();  // returns the current step; ends the guide if the table doesn't contain it
  void StartGuide();
  void GoToSkip(const ConfigGuide& row);
  void OpenGuide();
  void afterRefusal(std::function<void()> again);
  void seekScreen(const ConfigGuide& row);
};
