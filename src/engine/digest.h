#pragma once
// Digests, signatures, random ids and ciphers. MD5, SHA-1 and Triple DES aren't secure any more: use them only for existing files
// and servers. Store passwords and tokens with protected_store.h.
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace digest {

std::string hex(std::string_view bytes);  // hexadecimal digits in lower case
std::string md5(std::string_view bytes);
std::string sha1(std::string_view bytes);
std::string sha256(std::string_view bytes);

std::string toBase64(std::string_view bytes);
std::optional<std::string> fromBase64(std::string_view text);  // ignores blanks and line breaks

std::string randomBytes(std::size_t count);  // secure enough for keys
std::string uniqueId();                      // 32 hexadecimal digits
std::int64_t randomId();                     // always positive

// Triple DES with ECB and PKCS #7 padding. These functions return nothing if the key doesn't have 16 or 24 bytes, or if the
// padding is wrong.
std::optional<std::string> encryptTripleDes(std::string_view plain, std::string_view key);
std::optional<std::string> decryptTripleDes(std::string_view cipher, std::string_view key);

// Checks an RSA signature (PKCS #1 v1.5, SHA-1). The public key is a CryptoAPI public-key blob in Base64.
bool isSigned(std::string_view bytes, std::string_view signature, std::string_view publicKey);

// Functions for signing the game's scripts when the game is packaged. Private keys are PEM texts.
std::string newPrivateKey();
std::string publicKeyOf(std::string_view privateKey);
std::string sign(std::string_view bytes, std::string_view privateKey);

}  // namespace digest
