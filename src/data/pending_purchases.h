#pragma once
// Tracks purchases for real money, from the player's tap until the server has sent the offer's new state.
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "app/news.h"
#include "data/LordId.h"
#include "protocol/activity/Purchase.h"

namespace UIDataManager {

// After `seconds`, searches the app store for purchases that were paid but not delivered.
void CheckRecentOrderState(float seconds);

}  // namespace UIDataManager

// An order in the app store. It is saved on the device from the opening of the payment window until the game server has delivered
// it, so that no paid purchase is lost if the connection breaks or the game ends.
struct StoreOrder {
  CLS_PurchaseData purchase;         // the id and the receipt are empty until the game knows that the player has paid
  LordId buyer = LordId::current();  // the account 0 stands for the lord who is logged in when the purchase continues
  bool accepted = false;             // the publisher has accepted the receipt, so the game server can deliver
  bool mayBeDelivered = false;       // made from a payment in ONE store; the game may have delivered it before a reinstallation

  bool isPaid() const { return !purchase.PurchaseID.empty(); }
};

namespace StoreOrders {

std::vector<StoreOrder> all();   // last saved order last (save() moves a changed order to the end)
std::vector<StoreOrder> paid();  // paid orders of the current lord
std::optional<StoreOrder> find(std::string_view payload);
void save(const StoreOrder& order);     // adds an order, or replaces the one with the same payload or purchase id
bool trySave(const StoreOrder& order);  // like save(), but changes nothing and returns false if the storage is full
bool areSaved();                        // false if the last change couldn't be written, because the storage is full
void remove(std::string_view id);       // `id` is the payload or the purchase id
// If the order has no buyer, makes the current lord (if any) its buyer, and saves it. Returns false if the storage is full.
bool ensureBuyer(StoreOrder& order);
// Remembers the order on this device, because the store may report its payment again after the delivery.
void rememberDelivered(const CLS_PurchaseData& purchase);
bool isDelivered(std::string_view id);  // true if this is the payload or the purchase id of one of the last delivered orders

}  // namespace StoreOrders

struct OffersChanged {};  // event: an offer may have become available or unavailable
enum class ERechargeType;

// Blocks offers (rows of ConfigRecharge) that the player is buying or has just bought, so that he doesn't buy one twice.
namespace OfferSales {

bool isUnderWay(int offer);              // true if the offer is blocked
void setPaying(int offer);               // sets the offer that the player is buying now; 0: none
void markDelivered(int offer);           // blocks the offer until markRefreshed() is called for its type
void markRefreshed(ERechargeType type);  // unblocks the delivered offers of this type, because the server has sent their state
// Returns how many payments for an offer the publisher has accepted since the game started. If the number grows between the
// player's tap and the payment window, he has already paid.
int acceptedPayments(const std::string& offer);
void countAcceptedPayment(const std::string& offer);

}  // namespace OfferSales
