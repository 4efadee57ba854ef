// Stand-ins for app stores. Like real stores, they report a payment again after a restart if the game hasn't confirmed it.
#include <algorithm>

#include "engine/date_time.h"
#include "engine/digest.h"
#include "engine/files.h"
#include "engine/http.h"
#include "sdk/platform/PlatformServices.h"
#include "sdk/record_json.h"
#include "tools/standins/standins.h"

namespace {

using Payment = OneStorePlugin::Purchase;
struct Sale {
  Payment payment;
  std::string account;  // account id that the game passed to initiatePurchase(); may be empty
};

// Keeps the sales that are paid but not yet confirmed, both in memory and in a file. take() adds a
// sale and finish() removes it, and each saves at once, so that the next start finds what is still
// open. The two stores below each have a till with a file of its own.
class Till {
public:
  Till(standIns::Cashier cashier, std::string file) : cashier_(std::move(cashier)), file_(std::move(file)) {
    // With false as the last argument, parse() doesn't throw on bad text but returns a value that
    // is no array. A missing or unreadable file therefore gives an empty list.
    if (const auto stored = recordJson::Json::parse(files::readOrSetAside(files::at(file_)).value_or(""), nullptr, false);
        stored.is_array())
      for (const auto& sale : stored) unfinished_.push_back(recordJson::read<Sale>(sale));
  }
  Scope& scope() { return scope_; }

  const std::vector<Sale>& unfinished() const { return unfinished_; }

  // The parameters are values, because the coroutine goes on after the caller has returned and
  // references could dangle by then.
  Task<std::optional<Sale>> take(std::string productId, std::string payload, std::string account = "") {
    co_await nextFrame();
    bool pays = false;
    try {
      pays = co_await ask(productId);
    } catch (const TaskEnded&) {  // the payment window was closed
    }
    // Still false if the window was closed without an answer, so that counts as a refusal. Nothing
    // is stored in either case.
    if (!pays) co_return std::nullopt;
    const auto id = digest::uniqueId();
    // Milliseconds since the Unix epoch: a sale one second after the epoch would get 1000.
    const auto milliseconds = (DateTime::UtcNow().Ticks - DateTime::unixEpochTicks) / ticksPerMillisecond;
    // The sale is saved before the caller learns of it. If the game ends in between, the payment
    // is reported after the restart.
    unfinished_.push_back({{"order-" + id, "stand-in", productId, milliseconds, id, payload}, account});
    save();
    co_return unfinished_.back();
  }

  // Returns false for an id that isn't in the list, for example when a purchase is confirmed a
  // second time.
  bool finish(const std::string& purchaseId) {
    const bool known = std::erase_if(unfinished_, [&](const Sale& sale) { return sale.payment.purchaseId == purchaseId; });
    save();
    return known;
  }

private:
  standIns::Cashier cashier_;
  std::string file_;
  std::vector<Sale> unfinished_;
  Scope scope_;

  // Doesn't wait itself; take() waits for the returned object. The local Answer ends with this
  // function, so the cashier has to answer through its own copy.
  Answer<bool>::Later ask(const std::string& productId) {
    const Answer<bool> pays;
    cashier_(productId, pays);
    return pays.later();
  }
  void save() const {
    auto all = recordJson::Json::array();
    for (const auto& sale : unfinished_) recordJson::add(all.emplace_back(recordJson::Json::object()), sale);
    files::write(file_, recordJson::text(all));
  }
};

// A purchase runs from initiatePurchase() through the till to tell(), and stays in the till until
// the game calls confirm().
class StandInStore : public PurchasePackage {
public:
  explicit StandInStore(standIns::Cashier cashier) : till_(std::move(cashier), "standins/store.json") {}
  Scope& scope() { return till_.scope(); }

private:
  Till till_;
  std::vector<std::string> products_;

