#pragma once

#include <string_view>

namespace Balance {

// The number in a price text, such as "$1,299.99". The last separator marks the decimals.
float PriceIn(std::string_view text);

}
