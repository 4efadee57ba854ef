#pragma once
// The guide of a new player: a chain of steps (ConfigGuide), each a text or something to tap. The server keeps the step that
// was reached. A step shows only once the server has stored it, so the guide goes on where it was after any break.
#include <functional>

#include "app/Singleton.h"

struct ConfigGuide;

class GuideManager : public Singleton<GuideManager> {
public:
  bool GuideIsEnd() const;
  const ConfigGuide* GetGuideConfig() const;  // the step reached

  static bool LeadsPlayer();   // this guide, or a tour
  static bool AwaitsPlayer();  // a step, also of a tour: it shows once he has left the screen that lies over its own

  bool CheckGuide();  // in a new place, or after a break: has the server tell the step again. False: there is none to show
  void DoGuide();     // the server has stored a step
  void GoGuide(int key);
  void GoNextGuide();
  void CheckGoNextGuide();  // the player has tapped what he was shown
  void EndGuide();
  void OnReconnected();  // what was under way went with the connection

  void HideGuideUI();  // while something else has the player's attention
  void ShowGuideUI();
  void CloseUI();

  // --- shared with its screen
  bool mTxtClick = false;       // a text waits to be read
  bool mButtonClick = false;    // something waits to be tapped
  bool mAutoNextGuide = false;  // ... but not for ever
  bool mIsReConnet = false;     // the connection came back in the middle of the game

private:
  friend Singleton;
  GuideManager() = default;

  bool mGuidePause = false;  // until a battle is over
  bool mIsFirstCheck = true;
  int asked_ = 0;  // the step that the server hasn't confirmed yet
  Scope retry_, refusals_;

  int GetGuideKey() const;
  const ConfigGuide* stepOrEnd();  // without a row for its step the guide ends
  void StartGuide();
  void GoToSkip(const ConfigGuide& row);
  void OpenGuide();
  void afterRefusal(std::function<void()> again);
  void seekScreen(const ConfigGuide& row);
};
