#pragma once
// Asks how many of an item are to be used, or sold.
#include <functional>

#include "layouts/ItemCount.h"
#include "protocol/core/ItemRecords.h"
#include "ui/RowAction.h"

class ItemCount : public layout::ItemCount<> {
public:
  // `action` names what will be done, by a text key. With a price it tells what they come to.
  void open(const char* action, const CLS_ItemInfo& item, std::function<void(int count)> chosen, std::optional<int> price = {});
  void close() { mUIShowObj->setActive(false); }
  void rename(const char* count, const char* sure, const char* cancel) const;  // what guides and scripts find

protected:
  void OnLoadedUIObj() override;

private:
  RowAction<int> chosen_;
  std::optional<int> price_;

  int count() const { return int(Sld_count->value()); }
  void showCount();
};
