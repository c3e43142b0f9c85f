/*
 * Strips a price text down to digits and one decimal point, then parses it.
 */
#include "balance/PriceText.hpp"

#include "foundation/tables/ParseExtension.hpp"

namespace Balance {

float PriceIn(std::string_view text) {
    // Without a separator this is npos, which no index equals, so the digits form a whole number.
    const auto decimals = text.find_last_of(".,");
    std::string price;
    for (std::size_t index = 0; index < text.size(); ++index)
        if (index == decimals)
            price += '.';
        else if (text[index] >= '0' && text[index] <= '9')
            price += text[index];
    return Foundation::ParseExtension::TryParseToFloat(price);
}

}
