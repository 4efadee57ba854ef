/*
 * Lists the active bonuses as rows of a dialog, and builds the list again at each
 * UI_RefreshBuffInfo_Event.
 */
#include "features/city/Page_BufferInfo.h"

#include "app/DispatcherName.h"
#include "data/OutsideBuffMgr.h"
#include "data/tables/buffs.h"

static const Screen<Page_BufferInfo> screen{EUIOderType::SupUI};

void Page_BufferInfo::OnLoadedUIObj() {
  setOnClick(closer(), Img_Bgd);
  listen(DispatcherName::UI_RefreshBuffInfo_Event, [this] { show(); });
  show();
}

void Page_BufferInfo::show() {
  const auto& buffs = OutsideBuffMgr::Instance().GetBuffList();
  // The callback keeps its own copy of the list, so the index stays valid for rows filled later.
  list_.show(int(buffs.size()), [this, buffs](SolBufferInfo& row, int index) {
    const auto next = std::size_t(index) + 1;
    // The last argument is true where the next row has another type: types 1, 1, 2 give false,
    // true, false.
    row.SetBufferInfo(buffs[index], *this,
                      next < buffs.size() && buffs[next].mConfigBuff->Type != buffs[index].mConfigBuff->Type);
  });
}
