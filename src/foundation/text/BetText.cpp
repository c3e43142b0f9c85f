#include "foundation/text/BetText.hpp"

#include <fmt/format.h>

namespace Foundation {

std::string BetText(std::int64_t bet) { return fmt::format("x{}", bet); }

std::string BetToComeText(std::int64_t bet, std::int64_t needed, const std::string& currency) {
    return fmt::format("{} at {}<sprite={}>", BetText(bet), needed, currency);
}

}
