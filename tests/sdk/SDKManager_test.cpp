#include "sdk/SDKManager.h"

#include "app_fixture.h"
#include "engine/device.h"
#include "engine/ui/button.h"
#include "sdk/VexSDK.h"
#include "sdk/WebViewControll.h"
#include "sdk/platform/PlatformServices.h"
#include "tools/standins/standins.h"
#include "ui/UIManager.h"

namespace {

class Facade : public WithApp {};

TEST_F(Facade, ARestoredSessionIsValidUntilLogout) {
  platform().accounts = standIns::accounts();
  // This login takes place before Init, so there is already a session for Init to restore and
  // report as IsAutoLogin.
  platform().accounts->login(IDPCode::Guest, [](int) {});
  AppMain::Instance().SDKType = ESDKType::Korea;
  auto& manager = SDKManager::Instance();
  bool restored = false;
  manager.Init([&](const InitCallbackInfo* start) { restored = start->IsAutoLogin; });
  frames(2);
  EXPECT_TRUE(restored);

  std::vector<std::string> players;
  const auto loginAsGuest = [&] { manager.Login({}, [&](const LoginCallbackInfo* login) { players.push_back(login->Uid); }); };
  loginAsGuest();
  // No frame has run since the call: with a restored session, Login answers at once.
  ASSERT_EQ(players.size(), 1u);
  manager.Logout({}, {});
  frames(2);
  loginAsGuest();
  frames(2);
  ASSERT_EQ(players.size(), 2u);
  EXPECT_NE(players[0], players[1]);
}

TEST_F(Facade, ExchangesJsonWithANativeSdk) {
  auto& manager = SDKManager::Instance();
  manager.SetSdkInfo({.Uid = "77"});
  std::string asked;
  device().provide("login", [&](const std::string& json) { return asked = json; });
  VexSDK().Login({.SDKType = 1});
  EXPECT_EQ(asked, R"({"Uid":"77","Ip":"0.0.0.0","SDKType":1})");

  // The flag may come as the string "1", and the odd IdpCode doesn't keep SdkPlatform from being
  // read. Text that isn't JSON sets IsSelfLogin back to false.
  manager.InitCallback(R"({"IsSelfLogin":"1","SdkPlatform":5,"IdpCode":"odd"})");
  EXPECT_TRUE(manager.IsSelfLogin);
  EXPECT_EQ(manager.SdkPlatform, 5);
  manager.InitCallback("no JSON");
  EXPECT_FALSE(manager.IsSelfLogin);
}

TEST_F(Facade, OnlyOneWebPageIsOpenAndItMayCloseItself) {
  struct Page : WebViewPlugin {
    std::string& calls;
    explicit Page(std::string& calls) : calls(calls) {}
    void load(const std::string& url) override { calls += url; }
    void cleanCache() override { calls += " cleaned "; }
  };
  std::string calls;
  platform().makeWebView = [&] { return std::make_unique<Page>(calls); };
  WebView web;
  web.HandleWebViewDestroy = [&] { calls += "gone "; };
  EXPECT_TRUE(web.LoadWebView("example.com"));
  EXPECT_FALSE(WebView().LoadWebView("https://example.org"));
  // The page asks to be closed: its cache is cleaned, then the destroy handler runs. That makes
  // room for the next page, which was refused while this one was open.
  WebView::GetPluginView()->messageReceived({"close"});
  EXPECT_TRUE(WebView().LoadWebView("https://example.org"));
  EXPECT_EQ(calls, "http://example.com cleaned gone https://example.org");
  EXPECT_EQ(WebView::GetPluginView(), nullptr);  // the temporary WebView object has closed its page
}

TEST_F(Facade, TheWebGuidesButtonIsDisabledWhileThePageIsOpen) {
  platform().makeWebView = standIns::webView;
  Node& guide = scene.addChild("Btn_guide");
  guide.add<WebViewControll>();
  auto& button = *guide.get<ui::Button>();
  button.clicked();
  frames(2);
  EXPECT_FALSE(button.interactable());
  MainManager::UI().PanelWindow().findDeep("Btn_close")->get<ui::Button>()->clicked();
  frames(1);
  EXPECT_TRUE(button.interactable());
  EXPECT_EQ(MainManager::UI().PanelWindow().findDeep("Btn_close"), nullptr);
}

}  // namespace
