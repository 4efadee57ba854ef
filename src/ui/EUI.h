#pragma once

// Layers of screens. A value is the layer's first canvas order.
enum class EUIOderType {
  None = 0,
  BuildUI = 1,
  CityUI = 1000,
  StackUI = 2000,  // full screens: only the top screen is loaded; the names of the screens below it are stored
  SupUI = 4000,    // dialogs above full screens
  MaskUI = 6000,
  TopUI = 8000,  // prompts and hints
  GameTipsUI = 9000,
  GuideUI = 9500,
  ClickEffectUI = 10000,
  Loading = 11000,
  NetUI = 12000,
  SideBars = 13000,
};

// UIManager::closeAllUIInRoot(level) closes only the screens whose value here is at most `level`.
enum class EUIDestroyType { Destroy_Close, Destroy_SwitchScene, Destroy_Dont, None };
