// Dialog for a friend request: the player enters the id of another player.
#include "layouts/Page_FriendFind.h"

#include <limits>

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/lord.h"
#include "net/send.h"
#include "protocol/social/Friend.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"
#include "ui/on_enter.h"

namespace {
class Page_FriendFind : public layout::Page_FriendFind<> {
protected:
  void OnLoadedUIObj() override {
    setOnClick(closer(), Btn_close);
    setOnClick(closer(), Img_Bg);
    setOnClick([this] { OnApplyClick(); }, Btn_Apply);
    // The Enter key takes the same path as the button, including the check of the id.
    onEnter(*this, Ipt_Puid, [this] { OnApplyClick(); });
    ShowErjiTitle(*Tran_Title, "LangFriend_05");
    Txt_Puid.show(fmt::format("{} : {}", LanguageManager::GetTextByKey("LangFriend_10"), lord().Puid));
  }

private:
  void OnApplyClick() {
    const auto id = parseLong(Ipt_Puid->text());
    // Text that is not a number, ids below 1 and the largest 64-bit value are refused. The dialog
    // stays open, so the player can correct the input.
    if (!id || *id < 1 || *id == std::numeric_limits<std::int64_t>::max()) return prompt("LangFriend_24");
    send(C2G_Friend_Apply{.Uid = *id});
    // Closes right after sending, without waiting for the server's answer.
    MainManager::UI().CloseUI(*this);
  }
};

const Screen<Page_FriendFind> screen{EUIOderType::SupUI};

}  // namespace
