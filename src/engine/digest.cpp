/*
 * Wraps OpenSSL for digests, Base64, random ids, Triple DES and RSA signatures. Bytes travel in
 * std::string, which in() and out() present to OpenSSL, and Owned frees OpenSSL's objects on every
 * way out. publicKeyOf() writes the blob that isSigned() reads back through readPublicKey(), so
 * the layout in both must stay the same. Malformed Base64, ciphertext or public keys give an empty
 * result or false, while an unreadable private key throws.
 */
#include "engine/digest.h"

#include <fmt/format.h>
#include <openssl/bio.h>
#include <openssl/core_names.h>
#include <openssl/evp.h>
#include <openssl/param_build.h>
#include <openssl/pem.h>
#include <openssl/rand.h>
#include <openssl/rsa.h>

#include <algorithm>
#include <array>
#include <cctype>
#include <cstdint>
#include <stdexcept>

#include "engine/owned.h"

namespace digest {

namespace {

using Key = Owned<EVP_PKEY, EVP_PKEY_free>;
using Number = Owned<BIGNUM, BN_free>;

const unsigned char* in(std::string_view bytes) { return reinterpret_cast<const unsigned char*>(bytes.data()); }
unsigned char* out(std::string& bytes) { return reinterpret_cast<unsigned char*>(bytes.data()); }

// EVP_Digest() fills a buffer of the largest possible size and reports how much it used. SHA-1,
// for example, leaves 20 bytes, which become 40 digits.
std::string digestOf(std::string_view bytes, const EVP_MD* kind) {
  std::string result(EVP_MAX_MD_SIZE, '\0');
  unsigned length = 0;
  if (!EVP_Digest(bytes.data(), bytes.size(), out(result), &length, kind, nullptr))
    throw std::runtime_error("this digest isn't available");
  result.resize(length);
  return hex(result);
}

std::optional<std::string> tripleDes(std::string_view bytes, std::string_view key, bool encrypt) {
  std::string whole(key);
  if (whole.size() == 16) whole += whole.substr(0, 8);  // a short key has only two parts, so the first also serves as the third
  if (whole.size() != 24) return {};
  const Owned<EVP_CIPHER_CTX, EVP_CIPHER_CTX_free> cipher(EVP_CIPHER_CTX_new());
  // Padding adds 1 to 8 bytes, so 8 spare ones are enough: 16 bytes become 24. Decryption needs
  // less, and the resize below cuts the result to the bytes written.
  std::string result(bytes.size() + 8, '\0');
  int length = 0, rest = 0;
  if (!EVP_CipherInit_ex(cipher.get(), EVP_des_ede3_ecb(), nullptr, in(whole), nullptr, encrypt) ||
      !EVP_CipherUpdate(cipher.get(), out(result), &length, in(bytes), int(bytes.size())) ||
      !EVP_CipherFinal_ex(cipher.get(), out(result) + length, &rest))
    return {};
  result.resize(std::size_t(length + rest));
  return result;
}

// Beginning of a CryptoAPI public-key blob. It is followed by the length of the modulus in bits, the exponent and the modulus.
// All numbers are little-endian.
constexpr std::string_view blobHead("\x06\x02\x00\x00\x00\x24\x00\x00RSA1", 12);
// The head takes 12 bytes, the length in bits 4 and the exponent 4.
constexpr std::size_t modulusAt = 20;

// Fills the high end with zero bytes up to `length`, as the blob's fields have fixed sizes: 65537
// in 4 bytes is 01 00 01 00.
std::string lowestFirst(const BIGNUM* number, int length) {
  std::string bytes(std::size_t(length), '\0');
  BN_bn2lebinpad(number, out(bytes), length);
  return bytes;
}

Key readPublicKey(std::string_view text) {
  const auto blob = fromBase64(text);
  // Bytes 4 to 7 name the algorithm. They aren't checked, because keys for signing and for key exchange both work.
  if (!blob || blob->size() <= modulusAt || blob->substr(0, 2) != blobHead.substr(0, 2) || blob->substr(8, 4) != "RSA1")
    return {};
  // The exponent is in bytes 16 to 19. The length in bytes 12 to 15 isn't read: the modulus is
  // whatever follows byte 19.
  const Number exponent(BN_lebin2bn(in(*blob) + 16, 4, nullptr));
  const Number modulus(BN_lebin2bn(in(*blob) + modulusAt, int(blob->size() - modulusAt), nullptr));
  // The builder only refers to the two numbers until OSSL_PARAM_BLD_to_param() copies them, so
  // both must live at least that long.
  const Owned<OSSL_PARAM_BLD, OSSL_PARAM_BLD_free> builder(OSSL_PARAM_BLD_new());
  OSSL_PARAM_BLD_push_BN(builder.get(), OSSL_PKEY_PARAM_RSA_N, modulus.get());
  OSSL_PARAM_BLD_push_BN(builder.get(), OSSL_PKEY_PARAM_RSA_E, exponent.get());
  const Owned<OSSL_PARAM, OSSL_PARAM_free> parameters(OSSL_PARAM_BLD_to_param(builder.get()));
  const Owned<EVP_PKEY_CTX, EVP_PKEY_CTX_free> context(EVP_PKEY_CTX_new_from_name(nullptr, "RSA", nullptr));
  EVP_PKEY* key = nullptr;
  EVP_PKEY_fromdata_init(context.get());
  EVP_PKEY_fromdata(context.get(), &key, EVP_PKEY_PUBLIC_KEY, parameters.get());
  return Key(key);
}

Key readPrivateKey(std::string_view pem) {
  // This BIO reads straight from `pem` without copying it.
  const Owned<BIO, BIO_free_all> text(BIO_new_mem_buf(pem.data(), int(pem.size())));
  Key key(PEM_read_bio_PrivateKey(text.get(), nullptr, nullptr, nullptr));
  if (!key) throw std::invalid_argument("this isn't a private key in PEM format");
  return key;
}

Number numberOf(const Key& key, const char* name) {
  // Starting from null makes OpenSSL allocate the number; the returned Number then owns it.
  BIGNUM* number = nullptr;
  EVP_PKEY_get_bn_param(key.get(), name, &number);
  return Number(number);
}

}  // namespace

std::string hex(std::string_view bytes) {
  std::string text;
  text.reserve(bytes.size() * 2);
  for (const unsigned char byte : bytes) fmt::format_to(std::back_inserter(text), "{:02x}", byte);
  return text;
}

std::string md5(std::string_view bytes) { return digestOf(bytes, EVP_md5()); }
std::string sha1(std::string_view bytes) { return digestOf(bytes, EVP_sha1()); }
std::string sha256(std::string_view bytes) { return digestOf(bytes, EVP_sha256()); }

std::string toBase64(std::string_view bytes) {
  // Each group of up to 3 bytes becomes 4 letters, so 4 bytes give 8. The extra byte holds the
  // closing zero that EVP_EncodeBlock() writes, and the resize drops it.
  std::string text((bytes.size() + 2) / 3 * 4 + 1, '\0');
  text.resize(std::size_t(EVP_EncodeBlock(out(text), in(bytes), int(bytes.size()))));
  return text;
}

std::optional<std::string> fromBase64(std::string_view text) {
  std::string plain;
  std::ranges::copy_if(text, std::back_inserter(plain), [](unsigned char letter) { return !std::isspace(letter); });
  std::string bytes(plain.size() / 4 * 3, '\0');
  if (plain.size() % 4 != 0 || EVP_DecodeBlock(out(bytes), in(plain), int(plain.size())) < 0) return {};
  // In "QQ==" the last other letter is at index 1, so the padding is 4 - 2 = 2 and one of the 3
  // decoded bytes remains. If there are only "=" signs, npos + 1 wraps to 0 and all of them count
  // as padding.
  const auto padding = plain.size() - (plain.find_last_not_of('=') + 1);
  if (padding > 2) return {};
  bytes.resize(bytes.size() - padding);  // removes the zero bytes that OpenSSL adds for the padding
  return bytes;
}

std::string randomBytes(std::size_t count) {
  std::string bytes(count, '\0');
  if (RAND_bytes(out(bytes), int(count)) != 1) throw std::runtime_error("this device can't generate random numbers");
  return bytes;
}

std::string uniqueId() { return hex(randomBytes(16)); }

std::int64_t randomId() {
  std::uint64_t id = 0;
  std::memcpy(&id, randomBytes(sizeof id).data(), sizeof id);
  // The shift clears the sign bit, and the lowest bit is set to rule out 0. Ids are therefore odd:
  // 8 becomes 4, then 5.
  return std::int64_t(id >> 1 | 1);
}

std::optional<std::string> encryptTripleDes(std::string_view plain, std::string_view key) { return tripleDes(plain, key, true); }
std::optional<std::string> decryptTripleDes(std::string_view cipher, std::string_view key) {
  return tripleDes(cipher, key, false);
}

bool isSigned(std::string_view bytes, std::string_view signature, std::string_view publicKey) {
  const Key key = readPublicKey(publicKey);
  const Owned<EVP_MD_CTX, EVP_MD_CTX_free> context(EVP_MD_CTX_new());
  // The key is tested first, because readPublicKey() returns an empty one for a malformed blob.
  // OpenSSL can report errors with negative numbers, which would count as true, so the results are
  // compared with 1.
  return key && EVP_DigestVerifyInit(context.get(), nullptr, EVP_sha1(), nullptr, key.get()) == 1 &&
         EVP_DigestVerify(context.get(), in(signature), signature.size(), in(bytes), bytes.size()) == 1;
}

std::string newPrivateKey() {
  const Key key(EVP_RSA_gen(1024));  // 1024 bits, because a signed script begins with a signature of 128 bytes
  const Owned<BIO, BIO_free_all> text(BIO_new(BIO_s_mem()));
  // No cipher is given, so the PEM text isn't encrypted and can be read back without a password.
  PEM_write_bio_PrivateKey(text.get(), key.get(), nullptr, nullptr, 0, nullptr, nullptr);
  char* start = nullptr;
  // `start` points into memory that the BIO owns. The return statement copies it before `text` is
  // freed.
  const long length = BIO_get_mem_data(text.get(), &start);
  return {start, std::size_t(length)};
}

std::string publicKeyOf(std::string_view privateKey) {
  const Key key = readPrivateKey(privateKey);
  const Number modulus = numberOf(key, OSSL_PKEY_PARAM_RSA_N), exponent = numberOf(key, OSSL_PKEY_PARAM_RSA_E);
  // For 1024 bits this is 128, and the blob has 12 + 4 + 4 + 128 = 148 bytes before Base64.
  const int length = BN_num_bytes(modulus.get());
  const Number bits(BN_new());
  BN_set_word(bits.get(), std::uint64_t(length) * 8);
  return toBase64(std::string(blobHead) + lowestFirst(bits.get(), 4) + lowestFirst(exponent.get(), 4) +
                  lowestFirst(modulus.get(), length));
}

std::string sign(std::string_view bytes, std::string_view privateKey) {
  const Key key = readPrivateKey(privateKey);
  const Owned<EVP_MD_CTX, EVP_MD_CTX_free> context(EVP_MD_CTX_new());
  // Goes in as the size of the buffer and comes back from EVP_DigestSign() as the size of the
  // signature.
  std::size_t length = std::size_t(EVP_PKEY_get_size(key.get()));
  std::string signature(length, '\0');
  if (EVP_DigestSignInit(context.get(), nullptr, EVP_sha1(), nullptr, key.get()) != 1 ||
      EVP_DigestSign(context.get(), out(signature), &length, in(bytes), bytes.size()) != 1)
    throw std::runtime_error("this key can't sign");
  signature.resize(length);
  return signature;
}

}  // namespace digest
