/*
 * Keeps secrets in a map in memory and, after a change, writes the whole map as encrypted CBOR.
 * The key is in a file of its own, which save() creates when there is no key of the right length.
 * Loading splits the encrypted file, decrypts it and fills the map only if the tag matches.
 */
#include "engine/protected_store.h"

#include <openssl/evp.h>

#include <algorithm>
#include <nlohmann/json.hpp>
#include <optional>

#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/owned.h"
#include "engine/saving.h"

namespace {

constexpr auto keyFile = "secrets.key";  // file with this device's encryption key
std::string storeFile() { return files::nameForThisRun("secrets.bin"); }
constexpr std::size_t keySize = 32, nonceSize = 12, tagSize = 16;

// Encrypts and decrypts with AES-256-GCM, which also detects changed data. The encrypted file contains the nonce, the tag
// and the encrypted text.
struct Cipher {
  Owned<EVP_CIPHER_CTX, EVP_CIPHER_CTX_free> context{EVP_CIPHER_CTX_new()};

  static unsigned char* at(std::string& bytes) { return reinterpret_cast<unsigned char*>(bytes.data()); }
  static const unsigned char* at(const std::string& bytes) { return reinterpret_cast<const unsigned char*>(bytes.data()); }

  // Output is as long as the input, because GCM adds no padding. The context stays open
  // afterwards: encryption calls finish() and then reads the tag, decryption sets the expected tag
  // and then calls finish().
  std::string run(const std::string& input, const std::string& key, const std::string& nonce, bool encrypt) const {
    std::string output(input.size(), '\0');
    int length = 0;
    EVP_CipherInit_ex(context.get(), EVP_aes_256_gcm(), nullptr, at(key), at(nonce), encrypt);
    EVP_CipherUpdate(context.get(), at(output), &length, at(input), int(input.size()));
    return output;
  }
  // GCM has no bytes left to output here, so the buffer stays unused. When decrypting, the result
  // is true only if the tag matches.
  bool finish() const {
    int length = 0;
    unsigned char none[1];
    return EVP_CipherFinal_ex(context.get(), none, &length) == 1;
  }
};

std::string encrypted(const std::string& plain, const std::string& key) {
  const Cipher cipher;
  // Each encryption needs a new nonce, since using one twice with the same key breaks GCM's
  // protection.
  const auto nonce = digest::randomBytes(nonceSize);
  const auto text = cipher.run(plain, key, nonce, true);
  std::string tag(tagSize, '\0');
  if (!cipher.finish() || !EVP_CIPHER_CTX_ctrl(cipher.context.get(), EVP_CTRL_GCM_GET_TAG, int(tagSize), tag.data()))
    throw std::runtime_error("can't encrypt the saved logins");
  // The nonce takes bytes 0 to 11 and the tag bytes 12 to 27, so 100 bytes of text give 128 bytes.
  // decrypted() relies on this order.
  return nonce + tag + text;
}

std::optional<std::string> decrypted(const std::string& stored, const std::string& key) {
  // At least 28 bytes are needed for the nonce and the tag. The key's length matters because the
  // cipher reads 32 bytes through a bare pointer.
  if (stored.size() < nonceSize + tagSize || key.size() != keySize) return {};
  const Cipher cipher;
  std::string tag = stored.substr(nonceSize, tagSize);
  auto plain = cipher.run(stored.substr(nonceSize + tagSize), key, stored.substr(0, nonceSize), false);
  EVP_CIPHER_CTX_ctrl(cipher.context.get(), EVP_CTRL_GCM_SET_TAG, int(tagSize), tag.data());
  // The text was decrypted before the tag was checked, so it is dropped if the check fails.
  return cipher.finish() ? std::optional(std::move(plain)) : std::nullopt;
}

}  // namespace

ProtectedStore& protectedStore() { return engine().service<ProtectedStore>(); }

ProtectedStore::~ProtectedStore() { files::finishWriting(); }

void ProtectedStore::load() {
  // Queued writes must reach the disk first, or older contents would be read.
  files::finishWriting();
  const auto stored = files::readOrSetAside(files::at(storeFile())), key = files::readOrSetAside(files::at(keyFile));
  if (!stored) return;
  const auto plain = key ? decrypted(*stored, *key) : std::nullopt;
  if (plain) secrets_ = nlohmann::json::from_cbor(*plain).get<decltype(secrets_)>();
  else logs::warning("can't decrypt the saved logins with this device's key, so the player must log in again");
}

void ProtectedStore::save() const {
  guarded("saving the logins", [this] {
    auto key = files::read(keyFile);
    if (!key || key->size() != keySize) {
      key = digest::randomBytes(keySize);
      files::writeInBackground(keyFile, *key, files::Readers::OwnerOnly);
      files::finishWriting();  // the next save() reads the key from its file
    }
    std::string plain;
    nlohmann::json::to_cbor(secrets_, plain);
    files::writeInBackground(storeFile(), encrypted(plain, *key), files::Readers::OwnerOnly);
  });
}

std::string ProtectedStore::get(std::string_view key) const {
  const auto at = secrets_.find(key);
  return at == secrets_.end() ? "" : at->second;
}

void ProtectedStore::set(std::string_view key, std::string secret) {
  secrets_.insert_or_assign(std::string(key), std::move(secret));
  save();
}

void ProtectedStore::remove(std::string_view key) {
  const auto at = secrets_.find(key);
  if (at == secrets_.end()) return;
  secrets_.erase(at);
  save();
}

void ProtectedStore::clear(std::span<const std::string_view> exceptions) {
  // Nothing is written if no entry was erased. Without exceptions, all entries go.
  if (std::erase_if(secrets_, [&](const auto& entry) { return std::ranges::count(exceptions, entry.first) == 0; })) save();
}