  void tell(const Sale& sale) {
    const auto& paid = sale.payment;
    purchased({paid.productId, paid.purchaseId, recordJson::write(paid), paid.developerPayload, sale.account});
  }

  void initialize(const std::vector<std::string>& consumables) override {
    products_ = consumables;
    // Copies the open sales now. A purchase that is paid before the callback runs is reported by
    // sell() and so isn't reported twice.
    platform().later([this, pending = till_.unfinished()] {
      // Without products the open sales aren't reported, but they stay in the till for a later
      // start.
      if (products_.empty()) return initializeFailed("NoProductsAvailable");
      initialized();
      for (const auto& sale : pending) tell(sale);
    });
  }
  bool isAvailable(const std::string& productId) const override { return std::ranges::count(products_, productId) > 0; }
  void initiatePurchase(const std::string& productId, const std::string& payload, const std::string& account) override {
    sell(productId, payload, account);
  }
  // finish() compares purchase ids, so transactionId must hold the purchaseId of the payment that
  // tell() reported.
  void confirm(const Purchase& purchase) override { till_.finish(purchase.transactionId); }

  Task<> sell(std::string productId, std::string payload, std::string account) {
    if (const auto sale = co_await till_.take(productId, payload, account)) tell(*sale);
    else purchaseFailed(productId, canceled);
  }
};

// Unlike the store above, this one reports open payments only when getPurchases() asks for them,
// and consume() takes the place of confirm().
class StandInOneStore : public OneStorePlugin {
public:
  StandInOneStore(standIns::Cashier cashier, std::string publisher)
      : till_(std::move(cashier), "standins/onestore.json"), publisher_(std::move(publisher)) {}
  Scope& scope() { return till_.scope(); }

private:
  Till till_;
  std::string publisher_;

  void connectService(const std::string&) override {
    platform().later([this] {
      serviceConnection("onConnected");
      serviceAvailable();
    });
  }
  void login() override {
    platform().later([this] { loginIntent(loggedIn); });
  }
  void getPurchases() override {
    platform().later([this, waiting = till_.unfinished()] {
      if (waiting.empty()) queryError(nothingToConsume);
      for (const auto& sale : waiting) purchaseFound(sale.payment);
    });
  }
  void consume(const std::string& purchaseJson) override {
    // Only the purchase id is used to find the sale. Consuming the same purchase twice gives
    // consumed() first and then consumeError().
    platform().later([this, paid = recordJson::parse<Payment>(purchaseJson)] {
      till_.finish(paid.purchaseId) ? consumed(paid) : consumeError("no such purchase");
    });
  }
  void buyProduct(const std::string& productId, const std::string&, const std::string& payload) override {
    sell(productId, payload);
  }

  Task<> sell(std::string productId, std::string payload) {
    co_await nextFrame();
    const auto productOf = [](const Sale& each) { return each.payment.productId; };
    // A product can have one open payment at a time and must be consumed before it is bought
    // again. The check comes before take(), so the player isn't asked to pay in vain.
    if (std::ranges::count(till_.unfinished(), productId, productOf) > 0) co_return paymentError("RESULT_ITEM_ALREADY_OWNED");
    const auto sale = co_await till_.take(productId, payload);
    if (!sale) co_return paymentError(canceled);
    // The word is appended as it is, so publisher_ must end with a slash. The request is awaited,
    // so that it is over before the game hears of the payment.
    co_await http().post(publisher_ + "paid", recordJson::write(sale->payment));  // like a real store, notifies the publisher
    purchasePaid(sale->payment);
  }
};

}  // namespace

std::unique_ptr<PurchasePackage> standIns::store(Cashier cashier) { return std::make_unique<StandInStore>(std::move(cashier)); }

std::unique_ptr<OneStorePlugin> standIns::oneStore(Cashier cashier, std::string publisherUrl) {
  return std::make_unique<StandInOneStore>(std::move(cashier), std::move(publisherUrl));
}
