#pragma once
// Stand-ins for services of the phone, such as accounts without passwords, stores without real payments, and a web view that
// shows the page's address instead of the page. Accounts and unconfirmed purchases are stored in the folder standins of the
// client's data folder.
#include <functional>
#include <memory>
#include <string>

#include "engine/task.h"

class AccountPlatform;
class OneStorePlugin;
class PurchasePackage;
class WebViewPlugin;

namespace standIns {

// Decides whether a purchase is paid, usually by asking the player. Destroying `pays` without an answer cancels the purchase.
using Cashier = std::function<void(const std::string& productId, Answer<bool> pays)>;
void askThePlayer(const std::string& productId, Answer<bool> pays);

void install(const std::string& publisherUrl, Cashier cashier = askThePlayer);

std::unique_ptr<AccountPlatform> accounts();
std::unique_ptr<PurchasePackage> store(Cashier cashier);
std::unique_ptr<OneStorePlugin> oneStore(Cashier cashier, std::string publisherUrl);
std::unique_ptr<WebViewPlugin> webView();

}  // namespace standIns
