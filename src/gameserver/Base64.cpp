#include "gameserver/Base64.hpp"

#include <openssl/evp.h>

namespace GameServers {

std::string Base64(std::string_view bytes) {
    std::string text(4 * ((bytes.size() + 2) / 3) + 1, '\0'); // it ends with a zero
    text.resize(std::size_t(EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()),
                                            reinterpret_cast<const unsigned char*>(bytes.data()),
                                            int(bytes.size()))));
    return text;
}

}
