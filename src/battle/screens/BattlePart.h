#pragma once
// Base class for the parts of the battle screen. Page_BattleUI.h lists them.
#include "layouts/Page_BattleUI.h"
#include "ui/ScreenPart.h"

using BattlePart = ScreenPart<layout::Page_BattleUI<>>;
