#pragma once
// Asks for a confirmation before equipment is sold or taken apart.
#include <cstdint>
#include <vector>

struct CLS_EquipInfo;

namespace equipQuestions {

void sell(const CLS_EquipInfo& piece);
void takeApart(const CLS_EquipInfo& piece);

// Returns the ids of all equipment of these qualities that no general wears.
std::vector<std::int64_t> unwornPieces(const std::vector<std::int32_t>& qualities);

// Asks the player for qualities, and takes apart all equipment of these qualities, except equipment that generals wear.
void takeApartByQuality();

}  // namespace equipQuestions
