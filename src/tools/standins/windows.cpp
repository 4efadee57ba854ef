// Stand-ins for two windows that a real phone provides: the store's payment window and the web view.
#include <algorithm>

#include "data/LanguageManager.h"
#include "engine/device.h"
#include "engine/engine.h"
#include "engine/ui/layouts.h"
#include "layouts/Page_PlayMoney.h"
#include "layouts/StandInPage.h"
#include "sdk/SDKManager.h"
#include "sdk/platform/WebViewPlugin.h"
#include "tools/standins/standins.h"
#include "ui/UIManager.h"

namespace {
struct Question {
  std::string productId;
  Answer<bool> pays;
};

}  // namespace

// askThePlayer() opens this page and then hands it the question. refresh() shows the product and
// keeps the answer until a button calls decide().
class Page_PlayMoney : public layout::Page_PlayMoney<UIRefreshed<Question>> {
private:
  void refresh(const Question& asked) override {
    const auto& productId = asked.productId;
    pays_ = asked.pays;
    const auto& products = SDKManager::Instance().mPurchaseProductData;
    const auto product = std::ranges::find(products, productId, &KestoSDK::PurchaseProductData::productID);
    // A product that isn't in the list can still be paid for; the page then shows its id and no
    // price.
    const bool listed = product != products.end();
    Txt_product.show(listed ? LanguageManager::GetTextByKey(product->name) : productId);
    Txt_price.show(listed ? "₩" + std::to_string(product->price) : "");
  }

  std::optional<Answer<bool>> pays_;

  void OnLoadedUIObj() override {
    setOnClick([this] { decide(true); }, Btn_pay);
    setOnClick([this] { decide(false); }, Btn_cancel);
  }
  void decide(bool pays) {
    MainManager::UI().CloseUI(*this);
    // exchange() empties pays_ before the answer is given, so a second click finds nothing and a
    // question is answered at most once.
    if (const auto answer = std::exchange(pays_, {})) (*answer)(pays);
  }
};

static const Screen<Page_PlayMoney> screen{EUIOderType::SupUI};

void standIns::askThePlayer(const std::string& productId, Answer<bool> pays) {
  MainManager::UI().open<Page_PlayMoney>();
  MainManager::UI().refreshUI<Page_PlayMoney>(Question{productId, pays});
}

namespace {
class StandInPage : public layout::StandInPage<> {};

class StandInWebView : public WebViewPlugin {
public:
  // The page's node hangs in the UI's tree and not in this object, so it would stay there if it
  // weren't destroyed here.
  ~StandInWebView() override {
    if (page_) page_->node().destroy();
  }

private:
  Ref<StandInPage> page_;
  std::string url_;

  // Builds the page once. Later calls change nothing, so the first call of setFrame() or follow()
  // decides the parent and whether the player can close the page. If the layout can't be built,
  // page_ stays empty and the other methods skip the page.
  void place(Node& parent, bool closable) {
    if (page_) return;
    Node* node = ui::layouts().build("StandInPage", parent);
    if (!node) return;
    page_ = node->add<StandInPage>();
    page_->attach(*node);
    page_->Btn_close.setActive(closable);
    // Reads url_ at the time of the click, so the browser opens the address that was loaded last.
    page_->Btn_browser->clicked.add(scope_, [this] { device().openUrl(url_); });
    page_->Btn_close->clicked.add(scope_, [this] { messageReceived({"close"}); });
  }

  void setFrame(glm::ivec2) override { place(MainManager::UI().PanelWindow(), true); }
  void follow(Node& rectangle) override { place(rectangle, false); }
  // The address appears only if setFrame() or follow() has already built the page.
  void load(const std::string& url) override {
    url_ = url;
    if (page_) page_->Txt_address.show(url);
    // Nothing is fetched, so success is reported for every address. The callback has its own copy
    // of the address, so two loads in a row each report their own.
    engine().scheduler.after(scope_, 0, [this, url] { pageFinished(200, url); });
  }
  void show(double) override {
    if (page_) page_->ShowUI();
  }
  void hide(double) override {
    if (page_) page_->HideUI();
  }
};

}  // namespace

std::unique_ptr<WebViewPlugin> standIns::webView() { return std::make_unique<StandInWebView>(); }
