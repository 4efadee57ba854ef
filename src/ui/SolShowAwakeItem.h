#pragma once
// A row in the list of a chest's contents: one award and its count.
#include "layouts/Page_BoxShow.h"
#include "protocol/core/ItemRecords.h"

class SolShowAwakeItem : public layout::SolShowAwakeItem<> {
public:
  void SetShowAwakeItem(EAwardType type, std::int32_t id, std::int64_t num);
};
