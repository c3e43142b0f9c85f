#pragma once

#include <string>
#include <string_view>

namespace GameServers {

std::string Base64(std::string_view bytes);

}
