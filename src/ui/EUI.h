#pragma once

// The layers. A value is the canvas order at which its layer begins.
enum class EUIOderType {
  None = 0,
  BuildUI = 1,
  CityUI = 1000,
  StackUI = 2000,  // full screens: one shows, those below wait by name
  SupUI = 4000,    // dialogs over them
  MaskUI = 6000,
  TopUI = 8000,  // prompts and hints
  GameTipsUI = 9000,
  GuideUI = 9500,
  ClickEffectUI = 10000,
  Loading = 11000,
  NetUI = 12000,
  SideBars = 13000,
};

// When a close-all takes a screen along: one of a level closes all screens of that level and below.
enum class EUIDestroyType { Destroy_Close, Destroy_SwitchScene, Destroy_Dont, None };
