#pragma once
// A part of the screen over a battle. Page_BattleUI.h lists them.
#include "layouts/Page_BattleUI.h"
#include "ui/ScreenPart.h"

using BattlePart = ScreenPart<layout::Page_BattleUI<>>;
