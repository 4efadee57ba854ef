#pragma once

// Layers of screens. A higher layer is drawn above a lower one. Each value is the canvas order of the layer's first screen.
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

// Decides which screens UIManager::closeAllUIInRoot(level) closes: those with a value up to `level`.
enum class EUIDestroyType { Destroy_Close, Destroy_SwitchScene, Destroy_Dont, None };
