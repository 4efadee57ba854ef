/*
 * Turns an award string into a scrolling list with one row per award, and closes when the player
 * taps the background image.
 */
#include "ui/Page_BoxShow.h"

#include "data/award_look.h"
#include "data/awards.h"

static const Screen<Page_BoxShow> screen{EUIOderType::SupUI};

void Page_BoxShow::OnLoadedUIObj() { setOnClick(closer(), Img_bgd); }

void Page_BoxShow::refresh(const std::string& awards) {
  const auto held = existingAwards(parseAwards(awards));
  awards_.show(held,
               [](SolShowAwakeItem& row, const auto& award) { row.SetShowAwakeItem(award.Type, award.ConfigId, award.Count); });
}
