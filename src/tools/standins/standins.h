#pragma once
// Stand-ins for services of the phone: accounts that need no password, stores that take play money, and a web view that only
// shows the address. Their data is in the data folder, below standins/.
#include <functional>
#include <memory>
#include <string>

#include "engine/task.h"

class AccountPlatform;
class OneStorePlugin;
class PurchasePackage;
class WebViewPlugin;

namespace standIns {

// Asks the player whether he pays. If `pays` is destroyed without an answer, that counts as no.
using Cashier = std::function<void(const std::string& productId, Answer<bool> pays)>;
void askThePlayer(const std::string& productId, Answer<bool> pays);

void install(const std::string& publisherUrl, Cashier cashier = askThePlayer);

std::unique_ptr<AccountPlatform> accounts();
std::unique_ptr<PurchasePackage> store(Cashier cashier);
std::unique_ptr<OneStorePlugin> oneStore(Cashier cashier, std::string publisherUrl);
std::unique_ptr<WebViewPlugin> webView();

}  // namespace standIns
