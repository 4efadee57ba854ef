#pragma once
// Dialog that asks how many items to use or sell.
#include <functional>

#include "layouts/ItemCount.h"
#include "protocol/core/ItemRecords.h"
#include "ui/RowAction.h"

class ItemCount : public layout::ItemCount<> {
public:
  // `action`: text key for the title and the OK button. If `price` (per item) is set, the dialog shows the total price, too.
  void open(const char* action, const CLS_ItemInfo& item, std::function<void(int count)> chosen, std::optional<int> price = {});
  void close() { mUIShowObj->setActive(false); }
  // Renames the slider and the buttons, so that the guide for new players and hotfix scripts can find them.
  void rename(const char* count, const char* sure, const char* cancel) const;

protected:
  void OnLoadedUIObj() override;

private:
  RowAction<int> chosen_;
  std::optional<int> price_;

  int count() const { return int(Sld_count->value()); }
  void showCount();
};
