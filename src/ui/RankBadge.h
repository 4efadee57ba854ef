#pragma once
// Shows a rank in a ranking: a medal for the ranks 1 to 3, a number for other ranks. If the rank is 0 or greater than `last`,
// shows the text "unranked".
#include "data/LanguageManager.h"
#include "resources/LoadSpriteManager.h"
#include "ui/controls.h"

struct RankBadge {
  const Image& plate;
  const Text& text;
  int last = 200;

  void show(int rank) const {
    constexpr int medals = 3;
    const bool ranked = rank >= 1 && rank <= last, medal = ranked && rank <= medals;
    plate.setActive(ranked);
    text.setActive(!medal);
    text->setText(ranked ? std::to_string(rank) : LanguageManager::GetTextByKey("LangIns_0225_154"));
    if (ranked)
      MainManager::LoadSprite().setImageSprite(*plate, medal ? "ui_phb_pm" + std::to_string(rank) : "ui_common_guankadi");
  }
};

// Returns a rank as a number, or the text "unranked" if it is 0.
inline std::string rankText(int rank) {
  return rank > 0 ? std::to_string(rank) : LanguageManager::GetTextByKey("jucheng_tips");
}
