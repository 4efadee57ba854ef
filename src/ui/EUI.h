#pragma once
// Layers of screens. The values are canvas orders, so a layer with a higher value is drawn in front.
enum class EUIOderType {
  None = 0,
  BuildUI = 1,
  CityUI = 1000,
  StackUI = 2000,  // full screens: only the newest is loaded; earlier ones are loaded again when the player returns
  SupUI = 4000,    // dialogs above full screens
  MaskUI = 6000,
  TopUI = 8000,  // prompts and other screens in front of the dialogs
  GameTipsUI = 9000,
  GuideUI = 9500,
  ClickEffectUI = 10000,
  Loading = 11000,
  NetUI = 12000,
  SideBars = 13000,
};

// Decides whether UIManager::closeAllUIInRoot(level) closes a screen: it closes the screens whose value is `level` or lower.
enum class EUIDestroyType { Destroy_Close, Destroy_SwitchScene, Destroy_Dont, None };
