#include "features/magicnumber/MagicNumberTables.hpp"

#include "logging/Log.hpp"

namespace Features::MagicNumber {

const MagicNumberRulesData* MagicNumberRulesContainer::Get(const std::string& rulesType,
                                                           int magicNumber) const {
    if (!FindBy(&MagicNumberRulesData::RulesType, rulesType))
        Log::MagicNumber::Error("Invalid rules type {}", rulesType);
    const auto row = std::ranges::find_if(Rows(), [&](const MagicNumberRulesData& each) {
        return each.RulesType == rulesType && each.Number == magicNumber;
    });
    return row == Rows().end() ? nullptr : &*row;
}

}
