#pragma once
// Shows a rank in the arena or the drill hall as a medal or number, with the daily and weekly awards for this rank.
#include <limits>

#include "app/CommonTool.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "ui/RankBadge.h"
#include "ui/SolAwordItem.h"

struct RankLook {
  const Image& plate;
  const Text& number;
  const Widget<SolAwordItem>&daily, &weekly;

  // Shows the rank, and the first award of each list.
  void show(int rank, std::string_view dayAwards, std::string_view weekAwards) const {
    RankBadge{plate, number, std::numeric_limits<int>::max()}.show(rank);
    if (rank < 1) CommonTool::SetString(*number, "jucheng_tips");
    for (const auto& [cell, text] : {std::pair(&daily, dayAwards), {&weekly, weekAwards}}) {
      const auto awards = existingAwards(parseAwards(text));
      cell->setActive(!awards.empty() && (*cell)->setItem(awards.front()));
    }
  }
};
